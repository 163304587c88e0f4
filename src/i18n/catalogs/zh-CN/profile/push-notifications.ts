/**
 * Words the dialogs around push notifications: a stale one, notifications switched off, and unread
 * messages after login.
 */
export const pushNotifications = {
  pushNotifications: {
    staleTitle: '该通知已失效',
    staleBody: '这条通知的相关内容已结束或已被删除。',
    dismiss: '关闭',
    systemDisabled: {
      title: '开启通知',
      body: '通知已关闭，你可能会错过来电、订单和开播提醒。',
      cancel: '暂不开启',
      confirm: '前往设置',
    },
    postLoginOpen: {
      title: '你有未读消息',
      body: '现在去看看吗？',
      cancel: '稍后',
      confirm: '立即查看',
    },
  },
};
