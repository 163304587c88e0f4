/*
 * Opens the coin sheet with the balance from the billing store and writes the new wallet back
 * after a purchase.
 */
import { GiftRechargeSheet } from '@/features/billing/public/recharge-sheet';
import { ToastsOverModal } from '@/features/live-kit/public/toasts';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';

interface RoomRechargeProps {
  visible: boolean;
  onClose: () => void;
}

/** Sells coins over a live room. */
export function RoomRecharge({ visible, onClose }: RoomRechargeProps) {
  // Undefined until the billing data has been loaded.
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  return (
    <GiftRechargeSheet
      visible={visible}
      currentBalance={coins}
      overlay={<ToastsOverModal active={visible} />}
      onClose={onClose}
      onRechargeSuccess={(wallet) => {
        // Stored before closing, so the new balance is there once the sheet is gone.
        updateBillingWalletSnapshot(wallet);
        onClose();
      }}
    />
  );
}
