import type { TarotReading } from '@orlavo/shared-types/chat';
import { at, fill } from './describe';
import type { FamousCard, Language, Meaning, Position } from './language';
import { LANGUAGES } from './languages';

/** Above 0 for a kind card, below 0 for a hard one: the major arcana, and the ranks of a suit from its ace on. */
const MAJORS = [1, 1, 0, 1, 1, 0, 1, 1, 1, 0, 1, 0, -1, -1, 1, -1, -1, 1, -1, 1, 1, 1];
const RANKS = [1, 0, 1, 0, -1, 1, -1, 1, 1, -1, 1, 0, 1, 1];
const FAMOUS: Record<number, [FamousCard, kindness: number]> = {
  37: ['twoOfCups', 1],
  43: ['eightOfCups', 0],
  44: ['nineOfCups', 1],
  45: ['tenOfCups', 1],
  52: ['threeOfSwords', -1],
  57: ['eightOfSwords', -1],
  58: ['nineOfSwords', -1],
  59: ['tenOfSwords', -1],
  73: ['tenOfPentacles', 1],
};

const rankOf = (cardNumber: number) => (cardNumber - MAJORS.length) % RANKS.length;
const kindnessOf = (cardNumber: number) =>
  FAMOUS[cardNumber]?.[1] ?? MAJORS[cardNumber] ?? RANKS[rankOf(cardNumber)] ?? 0;

function findFamous({ tarot }: Language, cardNumber: number) {
  const [card] = FAMOUS[cardNumber] ?? [];
  return card && tarot.famous[card];
}

/** The name and the meaning of a card: the major arcana come first, then each suit from its ace on. */
export function describeCard(language: Language, cardNumber: number): Meaning {
  const { tarot } = language;
  if (cardNumber < MAJORS.length) return at(tarot.majors, cardNumber);
  const [suit, theme] = at(tarot.suits, Math.floor((cardNumber - MAJORS.length) / RANKS.length));
  const [rank, stage] = at(tarot.ranks, rankOf(cardNumber));
  const [famous] = findFamous(language, cardNumber) ?? [];
  return [fill(tarot.minorName, { rank, suit }), famous ?? fill(tarot.minorMeaning, { stage, theme })];
}

/** What a card means as it lies. Upside down, a kind one is held back and a hard one lets go. */
export function meaningOf(language: Language, cardNumber: number, isReversed: boolean): string {
  const [, meaning] = describeCard(language, cardNumber);
  const { reversedMeaning, easingMeaning } = language.tarot;
  return isReversed
    ? fill(kindnessOf(cardNumber) < 0 ? easingMeaning : reversedMeaning, { meaning })
    : meaning;
}

/** A card of a reading, in the words of a talk. */
export interface LaidCard {
  name: string;
  place?: Position;
  meaning: string;
  /** Above 0 if it speaks for what is hoped for. */
  lean: number;
  /** Where it lies, and what it means there. */
  line: string;
  /** What it wants of whoever drew it. */
  ask: string;
}

const PLACES = Object.keys(LANGUAGES.en.tarot.positions) as Position[];

/** A reading is laid in the language of the app, and talked of in that of the question. */
export function layCards(language: Language, { cards }: TarotReading): LaidCard[] {
  const { tarot } = language;
  return cards.map(({ cardNumber, positionIndex, positionName, orientationText }) => {
    const count = positionIndex + 1;
    const written = Object.values(LANGUAGES).map((one) => one.tarot);
    const place = PLACES.find((one) =>
      written.some(({ positions }) => fill(positions[one], { count }) === positionName),
    );
    const isReversed = written.some(({ reversed }) => reversed === orientationText);
    const [card] = describeCard(language, cardNumber);
    const meaning = meaningOf(language, cardNumber, isReversed);
    const kindness = kindnessOf(cardNumber);
    const [, famous] = findFamous(language, cardNumber) ?? [];
    const ask = famous ?? tarot.asks.majors[cardNumber] ?? tarot.asks.ranks[rankOf(cardNumber)] ?? '';
    return {
      name: card,
      place,
      meaning,
      lean: isReversed ? (kindness < 0 ? 0 : -1) : kindness,
      line: fill(tarot.cardLine, {
        position: place ? fill(tarot.positions[place], { count }) : positionName,
        card,
        orientation: isReversed ? tarot.reversed : tarot.upright,
        meaning,
      }),
      ask: fill(isReversed ? tarot.askReversed : tarot.ask, { card, ask }),
    };
  });
}
