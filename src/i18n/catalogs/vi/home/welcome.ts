/**
 * Holds the Vietnamese welcome text; greetingWithoutName avoids a dangling "Xin chào, " when there
 * is no name.
 */
export const welcome = {
  welcome: {
    greeting: 'Xin chào, {{name}}',
    greetingWithoutName: 'Xin chào',
    question: 'Hôm nay bạn đang nghĩ gì?',
    talk: {
      title: 'Trò chuyện cùng các nhân vật',
      text: 'Năm giọng nói, mỗi người một sở trường, đều hiểu lá số của bạn.',
      action: 'Bắt đầu trò chuyện',
    },
    profiles: {
      title: 'Hồ sơ ngày sinh',
      text: 'Của bạn và những người bạn yêu quý',
    },
  },
};
