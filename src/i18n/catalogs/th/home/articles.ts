/**
 * Supplies the Thai text for reading an article and for searching articles. The reader's error
 * texts keep a link that names no article apart from a link that cannot be opened, and likewise a
 * search with no match has its own text, separate from a failed one.
 */
export const articles = {
  article: {
    fallbackTitle: 'บทความ',
    loadingFallback: 'กำลังโหลดบทความ…',
    imageLoadFailed: 'โหลดรูปภาพนี้ไม่ได้',
    errors: {
      title: 'เปิดบทความไม่ได้',
      detailUnavailable: 'บทความนี้ยังไม่พร้อมให้อ่านในขณะนี้',
      missingInformation: 'ลิงก์นี้ไม่ได้ระบุบทความ',
      linkUnavailable: 'เปิดลิงก์ไม่ได้',
    },
    actions: {
      retry: 'ลองอีกครั้ง',
      back: 'กลับ',
    },
  },
  search: {
    screenTitle: 'ค้นหา',
    placeholder: 'ค้นหาบทความ',
    clearInput: 'ล้างคำค้นหา',
    cancel: 'ยกเลิก',
    historyTitle: 'ค้นหาล่าสุด',
    clearHistory: 'ล้าง',
    hotTitle: 'บทความยอดนิยม',
    emptyTitle: 'ไม่พบบทความ',
    emptyBody: 'ลองค้นหาด้วยคำอื่นดูสิ',
    errorTitle: 'โหลดผลการค้นหาไม่ได้ โปรดลองอีกครั้ง',
    retry: 'ลองอีกครั้ง',
  },
};
