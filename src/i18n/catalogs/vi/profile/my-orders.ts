/**
 * Labels two kinds of orders, consultations and tarot packages, which have their own tabs and
 * statuses. For consultations the tab key is onGoing but the status key is inProcess, although
 * both read "Đang diễn ra", so one can't be used to look up the other. Tarot packages count
 * readings: two held ones read "Đang giữ 2 lượt". The active and exhausted empty texts belong to
 * the inUse and usedUp tabs.
 */
export const myOrders = {
  myOrders: {
    title: 'Đơn hàng của tôi',
    orderNumber: 'Mã đơn',
    unassignedMaster: 'Chuyên gia không còn hoạt động',
    emptyTitle: 'Chưa có đơn hàng',
    emptyBody: 'Các cuộc chat và gọi với chuyên gia sẽ hiện ở đây.',
    actions: {
      back: 'Quay lại',
      enter: 'Vào',
      rate: 'Đánh giá',
    },
    categories: {
      consultations: 'Tư vấn',
      aiServices: 'Dịch vụ AI',
    },
    tabs: {
      all: 'Tất cả',
      onGoing: 'Đang diễn ra',
      completed: 'Đã hoàn tất',
      cancelled: 'Đã hủy',
    },
    status: {
      inProcess: 'Đang diễn ra',
      completed: 'Đã hoàn tất',
      cancelled: 'Đã hủy',
    },
    service: {
      textChat: 'Chat văn bản',
      voiceCall: 'Gọi thoại',
    },
    tarot: {
      tag: 'Tarot',
      tabs: {
        inUse: 'Đang dùng',
        usedUp: 'Đã dùng hết',
      },
      status: {
        inUse: 'Đang dùng',
        usedUp: 'Đã dùng hết',
      },
      reserved: 'Đang giữ {{count}} lượt',
      purchased: 'Đã mua',
      used: 'Đã dùng',
      remaining: 'Còn lại',
      emptyActiveTitle: 'Không có gói đang dùng',
      emptyActiveBody: 'Các gói tarot bạn mua sẽ hiện ở đây.',
      emptyExhaustedTitle: 'Chưa có gói nào dùng hết',
      emptyExhaustedBody: 'Gói sẽ chuyển về đây sau lượt xem cuối.',
    },
  },
};
