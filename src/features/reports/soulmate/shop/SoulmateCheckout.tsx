/*
 * Connects the portrait sale to two sheets, the purchase and the coin recharge. `sale.sheet` names
 * the open one, so at most one is visible, and asking for a recharge swaps the first for the
 * second. Closing the recharge or paying in it leads back to the purchase.
 */
import type { SoulmateTargetGender } from '@orlavo/shared-types/soulmate';
import {
  isRechargeRecoveryFailureReason,
  RechargePackageSheet,
} from '@/features/billing/public/recharge-sheet';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';
import { getPriceCoins } from '../../catalog/report-offer';
import { useReportBenefitAvailability } from '../../catalog/use-report-benefit-availability';
import { ReportPurchaseSheet } from '../../checkout/ReportPurchaseSheet';
import type { PortraitSale } from './use-portrait-sale';

export function SoulmateCheckout({ sale, gender }: { sale: PortraitSale; gender: SoulmateTargetGender }) {
  const { item, sheet, setSheet } = sale;
  // Null until the billing data is there, which keeps an unknown balance apart from a balance of
  // 0.
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins ?? null);
  const selectProfile = useUserProfileStore((state) => state.selectProfile);
  const { availability } = useReportBenefitAvailability();
  // Looks at the current sheet first, so a late call can't reopen a checkout that was closed
  // meanwhile.
  const backToCheckout = () => setSheet((open) => (open === 'recharge' ? 'checkout' : open));
  return (
    <>
      {item && (
        <ReportPurchaseSheet
          item={item}
          visible={sheet === 'checkout'}
          availableCoins={coins}
          benefitAvailability={availability}
          statusMessage={sale.statusMessage}
          submitting={sale.isSubmitting}
          isPaid={sale.isPaid}
          onClose={() => setSheet(null)}
          onConfirm={(order) => sale.confirm(order, gender)}
          onProfileChange={selectProfile}
          onRequestRecharge={() => setSheet('recharge')}
        />
      )}
      <RechargePackageSheet
        visible={sheet === 'recharge'}
        analyticsContext="soulmate.purchase.recharge"
        priceCoins={item && getPriceCoins(item)}
        currentBalance={coins}
        onClose={backToCheckout}
        onPaymentSuccess={({ wallet }) => {
          // The new balance is stored before the checkout returns, so the purchase sheet shows the
          // coins just bought.
          updateBillingWalletSnapshot(wallet);
          backToCheckout();
        }}
        onPaymentFailure={({ reason }) => {
          // For a recoverable reason the recharge sheet stays open; any other closes the sheets
          // altogether.
          if (!isRechargeRecoveryFailureReason(reason)) setSheet(null);
        }}
      />
    </>
  );
}
