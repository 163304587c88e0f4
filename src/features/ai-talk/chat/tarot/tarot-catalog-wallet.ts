import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import { shallow } from 'zustand/shallow';

/** The catalog with the user's new balance. It stays the same object when the balance does. */
export const replaceTarotCatalogWallet = <Catalog extends { walletSnapshot: WalletSnapshot }>(
  catalog: Catalog | undefined,
  walletSnapshot: WalletSnapshot,
): Catalog | undefined =>
  catalog && !shallow(catalog.walletSnapshot, walletSnapshot) ? { ...catalog, walletSnapshot } : catalog;
