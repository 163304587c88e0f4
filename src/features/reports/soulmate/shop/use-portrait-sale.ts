import type { SoulmateTargetGender } from '@orlavo/shared-types/soulmate';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { isSoulmatePortrait } from '../../catalog/report-offer';
import { useReportCatalog } from '../../catalog/use-report-catalog';
import type { ReportOrder } from '../../checkout/use-checkout';
import { usePurchaseFeedback } from '../../checkout/use-purchase-feedback';
import { isReadable } from '../../purchase/purchase-rules';
import { useReportPurchase } from '../../purchase/use-report-purchase';
import {
  findUnseenPortrait,
  forgetPortrait,
  forgetPortraitIfLost,
  hasPaidOpenOrder,
  isForAnotherWish,
  rememberPortrait,
  type Wish,
} from '../portrait/unseen-portraits';
import type { SoulmatePortraitHolder } from '../portrait/use-soulmate-portrait';

/** Sells a portrait, unless one for the same wish is paid for and still unseen: that one is loaded instead. */
export function usePortraitSale(
  { phase, loadResult, replay }: SoulmatePortraitHolder,
  reopenedId: string | undefined,
) {
  const { t } = useTranslation('reports');
  const navigation = useNavigation();
  const catalog = useReportCatalog();
  const [sheet, setSheet] = useState<'checkout' | 'recharge' | null>(null);
  const flow = useReportPurchase();
  const buy = usePurchaseFeedback(flow, () => setSheet(null), { tellsSuccess: false });
  const orderedFor = useRef<Wish | null>(null);
  const loadedId = useRef<string | null>(null);
  const item = catalog.data?.items.find(isSoulmatePortrait);

  function load(purchaseId: string) {
    loadedId.current = purchaseId;
    replay();
    void loadResult(purchaseId, { retryMissingResult: true });
  }

  // What an earlier order for another report has left passes through the same flow.
  const { purchase } = flow;
  const paidId =
    purchase && isSoulmatePortrait(purchase) && isReadable(purchase.status) ? purchase.purchaseId : null;
  const onPaid = useEffectEvent((purchaseId: string) => {
    const wish = orderedFor.current;
    if (wish && isForAnotherWish(purchaseId, wish)) return;
    if (wish) rememberPortrait({ purchaseId, ...wish });
    setSheet(null);
    load(purchaseId);
    // The first portrait's price is gone.
    void catalog.refetch();
  });
  useEffect(() => {
    if (paidId) onPaid(paidId);
  }, [paidId]);

  useEffect(() => {
    const purchaseId = reopenedId ?? loadedId.current;
    if (purchaseId && phase === 'ready') forgetPortrait(purchaseId);
    if (purchaseId && phase === 'error' && !reopenedId) void forgetPortraitIfLost(purchaseId);
  }, [phase, reopenedId]);

  async function refreshOffer() {
    const { data, isError } = await catalog.refetch();
    if (isError && navigation.isFocused()) showErrorToast(t('error.title'));
    return isError ? undefined : data;
  }

  const reveal = useAsyncSingleFlight(async (wish: Wish) => {
    const unseenId = findUnseenPortrait(wish.profileId, wish.gender);
    if (unseenId) return load(unseenId);
    if (await hasPaidOpenOrder(wish.profileId, wish.gender)) {
      orderedFor.current = wish;
      await flow.restore().catch(() => showErrorToast(t('purchase.errors.unknown')));
      return;
    }
    const offer = item && !catalog.isError ? catalog.data : await refreshOffer();
    if (!navigation.isFocused()) return;
    if (offer?.items.some(isSoulmatePortrait)) setSheet('checkout');
    else if (offer) showInfoToast(t('soulmate.unlockUnavailable'));
  });

  const startOver = useAsyncSingleFlight(async () => {
    if (await refreshOffer()) replay();
  });

  return {
    item,
    sheet,
    setSheet,
    statusMessage: flow.statusMessage,
    isSubmitting: flow.isSubmitting,
    isPaid: flow.isPaid,
    isPreparing: reveal.isRunning,
    reveal: reveal.run,
    startOver: startOver.run,
    confirm(order: ReportOrder, gender: SoulmateTargetGender) {
      orderedFor.current = { profileId: order.profileIds[0] ?? '', gender };
      buy({ ...order, soulmateTargetGender: gender });
    },
  };
}

export type PortraitSale = ReturnType<typeof usePortraitSale>;
