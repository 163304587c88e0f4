/**
 * Holds the VIP center title and the notice that benefits are still being prepared.
 */
export const vip = {
  vipCenter: {
    title: 'VIP 中心',
    popupTitle: '专属惊喜即将到来',
    popupBody: 'VIP 权益正在精心准备中，敬请期待。',
  },
};
