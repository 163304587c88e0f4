/**
 * Labels the navigation tabs, and the back-to-top control, in English.
 */
export const navigation = {
  tabs: {
    home: 'Home',
    party: 'Live',
    ai: 'AI Talk',
    profile: 'Me',
    backToTop: 'Top',
  },
};
