/**
 * Holds the Thai text for three notification cases: a tapped item that has ended or been removed,
 * system notifications being off, and unread messages found after login.
 */
export const pushNotifications = {
  pushNotifications: {
    staleTitle: 'รายการนี้หมดอายุแล้ว',
    staleBody: 'รายการในการแจ้งเตือนนี้สิ้นสุดหรือถูกลบไปแล้ว',
    dismiss: 'ปิด',
    systemDisabled: {
      title: 'เปิดการแจ้งเตือน',
      body: 'การแจ้งเตือนปิดอยู่ คุณอาจพลาดสายเรียกเข้า คำสั่งซื้อ และไลฟ์',
      cancel: 'ไว้ทีหลัง',
      confirm: 'เปิดการตั้งค่า',
    },
    postLoginOpen: {
      title: 'มีข้อความที่ยังไม่ได้อ่าน',
      body: 'ต้องการอ่านตอนนี้ไหม',
      cancel: 'ไว้ทีหลัง',
      confirm: 'อ่านเลย',
    },
  },
};
