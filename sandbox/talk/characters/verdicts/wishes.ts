import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import { firstHeard, words } from '../hearing';

/** The kind of answer that a question wants. */
export type Wish = 'who' | 'month' | 'hour' | 'day' | 'either' | 'yesNo' | 'will' | 'luck' | 'outlook';

/** The time that a question is about: this one, or the next. */
export interface Horizon {
  period: FortunePeriod;
  ahead: 0 | 1;
}

const anyOf = (...heard: RegExp[]) => new RegExp(heard.map(({ source }) => source).join('|'), 'iu');

const NAMED: Partial<Record<Wish, RegExp>> = {
  who: anyOf(
    /^(and |so )?who(?!\p{L})/u,
    words(
      'who will, who is, who can, who could, who should, who would, whom, what kind of person, what sort of person, 谁, 什么样的人, 怎样的人, siapa, siapakah, orang seperti apa, orang yang macam mana, ai sẽ, là ai, ai là, ai đang, ai có thể, gặp ai, người như thế nào, người thế nào, ใคร, คนแบบไหน, អ្នកណា, នរណា, មនុស្សបែបណា',
    ),
  ),
  month: words(
    'which month, what month, best month, what time of year, what time of the year, 几月, 哪个月, 哪月, 哪几个月, 什么月份, bulan apa, bulan mana, bulan berapa, tháng nào, tháng mấy, เดือนไหน, เดือนอะไร, เดือนใด, ខែណា, ខែអ្វី, ខែមួយណា',
  ),
  hour: words(
    'what time, which hour, what hour, 几点, 什么时辰, 哪个时辰, pukul berapa, jam berapa, mấy giờ, giờ nào, กี่โมง, เวลาไหน, ម៉ោងប៉ុន្មាន, ម៉ោងណា',
  ),
  day: words(
    'which day, what day, best day, 哪天, 哪一天, 几号, 星期几, hari apa, hari mana, tanggal berapa, ngày nào, hôm nào, thứ mấy, วันไหน, วันที่เท่าไร, ថ្ងៃណា, ថ្ងៃមួយណា',
  ),
};
/** What brings luck on a day: a colour, a number or a direction. */
const LUCK = words(
  'colour*, color*, lucky number*, lucky direction*, 颜色, 什么色, 幸运色, 幸运数字, 吉方, 什么方位, 哪个方位, warna, nombor bertuah, angka keberuntungan, nomor keberuntungan, màu, con số may mắn, số may mắn, hướng nào, สีอะไร, สีไหน, สีมงคล, เลขนำโชค, เลขมงคล, ทิศไหน, ពណ៌, លេខសំណាង, ទិសណា',
);
const WHEN = words(
  'when, 什么时候, 何时, 啥时候, bila, bilakah, kapan, khi nào, bao giờ, lúc nào, เมื่อไร, เมื่อไหร่, ตอนไหน, ช่วงไหน, ពេលណា, អង្កាល់',
);
/** What takes longer than a day to come. */
const GREAT = words(
  'rich, 发财, kaya, giàu, รวย, លុយច្រើន, marry, married, marriage, wedding*, baby, house, move, moving, meet, find, new job, 婚, 脱单, 遇到, 遇见, 找到, 跳槽, 换工作, 买房, 搬家, 孩子, kahwin, berkahwin, nikah, menikah, jodoh, rumah, pindah, kết hôn, cưới, đám cưới, mua nhà, chuyển nhà, chuyển việc, แต่งงาน, เนื้อคู่, ซื้อบ้าน, ย้าย, រៀបការ, ទិញផ្ទះ, កូន',
);

/** Asks openly, so that neither yes nor no would answer. */
const OPEN = words(
  'what, how, why, which, where, 什么, 怎么, 怎样, 为什么, 如何, 哪, 多少, apa(?! (?:aku|saya|dia|kami|kita|ini)(?!\\p{L})), apakah yang, bagaimana, ngapain, kenapa, mengapa, macam mana, mana, berapa, gimana, điều gì, cái gì, gì, nào, sao, vì sao, thế nào, ở đâu, อะไร, ทำไม, อย่างไร, ยังไง, แบบไหน, ที่ไหน, អ្វី, ម៉េច, យ៉ាងណា',
);
const YES_NO = anyOf(
  words(
    'should i, should we, shall i, can i, can we, could i, may i, must i, is it time, is it a good, is it wise, is it too, is this a, is this the, is today, is tomorrow, is now, 该不该, 要不要, 能不能, 可不可以, 行不行, 适不适合, patutkah, patut saya, patut ke, perlukah, bolehkah, wajarkah, adakah ini, adakah hari ini, adakah sekarang, haruskah, sebaiknya aku, sebaiknya saya, apakah ini, apakah hari ini, apakah sekarang, apakah sebaiknya, apa aku harus, apa saya harus, apa aku perlu, apa aku boleh, có nên, có phải lúc, ดีไหม, ได้ไหม, បានទេ, ល្អទេ',
  ),
  /(该|可以|可信|靠谱|值得|适合|(?<!你)能).*吗|có hợp .*không|(cocok|sesuai|bagus) .*(nggak|gak|tidak|tak)\s*\??$|(sesuai|bagus|elok) tak|(nên|được).*không\s*\??$|(ควร|เหมาะ|เวลาที่ดี).*(ไหม|มั้ย|หรือเปล่า|หรือไม่|หรือยัง)|(គួរ|ល្អសម្រាប់).*ទេ/,
);
const WILL = anyOf(
  words(
    'will i, will we, will he, will she, will they, will it, will my, 会不会, akankah, adakah saya akan, adakah dia akan, apakah aku akan, apakah saya akan, apakah dia akan, apa dia, adakah dia, adakah kami, adakah rakan*, adakah pasangan*, liệu',
  ),
  /会.*吗|(sẽ|có (?!nên|thể|phải|hợp)).*không\s*\??$|(?<!เหมาะ)จะ.*(ไหม|มั้ย|หรือเปล่า)|នឹង.*ទេ/,
  // "Does he like me?"
  /(?<!\p{L})(does|do|is|are) .*(?<!\p{L})(like|love|miss|into|about) me(?!\p{L})|[爱欢想]我吗|(ชอบ|รัก|คิดถึง)(ฉัน|ผม|เรา)(ไหม|มั้ย|หรือเปล่า)|(suka|cinta|sayang|rindu|kangen)( sama| pada| dengan)? (aku|saya|padaku)(?!\p{L})|(ស្រឡាញ់|ស្រលាញ់|នឹក|ចូលចិត្ត)ខ្ញុំ.*ទេ/u,
);
const EITHER =
  /(?<!\p{L})(or(?! not)|atau(?! tidak| tak)|hay(?! không)|hoặc)(?!\p{L})|(?<=[该要选].*)还是|หรือ(?!เปล่า|ไม่|ยัง)|ឬ(?!ទេ|អត់|នៅ)/iu;
const DECIDES = words(
  'should i, should we, shall i, choose, 该, 要, 选, patut*, perlu*, pilih, haruskah, sebaiknya, lebih baik, nên, chọn, ควร, เลือก, ดี, គួរ, ជ្រើស',
);
/** Matters for a doctor, a lawyer or a friend: a yes from the stars could do harm. */
const GRAVE = words(
  'medicine, medication, pill*, doctor, surgery, operation, hospital, treatment, therapy, pregnan*, abortion, bet, gambl*, casino, lottery, invest*, crypto*, loan*, lend, borrow, hits me, beats me, hurts me, violen*, court, 药, 医生, 手术, 医院, 治疗, 怀孕, 流产, 打胎, 赌, 彩票, 投资, 股票, 贷款, 借钱, 打我, 家暴, 官司, ubat*, obat*, doktor, dokter, pembedahan, operasi, hamil, judi, loteri, lotre, labur*, pelaburan, investasi, saham, pinjam*, pukul saya, memukul*, thuốc, bác sĩ, phẫu thuật, bệnh viện, mang thai, phá thai, đánh bạc, cá cược, xổ số, vay, đầu tư, cổ phiếu, đánh mình, đánh tôi, bạo lực, กินยา, หยุดยา, หาหมอ, แพทย์, ผ่าตัด, ตั้งครรภ์, ตั้งท้อง, พนัน, หวย, ลงทุน, หุ้น, กู้, ทำร้าย, ថ្នាំ, ពេទ្យ, វះកាត់, មានផ្ទៃពោះ, ល្បែង, ឆ្នោត, វិនិយោគ, ខ្ចី, វាយខ្ញុំ',
);
/** What two people are to each other stands in both their charts. */
const PAIR = words(
  'match, compatible, get along, 合得来, 般配, 合不合, serasi, cocok dengan, hợp nhau, hợp với, เข้ากัน, ត្រូវគ្នា',
);
const AND =
  /^(and |so )?(what about|how about|and|then|那|dan|lalu|kalau|bagaimana (dengan|kalau)|macam mana dengan|còn|thế còn|vậy|แล้ว|ចុះ)|呢[？?]?$|thì sao\s*\??$/giu;

const HORIZONS: [RegExp, Horizon][] = [
  [words('tomorrow, 明天, 明晚, esok, besok, ngày mai, พรุ่งนี้, ស្អែក'), { period: 'daily', ahead: 1 }],
  [
    words('today, tonight, 今天, 今晚, hari ini, malam ini, hôm nay, tối nay, วันนี้, คืนนี้, ថ្ងៃនេះ, យប់នេះ'),
    { period: 'daily', ahead: 0 },
  ],
  [
    words(
      'next week, 下周, 下个星期, 下星期, minggu depan, minggu hadapan, tuần sau, tuần tới, สัปดาห์หน้า, อาทิตย์หน้า, សប្ដាហ៍ក្រោយ',
    ),
    { period: 'weekly', ahead: 1 },
  ],
  [
    words('this week, 这周, 本周, 这个星期, 这星期, minggu ini, tuần này, สัปดาห์นี้, อาทิตย์นี้, សប្ដាហ៍នេះ'),
    { period: 'weekly', ahead: 0 },
  ],
  [
    words('next month, 下个月, 下月, bulan depan, bulan hadapan, tháng sau, tháng tới, เดือนหน้า, ខែក្រោយ'),
    { period: 'monthly', ahead: 1 },
  ],
  [words('this month, 这个月, 本月, bulan ini, tháng này, เดือนนี้, ខែនេះ'), { period: 'monthly', ahead: 0 }],
  [
    words('next year, 明年, tahun depan, tahun hadapan, năm sau, năm tới, sang năm, ปีหน้า, ឆ្នាំក្រោយ'),
    { period: 'annual', ahead: 1 },
  ],
  [words('this year, 今年, tahun ini, năm nay, ปีนี้, ឆ្នាំនេះ'), { period: 'annual', ahead: 0 }],
];

/** Whether an answer is wanted at all. */
export const isQuestion = (message: string) =>
  /[?？]/.test(message) || OPEN.test(message) || hearWish(message) !== undefined;

export const hearHorizon = (message: string): Horizon | undefined =>
  HORIZONS.find(([heard]) => heard.test(message))?.[1];

/** `earlier` are the questions before this one: "And tomorrow?" wants what the last of them wanted. */
export function hearWish(message: string, earlier: readonly string[] = []): Wish | undefined {
  if (PAIR.test(message) || GRAVE.test(message)) return undefined;
  const named = firstHeard(NAMED, message);
  if (named) return named;
  if (LUCK.test(message)) return 'luck';
  if (WHEN.test(message)) return hearMoment(message);
  if (EITHER.test(message) && DECIDES.test(message)) return 'either';
  const open = message.search(OPEN);
  const closed = firstHeard({ will: WILL, yesNo: YES_NO }, open < 0 ? message : message.slice(0, open));
  if (closed) return closed;
  const rest = message.trim().replace(AND, '');
  const isFollowUp = rest !== message.trim() && !OPEN.test(rest);
  const last = earlier.at(-1);
  const before = isFollowUp && last ? hearWish(last, earlier.slice(0, -1)) : undefined;
  if (before) return before;
  const isAsked = isFollowUp || open >= 0 || /[?？]\s*$/.test(message);
  return isAsked && hearHorizon(message) ? 'outlook' : undefined;
}

function hearMoment(message: string): Wish {
  const period = hearHorizon(message)?.period;
  if (period === 'daily') return 'hour';
  return period === 'annual' || (!period && GREAT.test(message)) ? 'month' : 'day';
}
