/**
 * Supplies Indonesian voice room texts in two groups: messages about the room, and toasts telling
 * a person what the host did to them. The mute and microphone toasts come in pairs, one for the
 * restriction and one for its removal. The root key voiceRoom is also used by room-entry.ts, so
 * only a merge that descends into nested objects keeps both sets.
 */
export const roomNotices = {
  voiceRoom: {
    systemMessages: {
      roomCreated: '{{hostName}} membuka {{roomTitle}}',
      hostWelcome: 'Selamat datang! Sapa yang lain dan anggap saja rumah sendiri.',
      userEntered: '{{userName}} bergabung',
    },
    toast: {
      removedFromMic: 'Host mengakhiri giliranmu di mikrofon.',
      managementChatMuted: 'Host mematikan obrolanmu.',
      managementChatUnmuted: 'Kamu bisa mengobrol lagi.',
      managementMicBanned: 'Host mematikan mikrofonmu.',
      managementMicUnbanned: 'Kamu bisa memakai mikrofon lagi.',
    },
  },
};
