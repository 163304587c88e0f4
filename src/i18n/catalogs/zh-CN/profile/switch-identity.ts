/**
 * Words the switch between regular user and master. It hangs under the me root, as the me catalog
 * does, and its reminder items are an array whose order counts.
 */
export const switchIdentity = {
  me: {
    service: { rows: { switchIdentity: '切换身份' } },
    identity: { regularUser: '普通用户', master: '达人' },
    switchIdentityScreen: {
      options: {
        user: { subtitle: '为自己测算、聊天、进入房间' },
        master: { subtitle: '申请通过审核的达人可用' },
      },
      reminder: {
        title: '温馨提示',
        items: [
          '你的档案、Orlavo币和订单都会保留在账号中。',
          '成为达人后，此页面将由你的达人中心取代。',
          '你可以在“我的”页面提交申请。',
        ],
      },
    },
  },
};
