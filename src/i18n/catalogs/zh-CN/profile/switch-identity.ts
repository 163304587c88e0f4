export const switchIdentity = {
  me: {
    service: { rows: { switchIdentity: '切换身份' } },
    identity: { regularUser: '普通用户', master: '大师' },
    switchIdentityScreen: {
      options: {
        user: { subtitle: '为自己测算、聊天、进入房间' },
        master: { subtitle: '申请通过审核的大师可用' },
      },
      reminder: {
        title: '温馨提示',
        items: [
          '您的档案、金币和订单都会保留在账号中。',
          '成为大师后，此页面将由您的大师中心取代。',
          '您可以在“我的”页面提交申请。',
        ],
      },
    },
  },
};
