/**
 * Supplies the Thai text for a history screen with article and space tabs. The clear confirmation
 * has a separate body for each tab, and both say that the history on this device is deleted. Only
 * the space tab's empty state carries an action label.
 */
export const moments = {
  screenTitle: 'ช่วงเวลาของฉัน',
  actions: {
    back: 'กลับ',
    cancel: 'ยกเลิก',
    clearAll: 'ล้างทั้งหมด',
    delete: 'ลบ',
  },
  clearConfirm: {
    title: 'ล้างรอยเท้า',
    articlesBody: 'ประวัติบทความในอุปกรณ์นี้จะถูกลบ',
    partiesBody: 'ประวัติสเปซในอุปกรณ์นี้จะถูกลบ',
  },
  tabs: {
    articles: 'บทความ',
    parties: 'สเปซ',
  },
  empty: {
    articles: {
      title: 'ยังไม่ได้อ่านบทความ',
      body: 'บทความที่คุณอ่านจะแสดงที่นี่',
    },
    parties: {
      title: 'ยังไม่เคยเข้าร่วมสเปซ',
      body: 'สเปซที่คุณเข้าร่วมจะแสดงที่นี่',
      action: 'ดูว่าใครกำลังไลฟ์',
    },
  },
  party: {
    categories: {
      article: 'บทความ',
      photo: 'รูปภาพ',
      question: 'ถามตอบ',
    },
    offline: 'ออฟไลน์',
  },
};
