/**
 * Tab bar labels; the party key displays "Online", so look tabs up by key, not by visible text.
 */
export const navigation = {
  tabs: {
    home: 'Beranda',
    party: 'Online',
    ai: 'Tanya AI',
    profile: 'Saya',
    backToTop: 'Atas',
  },
};
