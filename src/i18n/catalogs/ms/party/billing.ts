/**
 * Explains in Malay why a consultation cannot start or continue, and warns before coins or replies
 * run out. The uppercase keys are codes and must keep their spelling. INSUFFICIENT_BALANCE is an
 * object with voice, text and generic variants, whereas the other codes give a string directly.
 * With unitCoins 20, stepUnit "seminit", availableCoins 5 and the recharge text as recoveryHint,
 * voice reads "Panggilan berharga 20 syiling seminit dan baki anda 5. Tambah nilai untuk
 * meneruskan."
 */
export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: 'Tambah nilai untuk meneruskan.',
      },
      fail: {
        fallback: 'Konsultasi tidak dapat dimulakan. Sila cuba lagi nanti.',
        ACTIVE_CONSULTATION_EXISTS: 'Anda sudah mempunyai konsultasi yang sedang berjalan.',
        INSUFFICIENT_BALANCE: {
          voice:
            'Panggilan berharga {{unitCoins}} syiling {{stepUnit}} dan baki anda {{availableCoins}}. {{recoveryHint}}',
          text: 'Konsultasi teks berharga {{unitCoins}} syiling dan baki anda {{availableCoins}}. {{recoveryHint}}',
          generic: 'Syiling anda tidak mencukupi. {{recoveryHint}}',
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'Syiling anda tidak cukup untuk menyambung. {{recoveryHint}}',
        TEXT_MAX_REPLIES_REACHED: 'Semua balasan konsultasi ini telah digunakan.',
        TEXT_VALID_DURATION_EXPIRED: 'Konsultasi ini telah tamat tempoh.',
        SYSTEM_FORCE_CLOSE: 'Sistem telah menamatkan konsultasi ini.',
        RISK_BLOCKED: 'Konsultasi ini disekat atas sebab keselamatan. Sila hubungi khidmat pelanggan.',
        INTERNAL_ERROR: 'Ada masalah. Sila cuba lagi nanti.',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: 'Baki balasan konsultasi ini: {{count}}',
        VOICE_LAST_STEP_BALANCE_WARNING: 'Syiling anda akan habis dalam {{time}}. {{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: '{{unitCoins}} syiling seterusnya dicaj dalam {{time}}.',
      },
    },
  },
};
