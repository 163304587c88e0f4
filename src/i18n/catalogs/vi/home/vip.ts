/**
 * Provides the Vietnamese VIP title and a popup saying perks are coming.
 */
export const vip = {
  vipCenter: {
    title: 'Trung tâm VIP',
    popupTitle: 'Điều đặc biệt sắp ra mắt',
    popupBody: 'Chúng tôi vẫn đang hoàn thiện đặc quyền VIP. Hãy quay lại sau nhé.',
  },
};
