/*
 * Turns a price and a billing step into a short label such as `/ 5 Mins`, with the unit word
 * picked by a locale that is first reduced to zh, ms or en.
 */
import { formatCoins } from '@/core/text/format-number';

type VoiceBillingUnitLocale = 'zh' | 'ms' | 'en';

export function resolveVoiceBillingUnitLocale(language?: string | null): VoiceBillingUnitLocale {
  if (language?.startsWith('zh')) return 'zh';
  return language?.startsWith('ms') ? 'ms' : 'en';
}

/** "/ Min", "/ 5 Mins". */
export function formatVoiceBillingUnit(stepMinutes: unknown, locale: string): string {
  // A missing, fractional or one-minute step gives no number: 5 becomes `/ 5 Mins`, null becomes
  // `/ Min`.
  const isSeveral = Number.isInteger(stepMinutes) && Number(stepMinutes) > 1;
  const word = { zh: '分钟', ms: 'Minit' }[locale] ?? (isSeveral ? 'Mins' : 'Min');
  return isSeveral ? `/ ${stepMinutes} ${word}` : `/ ${word}`;
}

interface VoiceRate {
  price?: number | string | null;
  stepMinutes?: unknown;
  locale: string;
}

/**
 * A price of 0, null or an empty string shows `--`.
 */
export const formatVoiceBillingRate = ({ price, stepMinutes, locale }: VoiceRate): string =>
  price ? `${formatCoins(Number(price))} ${formatVoiceBillingUnit(stepMinutes, locale)}` : '--';
