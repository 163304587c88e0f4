/**
 * Khmer messages for consultations that cannot start, are cut off or are about to cost more.
 * Upper-case keys are reason codes and must match exactly; fallback is the general failure text.
 * INSUFFICIENT_BALANCE is an object with voice, text and generic variants, so its lookup goes one
 * level deeper than its neighbours. With unitCoins 20 and availableCoins 5, the text variant says
 * the consultation costs 20 coins and the user has 5, followed by whatever recoveryHint holds,
 * such as recovery.recharge.
 */
export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: 'សូមបញ្ចូលកាក់ដើម្បីបន្ត។',
      },
      fail: {
        fallback: 'មិនអាចចាប់ផ្ដើមការពិគ្រោះបានទេ។ សូមព្យាយាមម្ដងទៀតពេលក្រោយ។',
        ACTIVE_CONSULTATION_EXISTS: 'អ្នកមានការពិគ្រោះមួយកំពុងដំណើរការ។',
        INSUFFICIENT_BALANCE: {
          voice: 'ការហៅមានតម្លៃ {{unitCoins}} កាក់ {{stepUnit}} ហើយអ្នកមាន {{availableCoins}}។ {{recoveryHint}}',
          text: 'ការពិគ្រោះតាមសារមានតម្លៃ {{unitCoins}} កាក់ ហើយអ្នកមាន {{availableCoins}}។ {{recoveryHint}}',
          generic: 'កាក់របស់អ្នកមិនគ្រប់គ្រាន់ទេ។ {{recoveryHint}}',
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'កាក់មិនគ្រប់សម្រាប់វគ្គបន្ទាប់ទេ។ {{recoveryHint}}',
        TEXT_MAX_REPLIES_REACHED: 'ការឆ្លើយតបនៃការពិគ្រោះនេះត្រូវបានប្រើអស់ហើយ។',
        TEXT_VALID_DURATION_EXPIRED: 'ការពិគ្រោះនេះផុតកំណត់ហើយ។',
        SYSTEM_FORCE_CLOSE: 'ប្រព័ន្ធបានបញ្ចប់ការពិគ្រោះនេះ។',
        RISK_BLOCKED: 'ការពិគ្រោះនេះត្រូវបានទប់ស្កាត់ដោយហេតុផលសុវត្ថិភាព។ សូមទាក់ទងផ្នែកជំនួយ។',
        INTERNAL_ERROR: 'មានបញ្ហាកើតឡើង។ សូមព្យាយាមម្ដងទៀតពេលក្រោយ។',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: 'ការពិគ្រោះនេះនៅសល់ {{count}} ការឆ្លើយតប',
        VOICE_LAST_STEP_BALANCE_WARNING: 'កាក់របស់អ្នកនឹងអស់ក្នុងរយៈពេល {{time}}។ {{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: '{{unitCoins}} កាក់បន្ទាប់នឹងត្រូវកាត់ក្នុងរយៈពេល {{time}}។',
      },
    },
  },
};
