import { useEffect, useEffectEvent, useRef } from 'react';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { useTranslation } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';
import { getPriceCoins } from '../catalog/report-offer';
import { useFreshReportCatalog } from '../catalog/use-report-catalog';
import { tellReportIsReady } from '../purchase/announce-report';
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

  const onError = useEffectEvent(() => {
    tellFailure();
    // The coins may have been spent on another device: the next sheet offers a recharge.
    refreshBillingSnapshot().catch(() => {});
  });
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
  /** Why nothing was ordered. The sheet stays, with what is on offer now. */
  const objection = useRef<string | null>(null);
  const onSettled = useEffectEvent(() => {
    const reason = objection.current;
    objection.current = null;
    if (reason) return showInfoToast(reason);
    if (isPaid && !errorCode) {
      // While the store still holds the purchase, its report doesn't open by itself.
      if (!tellsSuccess || purchase?.status !== 'completed' || flow.navigatedDocumentId) return;
      closeSheet();
      return tellReportIsReady();
    }
    closeSheet();
    if (!userCancelled) tellFailure();
  });
  useEffect(() => {
    if (wasSubmitting.current && !isSubmitting) onSettled();
    wasSubmitting.current = isSubmitting;
  }, [isSubmitting]);

  // The request names no price, and another window or a new catalog may have changed it.
  const askForCatalog = useFreshReportCatalog();
  async function findObjection({ reportId, priceCoins, paymentMethod }: Order) {
    if (priceCoins === undefined || paymentMethod === 'new-user-benefit') return null;
    const catalog = await askForCatalog().catch(() => null);
    if (!catalog) return t('purchase.errors.unknown');
    const item = catalog.items.find((offered) => offered.reportId === reportId);
    return item && getPriceCoins(item) !== priceCoins ? t('common:paying.priceChanged') : null;
  }

  return (order: Order) => {
    const mayOrder = async () => {
      objection.current = await findObjection(order);
      return objection.current === null;
    };
    flow.start(order, mayOrder).catch(() => {
      closeSheet();
      showInfoToast(t('purchase.errors.unknown'));
    });
  };
}
