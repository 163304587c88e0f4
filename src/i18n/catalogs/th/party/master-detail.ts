/**
 * Supplies further Thai text for a master's page: section titles, blocking, reporting and review
 * states. The two blocked messages depend on direction: `blockedByMe` tells the user to unblock to
 * consult again, while `blockedByMaster` offers no remedy. It shares the `detail` root with the
 * consultation catalogs, so its subgroups have to be merged deeply with theirs.
 */
export const masterDetail = {
  detail: {
    a11y: {
      more: 'ตัวเลือกเพิ่มเติม',
    },
    actions: {
      report: 'รายงาน',
      block: 'บล็อก',
      unblock: 'เลิกบล็อก',
      readMore: 'อ่านต่อ',
      viewAll: 'ดูทั้งหมด',
      writeReview: 'เขียนรีวิว',
    },
    methods: {
      newcomerFree: 'โทรครั้งแรกฟรี',
      unavailable: 'ไม่พร้อม',
    },
    sections: {
      about: 'เกี่ยวกับอาจารย์',
      specialties: 'ความเชี่ยวชาญ',
      services: 'บริการ',
      reviews: 'รีวิว',
    },
    stats: {
      rating: 'คะแนน',
    },
    states: {
      noReviews: 'ยังไม่มีรีวิว',
    },
    review: {
      anonymous: 'ไม่ระบุชื่อ',
      failed: 'ส่งรีวิวไม่สำเร็จ โปรดลองอีกครั้ง',
    },
    safety: {
      reported: 'ขอบคุณ เราจะตรวจสอบรายงานของคุณ',
      blocked: 'บล็อกอาจารย์แล้ว',
      unblocked: 'เลิกบล็อกอาจารย์แล้ว',
      blockedByMe: 'คุณบล็อกอาจารย์ท่านนี้อยู่ เลิกบล็อกเพื่อปรึกษาอีกครั้ง',
      blockedByMaster: 'คุณไม่สามารถปรึกษาอาจารย์ท่านนี้ได้',
      blockLimit: 'รายการบล็อกเต็มแล้ว โปรดเลิกบล็อกบางคนก่อน',
      failed: 'ดำเนินการไม่สำเร็จ โปรดลองอีกครั้ง',
    },
  },
};
