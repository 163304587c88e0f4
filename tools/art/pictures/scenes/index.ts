/*
 * Lists the pictures of five scenes and a chat panel, pairing an output path with a function that
 * builds its paper stack. The functions are handed over uncalled, so loading the list draws
 * nothing; whoever walks it calls draw and applies the width, quality or part given beside it.
 * Characters pass through small wrappers that fix whether the eyes are open, and large grounds
 * pass through one that sets their size and quality.
 */
import { PaperStack } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';
import type { Picture } from '../../picture.ts';
import { astronomer } from '../characters/astronomer.ts';
import { cardReader } from '../characters/card-reader.ts';
import { type Character, figure } from '../characters/character.ts';
import { guideInLight } from '../characters/guide.ts';
import { jadeKeeper } from '../characters/jade-keeper.ts';
import { scholar } from '../characters/scholar.ts';
import { natalWheel } from '../services.ts';
import { gatePage, greenPage, lightPage, roomPage, skyPage, starChart } from './pages.ts';
import {
  bookPile,
  candle,
  incense,
  jadeSlips,
  jadeSlipsApart,
  openAlmanac,
  orrery,
  sparks,
  table,
  tarotCard,
  telescope,
  twoCards,
  waitingCards,
} from './props.ts';

/**
 * Folders in which the files of one scene stay together. They carry no slash at the end, because
 * the template strings in the list add it.
 */
const LIGHT = 'mascot/light-scene';
const JADE = 'mascot/zizuduva-scene';
const GREEN = 'mascot/raz-scene';
const SKY = 'mascot/zozezur-scene';
const ROOM = 'tarot/magic-scene';
const TALK = 'chat/ai-talk';

/** Each file is drawn to the pixel frame in which its scene moves it. */
const awake = (character: Character) => (): PaperStack => figure(character);
/**
 * Passes true as the second argument of figure, the one difference from awake. Both therefore draw
 * the same character in the same frame, which lets a blink be cut from one and laid on the other.
 */
const asleep = (character: Character) => (): PaperStack => figure(character, true);
/** Twice the stage is as sharp as a soft ground needs to be, and phones decode it in less than half the time. */
const page = (file: string, draw: () => PaperStack): Picture => ({ file, draw, quality: 72, width: 750 });

/**
 * Puts a thing that is drawn around the origin near the middle of a 128 pixel square. The group
 * moves the origin to (62, 66) and enlarges by 1.08; without it, half of the thing would fall
 * outside the upper left corner.
 */
const modeIcon = (thing: Thing) => (): PaperStack => {
  const stack = new PaperStack(128, 128, { grain: 0, halo: null });
  stack.group('translate(62 66) scale(1.08)', () => thing(stack));
  return stack;
};

/**
 * Part rectangles are measured in the pixels of the full figure, so a change to a character's
 * frame moves them too. The jade keeper's blink, for example, belongs at (429 - 349, 326 - 190) =
 * (80, 136) inside the head portrait.
 */
export const scenes: Picture[] = [
  { file: `${LIGHT}/background.webp`, draw: lightPage, width: 750 },
  { file: `${LIGHT}/character.webp`, draw: awake(guideInLight) },

  page(`${JADE}/background.webp`, gatePage),
  { file: `${JADE}/character.webp`, draw: awake(jadeKeeper), quality: 82 },
  // The head and the band of its eyes, pixel by pixel from (349, 190) and (429, 326) of the character.
  {
    file: `${JADE}/head-portrait.webp`,
    draw: awake(jadeKeeper),
    part: { left: 349, top: 190, width: 384, height: 384 },
  },
  {
    file: `${JADE}/head-blink.webp`,
    draw: asleep(jadeKeeper),
    part: { left: 429, top: 326, width: 224, height: 100 },
  },
  { file: `${JADE}/jade-slips.webp`, draw: jadeSlips },
  { file: `${JADE}/jade-slips-atlas.webp`, draw: jadeSlipsApart },

  page(`${GREEN}/background.webp`, greenPage),
  { file: `${GREEN}/character.webp`, draw: awake(scholar) },
  {
    file: `${GREEN}/head-blink.webp`,
    draw: asleep(scholar),
    part: { left: 180, top: 184, width: 520, height: 198 },
    width: 320,
    height: 135,
  },
  { file: `${GREEN}/books.webp`, draw: bookPile },
  { file: `${GREEN}/incense.webp`, draw: incense },

  page(`${SKY}/background.webp`, skyPage),
  page(`${SKY}/star-chart.webp`, starChart),
  { file: `${SKY}/character.webp`, draw: awake(astronomer), quality: 82 },
  {
    file: `${SKY}/head-blink.webp`,
    draw: asleep(astronomer),
    part: { left: 180, top: 0, width: 660, height: 520 },
  },
  { file: `${SKY}/orrery.webp`, draw: orrery },
  { file: `${SKY}/telescope.webp`, draw: telescope },
  { file: `${SKY}/book.webp`, draw: openAlmanac },

  page(`${ROOM}/room-bg.webp`, roomPage),
  { file: `${ROOM}/rivu.webp`, draw: awake(cardReader) },
  {
    file: `${ROOM}/head-blink.webp`,
    draw: asleep(cardReader),
    part: { left: 0, top: 0, width: 1000, height: 650 },
  },
  { file: `${ROOM}/table.webp`, draw: table },
  { file: `${ROOM}/candle.webp`, draw: candle },
  { file: `${ROOM}/card-1.webp`, draw: tarotCard('moon') },
  { file: `${ROOM}/card-2.webp`, draw: tarotCard('lotus') },
  { file: `${ROOM}/card-3.webp`, draw: tarotCard('sun') },
  { file: `${ROOM}/card-4.webp`, draw: tarotCard('star') },

  { file: `${TALK}/tarot-entry-scene.webp`, draw: waitingCards, quality: 78 },
  { file: `${TALK}/start-sparkles.webp`, draw: sparks },
  { file: `${TALK}/composer-tarot-mode.webp`, draw: modeIcon(twoCards), width: 72 },
  { file: `${TALK}/composer-zodiac-natal.webp`, draw: modeIcon(natalWheel), width: 72 },
];
