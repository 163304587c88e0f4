import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from '@/i18n';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { getPriceCoins } from '../catalog/report-offer';
import { useFreshReportCatalog } from '../catalog/use-report-catalog';
import { isBeingWritten, type ReportPurchaseInput } from '../purchase/purchase-rules';
import type { useReportPurchase } from '../purchase/use-report-purchase';

interface Order extends ReportPurchaseInput {
  /** As the button says. None for what is ordered already. */
  priceCoins?: number;
}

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

  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  // The request names no price, and another window or a new catalog may have changed it.
  const askForCatalog = useFreshReportCatalog();
  const check = useAsyncSingleFlight(async ({ reportId, priceCoins, paymentMethod }: Order) => {
    if (priceCoins === undefined || paymentMethod === 'new-user-benefit') return true;
    const catalog = await askForCatalog().catch(() => null);
    if (isGone.current) return false;
    if (!catalog) showErrorToast(t('error.title'));
    const item = catalog?.items.find((offered) => offered.reportId === reportId);
    const isOther = item !== undefined && getPriceCoins(item) !== priceCoins;
    if (isOther) showInfoToast(t('common:paying.priceChanged'));
    return catalog !== null && !isOther;
  });

  return {
    /** Also while the price is being checked. */
    isSubmitting: isSubmitting || check.isRunning,
    async buy(order: Order) {
      if (!(await check.run(order))) return;
      flow.start(order).catch(() => {
        closeSheet();
        showInfoToast(t('purchase.errors.unknown'));
      });
    },
  };
}
