/**
 * Tells the user when room media or music can't be played.
 */
export const media = {
  media: {
    unavailable: '此手机暂时无法播放房间的声音和画面。',
    musicFailed: '音乐无法播放，请换一首试试。',
  },
};
