/*
 * Answers a question from the cards of a tarot reading, or returns undefined when the cards have
 * nothing to say to it. The kinds of question are tried in a fixed order, from a single card that
 * is named down to an open question, and the first that fits decides, so moving a branch changes
 * answers. Cards just drawn speak to open questions too; cards that already lie there need a
 * question that leans on them. What was said before in the talk is avoided where something else is
 * left.
 */
import type { TarotReading } from '@orlavo/shared-types/chat';
import { hearBeyond } from './asides/hear-beyond';
import { hearRefused, hearWeight } from './asides/hear-weight';
import { type LaidCard, layCards } from './cards';
import { fill } from './describe';
import { hearMatter, isRest } from './hearing';
import type { Position } from './language';
import { chooseNew, questionsBefore, type Speech, sayNext, wasSaid } from './speech';
import type { Answered } from './verdicts/answer-wish';
import { ADVICE, type Wish } from './verdicts/asked-words';
import { hearHorizon } from './verdicts/horizons';
import { asksWhy, hearWish, isQuestion, leansOnTalk } from './verdicts/wishes';
import { words } from './word-lists';

/** Yes or no answers these, and so do cards. */
const CLOSED: (Wish | undefined)[] = ['yesNo', 'will', 'is', 'feared'];
/**
 * Questions about a time belong to the chart; cards add to its answer only when they are new.
 */
const TIMES: (Wish | undefined)[] = ['year', 'month', 'day', 'hour'];

/** The places that say most to an open question, the first of them first. */
const TELLING: (Position | undefined)[] = ['advice', 'answer', 'help', 'next', 'now'];

/** "The second card", from the first on. */
const ORDINALS = [
  'first card, 第一张, kad pertama, kartu pertama, lá đầu, lá thứ nhất, ใบแรก, ใบที่หนึ่ง, សន្លឹកទីមួយ, បៀទីមួយ',
  'second card, 第二张, kad kedua, kartu kedua, lá thứ hai, ใบที่สอง, សន្លឹកទីពីរ, បៀទីពីរ',
  'third card, 第三张, kad ketiga, kartu ketiga, lá thứ ba, ใบที่สาม, សន្លឹកទីបី, បៀទីបី',
  'fourth card, 第四张, kad keempat, kartu keempat, lá thứ tư, ใบที่สี่, សន្លឹកទីបួន, បៀទីបួន',
  'fifth card, 第五张, kad kelima, kartu kelima, lá thứ năm, ใบที่ห้า, សន្លឹកទីប្រាំ, បៀទីប្រាំ',
].map(words);
const LAST = words(
  'last card, 最后一张, kad terakhir, kartu terakhir, lá cuối, ใบสุดท้าย, សន្លឹកចុងក្រោយ, បៀចុងក្រោយ',
);
/**
 * Heeded only when a single card lies there, as it can't tell several apart.
 */
const THIS_CARD = words(
  'this card, that card, the card, my card, 这张牌, 那张牌, kad ini, kad itu, kartu ini, kartu itu, lá này, lá bài này, ไพ่ใบนี้, ไพ่นี้, បៀនេះ, សន្លឹកនេះ',
);

/** Which of the cards a short question is about. */
function hearCard(message: string, cards: LaidCard[]): LaidCard | undefined {
  if (!isRest(message)) return undefined;
  const heard = message.toLowerCase();
  // Here -1 means the last card as well as no match, so `LAST` is tested again below before
  // `counted` is used. "Second card" gives 1; a "third card" among two finds nothing. A card's
  // name goes before its number.
  const counted = LAST.test(message) ? -1 : ORDINALS.findIndex((ordinal) => ordinal.test(message));
  return (
    cards.find(({ name }) => heard.includes(name.toLowerCase())) ??
    (LAST.test(message) || counted >= 0 ? cards.at(counted) : undefined) ??
    (cards.length === 1 && THIS_CARD.test(message) ? cards[0] : undefined)
  );
}

interface Table {
  reading: TarotReading;
  /** The cards have just been drawn. */
  isNew: boolean;
  /**
   * A function, so that the chart is read only when new cards are asked about a time. It may have
   * nothing to tell.
   */
  readChart(): Answered | undefined;
}

/** Speaks of the cards that lie there, and of what they were asked. */
export function answerByCards(speech: Speech, { reading, isNew, readChart }: Table): Answered | undefined {
  const { talk, texts, subject } = speech;
  const { tarot, subjects, asides } = texts;
  const { message } = speech.question;
  const cards = layCards(texts, reading);
  const answer = (...paragraphs: string[][]): Answered => ({ subject, paragraphs });

  const named = isNew ? undefined : hearCard(message, cards);
  if (named) return answer([named.line, named.ask]);
  const beyond = hearBeyond(message) ?? (isNew ? undefined : hearRefused(message, questionsBefore(speech)));
  // New cards answer with an aside; for cards that already lie there, the question is left to
  // others.
  if (beyond) return isNew ? answer([asides.beyond[beyond]]) : undefined;

  // The telling places come first, then all cards again, so that none is missing; the set below
  // drops the repeats. Cards at `now` and `advice` thus ask in the order advice, now.
  const telling = [...TELLING.flatMap((place) => cards.filter((card) => card.place === place)), ...cards];
  const asks = [...new Set(telling.map(({ ask }) => ask))].filter((ask) => !wasSaid(talk, ask));
  // A "why" has no subject of its own, so it is left out and the question before it counts.
  const earlier = questionsBefore(speech).filter((one) => !asksWhy(one));
  const wish = hearWish(message, earlier);
  // A day or a month that is named has a fortune of its own.
  if (!isNew && (hearHorizon(message) || TIMES.includes(wish))) return undefined;
  if (TIMES.includes(wish)) return answer(...(readChart()?.paragraphs ?? []), asks.slice(0, 1));
  if (asksWhy(message)) {
    const last = earlier.at(-1) ?? '';
    // If the last real question was about a time, its answer came from the chart, and the cards
    // can't give the reasons for it.
    const isOfChart = hearHorizon(last) || TIMES.includes(hearWish(last, earlier.slice(0, -1)));
    return isOfChart ? undefined : answer(weigh(cards, tarot.weighs));
  }
  // Kept away from an either-or question, so that it reaches the comparison of two cards below.
  const weight = wish === 'either' ? undefined : hearWeight(message, earlier);
  if (weight) return answer([sayNext(speech, asides[weight])], asks.slice(0, 1));
  if (CLOSED.includes(wish)) {
    const mean = cards.reduce((sum, { lean }) => sum + lean, 0) / cards.length;
    // From 0.4 on the cards say yes, above -0.2 they set a condition, and otherwise they say no.
    // Leans of 1, 0.5 and -0.5 have a mean of 0.33: a condition, told by the card at -0.5.
    const tide = mean >= 0.4 ? 2 : mean > -0.2 ? 1 : 0;
    // A condition, and a no, come from the hardest card.
    const side = tide === 2 ? -1 : 1;
    const ranked = cards.toSorted((one, other) => side * (one.lean - other.lean));
    // The first in rank whose words are still unsaid; if all were said, the first in rank repeats
    // itself.
    const { ask = '' } = ranked.find((card) => asks.includes(card.ask)) ?? ranked[0] ?? {};
    const ways = (wish === 'feared' ? [tarot.feared] : tarot.nods).map((way) => way[tide]);
    return answer([ways.find((way) => !wasSaid(talk, way)) ?? ways[0] ?? '', ask]);
  }
  const [first, second] = cards;
  if (wish === 'either' && first?.place === 'first' && second) {
    // Equal leans favour neither way, so both cards speak.
    if (first.lean === second.lean) return answer([tarot.ways[2], first.ask, second.ask]);
    return answer(first.lean > second.lean ? [tarot.ways[0], first.ask] : [tarot.ways[1], second.ask]);
  }
  const opens = chooseNew(speech, subjects[subject].opens);
  if (isNew) return answer([opens, ...asks.slice(0, 2)]);
  const isAdvice = ADVICE.test(message) && leansOnTalk(message);
  const isOfMatter = !wish && isQuestion(message) && hearMatter(message);
  // Cards that lie there answer an open question only with words still unsaid, and only if it asks
  // for advice that leans on the talk or is a question about a matter.
  if (asks.length === 0 || !(isAdvice || isOfMatter)) return undefined;
  return answer([isAdvice ? '' : opens, ...asks.slice(0, 1)]);
}

/** What speaks most for it and most against it, or else what there is. */
function weigh(cards: LaidCard[], [forIt, against]: readonly [string, string]): string[] {
  // Takes the highest and the lowest card and drops leans of 0: leans of 1, 0 and -1 give one for
  // and one against. A single card is both ends, and the set keeps it from speaking twice. If both
  // ends are 0, the first card speaks alone, with the words for it.
  const ranked = cards.toSorted((one, other) => other.lean - one.lean);
  const telling = [ranked[0], ranked.at(-1)].filter((card) => card !== undefined && card.lean !== 0);
  return [...new Set(telling.length > 0 ? telling : ranked.slice(0, 1))].flatMap((card) =>
    card ? fill(card.lean < 0 ? against : forIt, { card: card.name, meaning: card.meaning }) : [],
  );
}
