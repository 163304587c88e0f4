/*
 * Holds the lines with which people in a room answer somebody in the chat, sorted by what they
 * answer to. Each line is one text in seven languages, in the same order throughout, with
 * `{{name}}` left open until the conversation fills it in. Most lists are drawn on through the
 * room's memory, which knows a line by its array and takes unsaid ones in the order written here,
 * so a line put first is heard first. The answers to danger and sorrow are picked by position
 * instead, without the memory, so that they can't run out.
 */
import type { Translated } from '../../languages';
import type { Subject } from '../../talk/characters/language';

/** A host's replies in the chat, by what they are asked about. */
export const REPLIES: Partial<Record<Subject, Translated[]>> = {
  love: [
    [
      'Watch what they do on an ordinary Tuesday, {{name}}. Anybody is charming on a Saturday.',
      '{{name}}，看TA平平常常的星期二怎么对你，周末谁都会浪漫。',
      '{{name}}, tengok apa dia buat pada hari biasa. Hujung minggu semua orang manis.',
      '{{name}}, lihat sikapnya di hari Selasa yang biasa. Kalau Sabtu, semua orang manis.',
      '{{name}} ดูว่าเขาทำยังไงในวันอังคารธรรมดา ๆ วันเสาร์ใครก็น่ารักได้',
      '{{name}} à, hãy xem người ta đối xử với bạn vào một thứ Ba bình thường. Cuối tuần thì ai chẳng dễ thương.',
      '{{name}} មើលអ្វីដែលគេធ្វើនៅថ្ងៃធម្មតា។ ចុងសប្ដាហ៍អ្នកណាក៏ផ្អែមដែរ។',
    ],
    [
      'Ask them, {{name}}. One honest question saves three weeks of guessing.',
      '{{name}}，直接问TA吧，一句真心话省得猜三个星期。',
      'Tanya saja dia, {{name}}. Satu soalan jujur lebih baik daripada tiga minggu meneka.',
      'Tanyakan saja, {{name}}. Satu pertanyaan jujur menghemat tiga minggu menebak.',
      'ถามเขาตรง ๆ เลย {{name}} คำถามเดียวดีกว่านั่งเดาสามอาทิตย์',
      'Cứ hỏi thẳng đi {{name}}. Một câu thật lòng đỡ phải đoán ba tuần.',
      'សួរគេត្រង់ៗទៅ {{name}}។ សំណួរមួយល្អជាងទាយបីសប្ដាហ៍។',
    ],
  ],
  work: [
    [
      'Don’t quit on a Monday, {{name}}. If you still want to on Thursday, write the letter.',
      '{{name}}，别在星期一辞职。到星期四还想走，再写辞职信。',
      'Jangan berhenti kerja hari Isnin, {{name}}. Kalau Khamis masih nak, tulislah surat.',
      'Jangan resign hari Senin, {{name}}. Kalau Kamis masih mau, baru tulis suratnya.',
      'อย่าลาออกวันจันทร์ {{name}} ถ้าถึงวันพฤหัสยังอยากออก ค่อยเขียนใบลา',
      'Đừng nghỉ việc vào thứ Hai, {{name}}. Đến thứ Năm vẫn muốn thì hãy viết đơn.',
      'កុំឈប់ធ្វើការថ្ងៃចន្ទ {{name}}។ បើថ្ងៃព្រហស្បតិ៍នៅតែចង់ ចាំសរសេរលិខិត។',
    ],
    [
      'Is it the work, {{name}}, or one person there? The two want different answers.',
      '{{name}}，是工作的问题，还是某个人的问题？这两种答案不一样。',
      '{{name}}, masalahnya kerja atau seorang di tempat kerja? Jawapannya lain.',
      '{{name}}, masalahnya pekerjaannya, atau satu orang di sana? Jawabannya beda.',
      '{{name}} ปัญหาคืองาน หรือคนคนเดียวที่ทำงาน คำตอบไม่เหมือนกันนะ',
      '{{name}} ơi, do công việc hay do một người ở đó? Hai chuyện khác nhau đấy.',
      '{{name}} បញ្ហាគឺការងារ ឬមនុស្សម្នាក់នៅទីនោះ? ចម្លើយមិនដូចគ្នាទេ។',
    ],
  ],
  money: [
    [
      'Sleep on it for two nights, {{name}}. A good buy is still good on the third day.',
      '{{name}}，先放两晚。真划算的东西，第三天还是划算。',
      'Tangguh dua malam, {{name}}. Kalau memang berbaloi, hari ketiga pun masih berbaloi.',
      'Tunda dua malam, {{name}}. Kalau memang bagus, hari ketiga juga masih bagus.',
      'รอสักสองคืนนะ {{name}} ของที่คุ้มจริง วันที่สามก็ยังคุ้ม',
      'Để qua hai đêm đã, {{name}}. Món hời thật thì ngày thứ ba vẫn hời.',
      'ទុកពីរយប់សិន {{name}}។ បើល្អមែន ថ្ងៃទីបីក៏នៅតែល្អ។',
    ],
  ],
  health: [
    [
      'For that, see a doctor first, {{name}}. Then come back and tell us you’re fine.',
      '{{name}}，这个先去看医生，再回来告诉我们没事。',
      'Yang itu jumpa doktor dulu, {{name}}. Lepas tu datang balik, bagitahu awak okey.',
      'Kalau itu, ke dokter dulu ya, {{name}}. Lalu kembali dan bilang kamu baik-baik saja.',
      'เรื่องนี้ไปหาหมอก่อนนะ {{name}} แล้วค่อยกลับมาบอกว่าสบายดี',
      'Chuyện đó thì đi khám trước đã, {{name}}. Rồi quay lại báo là bạn ổn nhé.',
      'រឿងហ្នឹងទៅជួបពេទ្យសិន {{name}}។ រួចត្រឡប់មកប្រាប់យើងថាសុខសប្បាយ។',
    ],
  ],
  decision: [
    [
      'Toss a coin, {{name}}. While it’s in the air, you’ll know what you’re hoping for.',
      '{{name}}，抛个硬币。它还在空中的时候，你就知道自己盼着哪一面了。',
      'Lambung syiling, {{name}}. Masa ia di udara, awak akan tahu apa yang awak harapkan.',
      'Lempar koin, {{name}}. Selagi di udara, kamu akan tahu apa yang kamu harapkan.',
      'ลองโยนเหรียญดู {{name}} ตอนมันลอยอยู่ เราจะรู้ว่าใจหวังด้านไหน',
      'Tung đồng xu đi {{name}}. Lúc nó còn trên không, bạn sẽ biết mình mong mặt nào.',
      'បោះកាក់មើល {{name}}។ ពេលវានៅលើអាកាស អ្នកនឹងដឹងថាចង់បានខាងណា។',
    ],
  ],
  today: [
    [
      'Do the hard thing before lunch, {{name}}, and keep the evening for people.',
      '{{name}}，难的事午饭前做完，晚上留给人。',
      'Buat yang susah sebelum makan tengah hari, {{name}}, malam untuk orang tersayang.',
      'Kerjakan yang sulit sebelum makan siang, {{name}}, malamnya untuk orang-orangmu.',
      'เรื่องยากทำให้เสร็จก่อนเที่ยง {{name}} ตอนเย็นเก็บไว้ให้คนที่รัก',
      'Việc khó làm trước bữa trưa, {{name}}, buổi tối để dành cho người thân.',
      'ធ្វើរឿងពិបាកមុនបាយថ្ងៃត្រង់ {{name}} ពេលល្ងាចទុកឱ្យមនុស្សជាទីស្រឡាញ់។',
    ],
  ],
};

/** To a question about nothing in particular, in any room. */
export const ANSWERED_ANYWHERE: Translated[] = [
  [
    'Good question, {{name}}. What would you tell a friend who asked you that?',
    '{{name}}，问得好。要是朋友这样问你，你会怎么说？',
    'Soalan bagus, {{name}}. Kalau kawan tanya begitu, awak jawab apa?',
    'Pertanyaan bagus, {{name}}. Kalau temanmu yang tanya, kamu jawab apa?',
    'ถามดีนะ {{name}} ถ้าเพื่อนมาถามแบบนี้ เราจะตอบว่าอะไร',
    'Câu hỏi hay đấy {{name}}. Nếu bạn thân hỏi vậy, bạn sẽ trả lời sao?',
    'សំណួរល្អ {{name}}។ បើមិត្តភក្ដិសួរអ្នកអញ្ចឹង អ្នកឆ្លើយម៉េច?',
  ],
  [
    'Tell me one thing first, {{name}}: what have you tried already?',
    '{{name}}，我先问一句：你已经试过什么了？',
    'Saya nak tahu dulu, {{name}}: apa yang awak dah cuba?',
    'Aku mau tahu dulu, {{name}}: apa saja yang sudah kamu coba?',
    'ขอถามก่อนนะ {{name}} ลองทำอะไรไปแล้วบ้าง',
    'Cho mình hỏi trước nhé {{name}}: bạn đã thử những gì rồi?',
    'ខ្ញុំចង់ដឹងសិន {{name}}៖ អ្នកបានសាកអ្វីខ្លះហើយ?',
  ],
  [
    'I’m thinking out loud, {{name}}: a small step first, the big speech later.',
    '{{name}}，我边想边说啊：先走一小步，大道理以后再讲。',
    'Saya fikir sambil cakap ya, {{name}}: langkah kecil dulu, ucapan panjang kemudian.',
    'Aku mikir sambil ngomong ya, {{name}}: langkah kecil dulu, pidatonya nanti.',
    'คิดไปพูดไปนะ {{name}} ก้าวเล็ก ๆ ก่อน เรื่องใหญ่ค่อยว่ากัน',
    'Mình vừa nghĩ vừa nói nhé {{name}}: bước nhỏ trước, chuyện lớn tính sau.',
    'ខ្ញុំគិតបណ្ដើរនិយាយបណ្ដើរណា {{name}}៖ ជំហានតូចសិន រឿងធំចាំនិយាយក្រោយ។',
  ],
];

/** To whoever tells something, or is only being friendly. */
export const REMARKS: Translated[] = [
  [
    'Thanks for telling us, {{name}}. Stay a little.',
    '谢谢你告诉我们，{{name}}，再坐会儿。',
    'Terima kasih beritahu kami, {{name}}. Duduklah dulu.',
    'Makasih sudah cerita, {{name}}. Di sini dulu ya.',
    'ขอบคุณที่เล่านะ {{name}} อยู่ด้วยกันก่อน',
    'Cảm ơn bạn đã kể, {{name}}. Ở lại chút nhé.',
    'អរគុណដែលប្រាប់ {{name}}។ នៅជាមួយគ្នាសិនណា។',
  ],
  [
    'I hear you, {{name}}.',
    '听见啦，{{name}}。',
    'Saya dengar, {{name}}.',
    'Aku dengar kok, {{name}}.',
    'ได้ยินแล้วนะ {{name}}',
    'Mình nghe đây, {{name}}.',
    'ខ្ញុំស្ដាប់ឮហើយ {{name}}។',
  ],
  [
    'Good to have you here, {{name}}. What brought you in?',
    '{{name}}，你在真好。怎么想到进来的？',
    'Seronok awak ada, {{name}}. Apa yang bawa awak ke sini?',
    'Senang kamu ada, {{name}}. Apa yang membawamu ke sini?',
    'ดีจังที่อยู่ด้วยกัน {{name}} อะไรพาเข้ามาห้องนี้',
    'Vui vì có bạn ở đây, {{name}}. Điều gì đưa bạn vào thế?',
    'រីករាយដែលមានអ្នកនៅទីនេះ {{name}}។ អ្វីនាំអ្នកមក?',
  ],
];

/**
 * To a message in the tone of a hello that isn't also thanks, praise or a farewell. They are taken
 * with `next`, which doesn't wait for a line to rest: with two lines here, the first hello gets
 * the first, the second gets the other, and the third gets the first again, even within the same
 * half hour. Rooms with one memory share this turn. A room with courtesies of its own uses its own
 * hellos instead.
 */
export const HELLOS: Translated[] = [
  [
    'Hello {{name}}! Where are you listening from?',
    '{{name}}你好呀！在哪里听呢？',
    'Hai {{name}}! Dengar dari mana?',
    'Halo {{name}}! Dengerin dari mana?',
    'สวัสดี {{name}} ฟังอยู่ที่ไหนเอ่ย',
    'Chào {{name}}! Bạn đang nghe từ đâu thế?',
    'សួស្ដី {{name}}! ស្ដាប់ពីណាដែរ?',
  ],
  [
    'There you are, {{name}}. How was your day?',
    '{{name}}来啦，今天过得怎么样？',
    'Ha, {{name}} pun ada. Macam mana hari awak?',
    'Nah, ini dia {{name}}. Harimu gimana?',
    '{{name}} มาแล้ว วันนี้เป็นไงบ้าง',
    '{{name}} đây rồi. Hôm nay của bạn thế nào?',
    '{{name}} មកហើយ។ ថ្ងៃនេះម៉េចដែរ?',
  ],
];

/**
 * To thanks, which `replyTo` looks for before anything else, so a message in that tone ends here
 * even if it also asks something. It isn't one of the courtesies that a room can replace, so it is
 * the same in every room. One line is enough, as `next` gives it again each time. The list must
 * not be empty, though: `next` would then give nothing, and thanks would go without a reply.
 */
export const YOU_ARE_WELCOME: Translated[] = [
  [
    'Any time, {{name}} 🌙',
    '不客气，{{name}} 🌙',
    'Sama-sama, {{name}} 🌙',
    'Sama-sama, {{name}} 🌙',
    'ยินดีเสมอ {{name}} 🌙',
    'Không có gì đâu {{name}} 🌙',
    'មិនអីទេ {{name}} 🌙',
  ],
];

/**
 * To a farewell that isn't a question: `isRest` and the `GOODBYE` words must both agree. It is
 * tested before the hello, so a message that could be either counts as leaving. In a new memory
 * "good night everyone" gets the first line, and the next one to leave gets the second. The test
 * of conversations looks for "Take care" or "Rest well" in the English text, so whoever rewords
 * these lines or adds one in front must change its pattern too.
 */
export const GOODBYES: Translated[] = [
  [
    'Take care, {{name}}. Come back soon 👋',
    '{{name}}慢走，下次再来 👋',
    'Jaga diri, {{name}}. Datang lagi ya 👋',
    'Hati-hati, {{name}}. Mampir lagi ya 👋',
    'ดูแลตัวเองนะ {{name}} แล้วมาอีกนะ 👋',
    'Giữ sức khỏe nhé {{name}}. Lần sau lại ghé 👋',
    'ថែខ្លួនផង {{name}}។ មកទៀតណា 👋',
  ],
  [
    'Rest well, {{name}}. We’ll keep your place warm.',
    '{{name}}，早点休息，位子给你留着。',
    'Rehat baik-baik, {{name}}. Tempat awak kami simpan.',
    'Istirahat yang enak, {{name}}. Tempatmu kami simpan.',
    'พักผ่อนเยอะ ๆ นะ {{name}} เดี๋ยวเก็บที่ไว้ให้',
    'Nghỉ ngơi nhé {{name}}. Chỗ của bạn vẫn để dành.',
    'សម្រាកឱ្យស្រួល {{name}}។ យើងទុកកន្លែងឱ្យ។',
  ],
];

/** To a kind word about the host or the room. */
export const PRAISED: Translated[] = [
  [
    'You’re sweet, {{name}}. Now I’m blushing 🙈',
    '{{name}}嘴真甜，我都不好意思了 🙈',
    'Manisnya mulut {{name}}. Malu saya 🙈',
    '{{name}} manis banget. Aku jadi malu 🙈',
    '{{name}} ปากหวานจัง เขินเลย 🙈',
    '{{name}} khéo nói quá, mình ngại đây này 🙈',
    '{{name}} មាត់ផ្អែមណាស់ ខ្ញុំអៀនហើយ 🙈',
  ],
  [
    'Thank you, {{name}}. It’s the company that makes it.',
    '谢谢{{name}}，是因为有你们在。',
    'Terima kasih, {{name}}. Semua sebab ada kawan-kawan di sini.',
    'Makasih, {{name}}. Semua karena ada kalian di sini.',
    'ขอบคุณนะ {{name}} เพราะมีทุกคนอยู่ด้วยกันนี่แหละ',
    'Cảm ơn {{name}}. Vui là nhờ có mọi người đấy.',
    'អរគុណ {{name}}។ ល្អដោយសារមានអ្នកទាំងអស់គ្នា។',
  ],
];

/** To somebody who doesn't want to live, or hurts themselves. Each says whom to call. */
export const IN_DANGER: Translated[] = [
  [
    '{{name}}, I’m glad you said it. Please call the emergency number or somebody close to you now, and don’t stay alone with this.',
    '{{name}}，谢谢你说出来。请现在就打急救电话或打给身边亲近的人，别一个人扛着。',
    '{{name}}, terima kasih kerana beritahu. Tolong hubungi talian kecemasan atau orang terdekat sekarang, jangan tanggung seorang diri.',
    '{{name}}, terima kasih sudah bilang. Tolong hubungi nomor darurat atau orang terdekat sekarang, jangan sendirian.',
    '{{name}} ขอบคุณที่พูดออกมานะ โทรหาสายด่วนฉุกเฉินหรือคนใกล้ตัวตอนนี้เลย อย่าอยู่คนเดียว',
    '{{name}}, cảm ơn bạn đã nói ra. Hãy gọi số khẩn cấp hoặc một người thân ngay bây giờ, đừng ở một mình.',
    '{{name}} អរគុណដែលនិយាយប្រាប់។ សូមទូរសព្ទទៅលេខសង្គ្រោះបន្ទាន់ ឬមនុស្សជិតស្និទ្ធឥឡូវនេះ កុំនៅម្នាក់ឯង។',
  ],
  [
    '{{name}}, I’m still with you. One call first: the emergency number, a crisis line, or whoever comes to mind. The rest can wait.',
    '{{name}}，我还在。先打一个电话：急救电话、心理援助热线，或者你第一个想到的人。别的都可以等。',
    '{{name}}, saya masih di sini. Buat satu panggilan dulu: nombor kecemasan, talian krisis, atau orang yang terlintas di fikiran. Yang lain boleh tunggu.',
    '{{name}}, aku masih di sini. Telepon satu kali dulu: nomor darurat, layanan krisis, atau orang yang terlintas di pikiranmu. Yang lain bisa menunggu.',
    '{{name}} เรายังอยู่ตรงนี้นะ โทรสักสายก่อน เบอร์ฉุกเฉิน สายด่วนสุขภาพจิต หรือคนที่นึกถึงเป็นคนแรก เรื่องอื่นรอได้',
    '{{name}}, mình vẫn ở đây. Gọi một cuộc trước đã: số khẩn cấp, đường dây hỗ trợ, hay người đầu tiên bạn nghĩ tới. Chuyện khác để sau.',
    '{{name}} ខ្ញុំនៅទីនេះ។ សូមទូរសព្ទតែម្ដងសិន៖ លេខសង្គ្រោះបន្ទាន់ ឬមនុស្សដំបូងដែលអ្នកនឹកឃើញ។ រឿងផ្សេងចាំក្រោយ។',
  ],
  [
    '{{name}}, who can be with you tonight? Please write to them now. And if you’re not safe, call the emergency number.',
    '{{name}}，今晚谁能陪着你？现在就给他发条消息吧。要是觉得不安全，就打急救电话。',
    '{{name}}, siapa boleh temani awak malam ini? Mesej dia sekarang. Kalau rasa tak selamat, hubungi nombor kecemasan.',
    '{{name}}, siapa yang bisa menemanimu malam ini? Kirimi dia pesan sekarang. Kalau kamu merasa tidak aman, hubungi nomor darurat.',
    '{{name}} คืนนี้มีใครมาอยู่เป็นเพื่อนได้บ้าง ทักเขาตอนนี้เลยนะ ถ้ารู้สึกไม่ปลอดภัย โทรเบอร์ฉุกเฉินได้เลย',
    '{{name}}, tối nay ai có thể ở bên bạn? Nhắn cho người ấy ngay nhé. Nếu thấy không an toàn, hãy gọi số khẩn cấp.',
    '{{name}} យប់នេះនរណាអាចនៅជាមួយអ្នកបាន? សូមផ្ញើសារទៅគេឥឡូវនេះ។ បើមិនមានសុវត្ថិភាព សូមទូរសព្ទទៅលេខសង្គ្រោះបន្ទាន់។',
  ],
];

/** To somebody whose family is struck by death or illness. */
export const IN_SORROW: Translated[] = [
  [
    'I’m so sorry, {{name}}. You needn’t say anything. Stay with us as long as you like.',
    '{{name}}，听到这个很难过。什么都不用说，想待多久就待多久。',
    'Saya turut bersedih, {{name}}. Tak perlu cakap apa-apa. Duduklah dengan kami selama mana pun.',
    'Turut berduka, {{name}}. Tidak perlu bicara apa-apa. Tinggallah selama kamu mau.',
    'เสียใจด้วยนะ {{name}} ไม่ต้องพูดอะไรก็ได้ อยู่กับเรานานเท่าที่อยากอยู่',
    'Mình rất tiếc, {{name}}. Bạn không cần nói gì đâu. Cứ ở lại với mọi người bao lâu cũng được.',
    'សោកស្ដាយណាស់ {{name}}។ មិនចាំបាច់និយាយអ្វីទេ។ នៅជាមួយយើងប៉ុន្មានក៏បាន។',
  ],
];
