/*
 * Keeps two balances for each person id, permanent coins and coins of the day, on a shelf of the
 * store. Reading adds them up, adding raises the permanent one, and spending drains the daily one
 * first.
 */
import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import { type Store, shelf } from '../store';
import type { Person } from './people';
import { LIN } from './seed';

interface Balances {
  permanent: number;
  daily: number;
}

/** Everybody's coins. Who isn't listed has none. */
export const balances = shelf(() => new Map<string, Balances>([[LIN.id, { permanent: 2600, daily: 80 }]]));

export function walletOf(store: Store, { id }: Person): WalletSnapshot {
  // Somebody without an entry reads as zero, and reading doesn't create one.
  const { permanent, daily } = store.get(balances).get(id) ?? { permanent: 0, daily: 0 };
  return {
    availableCoins: permanent + daily,
    balancePermanent: permanent,
    balanceDaily: daily,
    nextGrantAt: null,
  };
}

export function addCoins(store: Store, { id }: Person, coins: number) {
  const { permanent, daily } = store.get(balances).get(id) ?? { permanent: 0, daily: 0 };
  store.get(balances).set(id, { permanent: permanent + coins, daily });
}

/** The coins of the day go first. The caller has seen that there are enough. */
export function spendCoins(store: Store, { id }: Person, coins: number) {
  const { permanent, daily } = store.get(balances).get(id) ?? { permanent: 0, daily: 0 };
  // Lin has 2600 and 80: spending 100 takes 80 from the day and 20 from the rest, which leaves
  // 2580 and 0.
  const fromDaily = Math.min(daily, coins);
  store.get(balances).set(id, { permanent: permanent - (coins - fromDaily), daily: daily - fromDaily });
}
