import type { ReportPurchaseSnapshot } from '@orlavo/shared-types/report-purchase';
import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  isRechargeRecoveryFailureReason,
  RechargePackageSheet,
} from '@/features/billing/public/recharge-sheet';
import { getListState, useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import { getPriceCoins } from '../catalog/report-offer';
import { useReportBenefitAvailability } from '../catalog/use-report-benefit-availability';
import { isFreeFor } from '../checkout/quote';
import { ReportPurchaseSheet } from '../checkout/ReportPurchaseSheet';
import { ReportUnlockButton } from '../checkout/ReportUnlockButton';
import { usePurchaseFeedback } from '../checkout/use-purchase-feedback';
import { tellReportIsReady } from '../purchase/announce-report';
import { findOpenOrder } from '../purchase/pending-command';
import type { ReportPurchaseInput } from '../purchase/purchase-rules';
import { useReportPurchase } from '../purchase/use-report-purchase';
import { useReportFromElsewhere } from './use-report-from-elsewhere';

export type ReportOfPurchase = Pick<ReportPurchaseSnapshot, 'reportDocumentCode' | 'reportType'>;

type OpenSheet = 'checkout' | 'recharge' | 'checkout-again' | 'checkout-after-profile' | null;

interface PreviewPurchaseProps extends Pick<ReportPurchaseInput, 'soulmateTargetGender'> {
  item: ReportCatalogItem;
  /** The report can be opened, though it may still be being written. */
  onDocument: (documentId: string, purchase: ReportOfPurchase | null) => void;
}

/** The unlock bar under a preview, and the sheets that it leads through. */
export function PreviewPurchase({ item, soulmateTargetGender, onDocument }: PreviewPurchaseProps) {
  const { t } = useTranslation('reports');
  const availableCoins = useBillingStore(
    (state) => state.bootstrapData?.walletSnapshot.availableCoins ?? null,
  );
  const { bottom } = useSafeAreaInsets();
  const { availability, isResolved, reservedReportId } = useReportBenefitAvailability();
  // An open sheet keeps the offer that it was opened with.
  const [offeredBenefit, setOfferedBenefit] = useState(availability);
  const [sheet, setSheet] = useState<OpenSheet>(null);
  const closeSheet = () => setSheet(null);
  const backToCheckout = () => setSheet((open) => (open === 'recharge' ? 'checkout-again' : open));

  const flow = useReportPurchase();
  const buy = usePurchaseFeedback(flow, closeSheet);
  // The free report is theirs already. It opens here once it can be read, also after a restart.
  const isReserved = reservedReportId === item.reportId;
  const awaitFreeReport = useEffectEvent(() => {
    const order = findOpenOrder(item.reportId, 'new-user-benefit');
    if (order && !flow.purchase) buy(order);
  });
  useEffect(() => {
    if (isReserved) awaitFreeReport();
  }, [isReserved]);
  const elsewhere = useReportFromElsewhere(item.reportId, isReserved);

  const documentId = flow.navigatedDocumentId ?? elsewhere?.reportDocumentId;
  const openReport = useEffectEvent((id: string) => {
    closeSheet();
    onDocument(id, flow.navigatedDocumentId ? flow.purchase : (elsewhere ?? null));
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!documentId) return;
    // It would take the place of the page that the user has gone to meanwhile.
    if (isFocused) openReport(documentId);
    else tellReportIsReady();
  }, [documentId, isFocused]);

  // Whoever skipped the onboarding has nobody whom the report could be for.
  const lacksProfile = useUserProfileStore(
    (store) => store.profiles.length === 0 && getListState(store) === 'known',
  );
  const guard = useNavigationSingleFlight();
  function unlock() {
    setOfferedBenefit(availability);
    setSheet(lacksProfile ? 'checkout-after-profile' : 'checkout');
    if (lacksProfile) guard(() => router.navigate('/user-profile-edit'));
  }
  const goOnUnlocking = useEffectEvent(() => {
    if (sheet === 'checkout-after-profile')
      setSheet(useUserProfileStore.getState().profiles.length > 0 ? 'checkout' : null);
  });
  useEffect(() => {
    if (isFocused) goOnUnlocking();
  }, [isFocused]);

  const isBeingWritten = isReserved || (flow.isSubmitting && flow.isPaid);

  const isFree = isFreeFor(item, availability);
  const priceCoins = getPriceCoins(item);
  return (
    <>
      <View
        style={[styles.bar, { paddingBottom: Math.max(12, bottom + 8) }]}
        testID="report-preview-purchase-overlay"
      >
        <ReportUnlockButton
          {...(isFree && {
            actionLabel: t('purchase.newUsersUnlockFree'),
            discountedPriceAccessibility: t('purchase.free'),
            freePresentation: true,
            priceStruckThrough: true,
          })}
          {...(isBeingWritten && { actionLabel: t('purchase.status.generating'), showPrice: false })}
          price={priceCoins}
          priceAccessibility={t('accessibility.price', { coins: priceCoins })}
          disabled={!isResolved || isBeingWritten}
          loading={flow.isSubmitting && !isBeingWritten}
          analytics="reports.preview.purchase"
          onPress={unlock}
        />
      </View>
      <ReportPurchaseSheet
        item={item}
        visible={sheet === 'checkout' || sheet === 'checkout-again'}
        fromPreview={sheet === 'checkout'}
        availableCoins={availableCoins}
        benefitAvailability={offeredBenefit}
        statusMessage={flow.statusMessage}
        submitting={flow.isSubmitting}
        isPaid={flow.isPaid}
        onClose={closeSheet}
        onConfirm={(order) => buy({ ...order, ...(soulmateTargetGender && { soulmateTargetGender }) })}
        onRequestRecharge={() => setSheet('recharge')}
      />
      <RechargePackageSheet
        visible={sheet === 'recharge'}
        analyticsContext="reports.preview.recharge"
        priceCoins={priceCoins}
        onClose={backToCheckout}
        onPaymentSuccess={({ wallet }) => {
          updateBillingWalletSnapshot(wallet);
          backToCheckout();
        }}
        onPaymentFailure={({ reason }) => {
          if (!isRechargeRecoveryFailureReason(reason)) backToCheckout();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 20,
    pointerEvents: 'box-none',
  },
});
