/**
 * Supplies the Thai text for starting a text or voice consultation, along with a few follow,
 * profile and report strings. The notices describe different charging rules: text is paid once
 * when the question is sent and refunded if the master does not answer in time, while voice is
 * charged during the call, starting only after it connects. Changing either billing flow means
 * changing these notices too. The strings sit under `detail`, a root that other party catalogs
 * also use with the same subgroups, so combining them needs a deep merge; a shallow one would let
 * one `detail` replace another.
 */
export const consult = {
  detail: {
    follow: {
      errorTitle: 'อัปเดตไม่ได้',
      errorBody: 'โปรดลองอีกครั้งในอีกสักครู่',
    },
    profilePopup: {
      viewProfile: 'ดูโปรไฟล์',
      country: {
        china: 'จีน',
        malaysia: 'มาเลเซีย',
      },
    },
    states: {
      loading: 'กำลังโหลด...',
    },
    safety: {
      reportUserModalTitle: 'รายงานผู้ใช้นี้',
      reportReason: {
        suspected_fraud: 'สงสัยว่าฉ้อโกง',
      },
    },
    textChat: {
      placeholder: 'เขียนคำถามของคุณ',
      sending: 'กำลังส่ง...',
      retry: 'ลองอีกครั้ง',
      errorBody: 'เปิดการปรึกษานี้ไม่ได้ โปรดลองอีกครั้ง',
      selfBody: 'คุณปรึกษาตัวเองไม่ได้',
      profileRequired: 'กรอกโปรไฟล์วันเกิดให้ครบก่อนเริ่ม',
      composer: {
        selectProfile: 'เลือกโปรไฟล์',
      },
      consult: {
        title: 'ปรึกษาทางข้อความ',
        pricePerSession: '{{price}} / ครั้ง',
        questionRequired: 'โปรดเขียนคำถามก่อน',
        paymentMethod: 'วิธีชำระเงิน',
        orlavocoin: 'ORLAVO Coins',
        balance: 'ยอดคงเหลือ',
        noticeTitle: 'ข้อควรรู้',
        relatedRules: 'กติกาการปรึกษา',
        consultNow: 'ปรึกษาเลย',
        noticeOne: 'ชำระครั้งเดียวสำหรับการปรึกษาทั้งหมด เมื่อส่งคำถาม',
        noticeTwo: 'หากอาจารย์ไม่ตอบภายในเวลา คุณจะได้รับเหรียญคืน',
        noticeThree: 'อาจารย์จะเห็นโปรไฟล์วันเกิดที่คุณเลือก',
        noticeFour: 'การปรึกษาจะสิ้นสุดเมื่อใช้จำนวนคำตอบหรือเวลาครบ',
      },
    },
    voiceConsult: {
      pageTitle: 'ปรึกษาทางเสียง',
      paymentTitle: 'วิธีชำระเงิน',
      orlavocoin: 'ORLAVO Coins',
      balance: 'ยอดคงเหลือ: {{amount}}',
      noticeTitle: 'ข้อควรรู้',
      agreementPrefix: 'เมื่อโทร ถือว่าคุณยอมรับ',
      agreementName: 'ข้อตกลงการปรึกษาทางเสียง',
      agreementSuffix: ' ',
      consultNow: 'ปรึกษาเลย',
      noticeOne: 'เริ่มคิดค่าบริการเมื่อเชื่อมต่อสายแล้วเท่านั้น',
      noticeTwo: 'เหรียญจะถูกหักระหว่างการโทรตามราคาที่แสดง',
      noticeThree: 'สายจะสิ้นสุดเมื่อเหรียญหมด คุณวางสายได้ทุกเมื่อ',
      noticeFour: 'อย่าบอกรหัสผ่านหรือจ่ายเงินนอก ORLAVO',
    },
    consult: {
      unavailable: 'อาจารย์ยังรับปรึกษาแบบนี้ไม่ได้ในตอนนี้',
    },
  },
};
