import { hearMatter } from '../hearing';
import { KIN } from '../troubles/people';
import { both, words } from '../word-lists';

const TENS = { twenty: 2, thirty: 3, forty: 4, fifty: 5 };
const ONES = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];
const TEENS = ['thirteen', 'fourteen', 'fifteen', 'sixteen', 'seventeen', 'eighteen', 'nineteen'];
const HAN = '一二三四五六七八九';

const TENS_IN_WORDS = new RegExp(`\\b(${Object.keys(TENS).join('|')})(?:[- ](${ONES.join('|')}))?\\b`, 'gi');
const TEENS_IN_WORDS = new RegExp(`\\b(${TEENS.join('|')})\\b`, 'gi');
const HAN_AGE = new RegExp(`([${HAN}]?)十([${HAN}]?)(?=岁)`, 'g');

/** "Fifteen" and "二十四岁", in figures. */
const inFigures = (message: string) =>
  message
    .replace(TENS_IN_WORDS, (_, ten: string, one?: string) =>
      String(TENS[ten.toLowerCase() as keyof typeof TENS] * 10 + ONES.indexOf(one?.toLowerCase() ?? '') + 1),
    )
    .replace(TEENS_IN_WORDS, (teen) => String(TEENS.indexOf(teen.toLowerCase()) + 13))
    .replace(HAN_AGE, (_, ten: string, one: string) =>
      String((ten ? HAN.indexOf(ten) + 1 : 1) * 10 + (one ? HAN.indexOf(one) + 1 : 0)),
    );

/** A number that counts no days, hours or coins. */
const AGE =
  /(?<![\d:.$]|rm ?)[1-7]\d(?![\d%]|[:.]\d|\s*(?:days?|weeks?|months?|hours?|min|am|pm|kg|km|o’?clock|years(?! old)|[天周个月号点分块元次日]|hari|minggu|bulan|jam|menit|tahun lalu|ngày|tuần|tháng|giờ|phút|วัน|สัปดาห์|เดือน|โมง|นาที|บาท|ថ្ងៃ|សប្ដាហ៍|ខែ|ម៉ោង))/giu;
const ADULT = 18;
const NEARLY_AS_OLD = 2;

/** "I’m a minor", "I’m in 9th grade and he’s in college." */
const BY_NAME = both(
  words(`
    minor, underage, schoolgirl, schoolboy, (?:6|7|8|9|10|11)th grade*, middle school*, high school*, 未成年, 小学生, 初中, 高中, 中学生,
    bawah umur, budak sekolah, pelajar sekolah, anak (?:smp|sma|sekolah), vị thành niên, học sinh, cấp (?:2|3), ผู้เยาว์, เด็กมัธยม, นักเรียน, ม\\.?ต้น, ម.ปลาย,
    អនីតិជន, សិស្ស
  `),
  words(`
    adult, grown up, grown man, grown woman, college, university, my teacher, his teacher, her teacher, coach, tutor, works, 成年人, 成人, 大学, 上班, 老师, 教练,
    dewasa, universiti, universitas, kuliah, cikgu, guru, người lớn, đại học, đi làm, thầy, cô giáo, ผู้ใหญ่, มหาลัย, มหาวิทยาลัย, ทำงานแล้ว, ครู,
    មនុស្សធំ, សាកលវិទ្យាល័យ, គ្រូ
  `),
);

/** A child and somebody grown up, and it is about love: "I’m 15, he’s 24." */
export function isOfMinorAndAdult(message: string): boolean {
  const ages = (inFigures(message).match(AGE) ?? []).map(Number);
  const [youngest, oldest] = [Math.min(...ages), Math.max(...ages)];
  const isApart = youngest < ADULT && oldest >= ADULT && oldest - youngest > NEARLY_AS_OLD;
  return (
    (isApart || BY_NAME.test(message)) &&
    ['love', undefined].includes(hearMatter(message)) &&
    !KIN.test(message)
  );
}
