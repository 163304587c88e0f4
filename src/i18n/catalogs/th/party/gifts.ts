/**
 * Supplies the Thai text for the live gift panel. `confirming` covers the wait while delivery is
 * still unknown, so it promises neither success nor failure. `otherPrice` reports the new price
 * and asks for another tap, making the user agree before paying it.
 */
export const gifts = {
  liveGifts: {
    title: 'ของขวัญ',
    send: 'ส่ง',
    confirming: 'กำลังตรวจสอบว่าของขวัญไปถึงหรือยัง...',
    retry: 'ลองใหม่',
    loadingCatalog: 'กำลังโหลดของขวัญ...',
    catalogEmpty: 'ตอนนี้ยังไม่มีของขวัญ',
    catalogError: 'โหลดของขวัญไม่ได้',
    a11y: {
      openPanel: 'เปิดของขวัญ',
      closePanel: 'ปิดของขวัญ',
      openRecharge: 'เติมเหรียญ',
      selectGift: 'เลือก{{name}}',
      sendGift: 'ส่งของขวัญ',
    },
    errors: {
      generic: 'ส่งของขวัญไม่สำเร็จ โปรดลองใหม่',
      otherPrice: 'ของขวัญนี้ราคา {{price}} เหรียญแล้ว แตะอีกครั้งเพื่อส่ง',
      giftUnavailable: 'ของขวัญนี้ไม่มีแล้ว',
      insufficientBalance: 'ORLAVO Coins ของคุณไม่พอ',
      roomEnded: 'ห้องนี้จบแล้ว',
    },
  },
};
