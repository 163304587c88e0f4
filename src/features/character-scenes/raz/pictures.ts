/*
 * Gathers the scene's pictures and their places, shared by the plain and the moving form so that
 * both line up.
 */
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

/** Where clouds drift on the background. */
export const CLOUDS_BOX = box(29, 201, 198, 89);
/**
 * The incense shader repeats the size 66 by 108; change both together.
 */
export const INCENSE_BOX = box(13, 363, 66, 108);
export const BOOKS_BOX = box(294, 450, 80, 40);
/**
 * The picture's 1000 by 1200 pixels at 0.375 units each, the scale that pixelAt undoes.
 */
export const CHARACTER_BOX = box(0, 177, 375, 450);
/** Where the eyes and the turning page are seen, on the character. */
export const EYES_BOX = box(131, 93, 80, 42);
export const PAGE_BOX = box(249, 96, 121, 86);
