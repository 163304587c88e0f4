/**
 * Words the billing hints of a consultation, with the upper-case keys naming failure and warning
 * codes. INSUFFICIENT_BALANCE holds an object instead of a text, so a lookup has to go on to
 * voice, text or generic. The recoveryHint placeholder takes a whole sentence: with
 * recovery.recharge put in, generic reads "Orlavo币不足。请充值后继续。".
 */
export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: '请充值后继续。',
      },
      fail: {
        fallback: '暂时无法发起咨询，请稍后再试。',
        ACTIVE_CONSULTATION_EXISTS: '你有一个咨询正在进行中。',
        INSUFFICIENT_BALANCE: {
          voice:
            '语音咨询需 {{unitCoins}} Orlavo币 {{stepUnit}}，当前余额 {{availableCoins}}。{{recoveryHint}}',
          text: '文字咨询需 {{unitCoins}} Orlavo币，当前余额 {{availableCoins}}。{{recoveryHint}}',
          generic: 'Orlavo币不足。{{recoveryHint}}',
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'Orlavo币不足，无法继续。{{recoveryHint}}',
        TEXT_MAX_REPLIES_REACHED: '本次咨询的回复次数已用完。',
        TEXT_VALID_DURATION_EXPIRED: '本次咨询已过期。',
        SYSTEM_FORCE_CLOSE: '本次咨询已被系统结束。',
        RISK_BLOCKED: '出于安全原因，本次咨询已被限制，请联系客服。',
        INTERNAL_ERROR: '出了点问题，请稍后再试。',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: '本次咨询还剩 {{count}} 次回复',
        VOICE_LAST_STEP_BALANCE_WARNING: 'Orlavo币将在 {{time}} 后用完。{{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: '{{time}} 后将扣除 {{unitCoins}} Orlavo币。',
      },
    },
  },
};
