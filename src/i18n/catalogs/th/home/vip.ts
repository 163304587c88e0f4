/**
 * Supplies the Thai VIP page title and a popup announcing upcoming benefits.
 */
export const vip = {
  vipCenter: {
    title: 'ศูนย์ VIP',
    popupTitle: 'สิ่งพิเศษกำลังจะมา',
    popupBody: 'เรากำลังปรับปรุงสิทธิพิเศษ VIP อยู่ แวะมาดูใหม่เร็ว ๆ นี้',
  },
};
