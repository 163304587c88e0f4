/**
 * Shows how many are unlocked: count 3 gives "3 đã mở".
 */
export const general = {
  unlocked: '{{count}} đã mở',
};
