/**
 * Supplies the Thai text for managing a room: its menu, the blocked-people list and the moderation
 * history. The blacklist heading needs both {{count}} and {{max}}, so 3 and 50 give "บล็อกแล้ว
 * (3/50)"; a renamed placeholder must be renamed in the caller too. The footer states a limit of
 * 10 recent rooms as fixed text, so it has to follow any change to that limit.
 */
export const roomManagement = {
  liveRoomManagement: {
    titles: {
      home: 'จัดการห้อง',
      blacklist: 'คนที่บล็อก',
      records: 'ประวัติการดูแล',
    },
    home: {
      about: 'ดูแลห้องของคุณให้น่าอยู่ ดูคนที่คุณบล็อกและสิ่งที่ดำเนินการในแต่ละห้อง',
      blacklist: 'คนที่บล็อก',
      records: 'ประวัติการดูแล',
    },
    actions: {
      back: 'กลับ',
      retry: 'ลองอีกครั้ง',
      block: 'บล็อก',
      unblock: 'เลิกบล็อก',
    },
    errors: {
      loadFailed: 'โหลดไม่ได้ โปรดลองอีกครั้ง',
      updateBlacklistFailed: 'อัปเดตรายชื่อที่บล็อกไม่ได้ โปรดลองอีกครั้ง',
    },
    records: {
      empty: 'ยังไม่มีประวัติ',
      footer: 'แสดงเฉพาะ 10 ห้องล่าสุดของคุณ',
      sessionFallback: 'ห้องก่อนหน้า',
      host: 'แขก',
    },
    recordActions: {
      chatMute: 'ปิดแชต',
      chatUnmute: 'เปิดแชตให้แล้ว',
      micBan: 'ปิดไมโครโฟน',
      micUnban: 'เปิดไมโครโฟนให้แล้ว',
      messageHide: 'ซ่อนข้อความ',
      messageUnhide: 'แสดงข้อความ',
      remove: 'นำออกจากห้อง',
      globalBlock: 'บล็อก',
      globalUnblock: 'เลิกบล็อก',
    },
    blacklist: {
      heading: 'บล็อกแล้ว ({{count}}/{{max}})',
      empty: 'คุณยังไม่ได้บล็อกใคร',
      noMore: 'ครบทุกคนแล้ว',
      unblockSuccess: 'เลิกบล็อกแล้ว',
    },
  },
};
