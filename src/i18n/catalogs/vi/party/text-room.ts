/**
 * Covers replying in a text consultation and failures to end it or load earlier messages. It
 * shares detail.textChat with consult, so the two need a deep merge.
 */
export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: 'OK',
      },
      replyPlaceholder: 'Nhập câu trả lời',
      endFailed: 'Chưa kết thúc được buổi tư vấn. Vui lòng thử lại.',
      historyFailed: 'Không tải được các tin nhắn trước.',
    },
  },
};
