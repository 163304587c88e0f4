export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: 'OK',
      },
      endFailed: "The consultation couldn't be ended. Please try again.",
      historyFailed: "Earlier messages couldn't be loaded.",
    },
  },
};
