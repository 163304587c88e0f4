/**
 * Supplies the Indonesian unlocked counter: a count of 4 reads "4 dibuka".
 */
export const general = {
  unlocked: '{{count}} dibuka',
};
