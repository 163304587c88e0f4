import { GiftRechargeSheet } from '@/features/billing/public/recharge-sheet';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';
import { useLiveGiftPanelStore } from '../sending/panel-store';

/** Sells coins in place of the gift sheet, which then comes back. The price is that of the chosen gift. */
export function GiftRechargeBridge({ priceCoins }: { priceCoins?: number }) {
  const visible = useLiveGiftPanelStore((state) => state.isRechargeVisible);
  const closeRecharge = useLiveGiftPanelStore((state) => state.closeRecharge);
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  return (
    <GiftRechargeSheet
      visible={visible}
      currentBalance={coins ?? 0}
      priceCoins={priceCoins}
      onClose={closeRecharge}
      onRechargeSuccess={(wallet) => {
        updateBillingWalletSnapshot(wallet);
        closeRecharge();
      }}
    />
  );
}
