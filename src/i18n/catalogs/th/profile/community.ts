/**
 * Supplies the Thai text for the community QR code page. The group label depends on region: WeChat
 * for `mainland`, WhatsApp for `overseas`. A refused photo permission has its own message because
 * the user can fix that, unlike a general save failure.
 */
export const community = {
  community: {
    loading: 'กำลังโหลด…',
    error: 'ชุมชนไม่พร้อมใช้งาน',
    empty: 'ยังไม่มีคิวอาร์โค้ดของชุมชน',
    hint: 'ใช้โทรศัพท์เครื่องนี้อยู่ใช่ไหม บันทึกภาพไว้ แล้วเลือกจากรูปภาพของคุณตอนสแกน',
    groupLabel: {
      mainland: 'กลุ่ม WeChat',
      overseas: 'กลุ่ม WhatsApp',
    },
    actions: {
      back: 'กลับ',
      retry: 'ลองอีกครั้ง',
      save: 'บันทึกรูป',
      saving: 'กำลังบันทึก…',
      share: 'แชร์',
      sharing: 'กำลังแชร์…',
      shareDialogTitle: 'แชร์คิวอาร์โค้ดของชุมชน',
    },
    toasts: {
      saved: 'บันทึกลงในรูปภาพแล้ว',
      permissionDenied: 'บันทึกคิวอาร์โค้ดไม่ได้ โปรดอนุญาตให้เข้าถึงรูปภาพ',
      saveFailed: 'บันทึกคิวอาร์โค้ดไม่ได้',
      shareFailed: 'แชร์คิวอาร์โค้ดไม่ได้',
    },
  },
};
