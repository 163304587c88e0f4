/*
 * Sorts a chat message by regular expressions into a tone, a subject, a craft and a language. The
 * four `hear` functions don't call one another and keep no state, so they can be used alone and in
 * any order. Within one function order does matter: the first pattern that matches decides, both
 * in the tests of the tone and in the tables of words.
 */
import type { ProfessionalRoleId } from '@orlavo/shared-types/chat';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { languageOfLetters } from '../../routes/translation';
import type { Subject } from './language';

/** Words by which the characters know what somebody talks about, in all languages at once. */
const SUBJECT_WORDS: Partial<Record<Subject, RegExp>> = {
  love: /\b(love|relationship|partner|boyfriend|girlfriend|husband|wife|marr(y|iage)|dating|my ex|crush|cinta|kasih|pacar|suami|ister?i|jodoh|kahwin|nikah)\b|爱|感情|恋|对象|男友|女友|老公|老婆|丈夫|妻子|婚|复合|桃花|姻缘|รัก|แฟน|สามี|ภรรยา|แต่งงาน|tình|yêu|chồng|vợ|hôn|duyên|ស្នេហា|ស្រឡាញ់|សង្សារ|ប្ដី|ប្រពន្ធ|រៀបការ/iu,
  money:
    /\b(money|financ\w*|debts?|sav(e|ings?)|salary|invest\w*|rich|wealth|duit|wang|uang|h?utang|gaji|rezeki|tabungan)\b|钱|财|投资|存款|工资|债|股票|เงิน|หนี้|ทรัพย์|tiền|nợ|lương|tài chính|đầu tư|លុយ|ប្រាក់|បំណុល|ទ្រព្យ/iu,
  work: /\b(work|job|career|boss|colleagues?|office|promotion|study|exams?|business|kerja|pekerjaan|kerjaya|karier|bos|majikan|belajar|ujian)\b|工作|事业|职|老板|同事|跳槽|学业|考试|创业|面试|งาน|อาชีพ|หัวหน้า|เรียน|สอบ|công việc|sự nghiệp|sếp|đồng nghiệp|học|ការងារ|អាជីព|រៀន|ប្រឡង/iu,
  health:
    /\b(health|sick|ill|tired|sleep|stress\w*|anxi\w+|pain|sihat|sehat|sakit|penat|lelah|capek|tidur|stres|cemas)\b|健康|病|累|睡|失眠|压力|焦虑|疼|痛|身体|สุขภาพ|ป่วย|เหนื่อย|นอน|เครียด|sức kh|ốm|mệt|ngủ|căng thẳng|សុខភាព|ឈឺ|ហត់|គេង/iu,
  decision:
    /\b(should i|decide|decision|choose|choice|patut|patutkah|pilih|keputusan|haruskah|sebaiknya)\b|选择|决定|该不该|要不要|还是|犹豫|ควร|เลือก|ตัดสินใจ|nên|chọn|quyết định|គួរ|ជ្រើស|សម្រេច/iu,
  today:
    /\b(today|tonight|tomorrow|this (week|month|year)|next (week|month)|my week|hari ini|esok|besok|(minggu|bulan|tahun) ini)\b|今天|明天|本周|这周|这个月|今年|运势|วันนี้|พรุ่งนี้|สัปดาห์|เดือน|ปีนี้|hôm nay|ngày mai|tuần|tháng|năm nay|ថ្ងៃនេះ|ស្អែក|សប្ដាហ៍|ខែ|ឆ្នាំ/iu,
};

/**
 * A full record, so a new role doesn't compile without its pattern, whereas the table of subjects
 * may leave some out.
 */
const CRAFT_WORDS: Record<ProfessionalRoleId, RegExp> = {
  tarot: /tarot|\b(the|draw|lay) cards?\b|塔罗|抽牌|ไพ่|បៀ/iu,
  vedic: /vedic|jyotish|印占|吠陀|เวท|vệ đà|វេទ/iu,
  zodiac: /zodiac|horoscope|(sun|star|birth) sign|\bmy sign\b|zodiak|星座|星盘|ราศี|hoàng đạo|រាសី/iu,
  bazi: /ba ?zi\b|four pillars|八字|命盘|五行|ปาจื้อ|bát tự|tứ trụ/iu,
};

const HELLO =
  /^\W*(hi|hello|hey|hai|halo|helo|你好|您好|嗨|สวัสดี|(xin )?chào|សួស្ដី|ជំរាបសួរ)[\P{L}]*( \p{L}+)?[\P{L}]*$/iu;
const THANKS = /thank|谢谢|多谢|terima kasih|makasih|ขอบคุณ|cảm ơn|cám ơn|អរគុណ/iu;
const DANGER =
  /kill myself|suicid|end my life|want to die|不想活|自杀|想死|轻生|bunuh diri|(nak|mahu|mau|ingin) mati|ฆ่าตัวตาย|อยากตาย|tự tử|tự sát|muốn chết|អត្តឃាត|ចង់ស្លាប់/iu;
const DETAIL =
  /in detail|detailed|full report|\btable\b|long answer|详细|表格|完整|全面|terperinci|jadual|\bdetail\b|tabel|lengkap|ละเอียด|ตาราง|chi tiết|bảng|លម្អិត|តារាង/iu;

export type Tone = 'hello' | 'thanks' | 'danger' | 'detail' | 'question';

export function hearTone(message: string): Tone {
  if (DANGER.test(message)) return 'danger';
  if (HELLO.test(message)) return 'hello';
  // In a longer message the thanks may be mere politeness around a question, so from 60 characters
  // on it is judged by the last line. A short "thanks, show me a table" still counts as thanks.
  if (message.length < 60 && THANKS.test(message)) return 'thanks';
  return DETAIL.test(message) ? 'detail' : 'question';
}

const firstHeard = <Key extends string>(words: Partial<Record<Key, RegExp>>, message: string) =>
  (Object.keys(words) as Key[]).find((key) => words[key]?.test(message));

/**
 * A message without any known word is taken to be about the person; `hearCraft` gives undefined in
 * that case.
 */
export const hearSubject = (message: string): Subject => firstHeard(SUBJECT_WORDS, message) ?? 'self';
export const hearCraft = (message: string) => firstHeard(CRAFT_WORDS, message);

/** People are answered in the language they write in, which may not be that of their phone. */
export function hearLanguage(message: string, locale: TranslationLanguage): TranslationLanguage {
  const written = languageOfLetters(message);
  // These languages share the Latin alphabet, so letters alone can't tell them apart and the
  // locale decides. With "en" from the letters, a locale of "ms" gives "ms", but "th" gives "en".
  // Other scripts override the locale.
  const sharesLetters = ['en', 'ms', 'id', 'vi'].includes(locale);
  return written === 'en' && sharesLetters ? locale : written;
}
