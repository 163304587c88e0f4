/*
 * Holds what the sandbox's people say in a call, in seven languages. The two scripts are lists of
 * Line, from which talk speaks the entry in the speaker's caption language and sends the others
 * along as translations. IN_PRIVATE serves the written chat instead: answerChat hands it to
 * converse as the courtesies for small talk. Its entries have no language keys, so every group
 * keeps one order: English, Chinese, Malay, Indonesian, Thai, Vietnamese, Khmer. Each of its
 * sentences also carries the {{name}} placeholder, which a new one should spell the same way in
 * all seven.
 */
import type { AppLanguage } from '@orlavo/shared-types/locales';
import type { Courtesies } from '../cast/talk/room-talk';

/** One line in every language: the speaker says theirs, and the others are its captions. */
export type Line = Record<AppLanguage, string>;

/**
 * The first line is the greeting, said once, 2.5 seconds after talk begins. The other four go
 * round in this order, one for each turn, until the customer writes something or the call ends; at
 * 15 seconds a turn, one round takes about a minute. The closing question is therefore followed by
 * the remark about the chart again, and each line has to make sense when heard a second time. A
 * line added at the end simply lengthens the round. Line asks for every language, so a missing
 * translation is a type error.
 */
export const MASTERS_LINES: Line[] = [
  {
    en: 'Hello, I can hear you well. What is on your mind today?',
    zh: '你好，我听得很清楚。今天想问些什么？',
    ms: 'Helo, suara anda jelas. Apa yang bermain di fikiran hari ini?',
    id: 'Halo, suara Anda jelas. Apa yang sedang Anda pikirkan hari ini?',
    th: 'สวัสดี ได้ยินชัดเจน วันนี้มีเรื่องอะไรอยู่ในใจ',
    vi: 'Xin chào, tôi nghe rất rõ. Hôm nay bạn đang bận tâm điều gì?',
    km: 'សួស្តី ខ្ញុំឮច្បាស់ណាស់។ ថ្ងៃនេះអ្នកមានរឿងអ្វីក្នុងចិត្ត?',
  },
  {
    en: 'I have your chart before me. This year asks for patience.',
    zh: '你的命盘就在我面前。今年需要多一点耐心。',
    ms: 'Carta anda ada di depan saya. Tahun ini menuntut kesabaran.',
    id: 'Bagan Anda ada di depan saya. Tahun ini menuntut kesabaran.',
    th: 'ดวงของคุณอยู่ตรงหน้าแล้ว ปีนี้ต้องใช้ความอดทน',
    vi: 'Lá số của bạn đang ở trước mặt tôi. Năm nay cần kiên nhẫn.',
    km: 'តារាងជោគជតារបស់អ្នកនៅមុខខ្ញុំ។ ឆ្នាំនេះត្រូវការការអត់ធ្មត់។',
  },
  {
    en: 'Finish what is half done before you begin anything new.',
    zh: '先把做了一半的事收尾，再开始新的。',
    ms: 'Selesaikan yang tergendala sebelum memulakan yang baharu.',
    id: 'Selesaikan yang tertunda sebelum memulai hal baru.',
    th: 'สะสางเรื่องที่ค้างอยู่ให้เสร็จ ก่อนจะเริ่มสิ่งใหม่',
    vi: 'Hãy làm xong việc còn dang dở trước khi bắt đầu điều mới.',
    km: 'បញ្ចប់កិច្ចការដែលនៅសល់ មុននឹងចាប់ផ្តើមអ្វីថ្មី។',
  },
  {
    en: 'Help will come from somebody you already know.',
    zh: '贵人就在你认识的人当中。',
    ms: 'Bantuan akan datang daripada orang yang sudah anda kenali.',
    id: 'Bantuan akan datang dari orang yang sudah Anda kenal.',
    th: 'ความช่วยเหลือจะมาจากคนที่คุณรู้จักอยู่แล้ว',
    vi: 'Quý nhân sẽ là một người bạn đã quen.',
    km: 'ជំនួយនឹងមកពីមនុស្សដែលអ្នកស្គាល់រួចហើយ។',
  },
  {
    en: 'Take your time. Is there anything else you want to ask?',
    zh: '不着急。还有什么想问的吗？',
    ms: 'Tidak perlu tergesa-gesa. Ada lagi yang ingin ditanya?',
    id: 'Tidak perlu terburu-buru. Ada lagi yang ingin ditanyakan?',
    th: 'ไม่ต้องรีบ ยังมีอะไรอยากถามอีกไหม',
    vi: 'Cứ thong thả. Bạn còn muốn hỏi gì nữa không?',
    km: 'មិនបាច់ប្រញាប់ទេ។ តើមានអ្វីចង់សួរទៀតទេ?',
  },
];

/**
 * Said once and in this order, whatever the master answers. The first line is the greeting, the
 * other two belong to turns 0 and 1, and turn 2 finds nothing left to say and hangs up. The
 * goodbye must therefore stay last: a line put after it would be spoken once the customer has
 * already taken leave. Adding one before it moves the hanging up to turn 3, which makes the call a
 * turn longer and may cost the customer more coins. Ending on a turn of its own leaves time for
 * the goodbye to be heard.
 */
export const CUSTOMERS_LINES: Line[] = [
  {
    en: 'Hello, Master. I have been offered a job in another city.',
    zh: '老师您好，我收到了一份外地的工作邀请。',
    ms: 'Helo, Guru. Saya ditawarkan kerja di bandar lain.',
    id: 'Halo, Guru. Saya ditawari pekerjaan di kota lain.',
    th: 'สวัสดีอาจารย์ ฉันได้รับข้อเสนองานในอีกเมืองหนึ่ง',
    vi: 'Chào thầy. Tôi được mời làm việc ở một thành phố khác.',
    km: 'សួស្តីលោកគ្រូ។ គេផ្តល់ការងារឱ្យខ្ញុំនៅទីក្រុងមួយទៀត។',
  },
  {
    en: 'Is this a good year for me to move?',
    zh: '今年适合搬家吗？',
    ms: 'Adakah tahun ini sesuai untuk saya berpindah?',
    id: 'Apakah tahun ini baik bagi saya untuk pindah?',
    th: 'ปีนี้เหมาะกับการย้ายไหม',
    vi: 'Năm nay tôi chuyển đi có tốt không?',
    km: 'តើឆ្នាំនេះល្អសម្រាប់ខ្ញុំផ្លាស់ទីលំនៅទេ?',
  },
  {
    en: 'Thank you, that helps a lot. Goodbye!',
    zh: '谢谢您，我心里有底了。再见！',
    ms: 'Terima kasih, itu sangat membantu. Jumpa lagi!',
    id: 'Terima kasih, itu sangat membantu. Sampai jumpa!',
    th: 'ขอบคุณ ช่วยได้มากเลย ลาก่อน',
    vi: 'Cảm ơn thầy, điều đó giúp tôi rất nhiều. Tạm biệt!',
    km: 'អរគុណ វាជួយខ្ញុំបានច្រើន។ លាហើយ!',
  },
];

/** What a master answers to small talk, between the two of them. */
export const IN_PRIVATE: Courtesies = {
  hellos: [
    [
      'Hello {{name}}. You can write to me as well. What shall we look at first?',
      '{{name}}你好，打字跟我说也可以。我们先看什么？',
      'Helo {{name}}. Boleh juga tulis kepada saya. Apa yang kita lihat dahulu?',
      'Halo {{name}}. Menulis juga boleh. Apa yang kita lihat lebih dulu?',
      'สวัสดี {{name}} จะพิมพ์มาก็ได้นะ เราดูเรื่องไหนกันก่อนดี',
      'Chào {{name}}. Bạn viết cho tôi cũng được. Mình xem chuyện gì trước?',
      'សួស្ដី {{name}}។ សរសេរមកក៏បានដែរ។ យើងមើលរឿងអ្វីមុន?',
    ],
  ],
  praised: [
    [
      'That’s kind of you, {{name}}. Now back to you.',
      '谢谢{{name}}夸奖。来，还是说说你。',
      'Terima kasih, {{name}}. Sekarang kembali kepada cerita anda.',
      'Terima kasih, {{name}}. Sekarang kembali ke cerita Anda.',
      'ขอบคุณนะ {{name}} กลับมาที่เรื่องของคุณกันต่อ',
      'Cảm ơn {{name}}. Giờ quay lại chuyện của bạn nhé.',
      'អរគុណ {{name}}។ ឥឡូវត្រឡប់មករឿងរបស់អ្នកវិញ។',
    ],
  ],
  remarks: [
    [
      'I see, {{name}}. Tell me a little more, aloud or in writing.',
      '我明白，{{name}}。再多说一点吧，说话打字都行。',
      'Saya faham, {{name}}. Ceritalah sedikit lagi, bercakap atau menulis.',
      'Saya mengerti, {{name}}. Ceritakan sedikit lagi, lewat suara atau tulisan.',
      'เข้าใจแล้ว {{name}} เล่าอีกนิดนะ จะพูดหรือพิมพ์ก็ได้',
      'Tôi hiểu, {{name}}. Bạn kể thêm chút nữa nhé, nói hay viết đều được.',
      'ខ្ញុំយល់ {{name}}។ ប្រាប់បន្តិចទៀតមក និយាយឬសរសេរក៏បាន។',
    ],
    [
      'Thank you for telling me, {{name}}. What would help you most today?',
      '谢谢你告诉我，{{name}}。今天最想解决的是哪一件？',
      'Terima kasih kerana bercerita, {{name}}. Apa yang paling membantu anda hari ini?',
      'Terima kasih sudah bercerita, {{name}}. Apa yang paling membantu Anda hari ini?',
      'ขอบคุณที่เล่าให้ฟังนะ {{name}} วันนี้อะไรจะช่วยคุณได้มากที่สุด',
      'Cảm ơn bạn đã kể, {{name}}. Hôm nay điều gì giúp bạn nhiều nhất?',
      'អរគុណដែលប្រាប់ខ្ញុំ {{name}}។ ថ្ងៃនេះអ្វីអាចជួយអ្នកបានច្រើនជាងគេ?',
    ],
  ],
  goodbyes: [
    [
      'Take care, {{name}}. I’m glad you called.',
      '{{name}}，多保重，很高兴你打来。',
      'Jaga diri, {{name}}. Saya gembira anda menelefon.',
      'Jaga diri, {{name}}. Saya senang Anda menelepon.',
      'ดูแลตัวเองนะ {{name}} ดีใจที่โทรมา',
      'Giữ gìn nhé, {{name}}. Tôi rất vui vì bạn đã gọi.',
      'ថែខ្លួនផង {{name}}។ ខ្ញុំរីករាយដែលអ្នកទូរសព្ទមក។',
    ],
  ],
};
