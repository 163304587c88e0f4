/**
 * Supplies the Thai text of the points centre: daily check-in, daily tasks, the reward popup and
 * the rules page. The streak is split into a prefix and a bare `{{days}}` value so the number can
 * be rendered apart from its label; with days = 3 the second piece is just "3". The rules text
 * makes promises that behaviour has to match: one check-in a day, a task must be started here
 * before a visit counts, points are claimed the same day, and a missed check-in restarts the
 * count. Its `\n` breaks separate headings from paragraphs, so the renderer must preserve them.
 */
export const points = {
  pointsCenter: {
    screenTitle: 'ศูนย์คะแนน',
    back: 'กลับ',
    instructionsButton: 'กติกา',
    loading: 'กำลังโหลดคะแนน…',
    myOrlavocoins: 'คะแนนของฉัน',
    streakLabelPrefix: 'จำนวนวันที่เช็กอินต่อเนื่อง',
    streakLabelDay: '{{days}}',
    signInButton: 'เช็กอิน',
    checkedInButton: 'วันนี้เช็กอินแล้ว',
    rewardStatuses: {
      day: 'วันที่ {{day}}',
      signed: 'รับแล้ว',
    },
    taskCenterTitle: 'ภารกิจวันนี้',
    taskCenterSubtitle: 'เริ่มภารกิจที่นี่ แล้วกลับมารับคะแนน',
    tasks: {
      liveRoomVisit: {
        title: 'เข้าชมห้อง',
        description: 'แวะเข้าห้องไลฟ์หรือห้องเสียง',
        cta: 'ไปเลย',
      },
      masterProfileVisit: {
        title: 'รู้จักอาจารย์',
        description: 'เปิดดูโปรไฟล์ของอาจารย์',
        cta: 'ไปเลย',
      },
      dailyReading: {
        title: 'อ่านประจำวัน',
        description: 'อ่านบทความจากหน้าแรก',
        cta: 'อ่าน',
      },
    },
    claimButton: 'รับ',
    completed: 'รับแล้ว',
    rewardModal: {
      title: 'เยี่ยมมาก!',
      rewardLabel: 'คะแนน',
      ok: 'ตกลง',
    },
    errors: {
      checkIn: 'เช็กอินไม่สำเร็จ โปรดลองอีกครั้ง',
      start: 'เริ่มภารกิจไม่สำเร็จ โปรดลองอีกครั้ง',
      claim: 'รับคะแนนไม่สำเร็จ โปรดลองอีกครั้ง',
    },
    instructionsScreenTitle: 'กติกา',
    instructions: {
      items: {
        core: {
          title: 'วิธีสะสมคะแนน',
          body: '【เช็กอิน】\nเช็กอินได้วันละครั้ง ดูรางวัลทั้งเจ็ดวันได้ในปฏิทิน\n【ภารกิจ】\nเริ่มภารกิจที่ศูนย์คะแนน ทำให้สำเร็จ แล้วกลับมารับคะแนน การเข้าชมก่อนเริ่มภารกิจจะไม่ถูกนับ',
        },
        expiry: {
          title: 'การหมดอายุ',
          body: 'ภารกิจเปลี่ยนใหม่ทุกวัน โปรดรับคะแนนภายในวันนั้น\nหากขาดเช็กอิน จะเริ่มนับวันใหม่',
        },
        upgrade: {
          title: 'การเปลี่ยนแปลง',
          body: 'ภารกิจและรางวัลอาจเปลี่ยนแปลงได้ โดยยึดตามที่แสดงในศูนย์คะแนน',
        },
      },
      signature: 'ทีม ORLAVO',
      footnote: 'คะแนนไม่ใช่ ORLAVO Coins และแลกเป็นเงินสดไม่ได้',
    },
  },
};
