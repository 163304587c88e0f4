/*
 * Fixes the chart tables to Chinese: the translator and both text forms are bound to one locale,
 * whatever language the app is set to.
 */
import { appI18n, type Translate } from '@/i18n';
import { localizeBaziCompactDisplayText } from './compact-form';
import { localizeBaziDisplayText } from './full-form';

// The tables speak Chinese to every reader.
export const CHART_LOCALE = 'zh-CN';
export const chineseT = appI18n.getFixedT(CHART_LOCALE, 'bazi') as unknown as Translate<'bazi'>;

export type MaybeText = string | null | undefined;

export const full = (value: MaybeText) => localizeBaziDisplayText(value, CHART_LOCALE);
export const compact = (value: MaybeText) => localizeBaziCompactDisplayText(value, CHART_LOCALE);

/**
 * Blank text counts as missing and gives the loading or the empty phrase. Other text is returned
 * untrimmed.
 */
export const fallbackValue = (value: MaybeText, isLoading: boolean, t: Translate<'bazi'>) =>
  value?.trim() ? value : t(isLoading ? 'common.loading' : 'common.empty');

/**
 * The order is part of the data: year, month, day, hour.
 */
export const PILLARS = ['year', 'month', 'day', 'hour'] as const;
export type Pillar = (typeof PILLARS)[number];
