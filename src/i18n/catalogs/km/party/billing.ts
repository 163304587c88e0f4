export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: 'សូមបញ្ចូលកាក់ដើម្បីបន្ត។',
      },
      fail: {
        fallback: 'មិនអាចចាប់ផ្ដើមការប្រឹក្សាបានទេ។ សូមព្យាយាមម្ដងទៀតពេលក្រោយ។',
        ACTIVE_CONSULTATION_EXISTS: 'អ្នកមានការប្រឹក្សាមួយកំពុងដំណើរការ។',
        INSUFFICIENT_BALANCE: {
          voice: 'ការហៅមានតម្លៃ {{unitCoins}} កាក់ {{stepUnit}} ហើយអ្នកមាន {{availableCoins}}។ {{recoveryHint}}',
          text: 'ការប្រឹក្សាតាមសារមានតម្លៃ {{unitCoins}} កាក់ ហើយអ្នកមាន {{availableCoins}}។ {{recoveryHint}}',
          generic: 'កាក់របស់អ្នកមិនគ្រប់គ្រាន់ទេ។ {{recoveryHint}}',
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'កាក់មិនគ្រប់សម្រាប់វគ្គបន្ទាប់ទេ។ {{recoveryHint}}',
        TEXT_MAX_REPLIES_REACHED: 'ការឆ្លើយតបនៃការប្រឹក្សានេះត្រូវបានប្រើអស់ហើយ។',
        TEXT_VALID_DURATION_EXPIRED: 'ការប្រឹក្សានេះផុតកំណត់ហើយ។',
        SYSTEM_FORCE_CLOSE: 'ប្រព័ន្ធបានបញ្ចប់ការប្រឹក្សានេះ។',
        RISK_BLOCKED: 'ការប្រឹក្សានេះត្រូវបានរារាំងដោយហេតុផលសុវត្ថិភាព។ សូមទាក់ទងផ្នែកជំនួយ។',
        INTERNAL_ERROR: 'មានបញ្ហាកើតឡើង។ សូមព្យាយាមម្ដងទៀតពេលក្រោយ។',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: 'ការប្រឹក្សានេះនៅសល់ {{count}} ការឆ្លើយតប',
        VOICE_LAST_STEP_BALANCE_WARNING: 'កាក់របស់អ្នកនឹងអស់ក្នុងរយៈពេល {{time}}។ {{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: '{{unitCoins}} កាក់បន្ទាប់នឹងត្រូវកាត់ក្នុងរយៈពេល {{time}}។',
      },
    },
  },
};
