/**
 * Supplies Thai text for an open text consultation, nested under the shared `detail.textChat`
 * path.
 */
export const textRoom = {
  detail: {
    textChat: {
      messageMenu: {
        acknowledge: 'ตกลง',
      },
      replyPlaceholder: 'พิมพ์คำตอบของคุณ',
      endFailed: 'จบการปรึกษาไม่สำเร็จ โปรดลองอีกครั้ง',
      historyFailed: 'โหลดข้อความก่อนหน้าไม่ได้',
    },
  },
};
