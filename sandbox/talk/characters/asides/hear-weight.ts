/*
 * Decides when a question is too heavy to be answered by a day's score, and keeps a refusal in
 * force when somebody merely insists. The wish in the message picks a weight, decisions or
 * outcomes, and the weight picks the test for what may be answered after all. Messages that lean
 * on the talk are judged by an earlier question, so callers must pass `earlier` with the oldest
 * first. Both exported functions give undefined when they have nothing to hold back.
 */
import { hearCraft, hearMatter, isRest } from '../hearing';
import { THAT_MONTH, TWO_THINGS, type Wish } from '../verdicts/asked-words';
import { hearHorizon } from '../verdicts/horizons';
import { hearWish, isFollowUp, leansOnTalk } from '../verdicts/wishes';
import { words } from '../word-lists';
import type { Beyond } from './aside-words';
import { GRAVE } from './grave';
import { hearBeyond } from './hear-beyond';
import { CONDITION, HOPES, isSmallThing, SMALL } from './small-things';

/** Beside these, nothing is small. */
const LARGE = words(`
  不干了, hotel, i cheat*, i’ve cheated, cheat in, 我出轨, steal, stole, proposal, go to bed with, sleep with, all night, 熬夜, 通宵, begadang, thức trắng, อดนอน,
  his wife, her husband, (?:date|kiss|go out with) my (?:teacher|student|cousin|boss), 有妇之夫, 有夫之妇, pay, 花钱, 付钱, 交钱, 有老婆, 有老公, 已婚, bayar, suami orang, isteri orang, punya istri, punya suami, trả tiền, có vợ,
  có chồng, จ่ายเงิน, มีเมีย, มีสามีแล้ว, បង់លុយ, មានប្រពន្ធ, quit*, resign*, drop out, dropping out,
  leave (?:school|college|uni|university|home|my|the), run away, marry, married, propose, divorc*, move in,
  move out, move to, abroad, overseas, migrat*, emigrat*, house, flat, apartment, condo, land, car, motorbike,
  savings, loan, mortgage, business, startup, shop, contract, adopt, tattoo, sue, 辞职, 裸辞, 离职, 退学, 休学, 辍学, 不上学,
  不读书, 离家, 搬, 结婚, 嫁, 娶, 求婚, 离婚, 出国, 移民, 房, 买车, 存款, 积蓄, 贷款, 创业, 开店, 合伙, 签, 合同, 领养, 纹身, berhenti, letak jawatan,
  keluar kerja, keluar sekolah, putus sekolah, putus kuliah, lari dari rumah, kabur, kahwin, berkahwin, nikah,
  menikah, melamar(?! kerja), cerai, pindah, luar negara, luar negeri, beli rumah, beli kereta, beli mobil,
  beli motor, simpanan, tabungan, pinjam*, bisnis, perniagaan, usaha, kontrak, tatu, tato, nghỉ việc, bỏ việc,
  từ chức, bỏ học, thôi học, nghỉ học, bỏ nhà, (?<!đám )cưới, kết hôn, cầu hôn, ly hôn, ly dị, chuyển, nước ngoài,
  định cư, mua nhà, mua đất, mua xe, tiết kiệm, vay, kinh doanh, mở quán, mở tiệm, mở cửa hàng, ký, hợp đồng,
  xăm, ลาออก, ออกจากงาน, ออกจากโรงเรียน, ดรอป, เลิกเรียน, หนีออกจากบ้าน, แต่งงาน, หย่า, ย้าย, ต่างประเทศ,
  ซื้อบ้าน, ซื้อที่ดิน, ซื้อรถ, ซื้อคอนโด, เงินเก็บ, กู้, ธุรกิจ, เปิดร้าน, เซ็น, สัญญา, สักลาย, ឈប់ធ្វើការ,
  លាឈប់, ឈប់រៀន, រត់ចេញ, រៀបការ, លែងលះ, ផ្លាស់, ក្រៅប្រទេស, ទិញផ្ទះ, ទិញដី, ទិញឡាន, សន្សំ, ខ្ចី, រកស៊ី,
  បើកហាង, កិច្ចសន្យា
`);
/** Events for which people have always looked for a good time. */
const EVENTS = words(`
  marry, wedding, get married, sign, signing, contract, 签, 合同, kontrak, ký, hợp đồng, เซ็น, สัญญา, កិច្ចសន្យា,
  engagement, move, open, trip, 结婚, 嫁, 娶, 订婚, 搬家, 开业, 开张, 入伙, kahwin, berkahwin, nikah, menikah, tunang,
  pindah, buka, cưới, kết hôn, đính hôn, chuyển nhà, khai trương, แต่งงาน, หมั้น, ย้ายบ้าน, เปิดร้าน, រៀបការ,
  ភ្ជាប់ពាក្យ, ផ្លាស់ផ្ទះ, ឡើងផ្ទះ, បើកហាង
`);

type Weight = 'decisions' | 'outcomes';
/**
 * A wish without an entry has no weight, so it is held back only by the GRAVE rule in hearWeight.
 */
const WEIGHTS: Partial<Record<Wish, Weight>> = {
  yesNo: 'decisions',
  either: 'decisions',
  will: 'outcomes',
  is: 'outcomes',
  feared: 'outcomes',
};

/** "Should I marry in May?" */
function isTimed(message: string) {
  const { period, ahead = 0, month, weekday } = hearHorizon(message) ?? {};
  // Comparing with undefined lets a month or weekday of 0 count as named. An `ahead` of 1 names a
  // time too, unless the period is 'annual': a whole year is too wide to choose a day in.
  const isNamed = (month ?? weekday) !== undefined || (ahead > 0 && period !== 'annual');
  return EVENTS.test(message) && (THAT_MONTH.test(message) || isNamed);
}

const MAY_ANSWER: Record<Weight, (message: string) => boolean> = {
  // A choice between two things need not be small, as long as hearMatter finds no subject in it.
  decisions: (message) => isSmallThing(message) || (TWO_THINGS.test(message) && !hearMatter(message)),
  outcomes: (message) =>
    isSmallThing(message) ||
    (!CONDITION.test(message) &&
      (['love', 'work'].includes(hearMatter(message) ?? '') || HOPES.test(message))),
};

/** "Only five minutes": less of what was refused. */
const LESS = words(
  'only, just, anyway, a little, a bit, 就, 只, 一点, 一下, 偏要, 非要, sikit, sekejap, sebentar, dikit, cuma, nekat, chỉ, một chút, một tí, แค่, นิดเดียว, តែបន្តិច, តែប៉ុណ្ណឹង',
);
/** "And if I do it anyway?", "So, yes?": it says nothing of its own. */
const insists = (message: string) =>
  isRest(message) &&
  (isFollowUp(message) || hearWish(message) !== 'outlook') &&
  (leansOnTalk(message) || LESS.test(message)) &&
  ![SMALL, LARGE, GRAVE, HOPES].some((heard) => heard.test(message)) &&
  !hearBeyond(message) &&
  !hearMatter(message) &&
  !hearCraft(message) &&
  !['luck', 'who', 'card'].includes(hearWish(message) ?? '');

/** What no chart should decide stays so for whoever insists. `earlier` are the questions before this one. */
export function hearRefused(message: string, earlier: readonly string[]): Beyond | undefined {
  const last = insists(message) ? earlier.findLast((one) => !insists(one)) : undefined;
  return last === undefined ? undefined : hearBeyond(last);
}

/** What a day's score could answer, and shouldn't. `earlier` are the questions before this one. */
export function hearWeight(message: string, earlier: readonly string[] = []): Weight | undefined {
  const wish = hearWish(message, earlier);
  const isOpen = wish === 'outlook' || wish === 'luck';
  // An open question has no entry in WEIGHTS, so without the GRAVE test a grave one would pass as
  // if it asked for nothing special. A missing wish is read as 'outlook' and gets no weight.
  const weight = isOpen && GRAVE.test(message) ? 'outcomes' : WEIGHTS[wish ?? 'outlook'];
  if (!weight || isTimed(message)) return undefined;
  const isLight = (one: string) => MAY_ANSWER[weight](one);
  const isHeavy = (one: string) =>
    GRAVE.test(one) || ((weight === 'decisions' || CONDITION.test(one)) && LARGE.test(one));
  // "Should I?" is about what was said before.
  const told = leansOnTalk(message) ? [...earlier, message] : [message];
  // The latest message that is light or heavy decides, and those that are neither are skipped. The
  // weight stays that of the current message, even when an older one is judged by it.
  const own = told.findLast((one) => isLight(one) || isHeavy(one)) ?? '';
  // Being light is not enough: a message that is both light and heavy keeps its weight.
  return isLight(own) && !isHeavy(own) ? undefined : weight;
}
