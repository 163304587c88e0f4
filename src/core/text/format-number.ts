import { keepFormats } from './kept-formats';

const formatsOf = keepFormats(Intl.NumberFormat);

/** Grouped as the readers of this language do it, with up to three decimals unless the form says otherwise. */
export const formatNumber = (value: number, locale: string, form: Intl.NumberFormatOptions = {}): string =>
  formatsOf(locale, form).format(value);

/** Grouped the same way in every language, but for the reports: they name theirs. */
export const formatCoins = (coins: number, locale = 'en'): string => formatNumber(coins, locale);

/** Phones can't be asked for the short sign. */
export const formatYuan = (yuan: number, locale: string): string =>
  formatNumber(yuan, locale, { style: 'currency', currency: 'CNY' }).replace('CN¥', '¥');
