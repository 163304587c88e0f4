/**
 * Supplies the Thai text for the list of masters; the accessible consult label adds `{{name}}` so
 * identical buttons can be told apart.
 */
export const feed = {
  a11y: {
    consult: 'ปรึกษา {{name}}',
  },
  actions: {
    consult: 'ปรึกษา',
  },
  masters: {
    loadingTitle: 'กำลังค้นหาอาจารย์...',
    loadingMore: 'กำลังโหลดเพิ่ม...',
    emptyTitle: 'ยังไม่มีอาจารย์',
    errorTitle: 'โหลดรายชื่ออาจารย์ไม่ได้',
    retry: 'ลองอีกครั้ง',
  },
  stats: { experience: 'ประสบการณ์', users: 'ผู้ใช้' },
};
