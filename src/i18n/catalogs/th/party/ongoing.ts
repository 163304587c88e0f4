/**
 * Supplies the Thai text for the list of active consultations. `timeLeft` takes hours and minutes
 * separately, so 90 minutes must arrive as hours = 1 and minutes = 30.
 */
export const ongoing = {
  ongoingConsultations: {
    title: 'การปรึกษาที่ดำเนินอยู่',
    entryTitle: 'กำลังปรึกษา',
    loading: 'กำลังโหลดการปรึกษา...',
    empty: 'ตอนนี้ไม่มีการปรึกษาที่ดำเนินอยู่',
    error: 'โหลดการปรึกษาของคุณไม่ได้',
    firstReplyPending: 'รอคำตอบแรก',
    waitingBody: 'อาจารย์จะตอบในไม่ช้า',
    textActiveBody: 'แตะเพื่อแชตต่อ',
    voiceActive: 'กำลังโทรด้วยเสียง',
    timeLeft: 'เหลือ {{hours}} ชม. {{minutes}} นาที',
    backA11y: 'กลับ',
  },
};
