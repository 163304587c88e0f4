/**
 * Supplies the Thai legal page title and its invalid URL message.
 */
export const legalPage = {
  legalPage: {
    title: 'ข้อกฎหมาย',
    invalidUrl: 'URL ของหน้าข้อกฎหมายไม่ถูกต้อง',
  },
};
