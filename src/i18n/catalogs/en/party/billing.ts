/**
 * Words the hints shown when a consultation cannot start, is about to cost more or has ended. The
 * upper-case keys serve as lookup codes, with fallback for a code that has no text.
 * INSUFFICIENT_BALANCE is a group, not a text, so a caller must also pick voice, text or generic.
 * With unitCoins 20, stepUnit "per minute", availableCoins 5 and the recharge text as
 * recoveryHint, voice gives "A call costs 20 coins per minute and you have 5. Recharge to
 * continue."
 */
export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: 'Recharge to continue.',
      },
      fail: {
        fallback: 'The consultation could not start. Please try again later.',
        ACTIVE_CONSULTATION_EXISTS: 'You already have a consultation in progress.',
        INSUFFICIENT_BALANCE: {
          voice:
            'A call costs {{unitCoins}} coins {{stepUnit}} and you have {{availableCoins}}. {{recoveryHint}}',
          text: 'A text consultation costs {{unitCoins}} coins and you have {{availableCoins}}. {{recoveryHint}}',
          generic: "You don't have enough coins. {{recoveryHint}}",
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: "You don't have enough coins to go on. {{recoveryHint}}",
        TEXT_MAX_REPLIES_REACHED: 'All replies of this consultation have been used.',
        TEXT_VALID_DURATION_EXPIRED: 'This consultation has expired.',
        SYSTEM_FORCE_CLOSE: 'The system has ended this consultation.',
        RISK_BLOCKED: 'This consultation is blocked for security reasons. Please contact support.',
        INTERNAL_ERROR: 'Something went wrong. Please try again later.',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: 'Replies left in this consultation: {{count}}',
        VOICE_LAST_STEP_BALANCE_WARNING: 'Your coins run out in {{time}}. {{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: 'The next {{unitCoins}} coins are charged in {{time}}.',
      },
    },
  },
};
