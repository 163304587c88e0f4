import type { Translated } from '../../../languages';

/** A host to the other one, aloud. */
export const OPENS: Translated[] = [
  [
    'Here we go, {{rival}}! May the kinder room win.',
    '开始了，{{rival}}！愿更温柔的直播间赢。',
    'Jom mula, {{rival}}! Biar bilik yang lebih baik hati menang.',
    'Ayo mulai, {{rival}}! Semoga yang lebih baik hati menang.',
    'เริ่มกันเลย {{rival}} ขอให้ห้องที่ใจดีกว่าชนะ',
    'Bắt đầu nào, {{rival}}! Phòng nào tử tế hơn thì thắng nhé.',
    'ចាប់ផ្ដើមហើយ {{rival}}! សូមឱ្យបន្ទប់ចិត្តល្អជាងឈ្នះ។',
  ],
  [
    '{{rival}}, I’ve read your chart. You’re going to lose beautifully.',
    '{{rival}}，你的盘我看过了，你会输得很漂亮。',
    '{{rival}}, saya dah tengok carta awak. Awak akan kalah dengan cantik.',
    '{{rival}}, bintangmu sudah kubaca. Kamu akan kalah dengan indah.',
    '{{rival}} ดูดวงให้แล้วนะ จะแพ้อย่างสวยงาม',
    '{{rival}}, mình xem lá số của bạn rồi. Bạn sẽ thua rất đẹp.',
    '{{rival}} ខ្ញុំមើលជោគជតាអ្នកហើយ។ អ្នកនឹងចាញ់យ៉ាងស្រស់ស្អាត។',
  ],
];

/** While it goes on, aloud. */
export const CHEERS: Translated[] = [
  [
    'Did you see that? The score moved! Who was it?',
    '看见没？比分动了！是谁送的？',
    'Nampak tak? Mata naik! Siapa tu?',
    'Lihat nggak? Skornya bergerak! Siapa itu?',
    'เห็นไหม คะแนนขยับแล้ว ใครส่งมา',
    'Thấy chưa? Điểm nhảy rồi! Ai thế?',
    'ឃើញទេ? ពិន្ទុឡើងហើយ! អ្នកណាហ្នឹង?',
  ],
  [
    'Breathe, everybody. It’s only points. … Is it close? How close?',
    '大家深呼吸，只是分数而已……咬得紧吗？多紧？',
    'Tarik nafas semua. Mata saja pun. … Dekat ke? Berapa dekat?',
    'Tarik napas semuanya. Cuma poin. … Tipis ya? Setipis apa?',
    'หายใจเข้าลึก ๆ แค่คะแนนเอง… สูสีไหม สูสีแค่ไหน',
    'Thở đi mọi người. Chỉ là điểm thôi. … Sát nút à? Sát cỡ nào?',
    'ដកដង្ហើមទាំងអស់គ្នា។ វាគ្រាន់តែពិន្ទុ។ … ជិតគ្នាទេ? ជិតប៉ុណ្ណា?',
  ],
  [
    '{{rival}} is smiling. I don’t trust that smile.',
    '{{rival}}在笑，这笑容我不放心。',
    '{{rival}} senyum. Saya tak percaya senyuman tu.',
    '{{rival}} tersenyum. Aku curiga dengan senyum itu.',
    '{{rival}} ยิ้มอยู่ ไม่ไว้ใจรอยยิ้มนั้นเลย',
    '{{rival}} đang cười. Mình không tin nụ cười đó.',
    '{{rival}} កំពុងញញឹម។ ខ្ញុំមិនទុកចិត្តស្នាមញញឹមហ្នឹងទេ។',
  ],
  [
    'One blossom each, and we turn this round. Small things add up.',
    '一人一朵花，我们就能翻盘，积少成多。',
    'Seorang sekuntum bunga, kita boleh pusing keadaan. Sikit-sikit jadi bukit.',
    'Satu bunga per orang, kita bisa balikkan keadaan. Sedikit-sedikit jadi bukit.',
    'คนละดอกก็พลิกได้แล้ว น้ำหยดทีละนิดเดี๋ยวก็เต็ม',
    'Mỗi người một đóa hoa là lật ngược thế cờ. Góp gió thành bão.',
    'ម្នាក់ផ្កាមួយទង យើងអាចប្រែស្ថានការណ៍។ បន្តិចម្ដងៗពេញបំពង់។',
  ],
  [
    'Half of you are asleep and we’re still in the race. Imagine if I woke you.',
    '你们一半人都睡着了，我们还没掉队。我要是把你们叫醒呢？',
    'Separuh dah tidur pun kita masih bersaing. Bayangkan kalau saya kejutkan.',
    'Separuh dari kalian tidur dan kita masih bersaing. Bayangkan kalau kubangunkan.',
    'หลับไปครึ่งห้องแล้วยังสู้ได้ ถ้าปลุกขึ้นมาจะขนาดไหน',
    'Nửa phòng ngủ rồi mà mình vẫn còn đua. Thử tưởng tượng mình đánh thức các bạn xem.',
    'ពាក់កណ្ដាលគេងលក់ហើយ យើងនៅតែប្រកួតបាន។ ចុះបើខ្ញុំដាស់?',
  ],
];

/** When it is over, aloud. */
export const CLOSES: Record<'won' | 'lost' | 'drawn', Translated> = {
  won: [
    'We did it! {{rival}}, that was close to my heart, and to the score.',
    '我们赢了！{{rival}}，真是扣人心弦，比分也是。',
    'Kita menang! {{rival}}, seronok betul lawan awak.',
    'Kita menang! {{rival}}, seru sekali melawanmu.',
    'ชนะแล้ว! {{rival}} สนุกมากเลยที่ได้แข่งด้วย',
    'Thắng rồi! {{rival}}, đấu với bạn vui thật.',
    'យើងឈ្នះហើយ! {{rival}} ប្រកួតជាមួយអ្នកសប្បាយណាស់។',
  ],
  lost: [
    'Well played, {{rival}}. My people, you were wonderful. The stars owe us one.',
    '打得漂亮，{{rival}}。我的家人们，你们太棒了，星星欠我们一次。',
    'Bagus, {{rival}}. Semua yang sokong saya, korang hebat. Bintang berhutang dengan kita.',
    'Main yang bagus, {{rival}}. Teman-temanku, kalian hebat. Bintang berutang satu pada kita.',
    'เก่งมาก {{rival}} ทุกคนในห้องเราสุดยอดแล้ว ดวงดาวติดหนี้เราครั้งนึง',
    'Hay lắm, {{rival}}. Cả nhà mình tuyệt vời. Các vì sao nợ ta một lần.',
    'ល្អណាស់ {{rival}}។ អ្នកគាំទ្រខ្ញុំ អ្នកអស្ចារ្យ។ ផ្កាយជំពាក់យើងម្ដង។',
  ],
  drawn: [
    'A draw! {{rival}}, somebody up there has a sense of humour.',
    '平局！{{rival}}，老天爷真幽默。',
    'Seri! {{rival}}, langit memang pandai bergurau.',
    'Seri! {{rival}}, langit rupanya suka bercanda.',
    'เสมอ! {{rival}} ฟ้าข้างบนมีอารมณ์ขันนะ',
    'Hòa! {{rival}}, ông trời cũng hài hước thật.',
    'ស្មើគ្នា! {{rival}} មេឃចេះលេងសើចមែន។',
  ],
};

/** Written by viewers, in the order of their four manners. */
export const WRITTEN_IN_BATTLE: Translated[] = [
  [
    'GO {{host}} GO 🔥🔥',
    '{{host}}冲啊 🔥🔥',
    'GO {{host}} GO 🔥🔥',
    'AYO {{host}} 🔥🔥',
    '{{host}} สู้ ๆ 🔥🔥',
    '{{host}} cố lên 🔥🔥',
    '{{host}} តស៊ូ 🔥🔥',
  ],
  [
    'Whoever wins, it’s nice to see you two laugh.',
    '谁赢都好，看你们俩笑就开心。',
    'Siapa pun menang, seronok tengok korang berdua ketawa.',
    'Siapa pun yang menang, senang melihat kalian berdua tertawa.',
    'ใครชนะก็ช่าง เห็นสองคนหัวเราะก็ดีใจแล้ว',
    'Ai thắng cũng được, thấy hai người cười là vui rồi.',
    'អ្នកណាឈ្នះក៏ដោយ ឃើញអ្នកទាំងពីរសើចក៏សប្បាយ។',
  ],
  [
    'How much time is left?',
    '还剩多少时间？',
    'Berapa lama lagi?',
    'Sisa waktunya berapa?',
    'เหลือเวลาเท่าไร',
    'Còn bao nhiêu thời gian?',
    'នៅសល់ប៉ុន្មាននាទី?',
  ],
  [
    'I’ve put my whole lunch money on {{host}}. Metaphorically. Mostly.',
    '我把午饭钱全押{{host}}了。比喻，基本上是。',
    'Duit makan tengah hari saya semua untuk {{host}}. Kiasan. Lebih kurang.',
    'Uang makan siangku semuanya untuk {{host}}. Kiasan. Kurang lebih.',
    'ทุ่มค่าข้าวเที่ยงให้ {{host}} หมดแล้ว เปรียบเปรยนะ มั้ง',
    'Mình dồn hết tiền ăn trưa cho {{host}}. Nói ẩn dụ thôi. Gần như vậy.',
    'ខ្ញុំដាក់លុយបាយថ្ងៃត្រង់ទាំងអស់លើ {{host}}។ និយាយប្រៀបធៀបទេ។',
  ],
  [
    'NOOO they’re catching up 😱',
    '完了他们追上来了 😱',
    'ALAMAK dia dah kejar 😱',
    'ADUH mereka nyusul 😱',
    'เขาไล่มาแล้ววว 😱',
    'THÔI XONG họ đuổi kịp rồi 😱',
    'អូយ គេតាមទាន់ហើយ 😱',
  ],
  [
    'I give a flower, not to win. Because you made me smile today.',
    '送朵花，不为赢，因为你今天逗笑了我。',
    'Saya beri bunga bukan untuk menang. Sebab awak buat saya senyum hari ini.',
    'Saya memberi bunga bukan untuk menang. Karena kamu membuat saya tersenyum hari ini.',
    'ส่งดอกไม้ให้ ไม่ใช่เพื่อชนะ แต่เพราะวันนี้ทำให้เรายิ้ม',
    'Mình tặng hoa không phải để thắng. Vì hôm nay bạn làm mình cười.',
    'ខ្ញុំជូនផ្កា មិនមែនដើម្បីឈ្នះទេ។ ព្រោះថ្ងៃនេះអ្នកធ្វើឱ្យខ្ញុំញញឹម។',
  ],
  [
    'Do likes count too?',
    '点赞也算分吗？',
    'Like pun dikira ke?',
    'Like dihitung juga nggak?',
    'กดหัวใจนับคะแนนไหม',
    'Thả tim có tính điểm không?',
    'ចុចបេះដូងរាប់ពិន្ទុទេ?',
  ],
  [
    'My horoscope predicted a tense evening. It didn’t mention this.',
    '星座说今晚会紧张，没说是因为这个。',
    'Horoskop kata malam ini tegang. Tak sebut pun pasal ini.',
    'Ramalanku bilang malam ini tegang. Tidak disebut soal ini.',
    'ดวงบอกว่าคืนนี้จะเครียด ไม่ได้บอกว่าเรื่องนี้',
    'Tử vi bảo tối nay căng thẳng. Không nói là vì chuyện này.',
    'ជោគជតាថាយប់នេះតានតឹង។ មិនបានថារឿងនេះទេ។',
  ],
];
