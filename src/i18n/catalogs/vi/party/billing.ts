/**
 * Supplies the Vietnamese texts for consultation billing: a recharge hint, failure messages and
 * warnings. INSUFFICIENT_BALANCE is an object with voice, text and generic wordings, while its
 * siblings are plain strings, so a lookup for it has to go one level deeper. The recoveryHint slot
 * ends several sentences; with unitCoins 20 and availableCoins 5, the text wording becomes "Tư vấn
 * văn bản có giá 20 xu, bạn còn 5 xu." followed by that hint, and an empty hint leaves just a
 * trailing space.
 */
export const billing = {
  billing: {
    hints: {
      recovery: {
        recharge: 'Hãy nạp tiền để tiếp tục.',
      },
      fail: {
        fallback: 'Không thể bắt đầu tư vấn. Vui lòng thử lại sau.',
        ACTIVE_CONSULTATION_EXISTS: 'Bạn đang có một buổi tư vấn chưa kết thúc.',
        INSUFFICIENT_BALANCE: {
          voice:
            'Cuộc gọi có giá {{unitCoins}} xu {{stepUnit}}, bạn còn {{availableCoins}} xu. {{recoveryHint}}',
          text: 'Tư vấn văn bản có giá {{unitCoins}} xu, bạn còn {{availableCoins}} xu. {{recoveryHint}}',
          generic: 'Bạn không đủ xu. {{recoveryHint}}',
        },
        INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'Bạn không đủ xu cho lượt tiếp theo. {{recoveryHint}}',
        TEXT_MAX_REPLIES_REACHED: 'Buổi tư vấn này đã hết lượt trả lời.',
        TEXT_VALID_DURATION_EXPIRED: 'Buổi tư vấn này đã hết hạn.',
        SYSTEM_FORCE_CLOSE: 'Hệ thống đã kết thúc buổi tư vấn này.',
        RISK_BLOCKED: 'Buổi tư vấn này bị chặn vì lý do an toàn. Vui lòng liên hệ hỗ trợ.',
        INTERNAL_ERROR: 'Đã có lỗi. Vui lòng thử lại sau.',
      },
      warning: {
        TEXT_LAST_REPLIES_WARNING: 'Buổi tư vấn này còn {{count}} lượt trả lời',
        VOICE_LAST_STEP_BALANCE_WARNING: 'Xu của bạn sẽ hết sau {{time}}. {{recoveryHint}}',
        VOICE_NEXT_STEP_CHARGE_SOON: '{{unitCoins}} xu tiếp theo sẽ được trừ sau {{time}}.',
      },
    },
  },
};
