/*
 * Supplies the Thai text for the user's own profile tab: counters, cards for masters, earnings and
 * wallet, and the service menu. The zodiac text is taken from the account catalog.
 */
import { account } from './account';

/**
 * `account.editMyInfo` is read while this module loads, so it must already be initialised by then;
 * an import cycle back from the account catalog could break that. The `masterCard` keys
 * `not_applied` and `pending` are lookup values for the application state. The earnings strings at
 * the end extend a root shared with the earnings catalog.
 */
export const me = {
  me: {
    notifications: 'ข้อความ',
    edit: 'แก้ไข',
    bioPrompt: 'เล่าเรื่องของคุณสักนิด',
    zodiac: account.editMyInfo.zodiac,
    stats: {
      followers: 'ผู้ติดตาม',
      following: 'กำลังติดตาม',
    },
    masterCard: {
      not_applied: {
        title: 'มาเป็นอาจารย์',
        subtitle: 'ทำนายให้ผู้อื่นและสร้างรายได้',
        actionLabel: 'สมัคร',
      },
      pending: {
        title: 'มาเป็นอาจารย์',
        subtitle: 'เรากำลังพิจารณาใบสมัครของคุณ',
        actionLabel: 'กำลังตรวจสอบ',
      },
    },
    liveEarningsCard: {
      title: 'รายได้จากไลฟ์',
    },
    walletCard: {
      title: 'กระเป๋าเงิน',
      actionLabel: 'เติมเหรียญ',
    },
    service: {
      title: 'พื้นที่ของฉัน',
      rows: {
        myOrders: 'คำสั่งซื้อ',
        personalProfile: 'ข้อมูลของฉัน',
        myVouchers: 'คูปอง',
        myReports: 'รายงาน',
        scan: 'สแกน',
        inviteCode: 'ชวนเพื่อน',
        history: 'สเปซที่เคยเข้าร่วม',
        liveRoomManagement: 'ห้องไลฟ์ของฉัน',
        community: 'ชุมชน',
        language: 'ภาษา',
        settings: 'การตั้งค่า',
      },
    },
    pendingModal: {
      title: 'กำลังตรวจสอบใบสมัครของคุณ',
      body: 'เราอ่านทุกใบสมัครอย่างตั้งใจ และจะแจ้งให้คุณทราบทันทีที่มีผล',
      confirm: 'ตกลง',
    },
  },
  userEarnings: {
    screen: {
      title: 'รายได้จากไลฟ์',
    },
    card: {
      withdraw: 'ถอน',
    },
  },
};
