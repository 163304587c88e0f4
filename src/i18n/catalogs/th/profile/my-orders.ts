/**
 * Supplies the Thai text for order history, split into consultations with masters and AI services.
 * Consultation tabs and statuses share wording but not keys: the `onGoing` tab corresponds to the
 * `inProcess` status, so one key cannot be used for both. Tarot packs have their own tabs, where
 * `emptyActive` texts belong to `inUse` and `emptyExhausted` texts to `usedUp`. A pack moves to
 * the second tab once fully used.
 */
export const myOrders = {
  myOrders: {
    title: 'คำสั่งซื้อของฉัน',
    orderNumber: 'เลขที่',
    unassignedMaster: 'ไม่พบอาจารย์',
    emptyTitle: 'ยังไม่มีคำสั่งซื้อ',
    emptyBody: 'แชตและการโทรกับอาจารย์จะแสดงที่นี่',
    actions: {
      back: 'กลับ',
      enter: 'เข้าแชต',
      rate: 'ให้คะแนน',
    },
    categories: {
      consultations: 'การปรึกษา',
      aiServices: 'บริการ AI',
    },
    tabs: {
      all: 'ทั้งหมด',
      onGoing: 'ดำเนินอยู่',
      completed: 'เสร็จสิ้น',
      cancelled: 'ยกเลิกแล้ว',
    },
    status: {
      inProcess: 'ดำเนินอยู่',
      completed: 'เสร็จสิ้น',
      cancelled: 'ยกเลิกแล้ว',
    },
    service: {
      textChat: 'แชตข้อความ',
      voiceCall: 'โทรด้วยเสียง',
    },
    tarot: {
      tag: 'ทาโรต์',
      tabs: {
        inUse: 'ใช้งานอยู่',
        usedUp: 'ใช้หมดแล้ว',
      },
      status: {
        inUse: 'ใช้งานอยู่',
        usedUp: 'ใช้หมดแล้ว',
      },
      reserved: 'จองไว้ {{count}} ครั้ง',
      purchased: 'ซื้อแล้ว',
      used: 'ใช้แล้ว',
      remaining: 'คงเหลือ',
      emptyActiveTitle: 'ไม่มีแพ็กที่ใช้งานอยู่',
      emptyActiveBody: 'แพ็กทาโรต์ที่ซื้อจะแสดงที่นี่',
      emptyExhaustedTitle: 'ยังไม่มีแพ็กที่ใช้หมด',
      emptyExhaustedBody: 'แพ็กจะย้ายมาที่นี่เมื่อใช้ครบแล้ว',
    },
  },
};
