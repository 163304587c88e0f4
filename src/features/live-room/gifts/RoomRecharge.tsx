import { GiftRechargeSheet } from '@/features/billing/public/recharge-sheet';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';

interface RoomRechargeProps {
  visible: boolean;
  /** Of what the viewer wanted to buy. */
  priceCoins?: number;
  /** Why it has opened. */
  note?: string;
  onClose: () => void;
}

/** Sells coins over a live room. */
export function RoomRecharge({ visible, priceCoins, note, onClose }: RoomRechargeProps) {
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  return (
    <GiftRechargeSheet
      visible={visible}
      currentBalance={coins}
      priceCoins={priceCoins}
      note={note}
      onClose={onClose}
      onRechargeSuccess={(wallet) => {
        updateBillingWalletSnapshot(wallet);
        onClose();
      }}
    />
  );
}
