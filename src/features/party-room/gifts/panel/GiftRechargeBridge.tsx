import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import type { ComponentType } from 'react';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';
import { useLiveGiftPanelStore } from '../sending/panel-store';

export type RechargeSheetType = ComponentType<{
  visible: boolean;
  currentBalance: number;
  priceCoins?: number;
  onClose: () => void;
  onRechargeSuccess: (wallet: WalletSnapshot) => void;
}>;

interface GiftRechargeBridgeProps {
  RechargeSheet?: RechargeSheetType;
  /** Of the chosen gift. */
  priceCoins?: number;
}

/** Sells coins in place of the gift sheet, which then comes back. */
export function GiftRechargeBridge({ RechargeSheet, priceCoins }: GiftRechargeBridgeProps) {
  const visible = useLiveGiftPanelStore((state) => state.isRechargeVisible);
  const closeRecharge = useLiveGiftPanelStore((state) => state.closeRecharge);
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  return (
    RechargeSheet && (
      <RechargeSheet
        visible={visible}
        currentBalance={coins ?? 0}
        priceCoins={priceCoins}
        onClose={closeRecharge}
        onRechargeSuccess={(wallet) => {
          updateBillingWalletSnapshot(wallet);
          closeRecharge();
        }}
      />
    )
  );
}
