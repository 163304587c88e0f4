import { readIn, type Translated } from '../languages';
import { fill } from '../talk/characters/describe';
import type { SentNotification } from './sent-notification';

/** What the server tells people. A `{{word}}` stands for whatever the notification names. */
const WORDS: Translated[] = [
  [
    'A new moon tonight',
    '今晚是新月',
    'Bulan baharu malam ini',
    'Bulan baru malam ini',
    'คืนนี้เดือนดับ',
    'Tối nay trăng non',
    'យប់នេះព្រះច័ន្ទថ្មី',
  ],
  [
    'A good evening to begin something small.',
    '适合开始一件小事的夜晚。',
    'Malam yang baik untuk memulakan sesuatu yang kecil.',
    'Malam yang baik untuk memulai sesuatu yang kecil.',
    'ค่ำคืนที่ดีสำหรับเริ่มอะไรเล็ก ๆ สักอย่าง',
    'Một buổi tối đẹp để bắt đầu một điều nho nhỏ.',
    'យប់ដ៏ល្អសម្រាប់ចាប់ផ្ដើមអ្វីតូចៗមួយ។',
  ],
  [
    'Welcome to ORLAVO',
    '欢迎来到 ORLAVO',
    'Selamat datang ke ORLAVO',
    'Selamat datang di ORLAVO',
    'ยินดีต้อนรับสู่ ORLAVO',
    'Chào mừng bạn đến với ORLAVO',
    'សូមស្វាគមន៍មកកាន់ ORLAVO',
  ],
  [
    'Your first reading is ready when you are.',
    '你的第一次解读已经备好，随时可以开始。',
    'Bacaan pertama anda sedia apabila anda bersedia.',
    'Bacaan pertamamu siap kapan pun kamu siap.',
    'คำทำนายแรกของคุณพร้อมแล้ว เปิดดูเมื่อไหร่ก็ได้',
    'Lần xem đầu tiên của bạn đã sẵn sàng, mở lúc nào cũng được.',
    'ការទស្សន៍ទាយដំបូងរបស់អ្នករួចរាល់ហើយ អ្នកអាចមើលបានគ្រប់ពេល។',
  ],
  [
    'New text consultation',
    '新的文字咨询',
    'Konsultasi teks baharu',
    'Konsultasi teks baru',
    'มีการปรึกษาทางข้อความใหม่',
    'Tư vấn qua tin nhắn mới',
    'ការពិគ្រោះតាមសារថ្មី',
  ],
  [
    '{{name}} is waiting for your reply.',
    '{{name}}在等你回复。',
    '{{name}} sedang menunggu balasan anda.',
    '{{name}} menunggu balasanmu.',
    '{{name}} กำลังรอคำตอบจากคุณ',
    '{{name}} đang chờ bạn trả lời.',
    '{{name}} កំពុងរង់ចាំចម្លើយរបស់អ្នក។',
  ],
  [
    'Voice consultation',
    '语音咨询',
    'Konsultasi suara',
    'Konsultasi suara',
    'การปรึกษาด้วยเสียง',
    'Tư vấn bằng giọng nói',
    'ការពិគ្រោះតាមសំឡេង',
  ],
  [
    '{{name}} is calling you.',
    '{{name}}正在给你打电话。',
    '{{name}} sedang menghubungi anda.',
    '{{name}} sedang meneleponmu.',
    '{{name}} กำลังโทรหาคุณ',
    '{{name}} đang gọi cho bạn.',
    '{{name}} កំពុងហៅទូរសព្ទមកអ្នក។',
  ],
  [
    '{{name}} called you.',
    '{{name}}给你打过电话。',
    '{{name}} telah menghubungi anda.',
    '{{name}} tadi meneleponmu.',
    '{{name}} โทรหาคุณเมื่อครู่',
    '{{name}} đã gọi cho bạn.',
    '{{name}} បានហៅទូរសព្ទមកអ្នក។',
  ],
  [
    '{{name}} is available',
    '{{name}}有空了',
    '{{name}} kini ada',
    '{{name}} sedang tersedia',
    '{{name}} ว่างแล้ว',
    '{{name}} đã rảnh',
    '{{name}} ទំនេរហើយ',
  ],
  [
    'You can call now.',
    '现在可以打过去。',
    'Anda boleh menghubunginya sekarang.',
    'Kamu bisa menelepon sekarang.',
    'โทรได้เลยตอนนี้',
    'Bạn có thể gọi ngay bây giờ.',
    'អ្នកអាចហៅទូរសព្ទបានឥឡូវនេះ។',
  ],
  [
    'You are a master now',
    '你已成为达人',
    'Anda kini seorang master',
    'Kamu kini seorang ahli',
    'คุณเป็นอาจารย์แล้ว',
    'Bạn đã là chuyên gia',
    'ឥឡូវអ្នកជាគ្រូហើយ',
  ],
  [
    'Set your prices, then go online, so that people can ask you.',
    '先设置价格，再上线，大家就能向你咨询了。',
    'Tetapkan harga anda, kemudian masuk talian supaya orang boleh bertanya.',
    'Atur hargamu, lalu online, supaya orang bisa bertanya.',
    'ตั้งราคาแล้วออนไลน์ได้เลย คนจะได้มาปรึกษาคุณ',
    'Đặt giá rồi bật trực tuyến để mọi người hỏi bạn.',
    'កំណត់តម្លៃ រួចចូលអនឡាញ ដើម្បីឱ្យគេអាចសួរអ្នក។',
  ],
  [
    'Application not approved',
    '申请未通过',
    'Permohonan tidak diluluskan',
    'Pengajuan belum disetujui',
    'คำขอไม่ผ่านการอนุมัติ',
    'Đơn chưa được duyệt',
    'ពាក្យសុំមិនត្រូវបានអនុម័ត',
  ],
  [
    'Withdrawal paid',
    '提现已到账',
    'Pengeluaran telah dibayar',
    'Penarikan sudah dibayar',
    'โอนเงินที่ถอนแล้ว',
    'Đã chi trả khoản rút',
    'ប្រាក់ដកត្រូវបានផ្ញើ',
  ],
  [
    'RM {{sum}} has been sent to your bank.',
    'RM {{sum}} 已汇入你的银行账户。',
    'RM {{sum}} telah dihantar ke bank anda.',
    'RM {{sum}} telah dikirim ke bankmu.',
    'โอน RM {{sum}} เข้าธนาคารของคุณแล้ว',
    'RM {{sum}} đã được chuyển đến ngân hàng của bạn.',
    'RM {{sum}} ត្រូវបានផ្ញើទៅធនាគាររបស់អ្នក។',
  ],
  [
    'Withdrawal failed',
    '提现失败',
    'Pengeluaran gagal',
    'Penarikan gagal',
    'ถอนเงินไม่สำเร็จ',
    'Rút tiền không thành công',
    'ការដកប្រាក់មិនបានជោគជ័យ',
  ],
];

const patterns = WORDS.map((texts) => ({
  texts,
  pattern: new RegExp(`^${texts[0].replaceAll('.', '\\.').replace(/{{(\w+)}}/g, '(?<$1>.+)')}$`),
}));

/** What nobody has translated stays as it was written. */
function translate(text: string, language: string | undefined): string {
  for (const { texts, pattern } of patterns) {
    const found = pattern.exec(text);
    if (found) return fill(readIn(texts, language), found.groups);
  }
  return text;
}

/** A notification as its reader reads it. */
export function inLanguageOf(language: string | undefined, item: SentNotification): SentNotification {
  const [title, body] = [translate(item.title, language), translate(item.body, language)];
  return { ...item, title, body, content: { ...item.content, title, body } };
}
