/*
 * Turns a birth into sentences that a character can say, and answers short questions that the
 * chart settles without a reading. Nearly every path is the same: readBirth works out the birth,
 * describeBirth puts it into named words of one language, and fill sets those words into a
 * template from the Language texts. The word lists decide which template a question asks for.
 * Nothing is kept between calls, and where a function may return undefined, it has found no fact
 * to tell.
 */
import type { ChatRoleId, ProfessionalRoleId } from '@orlavo/shared-types/chat';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { comparePair, readBirth } from './birth';
import { meaningOf } from './cards';
import { describeBirth, fill } from './describe';
import { isRest } from './hearing';
import type { Language } from './language';
import { LANGUAGES } from './languages';
import { matchSigns, signsIn } from './match-signs';
import { tellPlacement } from './placements';
import type { Speech } from './speech';
import { firstHeard, words } from './word-lists';

/** What a character can tell from the births in question. `own` says whether the first is the user's. */
export function tellBirths(
  texts: Language,
  roleId: ChatRoleId,
  [first, second]: UserProfile[],
  isOwn: boolean,
): string[] {
  const { chart } = texts;
  // An empty list of profiles ends here with the line for an unknown birth, so `first` is certain
  // below.
  if (!first) return [chart.unknownBirth];
  const birth = readBirth(first);
  const values = describeBirth(texts, birth);
  // With two births `isOwn` no longer matters: both people are called by name, and the answer is
  // always two lines, who they are and how they go together.
  if (second) {
    const other = readBirth(second);
    // This is a key into the described values. Both people are read by the same one, so a sign is
    // never set against a day master.
    const name = roleId === 'zodiac' ? 'sign' : 'master';
    return [
      fill(chart.pair, {
        name: first.name,
        one: values[name],
        other: second.name,
        two: describeBirth(texts, other)[name],
      }),
      chart.pairs[comparePair(birth, other)],
    ];
  }
  // `name` stands after the spread so that the person's own name wins, should the values ever hold
  // a `name` too.
  if (!isOwn) return [fill(chart.someone, { ...values, name: first.name })];
  // The empty list spreads to nothing below: bazi answers with two lines, the fact and the
  // strength, and any other role with the fact alone.
  const strength = roleId === 'bazi' ? [values.strength] : [];
  return [fill(chart.facts[roleId], values), ...strength];
}

/** What a character has long thought about: the questions that they propose themselves. */
export function answerOwnQuestion(
  texts: Language,
  roleId: ChatRoleId,
  question: string,
  profile: UserProfile | undefined,
): string | undefined {
  const { questions, answers } = texts.characters[roleId];
  // Questions and answers are paired by place alone, so both lists must keep the same order in
  // every language. The text must match exactly, apart from spaces around it; otherwise indexOf
  // gives -1, and answers[-1] is undefined.
  const answer = answers[questions.indexOf(question.trim())];
  // Covers two cases at once: no answer was found, which returns undefined, or the answer has no
  // gaps and needs no birth.
  if (!answer?.includes('{{')) return answer;
  // Without a profile the gaps can't be filled, so the result is undefined rather than a text with
  // bare braces in it.
  return profile && fill(answer, describeBirth(texts, readBirth(profile)));
}

/**
 * Phrases rather than single words: "is my sign" asks for a fact, while "sign" could stand in any
 * question. The key that is heard also picks the template in `chart.facts`.
 */
const ASKED_FACTS: Record<ProfessionalRoleId, RegExp> = {
  zodiac: words(
    'is my sign, is my star sign, is my sun sign, is my zodiac sign, my zodiac, what sign am i, which sign am i, what star sign am i, 我是什么星座, 我什么星座, 我的星座是, zodiak saya apa, apa zodiak saya, apakah zodiak saya, zodiakku apa, apa zodiakku, cung (?:của )?(?:mình|tôi|em) là gì, mình cung gì, mình thuộc cung, tôi cung gì, em cung gì, (?:ฉัน|ผม|หนู)ราศีอะไร, ราศีของ(?:ฉัน|ผม|หนู)(?:คือ|เป็น)?(?:ราศี)?อะไร, ฉันเกิดราศี, ខ្ញុំរាសីអ្វី, រាសីរបស់ខ្ញុំ(?:ជា|គឺ|គឺជា)?អ្វី, ខ្ញុំរាសីអី',
  ),
  bazi: words(
    'what element am i, which element am i, is my element, is my day master, what animal am i, which animal am i, is my chinese zodiac, 我是什么命, 我五行属什么, 我的五行是什么, 我属什么, 我的日主是, apa unsur saya, apakah unsur saya, unsur saya apa, unsurku apa, apa unsurku, shio saya apa, shioku apa, apa shioku, (?:mình|tôi|em) (?:thuộc |là )?mệnh gì, mệnh (?:của )?(?:mình|tôi|em) là gì, mình tuổi gì, mình tuổi con gì, (?:ฉัน|ผม|หนู)(?:เป็น|เกิด)?ธาตุอะไร, ธาตุ(?:ของ(?:ฉัน|ผม|หนู)|ประจำตัว|เจ้าเรือน)(?:คือ|เป็น)?(?:ธาตุ)?อะไร, ฉันเกิดปีอะไร, ខ្ញុំធាតុអ្វី, ធាតុរបស់ខ្ញុំ(?:ជា|គឺ|គឺជា)?អ្វី, ខ្ញុំឆ្នាំអ្វី',
  ),
  tarot: words(
    'is my card, is my birth card, what card am i, 我的生日牌, kad kelahiran saya, kartu kelahiranku, lá bài ngày sinh của, ไพ่ประจำวันเกิดของ, បៀនៃថ្ងៃកំណើត',
  ),
  vedic: words(
    'is my planet, which planet am i, is my ruling planet, (?:what|which) day was i born, what day of the week was i born, 我的守护星, 我是?星期几出生, 我是?星期几生, planet saya apa, apa planet saya, planetku apa, apa planetku, (?:saya|aku) lahir hari apa, sao chiếu mệnh của, sinh (?:vào )?thứ mấy, ดาวประจำตัวของ, ฉันเกิดวันอะไร, ฉันเกิดวันไหน, ผมเกิดวันอะไร, ភពរបស់ខ្ញុំ, ខ្ញុំកើតថ្ងៃអ្វី, ខ្ញុំកើតថ្ងៃណា',
  ),
};

/**
 * A card's name may be an everyday word, so tellCard answers only if one of these stands in the
 * message as well.
 */
const OF_CARD = words(
  'mean, means, meaning, card, 意思, 含义, 代表, 牌, maksud, makna, arti, kad, kartu, nghĩa, lá bài, ความหมาย, หมายความ, แปลว่า, ไพ่, ន័យ, បៀ',
);

/** "What does the Tower mean?" Many know the cards by their English names. */
function tellCard(texts: Language, message: string): string | undefined {
  const { majors, upright, reversed } = texts.tarot;
  const heard = message.toLowerCase();
  // Compares each card by its name in this language and by its English one, which is found by
  // place, so the majors must have the same order in both. The match is by substring, and the
  // first card in the list wins.
  const card = majors.findIndex((own, place) =>
    [own, LANGUAGES.en.tarot.majors[place] ?? own].some(([name]) => heard.includes(name.toLowerCase())),
  );
  // If no card was heard, findIndex gave -1, and `majors[-1]` leaves the name undefined.
  const name = majors[card]?.[0];
  if (!name || !OF_CARD.test(message)) return undefined;
  return [
    `**${name}** (${upright.toLowerCase()}): ${meaningOf(texts, card, false)}`,
    `**${name}** (${reversed.toLowerCase()}): ${meaningOf(texts, card, true)}`,
  ].join('\n\n');
}

/**
 * Asked before STRENGTH in tellAskedFact: a message that fits both is told the balance of the
 * elements first.
 */
const LACKING = words(
  'element do i lack, element am i missing, 缺什么, 缺哪, 五行缺, kurang unsur, kekurangan unsur, unsur apa yang kurang, thiếu hành, khuyết hành, ขาดธาตุ, ខ្វះធាតុ',
);
/** Whether the day master is strong or weak, and what helps it. */
const STRENGTH = words(
  'element do i need, (?:which|what) elements? (?:is|are) (?:good|best|right|lucky), element (?:suits|helps) me, favou?rable elements?, lucky element, helpful elements?, day master (?:is )?(?:strong|weak), (?:strong|weak) day master, strong or weak, strong or a weak, weak or strong, 喜用, 用神, 忌神, 喜什么五行, 身强, 身弱, 身旺, 日主强, 日主弱, 日主旺, unsur apa yang baik, unsur apa yang cocok, unsur yang membantu, unsur diri (?:saya|anda|aku|kamu)? ?(?:kuat|lemah), unsur dir(?:iku|imu) (?:kuat|lemah), kuat atau lemah, lemah atau kuat, dụng thần, hỷ thần, hợp hành nào, thân vượng, thân nhược, nhật chủ (?:của mình |của tôi |của em )?(?:mạnh|yếu|vượng|nhược), ธาตุมงคล, ธาตุอะไรถูก, ธาตุอะไรเหมาะ, ธาตุที่ช่วย, ดิถี(?:.+)?(?:แข็ง|อ่อน), ธาตุประจำตัว.+(?:แข็ง|อ่อน), ធាតុអ្វីជួយ, ធាតុខ្លួន.+(?:ខ្លាំង|ខ្សោយ)',
);

/** "What is my sign?" is answered by the chart alone. */
export function tellAskedFact(
  { talk, texts, language, question: { message }, join }: Speech,
  profile: UserProfile,
): string | undefined {
  // A long message probably tells a story in which such a phrase is only a part, so it gets no
  // bare fact.
  if (!isRest(message)) return undefined;
  const birth = readBirth(profile);
  const values = describeBirth(texts, birth);
  if (LACKING.test(message)) return [fill(texts.chart.balance, values), values.strength].join(join);
  if (STRENGTH.test(message)) return [values.strength, values.care].join(join);
  // Each step runs only if the one before found nothing, so a card that is named comes before a
  // placement, and that before a match of signs. The time comes from the talk's clock, not from
  // the system's.
  const told =
    tellCard(texts, message) ??
    tellPlacement(language, message, profile, new Date(talk.clock.now())) ??
    matchSigns(texts, message, birth);
  if (told) return told;
  // "Am I a Pisces?"
  const isOfSign =
    /^(am i|我是|saya|aku|mình|tôi|ฉัน|ผม|ខ្ញុំ)/iu.test(message) && signsIn(texts.chart, message).length > 0;
  const craft = isOfSign ? 'zodiac' : firstHeard(ASKED_FACTS, message);
  return craft ? fill(texts.chart.facts[craft], values) : undefined;
}

/** The same birth as each craft sees it. */
export const tellAllCrafts = (texts: Language, profile: UserProfile): string[] => {
  const values = describeBirth(texts, readBirth(profile));
  const { zodiac, bazi, vedic, tarot } = texts.chart.facts;
  // '{{strength}}' is a template of nothing but one gap, so the strength passes through the same
  // fill as the rest. The result always has six entries in this order, with balance and strength
  // right after bazi, to which they belong.
  return [zodiac, bazi, texts.chart.balance, '{{strength}}', vedic, tarot].map((fact) => fill(fact, values));
};
