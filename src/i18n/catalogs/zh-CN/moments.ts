/**
 * Words the browsing history, split into article and party tabs. Each tab has its own clear
 * warning and empty state, and both warnings say that the records are deleted from this device.
 */
export const moments = {
  screenTitle: '足迹',
  actions: {
    back: '返回',
    cancel: '取消',
    clearAll: '清空',
    delete: '删除',
  },
  clearConfirm: {
    title: '清空足迹',
    articlesBody: '清空后，文章浏览记录会从这台设备删除。',
    partiesBody: '清空后，互动浏览记录会从这台设备删除。',
  },
  tabs: {
    articles: '文章',
    parties: '互动',
  },
  empty: {
    articles: {
      title: '暂时还没有浏览文章',
      body: '你读过的文章会显示在这里。',
    },
    parties: {
      title: '暂时还没有进入过互动',
      body: '你加入过的互动会显示在这里。',
      action: '看看谁在直播',
    },
  },
  party: {
    categories: {
      article: '文章',
      photo: '图片',
      question: '问答',
    },
    offline: '离线',
  },
};
