/**
 * Supplies the short Thai labels for the tab bar, including back-to-top.
 */
export const navigation = {
  tabs: {
    home: 'หน้าแรก',
    party: 'ออนไลน์',
    ai: 'คุย AI',
    profile: 'ฉัน',
    backToTop: 'บนสุด',
  },
};
