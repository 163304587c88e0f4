import { formatVoiceBillingUnit, resolveVoiceBillingUnitLocale } from '@/features/billing/public/hints';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';

/** What a voice price is for: a billing step, which need not be one minute. */
export function useVoiceBillingUnit(): string {
  const { i18n } = useTranslation('party');
  const stepMinutes = useBillingStore((state) => state.bootstrapData?.pricing.voice.stepMinutes);
  return formatVoiceBillingUnit(stepMinutes, resolveVoiceBillingUnitLocale(i18n.language));
}
