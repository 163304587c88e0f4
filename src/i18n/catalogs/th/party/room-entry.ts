export const roomEntry = {
  voiceRoom: {
    a11y: {
      acceptInvite: 'ตอบรับคำเชิญ',
      dismissInvite: 'ปิดคำเชิญ',
      expandMinimizedRoom: 'กลับไปที่ห้อง',
      exitMinimizedRoom: 'ออกจากห้อง',
    },
    errors: {
      activeRoomCreationBlocked: 'โปรดออกจากห้องปัจจุบันก่อน',
      hostActiveRoomJoinBlocked: 'โปรดปิดห้องของคุณก่อนเข้าห้องอื่น',
      inviteLoad: 'เปิดคำเชิญนี้ไม่ได้',
    },
    inviteSheet: {
      copy: 'คุณได้รับเชิญให้ขึ้นที่นั่งใน {{roomTitle}}',
      defaultRoomTitle: 'ห้องนี้',
      accept: 'ขึ้นที่นั่งเลย',
      joinCopy: 'คุณได้รับเชิญให้เข้า {{roomTitle}}',
      join: 'เข้าห้องเลย',
    },
    permission: {
      microphoneTitle: 'ต้องอนุญาตให้ใช้ไมโครโฟน',
      microphoneBody: 'โปรดอนุญาตไมโครโฟนในการตั้งค่า เพื่อให้คนอื่นได้ยินคุณ',
      openSettings: 'เปิดการตั้งค่า',
      cancel: 'ยกเลิก',
    },
    toast: {
      blockedHostRoom: 'คุณบล็อกโฮสต์นี้ไว้ เลิกบล็อกเพื่อเข้าห้อง',
      removedByBlock: 'คุณเข้าห้องนี้ไม่ได้',
      removedFromRoom: 'โฮสต์เชิญคุณออกจากห้องนี้',
    },
  },
};
