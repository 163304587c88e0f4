import background from '@/assets/mascot/raz-scene/background.webp';
import books from '@/assets/mascot/raz-scene/books.webp';
import character from '@/assets/mascot/raz-scene/character.webp';
import headBlink from '@/assets/mascot/raz-scene/head-blink.webp';
import incense from '@/assets/mascot/raz-scene/incense.webp';
import type { PictureSource } from '../stage/picture-source';
import { box } from '../stage/stage';

export const razMagicSceneAssets = { background, character, headBlink, books, incense };

export interface RazScenePictures {
  backgroundSource?: PictureSource;
  characterSource?: PictureSource;
  booksSource?: PictureSource;
  incenseSource?: PictureSource;
}

export const INCENSE_BOX = box(13, 363, 66, 108);
export const BOOKS_BOX = box(294, 450, 80, 40);
export const CHARACTER_BOX = box(0, 177, 375, 450);
