import { useState } from 'react';
import { useBillingStore } from '@/store/billing.store';

/** What was missing of the price when the sheet opened: the balance may change under it. Null where nothing is known. */
export function useMissingCoins(isOpen: boolean, priceCoins: number | null | undefined): number | null {
  const balance = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  const [opening, setOpening] = useState<{ isOpen: boolean; missing: number | null }>({
    isOpen: false,
    missing: null,
  });
  if (isOpen !== opening.isOpen) {
    const isKnown = priceCoins != null && balance !== undefined && balance < priceCoins;
    const missing = isKnown ? priceCoins - balance : null;
    setOpening({ isOpen, missing: isOpen ? missing : opening.missing });
  }
  return opening.missing;
}
