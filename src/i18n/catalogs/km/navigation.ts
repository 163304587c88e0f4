/**
 * Khmer tab bar labels, kept to a word or two each.
 */
export const navigation = {
  tabs: {
    home: 'ទំព័រដើម',
    party: 'បន្តផ្ទាល់',
    ai: 'សួរ AI',
    profile: 'ខ្ញុំ',
    backToTop: 'លើ',
  },
};
