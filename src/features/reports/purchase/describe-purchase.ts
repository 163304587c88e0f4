import type { ReportPurchaseStatus } from '@orlavo/shared-types/report-purchase';
import type { TextKey, Translate } from '@/i18n';
import { isBeingWritten } from './purchase-rules';
import type { ReportPurchaseState } from './purchase-run';

const STATUS_TEXTS: Partial<Record<ReportPurchaseStatus, TextKey<'reports'>>> = {
  pending_payment: 'history.status.pendingPayment',
  paid: 'purchase.status.paid',
  generating: 'purchase.status.generating',
  generation_failed: 'purchase.status.generationFailed',
  refund_pending: 'purchase.status.refundPending',
  refunded: 'purchase.status.refunded',
};

export function isPurchaseStillSubmitting({
  userCancelled,
  inFlight,
  errorCode,
  purchase,
}: ReportPurchaseState) {
  // After a failure nobody asks for the document any more: the user must be able to try again.
  const awaitsDocument = !errorCode && isBeingWritten(purchase?.status) && !purchase?.reportDocumentId;
  return !userCancelled && (inFlight || awaitsDocument);
}

export function describePurchase(state: ReportPurchaseState, t: Translate<'reports'>): string | null {
  const { errorCode, errorFallbackMessage, outcomeUnknown, purchase, origin } = state;
  if (outcomeUnknown) return t('purchase.unconfirmed');
  if (errorCode === 'UNKNOWN') return errorFallbackMessage ?? t('purchase.errors.unknown');
  if (errorCode) return t(`purchase.errors.${errorCode}`);
  if (state.userCancelled) return t('purchase.userCancelled');
  const statusText = purchase && STATUS_TEXTS[purchase.status];
  if (statusText) return t(statusText);
  if (isPurchaseStillSubmitting(state)) return t('purchase.submitting');
  // An earlier order that still waits for its payment has stood in the way.
  return origin === 'protected_restore' && !purchase ? t('history.status.pendingPayment') : null;
}
