/** One line in every language: the speaker says theirs, and the others are its captions. */
export type Line = Record<string, string>;

/**
 * Holds one greeting under seven language codes: en, zh, ms, id, th, vi and km. The keys of a
 * `Line` are plain strings, so the compiler accepts an entry that lacks a language or misspells
 * its code, and a lookup of that code yields undefined at run time. To add a language, add its key
 * here and in each entry of the lists below. Malay and Indonesian are near each other but kept
 * apart, so a change to one has to be weighed for the other.
 */
export const WELCOME: Line = {
  en: 'Welcome in! Find yourself a seat, or just listen for a while.',
  zh: '欢迎欢迎！上麦坐坐，或者先听一会儿都可以。',
  ms: 'Selamat datang! Duduklah, atau dengar dulu sebentar.',
  id: 'Selamat datang! Silakan duduk, atau dengarkan dulu sebentar.',
  th: 'ยินดีต้อนรับ จะขึ้นมานั่งคุยกัน หรือฟังเฉย ๆ ก่อนก็ได้',
  vi: 'Chào mừng bạn! Lên ghế ngồi, hoặc cứ nghe một lát nhé.',
  km: 'សូមស្វាគមន៍! អង្គុយជជែកគ្នា ឬស្តាប់សិនក៏បាន។',
};

/** Of those on the seats, the host's first. */
export const SPOKEN: Line[] = [
  {
    en: 'We are going round the room: one thing that went well today.',
    zh: '我们轮流说说：今天有哪件事很顺利。',
    ms: 'Kita bergilir-gilir bercerita: satu perkara yang berjalan lancar hari ini.',
    id: 'Kita bergiliran bercerita: satu hal yang berjalan baik hari ini.',
    th: 'เรากำลังผลัดกันเล่า เรื่องดี ๆ หนึ่งเรื่องของวันนี้',
    vi: 'Chúng ta lần lượt kể nhé: một điều suôn sẻ trong hôm nay.',
    km: 'យើងកំពុងប្តូរវេនគ្នានិយាយ៖ រឿងល្អមួយដែលកើតឡើងថ្ងៃនេះ។',
  },
  {
    en: 'I called my mother this morning. We laughed for an hour.',
    zh: '今天早上我给妈妈打了电话，我们笑了一个小时。',
    ms: 'Pagi tadi saya telefon ibu. Kami ketawa sampai sejam.',
    id: 'Tadi pagi saya menelepon ibu. Kami tertawa sampai satu jam.',
    th: 'เมื่อเช้าฉันโทรหาแม่ หัวเราะกันอยู่เป็นชั่วโมง',
    vi: 'Sáng nay mình gọi cho mẹ. Hai mẹ con cười suốt một tiếng.',
    km: 'ព្រឹកនេះខ្ញុំទូរសព្ទទៅម្តាយ។ យើងសើចអស់មួយម៉ោង។',
  },
  {
    en: 'Tonight the moon is young. It is a good evening for beginnings.',
    zh: '今晚是新月，很适合开始一件新事。',
    ms: 'Malam ini bulan masih muda. Malam yang baik untuk bermula.',
    id: 'Malam ini bulan masih muda. Malam yang baik untuk memulai.',
    th: 'คืนนี้พระจันทร์เพิ่งเริ่มข้างขึ้น เหมาะกับการเริ่มต้นสิ่งใหม่',
    vi: 'Đêm nay trăng non, rất hợp để bắt đầu điều gì đó.',
    km: 'យប់នេះព្រះចន្ទទើបរះថ្មី ជាពេលល្អសម្រាប់ការចាប់ផ្តើម។',
  },
  {
    en: 'I finally handed in my report, and slept like a stone.',
    zh: '我终于把报告交了，睡得特别香。',
    ms: 'Akhirnya saya hantar laporan itu, lalu tidur nyenyak.',
    id: 'Akhirnya laporan saya selesai, lalu saya tidur nyenyak.',
    th: 'ในที่สุดฉันก็ส่งรายงานเสร็จ แล้วก็หลับเป็นตาย',
    vi: 'Cuối cùng mình cũng nộp xong báo cáo, rồi ngủ một giấc thật ngon.',
    km: 'ទីបំផុតខ្ញុំបានប្រគល់របាយការណ៍រួច ហើយគេងលក់យ៉ាងស្កប់ស្កល់។',
  },
  {
    en: 'Take the microphone whenever you like. Nobody has to be clever here.',
    zh: '想说话随时上麦，在这里不用说得多漂亮。',
    ms: 'Ambil mikrofon bila-bila masa. Di sini tak perlu berkata hebat.',
    id: 'Ambil mikrofon kapan saja. Di sini tidak perlu berkata hebat.',
    th: 'อยากพูดเมื่อไรก็เปิดไมค์ได้เลย ที่นี่ไม่ต้องพูดเก่ง',
    vi: 'Muốn nói lúc nào cứ bật micrô. Ở đây không cần nói hay đâu.',
    km: 'ចង់និយាយពេលណាក៏បាន។ នៅទីនេះមិនចាំបាច់និយាយពូកែទេ។',
  },
  {
    en: 'That is exactly how it was for me last year.',
    zh: '我去年也是这样，一模一样。',
    ms: 'Itulah yang saya lalui tahun lepas.',
    id: 'Persis seperti yang saya alami tahun lalu.',
    th: 'ปีที่แล้วฉันก็เป็นแบบนี้เลย',
    vi: 'Năm ngoái mình cũng y như vậy đó.',
    km: 'កាលពីឆ្នាំមុន ខ្ញុំក៏ដូច្នេះដែរ។',
  },
];

/**
 * Each entry carries the same seven codes as the greeting, so whichever language is picked as the
 * original, the other six are there as its captions. The moon in the third entry lies outside the
 * basic Unicode plane: it counts as two in a string's `length`, and cutting the text by index
 * could split it. The English question about the lucky colour uses a curly apostrophe, which needs
 * no escape inside single quotes. The list is an ordinary mutable array, shared by whoever imports
 * it, so sorting or splicing it in place changes it for all of them.
 */
export const WRITTEN: Line[] = [
  {
    en: 'Good evening, everybody!',
    zh: '大家晚上好！',
    ms: 'Selamat malam semua!',
    id: 'Selamat malam semuanya!',
    th: 'สวัสดีตอนเย็นทุกคน!',
    vi: 'Chào buổi tối cả nhà!',
    km: 'សាយ័ណ្ហសួស្តីទាំងអស់គ្នា!',
  },
  {
    en: 'I just got off the bus. What did I miss?',
    zh: '刚下公交，我错过什么了？',
    ms: 'Baru turun bas. Apa yang saya terlepas?',
    id: 'Baru turun dari bus. Ketinggalan apa nih?',
    th: 'เพิ่งลงรถเมล์ พลาดอะไรไปบ้าง',
    vi: 'Mình vừa xuống xe buýt. Có lỡ gì không?',
    km: 'ទើបចុះពីឡានក្រុង។ ខ្ញុំខកខានអ្វីខ្លះ?',
  },
  {
    en: 'It is cosy in here 🌙',
    zh: '这里好温馨 🌙',
    ms: 'Selesanya di sini 🌙',
    id: 'Nyaman sekali di sini 🌙',
    th: 'ที่นี่อบอุ่นจัง 🌙',
    vi: 'Ở đây ấm cúng ghê 🌙',
    km: 'នៅទីនេះកក់ក្តៅណាស់ 🌙',
  },
  {
    en: 'Same here!',
    zh: '我也是！',
    ms: 'Saya pun sama!',
    id: 'Saya juga!',
    th: 'เหมือนกันเลย!',
    vi: 'Mình cũng vậy!',
    km: 'ខ្ញុំក៏អញ្ចឹងដែរ!',
  },
  {
    en: 'Thank you, I needed to hear that.',
    zh: '谢谢，正是我需要听到的话。',
    ms: 'Terima kasih, itu yang saya perlu dengar.',
    id: 'Terima kasih, itu yang perlu saya dengar.',
    th: 'ขอบคุณนะ กำลังอยากได้ยินคำนี้พอดี',
    vi: 'Cảm ơn nhé, đúng điều mình cần nghe.',
    km: 'អរគុណ ខ្ញុំត្រូវការឮពាក្យនេះ។',
  },
  {
    en: 'What is today’s lucky colour?',
    zh: '今天的幸运色是什么？',
    ms: 'Apa warna bertuah hari ini?',
    id: 'Apa warna keberuntungan hari ini?',
    th: 'วันนี้สีมงคลคือสีอะไร',
    vi: 'Màu may mắn hôm nay là màu gì vậy?',
    km: 'ពណ៌សំណាងថ្ងៃនេះគឺពណ៌អ្វី?',
  },
];

/** To whoever writes in a room of theirs. */
export const ANSWERS: Line[] = [
  {
    en: 'Nice to have you here! Where are you listening from?',
    zh: '很高兴你来！你在哪里听呢？',
    ms: 'Seronok anda ada di sini! Anda mendengar dari mana?',
    id: 'Senang kamu di sini! Mendengarkan dari mana?',
    th: 'ดีใจที่มานะ ฟังอยู่ที่ไหนเอ่ย',
    vi: 'Vui quá có bạn ở đây! Bạn đang nghe từ đâu thế?',
    km: 'រីករាយដែលអ្នកនៅទីនេះ! តើអ្នកកំពុងស្តាប់ពីណា?',
  },
  {
    en: 'Good point. Let us ask the others.',
    zh: '说得好，我们问问大家。',
    ms: 'Betul tu. Mari kita tanya yang lain.',
    id: 'Benar juga. Mari kita tanya yang lain.',
    th: 'พูดถูกเลย ลองถามคนอื่น ๆ ดูกัน',
    vi: 'Đúng đó. Mình hỏi mọi người xem sao.',
    km: 'ត្រឹមត្រូវ។ តោះសួរអ្នកដទៃទៀត។',
  },
];
