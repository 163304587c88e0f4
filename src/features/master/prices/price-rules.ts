/*
 * Turns the two price fields, still raw text, into the request that saves them and into a forecast
 * of income. The request holds only prices that differ from the master's own, while the forecast
 * takes the texts as they are, without the range check.
 */
import type { Master, UpdateMasterPriceSettingsRequest } from '@orlavo/shared-types/master';

export const MAX_PRICE = 9999;

/** The texts name both, in every language: `priceSettings.incomeEstimation`. */
const TEXTS_A_DAY = 5;
const VOICE_MINUTES_A_DAY = 30;
const DAYS_A_MONTH = 30;

export type PriceName = 'chatPrice' | 'callPrice';
export type PriceTexts = Record<PriceName, string>;

const NAMES = ['chatPrice', 'callPrice'] as const;

/** Null while there is nothing that could be saved. */
export function changedPrices(
  texts: PriceTexts,
  master: Pick<Master, PriceName>,
): UpdateMasterPriceSettingsRequest | null {
  const prices = NAMES.map((name) => [name, Number(texts[name])] as const);
  // An empty text becomes 0 and a non-number NaN, so both fail here. One bad price holds back the
  // other, too.
  if (!prices.every(([, price]) => price > 0 && price <= MAX_PRICE)) return null;
  const changed = prices.filter(([name, price]) => price !== master[name]);
  return changed.length > 0 ? Object.fromEntries(changed) : null;
}

export function estimateIncome(texts: PriceTexts, stepMinutes: number) {
  const textPerDay = Number(texts.chatPrice) * TEXTS_A_DAY;
  // With stepMinutes 5 a day has 30 / 5 = 6 voice steps, so prices of 10 and 2 give 50 + 12 a day
  // and 1860 a month.
  const voicePerDay = Number(texts.callPrice) * (VOICE_MINUTES_A_DAY / stepMinutes);
  return { textPerDay, voicePerDay, monthly: (textPerDay + voicePerDay) * DAYS_A_MONTH };
}
