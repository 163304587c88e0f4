/**
 * Words the notification list and its clear-all dialog, which warns that system and service
 * notifications are both deleted for good.
 */
export const notifications = {
  notifications: {
    title: '通知',
    clearAll: '清空全部通知',
    unreadBadge: '未读',
    actions: { back: '返回', retry: '重试', loadMore: '加载更多' },
    error: { title: '通知暂时不可用', body: '加载失败，请重试。' },
    empty: { allTitle: '暂无通知', allBody: '账户和咨询的最新动态会显示在这里。' },
    modal: {
      title: '清空全部通知？',
      body: '将删除全部系统通知和服务通知，且无法恢复。',
      cancel: '取消',
      confirm: '全部清空',
      failed: '清空通知失败，请重试。',
    },
  },
};
