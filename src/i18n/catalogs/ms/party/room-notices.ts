/**
 * Provides the Malay lines a room posts as system messages and the toasts a person sees when the
 * host acts on them. Mute and microphone bans each have a matching message for being lifted.
 */
export const roomNotices = {
  voiceRoom: {
    systemMessages: {
      roomCreated: '{{hostName}} membuka {{roomTitle}}',
      hostWelcome: 'Selamat datang! Sapa semua dan buat seperti di rumah sendiri.',
      userEntered: '{{userName}} menyertai bilik',
    },
    toast: {
      removedFromMic: 'Hos menamatkan giliran anda di mikrofon.',
      managementChatMuted: 'Hos telah mematikan sembang anda.',
      managementChatUnmuted: 'Anda boleh bersembang semula.',
      managementMicBanned: 'Hos telah mematikan mikrofon anda.',
      managementMicUnbanned: 'Anda boleh menggunakan mikrofon semula.',
    },
  },
};
