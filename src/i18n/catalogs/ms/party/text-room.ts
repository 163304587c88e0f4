/**
 * Adds Malay reply, ending and history messages to the `detail.textChat` branch, which the consult
 * catalog also fills.
 */
export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: 'OK',
      },
      replyPlaceholder: 'Tulis balasan anda',
      endFailed: 'Konsultasi tidak dapat ditamatkan. Sila cuba lagi.',
      historyFailed: 'Mesej terdahulu tidak dapat dimuatkan.',
    },
  },
};
