/*
 * Shows the checkout of one report in a bottom sheet, or a status text in its place while a
 * purchase is being restored. `useCheckout` supplies the choices, the quote and the order; the
 * rows display these and send changes back through `choose`. Confirming hands the order to the
 * parent, which tells how the payment goes through `submitting` and `isPaid`. The profile selector
 * is a second sheet beside this one, opened and closed through the same checkout state.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sendBehaviorEvent } from '@/core/analytics';
import { usePaymentPresentationBlocker } from '@/features/billing/public/presentation';
import { useTranslation } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';
import { BOTTOM_SHEET_HANDLE_HEIGHT, BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Text } from '@/ui/text/Text';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import type { ReportBenefitAvailability } from '../catalog/use-report-benefit-availability';
import { PriceRow, ProfileCard, ReportSummary, ShortageNotice } from './checkout-rows';
import { PaymentMethods, productKeyParam } from './PaymentMethods';
import { ReportProfileSelectorSheet } from './ReportProfileSelectorSheet';
import { ReportUnlockButton } from './ReportUnlockButton';
import { SheetHeader, sheetStyles } from './sheet-parts';
import { type ReportOrder, useCheckout } from './use-checkout';
import { useUnknownProfiles } from './use-unknown-profiles';

interface ReportPurchaseSheetProps {
  item: ReportCatalogItem;
  /** The sheet never hides itself. */
  visible: boolean;
  /** Null while the wallet isn't known. */
  availableCoins: number | null;
  benefitAvailability?: ReportBenefitAvailability;
  requiredProfileCount?: number;
  /**
   * 'restore' leaves the report's summary and the status text, without profile, price, payment
   * methods or unlock button.
   */
  presentation?: 'checkout' | 'restore';
  /** Shown by the restore presentation. */
  statusMessage?: string | null;
  /** Meanwhile nothing can be changed, and the sheet can't be closed before the report is paid for. */
  submitting?: boolean;
  /**
   * Lifts the lock on closing while `submitting` is still true; the inputs stay disabled until
   * that ends too.
   */
  isPaid?: boolean;
  fromPreview?: boolean;
  onClose: () => void;
  /**
   * Called only while the sheet is visible and the checkout has an order.
   */
  onConfirm: (order: ReportOrder) => void;
  /**
   * Gets the first of the confirmed ids, even when the report takes several profiles.
   */
  onProfileChange?: (profileId: string) => void;
  /**
   * Without it, a press on the recharge notice shows a toast instead.
   */
  onRequestRecharge?: () => void;
}

export function ReportPurchaseSheet({
  benefitAvailability: benefit = 'unavailable',
  presentation = 'checkout',
  submitting = false,
  isPaid = false,
  ...props
}: ReportPurchaseSheetProps) {
  const { item, visible, availableCoins, requiredProfileCount, onClose } = props;
  const { t } = useTranslation('reports');
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const checkout = useCheckout({ item, visible, benefit, availableCoins, requiredProfileCount });
  const { method, quote, order, profileIds, required, isSelectorOpen, choose } = checkout;
  // When set, this stands in the place of the profile card and also holds back the hint that
  // profiles are still to be chosen.
  const unknownProfiles = useUnknownProfiles();
  // Submitting without being paid locks the sheet and its close button. Once `isPaid` is true both
  // are free again, even if `submitting` hasn't ended.
  const isPaying = submitting && !isPaid;
  // The blocker stays on while a payment runs, even if the parent has already hidden the sheet.
  usePaymentPresentationBlocker(visible || isPaying);

  // An effect event reads the latest `fromPreview` without being a dependency, so the effect below
  // runs on a change of `visible` alone. Otherwise a change of that prop in an open sheet would
  // count as another opening.
  const reportOpening = useEffectEvent(() => {
    void sendBehaviorEvent({ pointId: 'sheet1.p26' });
    if (props.fromPreview) void sendBehaviorEvent({ pointId: 'sheet1.p25' });
  });
  useEffect(() => {
    if (visible) reportOpening();
  }, [visible]);

  function confirm() {
    // A press without an order, or one that arrives once the sheet is hidden, is dropped before an
    // event is sent.
    if (!order || !visible) return;
    // Only coins and Apple have an event of their own here; other methods go straight to
    // `onConfirm`. The events aren't awaited, so a slow one doesn't hold up the payment.
    if (order.paymentMethod === 'orlavo-coins') void sendBehaviorEvent({ pointId: 'sheet1.p27' });
    if (order.paymentMethod === 'apple') void sendBehaviorEvent({ pointId: 'sheet1.p28' });
    props.onConfirm(order);
  }

  function takeProfiles(ids: string[]) {
    // The ids and the closing go in one update. The selector leaves closing to its parent, so
    // without `isSelectorOpen: false` it would stay open after a confirmation.
    choose({ profileIds: ids, isSelectorOpen: false });
    // An empty list has no first id, and the parent then isn't told.
    if (ids[0]) props.onProfileChange?.(ids[0]);
  }

  const recharge = props.onRequestRecharge ?? (() => showInfoToast(t('purchase.rechargeComingSoon')));
  const isCheckout = presentation === 'checkout';
  // The content may take 92% of the window, counted as at least 420, less the handle. A height of
  // 800 gives 736; a height of 400 gives 368, which is raised to 420.
  const maxHeight = Math.max(420, Math.round(0.92 * height)) - BOTTOM_SHEET_HANDLE_HEIGHT;
  // The selector is a sibling and not a child, so the checkout stays mounted behind it with its
  // choices. Meanwhile `aria-hidden` keeps screen readers out of the checkout.
  return (
    <>
      <BottomSheet visible={visible} onClose={onClose} isLocked={isPaying}>
        <View
          aria-hidden={isSelectorOpen}
          style={[styles.stack, styles.content, { maxHeight, paddingBottom: Math.max(24, bottom + 16) }]}
          testID="report-purchase-sheet"
        >
          <SheetHeader
            title={t('purchase.title')}
            accessibilityLabel={t('purchase.close')}
            analytics="reports.purchase.close"
            disabled={isPaying}
            onPress={onClose}
            testID="report-purchase-close"
          />
          <SheetScrollView bounces={false} contentContainerStyle={styles.stack}>
            <ReportSummary item={item} />
            {isCheckout ? (
              <>
                {unknownProfiles ?? (
                  <ProfileCard
                    profile={checkout.profile}
                    count={profileIds.length}
                    required={required}
                    disabled={submitting}
                    onChange={() => choose({ isSelectorOpen: true })}
                  />
                )}
                <PriceRow quote={quote} />
                {!quote.isFree && (
                  <PaymentMethods
                    item={item}
                    methods={checkout.methods}
                    selected={method}
                    availableCoins={availableCoins}
                    disabled={submitting}
                    onSelect={(chosen) => choose({ method: chosen })}
                  />
                )}
              </>
            ) : (
              <Text
                aria-live="polite"
                numberOfLines={3}
                style={styles.notice}
                testID="report-purchase-status"
              >
                {props.statusMessage ?? t('purchase.restoring')}
              </Text>
            )}
          </SheetScrollView>
          {isCheckout && (
            <>
              {quote.isShort && !submitting && <ShortageNotice onRecharge={() => recharge()} />}
              {profileIds.length !== required && !unknownProfiles && (
                <Text variant="footnote" weight="regular" style={styles.notice}>
                  {t('purchase.profileSelectionPending')}
                </Text>
              )}
              <ReportUnlockButton
                actionLabel={quote.isFree ? t('purchase.newUsersUnlockFree') : undefined}
                price={quote.isFree || quote.isInCoins ? quote.priceCoins : quote.text}
                priceAccessibility={quote.spoken}
                discountedPriceAccessibility={quote.isFree ? quote.text : undefined}
                freePresentation={quote.isFree}
                disabled={!order}
                loading={submitting}
                analytics={{
                  name: 'reports.purchase.confirm',
                  params: { payment_method: quote.paymentMethod ?? 'none', ...productKeyParam(item, method) },
                }}
                onPress={confirm}
                buttonTestID="report-purchase-confirm"
              />
            </>
          )}
        </View>
      </BottomSheet>
      <ReportProfileSelectorSheet
        visible={isSelectorOpen}
        initialSelectedProfileIds={profileIds}
        requiredProfileCount={required}
        onConfirm={takeProfiles}
        onClose={() => choose({ isSelectorOpen: false })}
      />
    </>
  );
}

/**
 * The notices take over the shared note style, so a change there reaches them too.
 */
const styles = StyleSheet.create({
  stack: { gap: 12 },
  content: { paddingHorizontal: 20 },
  notice: { ...sheetStyles.note, textAlign: 'center' },
});
