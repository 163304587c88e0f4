import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';
import { isBeingWritten, type ReportPurchaseInput } from '../purchase/purchase-rules';
import type { useReportPurchase } from '../purchase/use-report-purchase';

/** Tells the user how a purchase goes, and closes the sheet where it has no more to do. Gives the way to buy. */
export function usePurchaseFeedback(
  flow: ReturnType<typeof useReportPurchase>,
  closeSheet: () => void,
  { tellsSuccess = true } = {},
) {
  const { t } = useTranslation('reports');
  const { purchase, origin, errorCode, userCancelled, isSubmitting } = flow;
  const isPaid = isBeingWritten(purchase?.status) || purchase?.status === 'completed';
  const tellFailure = () => showInfoToast(flow.statusMessage ?? t('purchase.errors.unknown'));

  const onError = useEffectEvent(tellFailure);
  useEffect(() => {
    if (errorCode && !userCancelled) onError();
  }, [errorCode, userCancelled]);

  const paidId = origin === 'new_purchase' && isPaid ? purchase?.purchaseId : undefined;
  const onPaid = useEffectEvent(() => {
    const isGift = purchase?.paymentMethod === 'new-user-benefit';
    if (isGift) closeSheet();
    // Nobody has paid for a gift.
    if (tellsSuccess) showInfoToast(t(isGift ? 'purchase.status.generating' : 'purchase.success'));
  });
  useEffect(() => {
    if (paidId) onPaid();
  }, [paidId]);

  const wasSubmitting = useRef(false);
  const onSettled = useEffectEvent(() => {
    if (isPaid && !errorCode) return;
    closeSheet();
    if (!userCancelled) tellFailure();
  });
  useEffect(() => {
    if (wasSubmitting.current && !isSubmitting) onSettled();
    wasSubmitting.current = isSubmitting;
  }, [isSubmitting]);

  return (order: ReportPurchaseInput) => {
    flow.start(order).catch(() => {
      closeSheet();
      showInfoToast(t('purchase.errors.unknown'));
    });
  };
}
