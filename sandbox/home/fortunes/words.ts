import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';

/** Lists are parted by "|". The rest of a fortune is in the words of the talk's characters. */
interface Words {
  /** Each takes the place of `{when}`. */
  periods: Record<FortunePeriod, string>;
  /** For a low, a middling and a high score. */
  tides: string;
  verdicts: string;
  /** Red, gold, green, blue, purple, pink, orange, white. */
  colours: string;
  directions: string;
  good: string;
  bad: string;
  /** Between two sentences, and between the items of a list. */
  space: string;
  comma: string;
}

const LATIN = { space: ' ', comma: ', ' };

export const WORDS: Record<TranslationLanguage, Words> = {
  en: {
    ...LATIN,
    periods: { daily: 'Today', weekly: 'This week', monthly: 'This month', annual: 'This year' },
    tides:
      '{when} moves at a slower pace, and rewards those who finish one thing before starting the next.|{when} runs on an even keel: small, steady steps carry further than you expect.|{when} has the wind behind it, and doors open at the first knock.',
    verdicts: 'Quiet|Steady|Bright',
    colours: 'Red|Gold|Green|Blue|Purple|Pink|Orange|White',
    directions: 'East|South|West|North|Southeast|Northwest',
    good: 'Tidying up|Meeting friends|Making plans|Learning|A long walk|Calling home',
    bad: 'Impulse buying|Staying up late|Arguing|Rushing|Gossip|Overpromising',
  },
  'zh-CN': {
    space: '',
    comma: '、',
    periods: { daily: '今天', weekly: '本周', monthly: '本月', annual: '今年' },
    tides:
      '{when}节奏偏缓，宜先收尾、再开新局，静下来反而看得更清。|{when}运势平稳，一步一个脚印，会比想象中走得更远。|{when}顺风顺水，贵人就在身边，想做的事不妨大胆开口。',
    verdicts: '平|小吉|大吉',
    colours: '红色|金色|绿色|蓝色|紫色|粉色|橙色|白色',
    directions: '正东|正南|正西|正北|东南|西北',
    good: '整理|会友|做计划|学习|散步|问候家人',
    bad: '冲动消费|熬夜|争执|赶路|闲言|轻许承诺',
  },
  ms: {
    ...LATIN,
    periods: { daily: 'Hari ini', weekly: 'Minggu ini', monthly: 'Bulan ini', annual: 'Tahun ini' },
    tides:
      '{when} bergerak lebih perlahan; selesaikan satu perkara sebelum memulakan yang lain.|{when} berjalan tenang: langkah kecil yang tetap membawa anda lebih jauh.|{when} angin menyebelahi anda, dan pintu terbuka pada ketukan pertama.',
    verdicts: 'Tenang|Stabil|Cerah',
    colours: 'Merah|Emas|Hijau|Biru|Ungu|Merah jambu|Jingga|Putih',
    directions: 'Timur|Selatan|Barat|Utara|Tenggara|Barat laut',
    good: 'Mengemas|Bertemu kawan|Merancang|Belajar|Bersiar-siar|Menelefon keluarga',
    bad: 'Belanja ikut hati|Tidur lewat|Bertengkar|Tergesa-gesa|Mengumpat|Janji berlebihan',
  },
  id: {
    ...LATIN,
    periods: { daily: 'Hari ini', weekly: 'Minggu ini', monthly: 'Bulan ini', annual: 'Tahun ini' },
    tides:
      '{when} berjalan lebih pelan; tuntaskan satu hal sebelum memulai yang lain.|{when} berjalan tenang: langkah kecil yang ajek membawa lebih jauh dari dugaan.|{when} angin sedang berpihak, dan pintu terbuka pada ketukan pertama.',
    verdicts: 'Tenang|Stabil|Cerah',
    colours: 'Merah|Emas|Hijau|Biru|Ungu|Merah muda|Oranye|Putih',
    directions: 'Timur|Selatan|Barat|Utara|Tenggara|Barat laut',
    good: 'Beres-beres|Bertemu teman|Menyusun rencana|Belajar|Jalan santai|Menelepon keluarga',
    bad: 'Belanja impulsif|Begadang|Berdebat|Terburu-buru|Bergosip|Obral janji',
  },
  th: {
    ...LATIN,
    periods: { daily: 'วันนี้', weekly: 'สัปดาห์นี้', monthly: 'เดือนนี้', annual: 'ปีนี้' },
    tides:
      '{when}จังหวะชีวิตช้าลง ทำให้เสร็จทีละอย่างแล้วค่อยเริ่มเรื่องใหม่|{when}ดวงราบรื่น ก้าวเล็ก ๆ ที่สม่ำเสมอจะพาไปไกลกว่าที่คิด|{when}ลมส่งเต็มที่ เคาะประตูบานไหนก็เปิดรับ',
    verdicts: 'สงบ|มั่นคง|สดใส',
    colours: 'สีแดง|สีทอง|สีเขียว|สีน้ำเงิน|สีม่วง|สีชมพู|สีส้ม|สีขาว',
    directions: 'ทิศตะวันออก|ทิศใต้|ทิศตะวันตก|ทิศเหนือ|ทิศตะวันออกเฉียงใต้|ทิศตะวันตกเฉียงเหนือ',
    good: 'จัดบ้าน|พบเพื่อน|วางแผน|เรียนรู้|เดินเล่น|โทรหาครอบครัว',
    bad: 'ซื้อของตามอารมณ์|นอนดึก|โต้เถียง|รีบร้อน|นินทา|รับปากเกินตัว',
  },
  vi: {
    ...LATIN,
    periods: { daily: 'Hôm nay', weekly: 'Tuần này', monthly: 'Tháng này', annual: 'Năm nay' },
    tides:
      '{when} nhịp sống chậm lại, hãy xong việc này rồi mới bắt đầu việc khác.|{when} mọi việc êm ả: những bước nhỏ đều đặn sẽ đưa bạn đi xa hơn bạn nghĩ.|{when} thuận buồm xuôi gió, gõ cửa nào cửa ấy mở.',
    verdicts: 'Bình|Ổn định|Rạng rỡ',
    colours: 'Đỏ|Vàng kim|Xanh lá|Xanh dương|Tím|Hồng|Cam|Trắng',
    directions: 'Đông|Nam|Tây|Bắc|Đông Nam|Tây Bắc',
    good: 'Dọn dẹp|Gặp bạn bè|Lên kế hoạch|Học hỏi|Đi dạo|Gọi về nhà',
    bad: 'Mua sắm bốc đồng|Thức khuya|Tranh cãi|Vội vàng|Buôn chuyện|Hứa quá lời',
  },
  km: {
    ...LATIN,
    periods: { daily: 'ថ្ងៃនេះ', weekly: 'សប្ដាហ៍នេះ', monthly: 'ខែនេះ', annual: 'ឆ្នាំនេះ' },
    tides:
      '{when}អ្វីៗដើរយឺតបន្តិច សូមបញ្ចប់កិច្ចការមួយសិន មុននឹងចាប់ផ្ដើមថ្មី។|{when}រាសីនឹងនរ ជំហានតូចៗជាប្រចាំនឹងនាំអ្នកទៅឆ្ងាយជាងការគិត។|{when}រាសីឡើងខ្ពស់ គោះទ្វារណាក៏មានគេបើកទទួល។',
    verdicts: 'ស្ងប់|នឹងនរ|ភ្លឺថ្លា',
    colours: 'ក្រហម|មាស|បៃតង|ខៀវ|ស្វាយ|ផ្កាឈូក|ទឹកក្រូច|ស',
    directions: 'ទិសខាងកើត|ទិសខាងត្បូង|ទិសខាងលិច|ទិសខាងជើង|ទិសអាគ្នេយ៍|ទិសពាយ័ព្យ',
    good: 'រៀបចំផ្ទះ|ជួបមិត្ត|ធ្វើផែនការ|រៀនសូត្រ|ដើរលេង|ទូរសព្ទទៅផ្ទះ',
    bad: 'ទិញតាមអារម្មណ៍|គេងយប់ជ្រៅ|ឈ្លោះប្រកែក|ប្រញាប់|និយាយដើម|សន្យាហួស',
  },
};
