/*
 * Gives the ranking views their translations and one shared way to write values.
 */
import { formatNumber } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';

export function useRankingTexts() {
  const { t } = useTranslation('liveRankings');
  return { t, formatValue: (value: number) => formatNumber(value) };
}
