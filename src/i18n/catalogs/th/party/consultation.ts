/*
 * Supplies the Thai text for a master's detail page: voice call confirmation, follow state,
 * availability, reviews and reporting. Page strings live under `detail`, while `skills` sits
 * beside it and points to the shared specialty labels, the same object the certification form
 * uses. Editing those labels in the shared module therefore changes both places.
 */
import { thMasterLabels } from '../../../labels/th';

/**
 * `actions.unfollow` reads "following" because it shows the current state on the button, whereas
 * `a11y.unfollow` names what pressing it does. `professionalExperienceYearUnit` starts with a
 * space because it is appended to a number: 5 becomes "5 ปี". In `estimatedBody_other` the suffix
 * is the plural category of the count lookup, and Thai uses only `other`, so no further form is
 * needed. Report reasons use snake_case keys such as `sexual_content`, which must match the values
 * used for lookup. `alsoBlocks` warns that reporting also blocks the person.
 */
export const consultation = {
  detail: {
    fallbackTitle: 'อาจารย์',
    voiceCall: {
      connecting: 'กำลังเชื่อมต่อ...',
      confirmButton: 'โทรเลย',
      estimatedTitle: 'เริ่มการโทรด้วยเสียงหรือไม่',
      price: 'ค่าโทร {{unitCoins}} เหรียญ {{stepUnit}}',
      estimatedBody_other: 'ยอดคงเหลือของคุณใช้ได้ประมาณ {{count}} นาที',
      existingOrderTitle: 'ปรึกษาต่อหรือไม่',
      existingOrderBody: 'คุณมีการปรึกษาด้วยเสียงกับอาจารย์ท่านนี้ค้างอยู่',
      selfBody: 'คุณโทรหาตัวเองไม่ได้',
      pendingBody: 'คุณกำลังโทรอยู่แล้ว โปรดวางสายนั้นก่อน',
      busyBody: 'อาจารย์ไม่ว่างในขณะนี้ โปรดลองใหม่ภายหลัง',
      errorBody: 'เริ่มการโทรไม่ได้ โปรดลองอีกครั้ง',
    },
    a11y: {
      back: 'กลับ',
      follow: 'ติดตาม {{name}}',
      unfollow: 'เลิกติดตาม {{name}}',
    },
    actions: {
      follow: 'ติดตาม',
      unfollow: 'กำลังติดตาม',
    },
    badges: {
      online: 'ออนไลน์',
      busy: 'ไม่ว่าง',
      offline: 'ออฟไลน์',
    },
    methods: {
      textChat: 'แชตข้อความ',
      voiceCall: 'โทรด้วยเสียง',
      perTime: '/ ครั้ง',
      perMinute: '/ นาที',
    },
    profilePopup: {
      followers: 'ผู้ติดตาม',
    },
    stats: {
      consultations: 'คำปรึกษา',
      professionalExperience: 'ประสบการณ์',
      professionalExperienceYearUnit: ' ปี',
    },
    states: {
      error: 'โหลดข้อมูลอาจารย์ไม่สำเร็จ',
      missing: 'อาจารย์ท่านนี้ไม่ให้บริการแล้ว',
    },
    review: {
      title: 'ให้คะแนนการปรึกษาครั้งนี้',
      placeholder: 'เป็นอย่างไรบ้าง เขียนสักสองสามคำเพื่อส่ง',
      submit: 'ส่ง',
      submitting: 'กำลังส่ง...',
      submitSuccessTitle: 'ขอบคุณ',
      submitSuccessBody: 'ส่งรีวิวของคุณแล้ว',
      submitErrorTitle: 'ส่งรีวิวไม่สำเร็จ',
      submitErrorBody: 'โปรดลองอีกครั้งในอีกสักครู่',
      alreadyReviewedTitle: 'รีวิวแล้ว',
      alreadyReviewedBody: 'คุณรีวิวการปรึกษาครั้งนี้แล้ว',
      a11y: {
        close: 'ปิด',
      },
      messages: {
        loading: 'กำลังตรวจสอบสิทธิ์การรีวิว...',
        alreadyReviewed: 'คุณรีวิวอาจารย์ท่านนี้แล้ว',
        noCompletedOrder: 'คุณรีวิวได้หลังจบการปรึกษาครั้งแรก',
        masterUnavailable: 'อาจารย์ท่านนี้ไม่พร้อมให้บริการ',
        default: 'ยังเขียนรีวิวไม่ได้ในขณะนี้',
      },
    },
    safety: {
      reportModalTitle: 'รายงานอาจารย์ท่านนี้',
      reportReasonLabel: 'เหตุผล',
      reportDetailsLabel: 'รายละเอียดเพิ่มเติม',
      reportDetailsPlaceholder: 'เล่าเพิ่มเติม (ไม่บังคับ)',
      reportSubmit: 'ส่งรายงาน',
      alsoBlocks: 'การรายงานจะบล็อกบุคคลนี้ด้วย และจะส่งข้อความหากันไม่ได้อีก',
      cancel: 'ยกเลิก',
      reportReason: {
        fraud: 'หลอกลวง',
        harassment: 'คุกคาม',
        sexual_content: 'เนื้อหาทางเพศ',
        hate_or_abuse: 'เกลียดชังหรือดูหมิ่น',
        spam: 'สแปม',
        other: 'อื่น ๆ',
      },
    },
  },
  skills: thMasterLabels.specialties,
};
