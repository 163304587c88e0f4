import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import { isRechargeRecoveryFailureReason } from '../purchase/purchase-errors';
import { RechargePackageSheet, type RechargePackageSheetProps } from './RechargePackageSheet';
import type { RechargeFailure } from './report-recharge';

interface GiftRechargeSheetProps
  extends Pick<RechargePackageSheetProps, 'visible' | 'onClose' | 'currentBalance' | 'priceCoins' | 'note'> {
  onRechargeSuccess: (wallet: WalletSnapshot) => void;
  onRechargeFailure?: (failure: RechargeFailure) => void;
}

/** The recharge sheet of the gift and game panels. It closes after a failure, unless the coins may still come. */
export const GiftRechargeSheet = ({
  onRechargeSuccess,
  onRechargeFailure,
  ...props
}: GiftRechargeSheetProps) => (
  <RechargePackageSheet
    {...props}
    onDark
    onPaymentSuccess={({ wallet }) => onRechargeSuccess(wallet)}
    onPaymentFailure={(failure) => {
      onRechargeFailure?.(failure);
      if (!isRechargeRecoveryFailureReason(failure.reason)) props.onClose();
    }}
  />
);
