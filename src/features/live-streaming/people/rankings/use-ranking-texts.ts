/*
 * Gives the ranking texts and a number format in the resolved language, with English numbers when
 * none is resolved.
 */
import { useMemo } from 'react';
import { useTranslation } from '@/i18n';

export function useRankingTexts() {
  const { t, i18n } = useTranslation('liveRankings');
  const locale = i18n.resolvedLanguage ?? 'en';
  const numbers = useMemo(() => new Intl.NumberFormat(locale), [locale]);
  return { t, formatValue: (value: number) => numbers.format(value) };
}
