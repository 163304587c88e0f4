/**
 * Maps consultation billing outcomes to user messages, with upper-case codes as keys and fallback
 * as the general text. Most codes hold a string, but INSUFFICIENT_BALANCE holds voice, text and
 * generic variants, so a lookup by code alone gets an object there. The recoveryHint slot closes a
 * message: with the recharge text, generic becomes "Koin Anda tidak cukup. Isi ulang untuk
 * melanjutkan." With unitCoins 20 and time "30 detik", the charge warning announces 20 coins due
 * in 30 detik.
 */
export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: 'Isi ulang untuk melanjutkan.',
      },
      fail: {
        fallback: 'Konsultasi tidak dapat dimulai. Coba lagi nanti.',
        ACTIVE_CONSULTATION_EXISTS: 'Anda masih punya konsultasi yang sedang berlangsung.',
        INSUFFICIENT_BALANCE: {
          voice:
            'Panggilan seharga {{unitCoins}} koin {{stepUnit}} dan saldo Anda {{availableCoins}}. {{recoveryHint}}',
          text: 'Konsultasi teks seharga {{unitCoins}} koin dan saldo Anda {{availableCoins}}. {{recoveryHint}}',
          generic: 'Koin Anda tidak cukup. {{recoveryHint}}',
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'Koin Anda tidak cukup untuk lanjut. {{recoveryHint}}',
        TEXT_MAX_REPLIES_REACHED: 'Semua balasan konsultasi ini sudah terpakai.',
        TEXT_VALID_DURATION_EXPIRED: 'Konsultasi ini sudah kedaluwarsa.',
        SYSTEM_FORCE_CLOSE: 'Sistem telah mengakhiri konsultasi ini.',
        RISK_BLOCKED: 'Konsultasi ini diblokir demi keamanan. Hubungi layanan pelanggan.',
        INTERNAL_ERROR: 'Terjadi kesalahan. Coba lagi nanti.',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: 'Sisa balasan konsultasi ini: {{count}}',
        VOICE_LAST_STEP_BALANCE_WARNING: 'Koin Anda habis dalam {{time}}. {{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: '{{unitCoins}} koin berikutnya ditagih dalam {{time}}.',
      },
    },
  },
};
