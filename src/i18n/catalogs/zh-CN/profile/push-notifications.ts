export const pushNotifications = {
  pushNotifications: {
    postLoginOpen: {
      title: '你有未读消息',
      body: '现在去看看吗？',
      cancel: '稍后',
      confirm: '立即查看',
    },
  },
};
