import { formatNumber } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';

export function useRankingTexts() {
  const { t, i18n } = useTranslation('liveRankings');
  const locale = i18n.resolvedLanguage ?? 'en';
  return { t, formatValue: (value: number) => formatNumber(value, locale) };
}
