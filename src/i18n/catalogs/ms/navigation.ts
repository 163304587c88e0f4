/**
 * Short navigation labels; the party key is shown as "Live".
 */
export const navigation = {
  tabs: {
    home: 'Utama',
    party: 'Live',
    ai: 'AI Talk',
    profile: 'Saya',
    backToTop: 'Atas',
  },
};
