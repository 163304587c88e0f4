import type { english } from './en';

/** Every language has every text. */
export type KitTexts = typeof english;
