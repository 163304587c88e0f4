/**
 * Text for the VIP screen and for a popup saying its benefits are not ready yet.
 */
export const vip = {
  vipCenter: {
    title: 'VIP Center',
    popupTitle: 'Something special is coming',
    popupBody: 'We are still polishing the VIP benefits. Please look in again soon.',
  },
};
