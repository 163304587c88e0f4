/** One line in every language: the speaker says theirs, and the others are its captions. */
export type Line = Record<string, string>;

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
