/**
 * Words replies in a text consultation and its failures to end or load.
 */
export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: '好的',
      },
      replyPlaceholder: '输入你的回复',
      endFailed: '未能结束咨询，请重试。',
      historyFailed: '无法加载之前的消息。',
    },
  },
};
