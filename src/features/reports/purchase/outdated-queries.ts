import type { ReportPurchaseSnapshot } from '@orlavo/shared-types/report-purchase';
import { ONBOARDING_STATE_QUERY_KEY } from '@/features/onboarding/public/state';
import { REPORT_CATALOG_QUERY_KEY } from '../catalog/use-report-catalog';
import { REPORT_PURCHASE_HISTORY_QUERY_KEY } from '../history/use-report-purchase-history';
import { isBeingWritten } from './purchase-rules';

/** What a step of a purchase has changed on other pages. */
export function queriesOutdatedBy({
  paymentMethod,
  reportType,
  status,
}: Pick<ReportPurchaseSnapshot, 'paymentMethod' | 'reportType' | 'status'>) {
  if (paymentMethod !== 'new-user-benefit') {
    // The first portrait's price is gone.
    return reportType === 'soulmate_portrait' && status === 'completed' ? [REPORT_CATALOG_QUERY_KEY] : [];
  }
  if (status === 'completed' || status === 'generation_failed')
    return [ONBOARDING_STATE_QUERY_KEY, REPORT_PURCHASE_HISTORY_QUERY_KEY, REPORT_CATALOG_QUERY_KEY];
  return isBeingWritten(status) ? [ONBOARDING_STATE_QUERY_KEY] : [];
}
