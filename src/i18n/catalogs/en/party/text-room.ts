/**
 * Adds reply and history texts under detail.textChat, beside the consult group that holds the
 * notices.
 */
export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: 'OK',
      },
      replyPlaceholder: 'Write your reply',
      endFailed: "The consultation couldn't be ended. Please try again.",
      historyFailed: "Earlier messages couldn't be loaded.",
    },
  },
};
