/**
 * Supplies Indonesian text for a text consultation. The two failure messages differ in scope:
 * endFailed asks for another try, while historyFailed only reports that earlier messages did not
 * load.
 */
export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: 'Oke',
      },
      replyPlaceholder: 'Tulis balasan Anda',
      endFailed: 'Konsultasi tidak dapat diakhiri. Silakan coba lagi.',
      historyFailed: 'Pesan sebelumnya tidak dapat dimuat.',
    },
  },
};
