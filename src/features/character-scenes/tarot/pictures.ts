import candle from '@/assets/tarot/magic-scene/candle.webp';
import firstCard from '@/assets/tarot/magic-scene/card-1.webp';
import secondCard from '@/assets/tarot/magic-scene/card-2.webp';
import thirdCard from '@/assets/tarot/magic-scene/card-3.webp';
import fourthCard from '@/assets/tarot/magic-scene/card-4.webp';
import headBlink from '@/assets/tarot/magic-scene/head-blink.webp';
import character from '@/assets/tarot/magic-scene/rivu.webp';
import background from '@/assets/tarot/magic-scene/room-bg.webp';
import table from '@/assets/tarot/magic-scene/table.webp';
import type { PictureSource } from '../stage/picture-source';
import { box } from '../stage/stage';

export const tarotMagicSceneAssets = {
  background,
  character,
  headBlink,
  table,
  candle,
  cards: [firstCard, secondCard, thirdCard, fourthCard] as readonly PictureSource[],
};

export interface TarotScenePictures {
  backgroundSource?: PictureSource;
  characterSource?: PictureSource;
  tableSource?: PictureSource;
  candleSource?: PictureSource;
  // The first four are shown.
  cardSources?: readonly PictureSource[];
}

export const CHARACTER_BOX = box(26, 198, 325, 390);
/** Where eyes, locks and orb move, on the scene's own character. */
export const MOVING_BOX = box(93, 111, 139, 140);
export const TABLE_BOX = box(0, 482, 375, 120);
export const CANDLE_BOXES = [box(11, 392, 30, 57.3), box(335, 399, 30, 57.3)] as const;
