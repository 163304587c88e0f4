import type { Translated } from '../../languages';

/** Aloud, to whoever comes in. */
export const GREETINGS: Translated[] = [
  [
    'Welcome in, {{name}}! Find yourself a seat, or just listen for a while.',
    '{{name}}，欢迎欢迎！上麦坐坐，或者先听一会儿都可以。',
    'Selamat datang, {{name}}! Duduklah, atau dengar dulu sebentar.',
    'Selamat datang, {{name}}! Silakan duduk, atau dengar dulu juga boleh.',
    'ยินดีต้อนรับ {{name}} จะขึ้นมานั่งคุยกัน หรือฟังเฉย ๆ ก่อนก็ได้',
    'Chào mừng {{name}}! Lên ghế ngồi, hoặc cứ nghe một lát nhé.',
    'ស្វាគមន៍ {{name}}! អង្គុយជជែកគ្នា ឬស្ដាប់សិនក៏បាន។',
  ],
  [
    'Oh, {{name}} is here. Come in, you’ve missed nothing important.',
    '哟，{{name}}来了。快进来，重要的还没讲呢。',
    'Eh, {{name}} dah sampai. Masuklah, belum terlepas apa-apa pun.',
    'Wah, {{name}} datang. Masuk, belum ketinggalan apa-apa kok.',
    'อ้าว {{name}} มาแล้ว เข้ามาเลย ยังไม่พลาดอะไรสำคัญ',
    'Ơ, {{name}} đến rồi. Vào đi, chưa lỡ gì quan trọng đâu.',
    'អូ {{name}} មកហើយ។ ចូលមក មិនទាន់ខកអ្វីសំខាន់ទេ។',
  ],
  [
    'Hello {{name}}, good to see you. We were just getting started.',
    '{{name}}你好，很高兴见到你，我们刚开始。',
    'Hai {{name}}, seronok jumpa awak. Kami baru nak mula.',
    'Halo {{name}}, senang kamu datang. Kita baru mulai.',
    'สวัสดี {{name}} ดีใจที่มานะ เราเพิ่งเริ่มกันเอง',
    'Chào {{name}}, vui quá. Tụi mình vừa mới bắt đầu thôi.',
    'សួស្ដី {{name}} រីករាយណាស់។ យើងទើបតែចាប់ផ្ដើម។',
  ],
];

/** Aloud, to the viewers of a live. */
export const LIVE_GREETINGS: Translated[] = [
  [
    'Welcome, {{name}}! Write me your question, and I’ll get to it.',
    '欢迎{{name}}！有问题就打在公屏上，我一个个看。',
    'Selamat datang, {{name}}! Tulis soalan, nanti saya jawab.',
    'Selamat datang, {{name}}! Tulis pertanyaanmu, nanti aku jawab.',
    'ยินดีต้อนรับ {{name}} พิมพ์คำถามมาได้เลย เดี๋ยวตอบให้',
    'Chào {{name}}! Cứ viết câu hỏi, mình sẽ trả lời.',
    'ស្វាគមន៍ {{name}}! សរសេរសំណួរមក ខ្ញុំនឹងឆ្លើយ។',
  ],
  [
    'Hello {{name}}! Stay a little, it’s just getting interesting.',
    '{{name}}你好！多待会儿，正讲到有意思的地方。',
    'Hai {{name}}! Tunggu sekejap, tengah menarik ni.',
    'Halo {{name}}! Jangan ke mana-mana, lagi seru nih.',
    'สวัสดี {{name}} อยู่ก่อนนะ กำลังสนุกเลย',
    'Chào {{name}}! Ở lại chút nhé, đang tới đoạn hay.',
    'សួស្ដី {{name}}! នៅសិន កំពុងសប្បាយហើយ។',
  ],
];

/** Written by a listener. */
export const WAVES: Translated[] = [
  [
    'hi {{name}} 👋',
    '{{name}} 来啦 👋',
    'hai {{name}} 👋',
    'hai {{name}} 👋',
    'หวัดดี {{name}} 👋',
    'chào {{name}} 👋',
    'សួស្ដី {{name}} 👋',
  ],
  [
    'Welcome, {{name}}. There’s room beside me.',
    '欢迎{{name}}，我旁边有位子。',
    'Selamat datang {{name}}, sebelah saya kosong.',
    'Selamat datang {{name}}, sebelahku kosong.',
    'ยินดีต้อนรับนะ {{name}} ข้าง ๆ เรายังว่าง',
    'Chào mừng {{name}}, cạnh mình còn chỗ.',
    'ស្វាគមន៍ {{name}} ក្បែរខ្ញុំនៅទំនេរ។',
  ],
];

/** Aloud, by the host. */
export const THANKS: Translated[] = [
  [
    '{{name}}, thank you for the gift! {{gift}}, just what was missing here.',
    '谢谢{{name}}的礼物！{{gift}}，这里正缺这个。',
    '{{name}}, terima kasih atas hadiahnya! {{gift}}, memang itu yang kurang di sini.',
    '{{name}}, makasih hadiahnya! {{gift}}, pas banget yang kurang di sini.',
    'ขอบคุณสำหรับของขวัญนะ {{name}} {{gift}} กำลังขาดพอดีเลย',
    'Cảm ơn quà của {{name}} nhé! {{gift}}, đúng thứ ở đây đang thiếu.',
    'អរគុណសម្រាប់កាដូ {{name}}! {{gift}} ជារបស់ដែលខ្វះនៅទីនេះ។',
  ],
  [
    'Look at that: {{gift}}, from {{name}}. You’re spoiling us.',
    '大家快看，{{name}}送的{{gift}}，太宠我们了。',
    'Tengok tu: {{gift}}, daripada {{name}}. Manja kami dibuatnya.',
    'Lihat tuh: {{gift}}, dari {{name}}. Kami jadi manja.',
    'ดูสิ {{gift}} จาก {{name}} ใจดีกับพวกเราเกินไปแล้ว',
    'Xem kìa: {{gift}}, của {{name}}. Chiều tụi mình quá.',
    'មើលន៎ {{gift}} ពី {{name}}។ អ្នកល្អនឹងយើងណាស់។',
  ],
  [
    'Thank you, {{name}}. That was kind, and I noticed.',
    '谢谢{{name}}，你的心意我收到了。',
    'Terima kasih, {{name}}. Baiknya hati awak.',
    'Terima kasih, {{name}}. Baik sekali kamu.',
    'ขอบคุณนะ {{name}} น่ารักมาก เห็นแล้วนะ',
    'Cảm ơn {{name}}. Tấm lòng này mình nhận rồi nhé.',
    'អរគុណ {{name}}។ អ្នកចិត្តល្អណាស់។',
  ],
  [
    '{{gift}} from {{name}}! That goes on the good shelf.',
    '{{name}}送来{{gift}}！这个要放在最好的架子上。',
    '{{gift}} daripada {{name}}! Yang ni masuk rak istimewa.',
    '{{gift}} dari {{name}}! Yang ini masuk rak istimewa.',
    '{{gift}} จาก {{name}}! อันนี้ต้องวางบนชั้นพิเศษ',
    '{{gift}} từ {{name}}! Món này phải để trên kệ đẹp nhất.',
    '{{gift}} ពី {{name}}! នេះត្រូវដាក់លើធ្នើរល្អបំផុត។',
  ],
  [
    'Oh, {{name}}! You didn’t have to. I’m glad you did.',
    '哎呀，{{name}}！真不用的，不过我好开心。',
    'Alahai, {{name}}! Tak payah susah-susah. Tapi saya gembira.',
    'Aduh, {{name}}! Tidak usah repot-repot. Tapi aku senang.',
    'โธ่ {{name}} ไม่ต้องก็ได้ แต่ดีใจนะ',
    'Ôi {{name}}! Không cần đâu mà. Nhưng mình vui lắm.',
    'អូ {{name}}! មិនបាច់ក៏បានដែរ។ តែខ្ញុំសប្បាយចិត្តណាស់។',
  ],
  [
    'Everybody say thank you to {{name}}. {{gift}}, for all of us.',
    '大家一起谢谢{{name}}，{{gift}}，见者有份。',
    'Semua ucap terima kasih kepada {{name}}. {{gift}}, untuk kita semua.',
    'Semuanya bilang makasih ke {{name}}. {{gift}}, untuk kita semua.',
    'ทุกคนขอบคุณ {{name}} หน่อย {{gift}} ของพวกเราทุกคน',
    'Mọi người cảm ơn {{name}} nào. {{gift}}, cho tất cả chúng ta.',
    'អ្នកទាំងអស់គ្នាអរគុណ {{name}}។ {{gift}} សម្រាប់យើងទាំងអស់គ្នា។',
  ],
];
