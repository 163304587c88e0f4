import type { english } from './en';

export type KitTexts = typeof english;

/** What no screen shows stays in English. */
export type RegionalKitTexts = Omit<KitTexts, 'roomInfo' | 'app' | 'login' | 'profile'>;
