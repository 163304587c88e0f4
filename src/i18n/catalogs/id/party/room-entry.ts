/**
 * Supplies the Indonesian text of a voice room invitation, using the informal "kamu";
 * {{roomTitle}} is filled in at display time.
 */
export const roomEntry = {
  voiceRoom: {
    inviteSheet: {
      joinCopy: 'Kamu diundang ke {{roomTitle}}.',
      join: 'Masuk sekarang',
    },
  },
};
