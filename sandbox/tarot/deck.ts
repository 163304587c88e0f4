/*
 * Draws the cards of a spread and puts them into words in the chosen language. The spread's list
 * of places sets how many cards are drawn, and each card gets its position name, its orientation
 * and the address of its picture. Each call shuffles a new deck, so nothing is carried over
 * between readings.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { TarotReading } from '@orlavo/shared-types/chat';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { mediaUrl } from '../media';
import { describeCard } from '../talk/characters/cards';
import { fill } from '../talk/characters/describe';
import type { Position } from '../talk/characters/language';
import { LANGUAGES } from '../talk/characters/languages';

const CARD_COUNT = 78;

/** The places of each spread, from the first card on. */
const SPREADS: Record<number, string> = {
  1: 'answer',
  2: 'first second',
  3: 'past now next',
  4: 'past now next later',
  5: 'drive heart mind ground',
  6: 'you other bond next',
  7: 'drive heart mind ground answer',
  8: 'you other bond obstacle next',
  9: 'now obstacle past next advice',
  10: 'past now next advice around obstacle answer',
  11: 'you other bond past now next answer',
  12: 'mind heart drive ground help obstacle answer',
  13: 'past now next mind heart ground obstacle help answer',
  14: 'you other bond past now obstacle help advice next',
  15: 'now obstacle ground past aim next you around hope answer',
  16: 'aim drive mind help obstacle heart hope around ground answer',
  17: `${'month '.repeat(12)}answer`,
};

/** Shuffles and lays the cards of a spread. */
export function drawReading(spreadId: number, language: TranslationLanguage): TarotReading {
  const texts = LANGUAGES[language];
  // An unknown spread becomes a single card in the place "answer". The cast isn't checked, so each
  // word in the table must be a position that the language texts have.
  const positions = (SPREADS[spreadId] ?? 'answer').split(' ') as Position[];
  const deck = Array.from({ length: CARD_COUNT }, (_, cardNumber) => cardNumber);
  const cards = positions.map((position, positionIndex) => {
    // Taking the card out of the deck keeps it from appearing twice in a reading. The longest
    // spread lays 13 of the 78 cards, so the deck can't run empty; the default only satisfies the
    // type.
    const [cardNumber = 0] = deck.splice(randomInt(deck.length), 1);
    // One card in four is reversed on average.
    const isReversed = randomInt(4) === 0;
    return {
      positionIndex,
      cardNumber,
      positionName: fill(texts.tarot.positions[position], { count: positionIndex + 1 }),
      cardName: describeCard(texts, cardNumber)[0],
      orientationText: isReversed ? texts.tarot.reversed : texts.tarot.upright,
      imageUrl: mediaUrl(`tarot/${isReversed ? 'reversed/' : ''}${cardNumber}.webp`),
    };
  });
  return { readingId: randomUUID(), cards };
}
