/**
 * Greets the user on the home page, with a separate greeting for when there is no name to fill in.
 */
export const welcome = {
  welcome: {
    greeting: '你好，{{name}}',
    greetingWithoutName: '你好',
    question: '今天，你在想什么？',
    talk: {
      title: '和他们聊聊',
      text: '五位各有所长，都看得懂你的命盘。',
      action: '开始聊天',
    },
    profiles: {
      title: '出生档案',
      text: '你的，以及你在乎的人的',
    },
  },
};
