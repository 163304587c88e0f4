import background from '@/assets/mascot/zozezur-scene/background.webp';
import book from '@/assets/mascot/zozezur-scene/book.webp';
import character from '@/assets/mascot/zozezur-scene/character.webp';
import headBlink from '@/assets/mascot/zozezur-scene/head-blink.webp';
import orrery from '@/assets/mascot/zozezur-scene/orrery.webp';
import starChart from '@/assets/mascot/zozezur-scene/star-chart.webp';
import telescope from '@/assets/mascot/zozezur-scene/telescope.webp';
import type { PictureSource } from '../stage/picture-source';
import { box } from '../stage/stage';

export const zozezurMagicSceneAssets = {
  background,
  starChart,
  character,
  headBlink,
  orrery,
  telescope,
  book,
};

export interface ZozezurScenePictures {
  backgroundSource?: PictureSource;
  characterSource?: PictureSource;
  bookSource?: PictureSource;
  orrerySource?: PictureSource;
  telescopeSource?: PictureSource;
}

/** The scene's own character is drawn with lids of her own, any other as it is. */
export const isOwnCharacter = (source: PictureSource) => source === zozezurMagicSceneAssets.character;

export const characterBoxOf = (source: PictureSource) =>
  isOwnCharacter(source) ? box(12, 208, 351.9, 552) : box(-24, 209, 400, 479.52048);

/** Where the dial turns and stars fall. */
export const SKY_BOX = box(42, 160, 296, 326);
/** Where the eyes are seen, on the scene's own character. */
export const EYES_BOX = box(139, 79, 73, 40);
export const TELESCOPE_BOX = box(11, 414, 80, 87);
export const BOOK_BOX = box(240, 467, 128, 64);
export const ORRERY_BOX = box(215.98, 278.5, 160, 160);
/** Where the orrery lies in its box when it stands still. */
export const PLAIN_ORRERY_BOX = box(18, 16.5, 124, 127);
