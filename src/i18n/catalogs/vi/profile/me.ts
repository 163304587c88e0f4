/*
 * Fills the personal page with its profile prompts, application card, wallet and menu rows. The
 * zodiac names are borrowed by reference from the account catalog's profile editing texts, so both
 * places show the same names.
 */
import { account } from './account';

/**
 * The masterCard keys follow the state of an application: not_applied invites the user to
 * register, and pending shows that it's being reviewed, which pendingModal explains at length.
 * userEarnings holds two leaves here and the rest in earnings, and switchIdentity adds to
 * me.service.rows, so these objects also need a deep merge to keep all their keys.
 */
export const me = {
  me: {
    notifications: 'Tin nhắn',
    edit: 'Sửa',
    bioPrompt: 'Hãy nói đôi điều về bạn',
    zodiac: account.editMyInfo.zodiac,
    stats: {
      followers: 'Người theo dõi',
      following: 'Đang theo dõi',
    },
    masterCard: {
      not_applied: {
        title: 'Trở thành chuyên gia',
        subtitle: 'Luận giải cho người khác và có thu nhập',
        actionLabel: 'Đăng ký',
      },
      pending: {
        title: 'Trở thành chuyên gia',
        subtitle: 'Chúng tôi đang xem đơn của bạn',
        actionLabel: 'Đang duyệt',
      },
    },
    liveEarningsCard: {
      title: 'Thu nhập trực tiếp',
    },
    walletCard: {
      title: 'Ví của tôi',
      actionLabel: 'Nạp tiền',
    },
    service: {
      title: 'Không gian của tôi',
      rows: {
        myOrders: 'Đơn hàng',
        personalProfile: 'Thông tin',
        myVouchers: 'Ưu đãi',
        myReports: 'Báo cáo',
        scan: 'Quét mã',
        inviteCode: 'Mời bạn bè',
        history: 'Không gian đã ghé thăm',
        liveRoomManagement: 'Phòng trực tiếp của tôi',
        community: 'Cộng đồng',
        language: 'Ngôn ngữ',
        settings: 'Cài đặt',
      },
    },
    pendingModal: {
      title: 'Đơn của bạn đang được duyệt',
      body: 'Chúng tôi đọc kỹ từng lá đơn và sẽ báo cho bạn ngay khi có kết quả.',
      confirm: 'OK',
    },
  },
  userEarnings: {
    screen: {
      title: 'Thu nhập trực tiếp',
    },
    card: {
      withdraw: 'Rút',
    },
  },
};
