/**
 * Supplies the VIP title and a popup saying benefits are still being prepared.
 */
export const vip = {
  vipCenter: {
    title: 'Pusat VIP',
    popupTitle: 'Sesuatu yang istimewa bakal tiba',
    popupBody: 'Kami masih memperkemas keistimewaan VIP. Sila kembali lagi nanti.',
  },
};
