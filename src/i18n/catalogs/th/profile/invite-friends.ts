/**
 * Supplies the Thai text for inviting friends by code or link and browsing who joined. The branch
 * actions expand, collapse or retry one invited person's own invitees, and need `{{name}}`.
 * `shareAppUnavailable` tells the user the link is already copied, so it is true only after a
 * successful copy; `copyFailed` covers the other case.
 */
export const inviteFriends = {
  inviteFriends: {
    title: 'ชวนเพื่อน',
    invited: 'ชวนเพื่อนแล้ว {{count}} คน',
    guestName: 'ผู้ใช้ ORLAVO',
    shareCode: 'แชร์รหัสของคุณให้เพื่อน',
    inviteCode: 'รหัสเชิญของคุณ',
    invitationHistory: 'ประวัติการเชิญ',
    emptyHistory: 'ยังไม่มีใครเข้าร่วมด้วยรหัสของคุณ',
    shareWith: 'แชร์ผ่าน',
    actions: {
      back: 'กลับ',
      share: 'แชร์',
      copy: 'คัดลอก',
      viewAll: 'ดูทั้งหมด',
      retry: 'ลองอีกครั้ง',
      retryBranch: 'โหลดไม่สำเร็จ ลองอีกครั้ง',
      loadMore: 'ดูเพิ่มเติม',
      expandBranch: 'แสดงคนที่ {{name}} เชิญ',
      collapseBranch: 'ซ่อนคนที่ {{name}} เชิญ',
    },
    errors: {
      phoneRequired: 'ผูกเบอร์โทรศัพท์กับบัญชีเพื่อรับรหัสเชิญ',
    },
    toasts: {
      codeCopied: 'คัดลอกรหัสเชิญแล้ว',
      codeCopyFailed: 'คัดลอกรหัสไม่สำเร็จ โปรดลองอีกครั้ง',
      copyFailed: 'คัดลอกลิงก์ไม่สำเร็จ โปรดลองอีกครั้ง',
      shareAppUnavailable: 'เปิดแอปนั้นไม่ได้ แต่คัดลอกลิงก์แล้ว นำไปวางได้เลย',
      domesticShareUnavailable: 'ยังแชร์ในภูมิภาคของคุณไม่ได้ โปรดคัดลอกรหัสแทน',
    },
  },
};
