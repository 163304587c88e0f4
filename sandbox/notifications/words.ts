/*
 * Holds the texts the server sends to people and makes them readable in any of its languages. A
 * notice is filled in for every language when it is made, and text written by hand is put under
 * every language as it stands; both take the same shape and are stored that way. Only readBy
 * settles on one language, at the moment of reading. So a notification that is already in the list
 * follows its reader when their language changes.
 */
import { inEveryLanguage, readIn, type Translated } from '../languages';
import { languageOf } from '../people/reading-languages';
import type { Store } from '../store';
import { fill } from '../talk/characters/describe';

/** A title and a text, for readers of any language. */
export interface Notice {
  /**
   * The lists below hold seven texts in one fixed order: English, Chinese, Malay, Indonesian,
   * Thai, Vietnamese, Khmer. They carry no language names, so only the position ties a text to its
   * readers, and two texts swapped would reach each other's. Malay and Indonesian stand side by
   * side and look alike, so take care there.
   */
  title: Translated;
  /**
   * One set of values fills all seven texts, so a placeholder must be spelled the same in each of
   * them. Where the body is nothing but a placeholder, as in masterRejected or liveStarted, every
   * reader gets the given value untranslated.
   */
  body: Translated;
}

/** What the server tells people. A `{{word}}` stands for whatever the notice names. */
const NOTICES = {
  newMoon: {
    title: [
      'A new moon tonight',
      '今晚是新月',
      'Bulan baharu malam ini',
      'Bulan baru malam ini',
      'คืนนี้เดือนดับ',
      'Tối nay trăng non',
      'យប់នេះព្រះច័ន្ទថ្មី',
    ],
    body: [
      'A good evening to begin something small.',
      '适合开始一件小事的夜晚。',
      'Malam yang baik untuk memulakan sesuatu yang kecil.',
      'Malam yang baik untuk memulai sesuatu yang kecil.',
      'ค่ำคืนที่ดีสำหรับเริ่มอะไรเล็ก ๆ สักอย่าง',
      'Một buổi tối đẹp để bắt đầu một điều nho nhỏ.',
      'យប់ដ៏ល្អសម្រាប់ចាប់ផ្ដើមអ្វីតូចៗមួយ។',
    ],
  },
  welcome: {
    title: [
      'Welcome to ORLAVO',
      '欢迎来到 ORLAVO',
      'Selamat datang ke ORLAVO',
      'Selamat datang di ORLAVO',
      'ยินดีต้อนรับสู่ ORLAVO',
      'Chào mừng bạn đến với ORLAVO',
      'សូមស្វាគមន៍មកកាន់ ORLAVO',
    ],
    body: [
      'Your first reading is ready when you are.',
      '你的第一次解读已经备好，随时可以开始。',
      'Bacaan pertama anda sedia apabila anda bersedia.',
      'Bacaan pertamamu siap kapan pun kamu siap.',
      'คำทำนายแรกของคุณพร้อมแล้ว เปิดดูเมื่อไหร่ก็ได้',
      'Lần xem đầu tiên của bạn đã sẵn sàng, mở lúc nào cũng được.',
      'ការទស្សន៍ទាយដំបូងរបស់អ្នករួចរាល់ហើយ អ្នកអាចមើលបានគ្រប់ពេល។',
    ],
  },
  textOrder: {
    title: [
      'New text consultation',
      '新的文字咨询',
      'Konsultasi teks baharu',
      'Konsultasi teks baru',
      'มีการปรึกษาทางข้อความใหม่',
      'Tư vấn qua tin nhắn mới',
      'ការពិគ្រោះតាមសារថ្មី',
    ],
    body: [
      '{{name}} is waiting for your reply.',
      '{{name}}在等你回复。',
      '{{name}} sedang menunggu balasan anda.',
      '{{name}} menunggu balasanmu.',
      '{{name}} กำลังรอคำตอบจากคุณ',
      '{{name}} đang chờ bạn trả lời.',
      '{{name}} កំពុងរង់ចាំចម្លើយរបស់អ្នក។',
    ],
  },
  coinsReturned: {
    title: [
      'Coins returned',
      'Orlavo币已退回',
      'Syiling dipulangkan',
      'Koin dikembalikan',
      'คืนเหรียญให้แล้ว',
      'Xu đã được hoàn lại',
      'កាក់ត្រូវបានសងវិញ',
    ],
    body: [
      '{{name}} didn’t reply. Your {{coins}} coins are back.',
      '{{name}}没有回复，你的 {{coins}} Orlavo币已退回。',
      '{{name}} tidak membalas. {{coins}} syiling anda telah dipulangkan.',
      '{{name}} tidak membalas. {{coins}} koinmu sudah dikembalikan.',
      '{{name}} ไม่ได้ตอบ เราคืน {{coins}} เหรียญให้คุณแล้ว',
      '{{name}} không trả lời. {{coins}} xu của bạn đã được hoàn lại.',
      '{{name}} មិនបានឆ្លើយតបទេ។ កាក់ {{coins}} របស់អ្នកត្រូវបានសងវិញ។',
    ],
  },
  call: {
    title: [
      'Voice consultation',
      '语音咨询',
      'Konsultasi suara',
      'Konsultasi suara',
      'การปรึกษาด้วยเสียง',
      'Tư vấn bằng giọng nói',
      'ការពិគ្រោះតាមសំឡេង',
    ],
    body: [
      '{{name}} is calling you.',
      '{{name}}正在给你打电话。',
      '{{name}} sedang menghubungi anda.',
      '{{name}} sedang meneleponmu.',
      '{{name}} กำลังโทรหาคุณ',
      '{{name}} đang gọi cho bạn.',
      '{{name}} កំពុងហៅទូរសព្ទមកអ្នក។',
    ],
  },
  pastCall: {
    title: [
      'Voice consultation',
      '语音咨询',
      'Konsultasi suara',
      'Konsultasi suara',
      'การปรึกษาด้วยเสียง',
      'Tư vấn bằng giọng nói',
      'ការពិគ្រោះតាមសំឡេង',
    ],
    body: [
      '{{name}} called you.',
      '{{name}}给你打过电话。',
      '{{name}} telah menghubungi anda.',
      '{{name}} tadi meneleponmu.',
      '{{name}} โทรหาคุณเมื่อครู่',
      '{{name}} đã gọi cho bạn.',
      '{{name}} បានហៅទូរសព្ទមកអ្នក។',
    ],
  },
  masterIsFree: {
    title: [
      '{{name}} is available',
      '{{name}}有空了',
      '{{name}} kini ada',
      '{{name}} sedang tersedia',
      '{{name}} ว่างแล้ว',
      '{{name}} đã rảnh',
      '{{name}} ទំនេរហើយ',
    ],
    body: [
      'You can call now.',
      '现在可以打过去。',
      'Anda boleh menghubunginya sekarang.',
      'Kamu bisa menelepon sekarang.',
      'โทรได้เลยตอนนี้',
      'Bạn có thể gọi ngay bây giờ.',
      'អ្នកអាចហៅទូរសព្ទបានឥឡូវនេះ។',
    ],
  },
  masterApproved: {
    title: [
      'You are a master now',
      '你已成为达人',
      'Anda kini seorang master',
      'Kamu kini seorang ahli',
      'คุณเป็นอาจารย์แล้ว',
      'Bạn đã là chuyên gia',
      'ឥឡូវអ្នកជាគ្រូហើយ',
    ],
    body: [
      'Set your prices, then go online, so that people can ask you.',
      '先设置价格，再上线，大家就能向你咨询了。',
      'Tetapkan harga anda, kemudian masuk talian supaya orang boleh bertanya.',
      'Atur hargamu, lalu online, supaya orang bisa bertanya.',
      'ตั้งราคาแล้วออนไลน์ได้เลย คนจะได้มาปรึกษาคุณ',
      'Đặt giá rồi bật trực tuyến để mọi người hỏi bạn.',
      'កំណត់តម្លៃ រួចចូលអនឡាញ ដើម្បីឱ្យគេអាចសួរអ្នក។',
    ],
  },
  masterRejected: {
    title: [
      'Application not approved',
      '申请未通过',
      'Permohonan tidak diluluskan',
      'Pengajuan belum disetujui',
      'คำขอไม่ผ่านการอนุมัติ',
      'Đơn chưa được duyệt',
      'ពាក្យសុំមិនត្រូវបានអនុម័ត',
    ],
    body: inEveryLanguage(() => '{{reason}}'),
  },
  withdrawalPaid: {
    title: [
      'Withdrawal paid',
      '提现已到账',
      'Pengeluaran telah dibayar',
      'Penarikan sudah dibayar',
      'โอนเงินที่ถอนแล้ว',
      'Đã chi trả khoản rút',
      'ប្រាក់ដកត្រូវបានផ្ញើ',
    ],
    body: [
      'RM {{sum}} has been sent to your bank.',
      'RM {{sum}} 已汇入你的银行账户。',
      'RM {{sum}} telah dihantar ke bank anda.',
      'RM {{sum}} telah dikirim ke bankmu.',
      'โอน RM {{sum}} เข้าธนาคารของคุณแล้ว',
      'RM {{sum}} đã được chuyển đến ngân hàng của bạn.',
      'RM {{sum}} ត្រូវបានផ្ញើទៅធនាគាររបស់អ្នក។',
    ],
  },
  withdrawalFailed: {
    title: [
      'Withdrawal failed',
      '提现失败',
      'Pengeluaran gagal',
      'Penarikan gagal',
      'ถอนเงินไม่สำเร็จ',
      'Rút tiền không thành công',
      'ការដកប្រាក់មិនបានជោគជ័យ',
    ],
    body: [
      'RM {{sum}} is back in your balance. {{reason}}',
      'RM {{sum}} 已退回你的余额。{{reason}}',
      'RM {{sum}} telah dikembalikan ke baki anda. {{reason}}',
      'RM {{sum}} sudah kembali ke saldomu. {{reason}}',
      'คืน RM {{sum}} เข้ายอดคงเหลือของคุณแล้ว {{reason}}',
      'RM {{sum}} đã trở lại số dư của bạn. {{reason}}',
      'RM {{sum}} បានត្រឡប់មកសមតុល្យរបស់អ្នកវិញ។ {{reason}}',
    ],
  },
  newFollower: {
    title: [
      'New follower',
      '新粉丝',
      'Pengikut baharu',
      'Pengikut baru',
      'ผู้ติดตามใหม่',
      'Người theo dõi mới',
      'អ្នកតាមដានថ្មី',
    ],
    body: [
      '{{name}} now follows you.',
      '{{name}}关注了你。',
      '{{name}} kini mengikuti anda.',
      '{{name}} sekarang mengikutimu.',
      '{{name}} เริ่มติดตามคุณแล้ว',
      '{{name}} vừa theo dõi bạn.',
      '{{name}} ឥឡូវតាមដានអ្នក។',
    ],
  },
  liveStarted: {
    title: [
      '{{name}} is live',
      '{{name}}开播了',
      '{{name}} sedang bersiaran langsung',
      '{{name}} sedang live',
      '{{name}} กำลังไลฟ์',
      '{{name}} đang phát trực tiếp',
      '{{name}} កំពុងផ្សាយផ្ទាល់',
    ],
    body: inEveryLanguage(() => '{{title}}'),
  },
} satisfies Record<string, Notice>;

/**
 * Makes a notice of one kind, with its placeholders filled in. An unknown kind does not compile,
 * because satisfies checks NOTICES without losing its literal keys. The values have no such check:
 * whoever asks for coinsReturned has to know that it needs name and coins, and withdrawalFailed
 * sum and reason. Kinds without placeholders, such as newMoon and welcome, are asked for without
 * values.
 */
export function notice(kind: keyof typeof NOTICES, values: Record<string, string | number> = {}): Notice {
  // These are the shared templates. The filled texts go into a new object, so the next notice of
  // this kind starts from the placeholders again.
  const { title, body } = NOTICES[kind];
  // Takes each language's own template and fills that. With name "Chen" and coins 50, the English
  // body of coinsReturned becomes "Chen didn’t reply. Your 50 coins are back.", and the Chinese
  // one gets the same two values in its own sentence. The values themselves are not translated, so
  // a name reads the same everywhere.
  const write = (texts: Translated) => inEveryLanguage((language) => fill(readIn(texts, language), values));
  // Both parts get the same values, since either may hold a placeholder: masterIsFree has the name
  // in its title, call has it in its body, and liveStarted uses name above and title below.
  return { title: write(title), body: write(body) };
}

/** What somebody has written by hand stays as it is. */
export const asWritten = (title: string, body: string): Notice => ({
  title: inEveryLanguage(() => title),
  body: inEveryLanguage(() => body),
});

/**
 * Gives title and body as plain strings in this person's language. Anything with those two fields
 * will do, a stored notification as well as a bare notice. Only the two strings come back, so a
 * caller can spread them over the item to replace its translated fields, as writtenFor does.
 */
export function readBy(store: Store, personId: string, { title, body }: Notice) {
  // Asked for at each reading and not kept with the notification. One lookup serves both parts, so
  // title and body cannot come out in different languages.
  const language = languageOf(store, personId);
  // Text written by hand needs no case of its own: "Moon party" stands under every language, so
  // whichever is picked gives it back.
  return { title: readIn(title, language), body: readIn(body, language) };
}
