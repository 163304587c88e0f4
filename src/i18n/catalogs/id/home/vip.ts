/**
 * Text for a VIP centre whose popup says the benefits are still being prepared.
 */
export const vip = {
  vipCenter: {
    title: 'Pusat VIP',
    popupTitle: 'Sesuatu yang istimewa segera hadir',
    popupBody: 'Kami masih menyempurnakan keuntungan VIP. Silakan kembali lagi nanti.',
  },
};
