/**
 * Khmer unlocked label; a count of 3 follows the word.
 */
export const general = {
  unlocked: 'បានបើក {{count}}',
};
