/*
 * Turns a fortune payload into the tiles of the lucky boost row. Each item names a payload field,
 * a theme and the way its text is prepared; values with nothing to display are dropped only after
 * that preparation.
 */
import { hasDisplayValue, KHMER_PENDING_SHORT_TEXT, sanitizeDynamicText } from '@/i18n/khmer-text';
import type { FortunePayload } from '../../fortune/fortune-payload';
import { localizeLuckyBoostValue } from './lucky-words';

/**
 * One signature for all, so the builder needn't know which field it handles.
 */
type Prepare = (key: string, value: string, locale: string) => string;

const asSentence: Prepare = (_key, value, locale) => sanitizeDynamicText(value, locale);
/**
 * Uses the short pending text as its fallback, since a tile has little room.
 */
const asWords: Prepare = (_key, value, locale) =>
  sanitizeDynamicText(value, locale, { fallback: KHMER_PENDING_SHORT_TEXT });
const asItIs: Prepare = (_key, value) => value;

/**
 * The order here is the order on screen. The literal types let the key index the payload.
 */
const LUCKY_BOOST_ITEMS = [
  { key: 'advice', theme: 'compatible', prepare: asSentence },
  { key: 'avoid', theme: 'watchOut', prepare: asSentence },
  { key: 'compatibleSign', theme: 'compatibleSign', prepare: localizeLuckyBoostValue },
  { key: 'cautionarySign', theme: 'cautionarySign', prepare: localizeLuckyBoostValue },
  { key: 'luckyColor', theme: 'color', prepare: localizeLuckyBoostValue },
  { key: 'luckyNumber', theme: 'number', prepare: asItIs },
  { key: 'luckyAccessory', theme: 'gemstone', prepare: localizeLuckyBoostValue },
  { key: 'luckyDirection', theme: 'direction', prepare: asWords },
  { key: 'luckyFoods', theme: 'foods', prepare: asWords },
] as const;

/** A page with a guidance section says there what to do and to avoid. */
export const buildLuckyBoostTiles = (payload: FortunePayload, locale: string, hasGuidance: boolean) =>
  LUCKY_BOOST_ITEMS.filter(({ key }) => !hasGuidance || (key !== 'advice' && key !== 'avoid'))
    .map(({ key, theme, prepare }) => ({ key, theme, value: prepare(key, payload[key], locale) }))
    .filter(({ value }) => hasDisplayValue(value));
