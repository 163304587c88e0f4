/*
 * Words the user's own page: profile header, master application, earnings, wallet and the service
 * rows. The zodiac texts are taken from the account catalog when this module loads, so both pages
 * share one wording. The masterCard keys not_applied and pending name application states, and each
 * holds a full card. The userEarnings root adds a title and a withdraw label to the texts that the
 * earnings catalog holds under the same root.
 */
import { account } from './account';

export const me = {
  me: {
    notifications: '消息',
    edit: '编辑',
    bioPrompt: '介绍一下自己吧',
    zodiac: account.editMyInfo.zodiac,
    stats: {
      followers: '粉丝',
      following: '关注',
    },
    masterCard: {
      not_applied: {
        title: '成为达人',
        subtitle: '为他人解读，获得收入',
        actionLabel: '去申请',
      },
      pending: {
        title: '成为达人',
        subtitle: '我们正在审核你的申请',
        actionLabel: '审核中',
      },
    },
    liveEarningsCard: {
      title: '直播收益',
    },
    walletCard: {
      title: '我的钱包',
      actionLabel: '充值',
    },
    service: {
      title: '我的空间',
      rows: {
        myOrders: '订单',
        personalProfile: '我的资料',
        myVouchers: '优惠券',
        myReports: '报告',
        scan: '扫一扫',
        inviteCode: '邀请好友',
        history: '互动足迹',
        liveRoomManagement: '我的直播间',
        community: '社群',
        language: '语言',
        settings: '设置',
      },
    },
    pendingModal: {
      title: '申请审核中',
      body: '我们会认真阅读每一份申请，一有结果就通知你。',
      confirm: '知道了',
    },
  },
  userEarnings: {
    screen: {
      title: '直播收益',
    },
    card: {
      withdraw: '提现',
    },
  },
};
