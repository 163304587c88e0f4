import { general as chat } from '../chat/general';

export const textRoom = {
  detail: {
    textChat: {
      connecting: 'กำลังเชื่อมต่อ...',
      emptyBody: 'ทักทายแล้วถามคำถามของคุณได้เลย',
      sendMessage: 'ส่งข้อความ',
      thinking: 'กำลังพิมพ์...',
      blocked: 'ส่งไม่ได้ เพราะมีฝ่ายหนึ่งบล็อกอีกฝ่ายไว้',
      failed: 'ส่งไม่สำเร็จ',
      errorTitle: 'แชตไม่พร้อมใช้งาน',
      openChart: 'เปิดผังดวง',
      openChartA11y: 'เปิดผังดวงในข้อความนี้',
      openChartLabel: '{{mode}}ของ {{names}}',
      openChartProfileSeparator: ' และ ',
      composer: {
        chartModeButton: 'เลือกประเภทผังดวง',
        selectProfilePair: 'เลือกโปรไฟล์ (2 คน)',
        clearSelectedProfile: 'ล้างโปรไฟล์ที่เลือก',
        chartModes: chat.composer.chartModes,
      },
      consultationCard: {
        status: {
          waiting_reply: 'รอการตอบกลับ',
          in_progress: 'กำลังปรึกษา',
          ended: 'สิ้นสุดแล้ว',
        },
        body: {
          waiting_reply: 'ส่งคำถามถึงแล้ว อาจารย์จะตอบเร็ว ๆ นี้',
          in_progress: 'การปรึกษาเริ่มแล้ว ถามและตอบกันได้เลย',
          ended: 'การปรึกษานี้สิ้นสุดแล้ว',
        },
        deadline: 'เปิดถึง {{value}}',
        deadlineRemaining: 'เหลือ {{hours}} ชม. {{minutes}} นาที',
        firstReplyRemaining: 'ตอบครั้งแรกภายใน {{minutes}}:{{seconds}}',
        firstReplyAwaitingConfirmation: 'กำลังตรวจสอบการตอบครั้งแรก...',
        firstReplyTimedOut: 'อาจารย์ไม่ได้ตอบภายในเวลาที่กำหนด จึงคืนเหรียญแล้ว',
        remainingRepliesBadge: 'ตอบได้อีก {{count}} ครั้ง',
        remainingRepliesBadge_one: 'ตอบได้อีก {{count}} ครั้ง',
        end: 'จบ',
        reportAndBlock: 'รายงานและบล็อก',
        confirmLeave: {
          unfinishedBody: 'จบการปรึกษาตอนนี้หรือไม่ เวลาที่เหลือจะหายไป',
          cancel: 'คุยต่อ',
          confirm: 'จบ',
        },
      },
      messageMenu: {
        copy: 'คัดลอก',
        report: 'รายงาน',
        reportSuccessTitle: 'ส่งรายงานแล้ว',
        reportSuccessBody: 'ขอบคุณ เราจะตรวจสอบเรื่องนี้',
        reportErrorTitle: 'ส่งรายงานไม่ได้',
        reportErrorBody: 'โปรดลองอีกครั้งในอีกสักครู่',
        acknowledge: 'ตกลง',
      },
      replyPlaceholder: 'พิมพ์คำตอบของคุณ',
      endFailed: 'จบการปรึกษาไม่สำเร็จ โปรดลองอีกครั้ง',
      historyFailed: 'โหลดข้อความก่อนหน้าไม่ได้',
    },
  },
  voiceRoom: {
    errors: {
      blacklistLimitReached: 'รายชื่อที่บล็อกเต็มแล้ว โปรดเลิกบล็อกบางคนก่อน',
    },
  },
};
