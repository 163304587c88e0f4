/**
 * Words the Malay room invitation, naming the room through `roomTitle`.
 */
export const roomEntry = {
  voiceRoom: {
    inviteSheet: {
      joinCopy: 'Anda dijemput ke {{roomTitle}}.',
      join: 'Masuk sekarang',
    },
  },
};
