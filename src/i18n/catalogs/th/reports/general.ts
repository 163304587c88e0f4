/**
 * Gives the Thai unlock label; a count of 3 reads "ปลดล็อก 3".
 */
export const general = {
  unlocked: 'ปลดล็อก {{count}}',
};
