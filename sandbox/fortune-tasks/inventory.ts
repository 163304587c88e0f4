/*
 * Holds the texts of the daily fortune tasks, two for each dimension, in every language that a
 * task can be shown in. The drawing happens in tasks.ts, which picks a dimension first and then
 * one task from its list. The drawn task carries all its languages along, so changing the locale
 * changes the words but not the task.
 */
import type { FortuneTaskDimension, FortuneTaskLocale } from '@orlavo/shared-types/fortune-task';

/**
 * The record demands every locale, so a forgotten translation is a type error. That matters
 * because tasks.ts looks up the wanted locale without a fallback. The pair goes by position: the
 * labels don't stop anyone from swapping the two strings, and the supplement would then be served
 * as the subject.
 */
type Task = Record<FortuneTaskLocale, [subject: string, supplement: string]>;

/**
 * The place in a list counts, since a task is drawn by a byte modulo the length. With two tasks,
 * byte 7 takes index 1, which under love is the honest compliment. Adding or reordering tasks can
 * therefore change what somebody sees today, while completions stay attached, because a task's id
 * names its dimension and not its text. No list may be empty: modulo 0 gives NaN, the drawn task
 * would be undefined, and reading its entries would throw.
 */
export const INVENTORY: Record<FortuneTaskDimension, Task[]> = {
  love: [
    {
      en: ['Message someone you miss', 'one line is enough'],
      'zh-CN': ['给想念的人发条消息', '一句话就够了'],
      ms: ['Hantar mesej kepada orang yang dirindui', 'sebaris pun cukup'],
      id: ['Kirim pesan ke orang yang kamu rindukan', 'satu kalimat cukup'],
      th: ['ทักหาคนที่คิดถึง', 'ประโยคเดียวก็พอ'],
      vi: ['Nhắn cho người bạn đang nhớ', 'một câu là đủ'],
      km: ['ផ្ញើសារទៅអ្នកដែលអ្នកនឹក', 'មួយឃ្លាក៏គ្រប់គ្រាន់'],
    },
    {
      en: ['Pay one honest compliment', 'say what you noticed'],
      'zh-CN': ['真心夸一个人', '说出你注意到的细节'],
      ms: ['Beri satu pujian yang ikhlas', 'sebut apa yang anda perasan'],
      id: ['Beri satu pujian tulus', 'sebut yang kamu perhatikan'],
      th: ['ชมใครสักคนจากใจ', 'บอกสิ่งที่คุณสังเกตเห็น'],
      vi: ['Khen ai đó thật lòng', 'nói điều bạn để ý thấy'],
      km: ['សរសើរនរណាម្នាក់ដោយស្មោះ', 'ប្រាប់អ្វីដែលអ្នកបានឃើញ'],
    },
  ],
  career: [
    {
      en: ['Clear one corner of your desk', 'make room for a new idea'],
      'zh-CN': ['整理书桌的一角', '给新想法腾个位置'],
      ms: ['Kemas satu sudut meja', 'beri ruang untuk idea baharu'],
      id: ['Rapikan satu sudut meja', 'beri ruang untuk ide baru'],
      th: ['จัดโต๊ะสักมุมหนึ่ง', 'เปิดที่ให้ไอเดียใหม่'],
      vi: ['Dọn một góc bàn làm việc', 'chừa chỗ cho ý tưởng mới'],
      km: ['រៀបចំតុមួយជ្រុង', 'ទុកកន្លែងឱ្យគំនិតថ្មី'],
    },
    {
      en: ['Start the job you keep putting off', 'ten minutes will do'],
      'zh-CN': ['动手做那件拖了很久的事', '十分钟就好'],
      ms: ['Mulakan kerja yang asyik ditangguh', 'sepuluh minit memadai'],
      id: ['Mulai tugas yang terus ditunda', 'sepuluh menit saja'],
      th: ['เริ่มงานที่ผัดมานาน', 'สิบนาทีก็พอ'],
      vi: ['Bắt tay vào việc còn trì hoãn', 'mười phút là được'],
      km: ['ចាប់ផ្តើមការងារដែលពន្យារពេល', 'ដប់នាទីក៏បាន'],
    },
  ],
  wealth: [
    {
      en: ['Tidy your wallet', 'let the old receipts go'],
      'zh-CN': ['整理钱包', '旧小票该清走了'],
      ms: ['Kemas dompet anda', 'buang resit lama'],
      id: ['Rapikan dompetmu', 'buang struk lama'],
      th: ['จัดกระเป๋าสตางค์', 'ทิ้งใบเสร็จเก่า'],
      vi: ['Sắp xếp lại ví', 'bỏ bớt hóa đơn cũ'],
      km: ['រៀបចំកាបូបលុយ', 'បោះចោលវិក្កយបត្រចាស់'],
    },
    {
      en: ['Put the price of a coffee aside', 'small streams fill rivers'],
      'zh-CN': ['存下一杯咖啡的钱', '细水长流'],
      ms: ['Simpan harga secawan kopi', 'sikit-sikit lama-lama jadi bukit'],
      id: ['Sisihkan seharga secangkir kopi', 'sedikit demi sedikit jadi bukit'],
      th: ['เก็บเงินเท่าค่ากาแฟหนึ่งแก้ว', 'เก็บเล็กผสมน้อย'],
      vi: ['Để dành tiền một ly cà phê', 'tích tiểu thành đại'],
      km: ['សន្សំថ្លៃកាហ្វេមួយកែវ', 'តក់ៗពេញបំពង់'],
    },
  ],
  health: [
    {
      en: ['Walk outside for ten minutes', 'leave the phone in your pocket'],
      'zh-CN': ['出门散步十分钟', '把手机留在口袋里'],
      ms: ['Berjalan di luar sepuluh minit', 'biar telefon dalam poket'],
      id: ['Jalan kaki sepuluh menit', 'biarkan ponsel di saku'],
      th: ['ออกไปเดินสิบนาที', 'เก็บมือถือไว้ในกระเป๋า'],
      vi: ['Ra ngoài đi bộ mười phút', 'để điện thoại trong túi'],
      km: ['ដើរខាងក្រៅដប់នាទី', 'ទុកទូរស័ព្ទក្នុងហោប៉ៅ'],
    },
    {
      en: ['Drink a glass of warm water', 'slowly, by a window'],
      'zh-CN': ['喝一杯温水', '站在窗边慢慢喝'],
      ms: ['Minum segelas air suam', 'perlahan-lahan di tepi tingkap'],
      id: ['Minum segelas air hangat', 'pelan-pelan di dekat jendela'],
      th: ['ดื่มน้ำอุ่นหนึ่งแก้ว', 'ค่อย ๆ จิบริมหน้าต่าง'],
      vi: ['Uống một ly nước ấm', 'thật chậm bên cửa sổ'],
      km: ['ផឹកទឹកក្តៅអ៊ុនមួយកែវ', 'យឺតៗ ក្បែរបង្អួច'],
    },
  ],
};
