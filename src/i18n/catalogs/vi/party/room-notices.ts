/**
 * Announces room events as system messages and tells a user in toasts what the host did to them.
 * The chat mute and microphone ban each have a matching message for being lifted, so both
 * directions get reported.
 */
export const roomNotices = {
  voiceRoom: {
    systemMessages: {
      roomCreated: '{{hostName}} đã mở {{roomTitle}}',
      hostWelcome: 'Chào mừng bạn! Hãy gửi lời chào và cứ tự nhiên nhé.',
      userEntered: '{{userName}} đã vào phòng',
    },
    toast: {
      removedFromMic: 'Chủ phòng đã kết thúc lượt nói của bạn.',
      managementChatMuted: 'Chủ phòng đã tắt trò chuyện của bạn.',
      managementChatUnmuted: 'Bạn có thể trò chuyện trở lại.',
      managementMicBanned: 'Chủ phòng đã tắt micrô của bạn.',
      managementMicUnbanned: 'Bạn có thể dùng micrô trở lại.',
    },
  },
};
