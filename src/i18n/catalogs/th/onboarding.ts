/**
 * Supplies the Thai text for the onboarding step where the user picks an interest. The title is
 * cut into `before`, `highlight` and `after` so the middle can be styled, and the three must read
 * as one question when joined. `progress` is fixed text, "1 / 2", not a computed value.
 */
export const onboarding = {
  interest: {
    actions: {
      continue: 'ดำเนินการต่อ',
      skip: 'ข้าม',
    },
    description: 'เลือกสิ่งที่สำคัญที่สุดสำหรับคุณตอนนี้',
    progress: '1 / 2',
    title: {
      before: 'คุณอยาก',
      highlight: 'สำรวจก่อน',
      after: '?',
    },
    options: {
      love: {
        title: 'ความรัก',
        description: 'เข้าใจความสัมพันธ์ของคุณ',
      },
      career: {
        title: 'การงาน',
        description: 'สำรวจเส้นทางในอนาคต',
      },
      wealth: {
        title: 'การเงิน',
        description: 'ค้นพบโอกาสทางการเงิน',
      },
      personalGrowth: {
        title: 'การเติบโตของตนเอง',
        description: 'ปลดล็อกศักยภาพของคุณ',
      },
      currentStatus: {
        title: 'สถานะปัจจุบัน',
        description: 'ดูว่าอะไรกำลังเปลี่ยนไป',
      },
      comprehensive: {
        title: 'ภาพรวม',
        description: 'มองภาพที่กว้างขึ้น',
      },
    },
  },
};
