export const community = {
  community: {
    loading: 'กำลังโหลด…',
    error: 'ชุมชนไม่พร้อมใช้งาน',
    empty: 'ยังไม่มีคิวอาร์โค้ดของชุมชน',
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
