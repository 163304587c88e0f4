export const media = {
  media: { unavailable: '此手机暂时无法播放房间的声音和画面。' },
};
