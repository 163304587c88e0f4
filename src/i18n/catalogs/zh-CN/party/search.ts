/**
 * Words the search for rooms and masters, with an empty title for each tab and one shared
 * subtitle.
 */
export const search = {
  search: {
    screenTitle: '搜索',
    placeholder: '搜索房间或达人',
    clearInput: '清除输入',
    cancel: '取消',
    historyTitle: '搜索历史',
    clearHistory: '清空',
    tabs: {
      master: '达人',
      party: '房间',
    },
    emptyPartyTitle: '没有找到相关房间',
    emptyMasterTitle: '没有找到相关达人',
    emptySubtitle: '换个关键词再试试吧。',
  },
};
