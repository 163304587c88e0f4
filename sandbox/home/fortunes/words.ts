/*
 * Supplies the short words of a fortune in seven languages, as lists that `writeFortune` splits at
 * "|" and reads by index. A score's tide (0, 1 or 2) selects the verdict, and the other lists are
 * indexed by a hash taken modulo their length. Position therefore carries the meaning, and one
 * person's fortune agrees between languages as long as the lists match in order and length.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';

/** Lists are parted by "|". The rest of a fortune is in the words of the talk's characters. */
interface Words {
  /** For a low, a middling and a high score. */
  verdicts: string;
  /** Red, gold, green, blue, purple, pink, orange, white. */
  colours: string;
  /**
   * A list one item longer in a single language would break that match: a hash of 13 takes item 1
   * of six, but item 6 of seven.
   */
  directions: string;
  /**
   * Two are shown, the rolled item and the one two places on, wrapping round: a roll of 5 among
   * six gives items 5 and 1. With fewer than three items both would be the same.
   */
  good: string;
  /**
   * Rolled under a label of its own, so its positions do not follow those of `good`.
   */
  bad: string;
  /** Between two sentences, and between the items of a list. */
  space: string;
  /**
   * Joins the two picks: a roll of 3 in the English `good` list reads "Learning, Calling home".
   */
  comma: string;
}

/**
 * Shared by six of the languages, Thai and Khmer included; zh-CN sets its own pair.
 */
const LATIN = { space: ' ', comma: ', ' };

/**
 * Readers of zh-tw get the zh-CN entry too. A new item has to go in at the same place in all seven
 * languages.
 */
export const WORDS: Record<TranslationLanguage, Words> = {
  en: {
    ...LATIN,
    verdicts: 'Quiet|Steady|Bright',
    colours: 'Red|Gold|Green|Blue|Purple|Pink|Orange|White',
    directions: 'East|South|West|North|Southeast|Northwest',
    good: 'Tidying up|Meeting friends|Making plans|Learning|A long walk|Calling home',
    bad: 'Impulse buying|Staying up late|Arguing|Rushing|Gossip|Overpromising',
  },
  'zh-CN': {
    space: '',
    comma: '、',
    verdicts: '平|小吉|大吉',
    colours: '红色|金色|绿色|蓝色|紫色|粉色|橙色|白色',
    directions: '正东|正南|正西|正北|东南|西北',
    good: '整理|会友|做计划|学习|散步|问候家人',
    bad: '冲动消费|熬夜|争执|赶路|闲言|轻许承诺',
  },
  ms: {
    ...LATIN,
    verdicts: 'Tenang|Stabil|Cerah',
    colours: 'Merah|Emas|Hijau|Biru|Ungu|Merah jambu|Jingga|Putih',
    directions: 'Timur|Selatan|Barat|Utara|Tenggara|Barat laut',
    good: 'Mengemas|Bertemu kawan|Merancang|Belajar|Bersiar-siar|Menelefon keluarga',
    bad: 'Belanja ikut hati|Tidur lewat|Bertengkar|Tergesa-gesa|Mengumpat|Janji berlebihan',
  },
  id: {
    ...LATIN,
    verdicts: 'Tenang|Stabil|Cerah',
    colours: 'Merah|Emas|Hijau|Biru|Ungu|Merah muda|Oranye|Putih',
    directions: 'Timur|Selatan|Barat|Utara|Tenggara|Barat laut',
    good: 'Beres-beres|Bertemu teman|Menyusun rencana|Belajar|Jalan santai|Menelepon keluarga',
    bad: 'Belanja impulsif|Begadang|Berdebat|Terburu-buru|Bergosip|Obral janji',
  },
  th: {
    ...LATIN,
    verdicts: 'สงบ|มั่นคง|สดใส',
    colours: 'สีแดง|สีทอง|สีเขียว|สีน้ำเงิน|สีม่วง|สีชมพู|สีส้ม|สีขาว',
    directions: 'ทิศตะวันออก|ทิศใต้|ทิศตะวันตก|ทิศเหนือ|ทิศตะวันออกเฉียงใต้|ทิศตะวันตกเฉียงเหนือ',
    good: 'จัดบ้าน|พบเพื่อน|วางแผน|เรียนรู้|เดินเล่น|โทรหาครอบครัว',
    bad: 'ซื้อของตามอารมณ์|นอนดึก|โต้เถียง|รีบร้อน|นินทา|รับปากเกินตัว',
  },
  vi: {
    ...LATIN,
    verdicts: 'Bình|Ổn định|Rạng rỡ',
    colours: 'Đỏ|Vàng kim|Xanh lá|Xanh dương|Tím|Hồng|Cam|Trắng',
    directions: 'Đông|Nam|Tây|Bắc|Đông Nam|Tây Bắc',
    good: 'Dọn dẹp|Gặp bạn bè|Lên kế hoạch|Học hỏi|Đi dạo|Gọi về nhà',
    bad: 'Mua sắm bốc đồng|Thức khuya|Tranh cãi|Vội vàng|Buôn chuyện|Hứa quá lời',
  },
  km: {
    ...LATIN,
    verdicts: 'ស្ងប់|នឹងនរ|ភ្លឺថ្លា',
    colours: 'ក្រហម|មាស|បៃតង|ខៀវ|ស្វាយ|ផ្កាឈូក|ទឹកក្រូច|ស',
    directions: 'ទិសខាងកើត|ទិសខាងត្បូង|ទិសខាងលិច|ទិសខាងជើង|ទិសអាគ្នេយ៍|ទិសពាយ័ព្យ',
    good: 'រៀបចំផ្ទះ|ជួបមិត្ត|ធ្វើផែនការ|រៀនសូត្រ|ដើរលេង|ទូរសព្ទទៅផ្ទះ',
    bad: 'ទិញតាមអារម្មណ៍|គេងយប់ជ្រៅ|ឈ្លោះប្រកែក|ប្រញាប់|និយាយដើម|សន្យាហួស',
  },
};
