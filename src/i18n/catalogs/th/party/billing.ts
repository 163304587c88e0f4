/**
 * Supplies the Thai billing hints for consultations, keyed by uppercase codes, so renaming a key
 * breaks lookup by that code. `INSUFFICIENT_BALANCE` is an object with voice, text and generic
 * wordings, so a caller must pick one of them instead of reading the code as a string. Several
 * messages end in `{{recoveryHint}}`, a slot for a whole phrase such as `recovery.recharge`. With
 * unitCoins = 50 and availableCoins = 20, the text wording states a 50-coin price against a
 * 20-coin balance, then adds the hint.
 */
export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: 'เติมเหรียญเพื่อใช้งานต่อ',
      },
      fail: {
        fallback: 'เริ่มการปรึกษาไม่ได้ โปรดลองอีกครั้งภายหลัง',
        ACTIVE_CONSULTATION_EXISTS: 'คุณมีการปรึกษาที่กำลังดำเนินอยู่',
        INSUFFICIENT_BALANCE: {
          voice: 'ค่าโทร {{unitCoins}} เหรียญ {{stepUnit}} แต่คุณมี {{availableCoins}} เหรียญ {{recoveryHint}}',
          text: 'ค่าปรึกษาทางข้อความ {{unitCoins}} เหรียญ แต่คุณมี {{availableCoins}} เหรียญ {{recoveryHint}}',
          generic: 'เหรียญของคุณไม่พอ {{recoveryHint}}',
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'เหรียญไม่พอสำหรับช่วงถัดไป {{recoveryHint}}',
        TEXT_MAX_REPLIES_REACHED: 'ใช้จำนวนคำตอบของการปรึกษานี้ครบแล้ว',
        TEXT_VALID_DURATION_EXPIRED: 'การปรึกษานี้หมดเวลาแล้ว',
        SYSTEM_FORCE_CLOSE: 'ระบบได้ยุติการปรึกษานี้',
        RISK_BLOCKED: 'การปรึกษานี้ถูกระงับเพื่อความปลอดภัย โปรดติดต่อฝ่ายบริการลูกค้า',
        INTERNAL_ERROR: 'เกิดข้อผิดพลาด โปรดลองอีกครั้งภายหลัง',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: 'การปรึกษานี้เหลืออีก {{count}} คำตอบ',
        VOICE_LAST_STEP_BALANCE_WARNING: 'เหรียญจะหมดในอีก {{time}} {{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: 'จะหัก {{unitCoins}} เหรียญในอีก {{time}}',
      },
    },
  },
};
