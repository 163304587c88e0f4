/**
 * Supplies the Thai text for searching rooms and masters, with a separate empty title for each tab
 * and one shared subtitle.
 */
export const search = {
  search: {
    screenTitle: 'ค้นหา',
    placeholder: 'ค้นหาห้องหรืออาจารย์',
    clearInput: 'ล้างคำค้นหา',
    cancel: 'ยกเลิก',
    historyTitle: 'ค้นหาล่าสุด',
    clearHistory: 'ล้าง',
    tabs: {
      master: 'อาจารย์',
      party: 'ห้อง',
    },
    emptyPartyTitle: 'ไม่พบห้อง',
    emptyMasterTitle: 'ไม่พบอาจารย์',
    emptySubtitle: 'ลองใช้คำอื่นดูนะ',
  },
};
