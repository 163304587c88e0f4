/*
 * Connects a recharge sheet passed in by the caller to the gift panel's store and the billing
 * store. Without a sheet it renders nothing.
 */
import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import type { ComponentType } from 'react';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';
import { useLiveGiftPanelStore } from '../sending/panel-store';

export type RechargeSheetType = ComponentType<{
  visible: boolean;
  currentBalance: number;
  onClose: () => void;
  onRechargeSuccess: (wallet: WalletSnapshot) => void;
}>;

/** Sells coins in place of the gift sheet, which then comes back. */
export function GiftRechargeBridge({ RechargeSheet }: { RechargeSheet?: RechargeSheetType }) {
  const visible = useLiveGiftPanelStore((state) => state.isRechargeVisible);
  const closeRecharge = useLiveGiftPanelStore((state) => state.closeRecharge);
  // Undefined until the billing data is there. The sheet then gets 0.
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  return (
    RechargeSheet && (
      <RechargeSheet
        visible={visible}
        currentBalance={coins ?? 0}
        onClose={closeRecharge}
        onRechargeSuccess={(wallet) => {
          // The new balance is stored before the sheet closes, so what shows next can already read
          // it.
          updateBillingWalletSnapshot(wallet);
          closeRecharge();
        }}
      />
    )
  );
}
