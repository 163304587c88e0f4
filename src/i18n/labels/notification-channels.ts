import { type AppLocale, resolveLocale } from '../locales';

// General, calls, orders, the account, and a party room that runs in the background.
const NAMES: Record<AppLocale, [string, string, string, string, string]> = {
  en: ['General', 'Consultation calls', 'Consultation orders', 'Account updates', 'Party room'],
  'zh-CN': ['常规通知', '咨询来电', '咨询订单', '账户动态', '派对房间'],
  ms: ['Umum', 'Panggilan konsultasi', 'Pesanan konsultasi', 'Kemas kini akaun', 'Bilik parti'],
  id: ['Umum', 'Panggilan konsultasi', 'Pesanan konsultasi', 'Pembaruan akun', 'Ruang pesta'],
  th: ['ทั่วไป', 'สายปรึกษา', 'คำสั่งซื้อการปรึกษา', 'อัปเดตบัญชี', 'ห้องปาร์ตี้'],
  vi: ['Chung', 'Cuộc gọi tư vấn', 'Đơn tư vấn', 'Cập nhật tài khoản', 'Phòng tiệc'],
  km: ['ទូទៅ', 'ការហៅពិគ្រោះ', 'ការបញ្ជាទិញការពិគ្រោះ', 'ព័ត៌មានគណនី', 'បន្ទប់ជប់លៀង'],
};

/** What the system's settings call the app's notification channels. */
export function getNotificationChannelLabels(language: string) {
  const [general, call, order, account, room] = NAMES[resolveLocale(language)];
  return {
    business_default: general,
    'consultation-call': call,
    'consultation-order': order,
    'account-events': account,
    'voice-room-foreground-service': room,
  };
}
