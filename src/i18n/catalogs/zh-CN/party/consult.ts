/**
 * Explains consultation terms before a user starts: text is paid once when the question is sent,
 * voice is charged while the call runs.
 */
export const consult = {
  detail: {
    consult: {
      unavailable: '这位达人暂时无法接受此类咨询。',
    },
    textChat: {
      consult: {
        noticeOne: '发送问题时一次性支付整次咨询的费用。',
        noticeTwo: '达人未按时回复，费用将退回。',
        noticeThree: '达人可以看到你所选的出生档案。',
        noticeFour: '回复次数或时间用完后，咨询即结束。',
      },
    },
    voiceConsult: {
      noticeOne: '通话接通后才开始计费。',
      noticeTwo: '通话期间按所示价格扣费。',
      noticeThree: '余额用完时通话结束，你也可以随时挂断。',
      noticeFour: '请勿透露密码，也不要在 ORLAVO 之外付款。',
    },
  },
};
