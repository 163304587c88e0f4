/** What each sticker is about. */
export const STICKERS: Record<string, string> = {
  video_keaituya: '🎨',
  video_guifeiface: '😊',
  video_kaixueqianhou: '✏️',
  video_boys: '💖',
  video_xuanmeizhuang: '⭐',
  video_beileixiaoyang: '🐑',
  video_nightgown: '🎀',
  video_liuhaifadai: '👑',
  video_otwogirl: '🔴',
  video_chuangketie: '🩹',
};
