/**
 * Labels the navigation tabs, plus the short back-to-top text beside them.
 */
export const navigation = {
  tabs: {
    home: '首页',
    party: '在线',
    ai: 'OrlavoAI',
    profile: '我的',
    backToTop: '顶部',
  },
};
