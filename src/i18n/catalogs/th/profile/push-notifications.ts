export const pushNotifications = {
  pushNotifications: {
    postLoginOpen: {
      title: 'มีข้อความที่ยังไม่ได้อ่าน',
      body: 'ต้องการอ่านตอนนี้ไหม',
      cancel: 'ไว้ทีหลัง',
      confirm: 'อ่านเลย',
    },
  },
};
