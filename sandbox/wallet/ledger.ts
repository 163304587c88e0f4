import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { type Balance, type Entry, totalOf } from './entry';
import { OPENING_ENTRIES } from './seed';

type Owner = Pick<Person, 'id'>;

interface Movement extends Pick<Entry, 'key' | 'reason'> {
  coins: number;
}

interface Shortage {
  availableCoins: number;
  shortageCoins: number;
}

/** Every coin that has moved, the oldest first. A wallet is what its entries add up to. */
const ledger = shelf(() => [...OPENING_ENTRIES]);

export const allEntries = (store: Store): readonly Entry[] => store.get(ledger);
export const entriesOf = (store: Store, { id }: Owner) =>
  allEntries(store).filter(({ personId }) => personId === id);

export function walletOf(store: Store, owner: Owner): WalletSnapshot {
  const { permanent, daily } = totalOf(entriesOf(store, owner));
  return {
    availableCoins: permanent + daily,
    balancePermanent: permanent,
    balanceDaily: daily,
    nextGrantAt: null,
  };
}

function record(store: Store, { id }: Owner, fields: Omit<Entry, 'personId' | 'at'>): Entry {
  const entry = { ...fields, personId: id, at: store.clock.iso() };
  store.get(ledger).push(entry);
  return entry;
}

export function grantCoins(
  store: Store,
  owner: Owner,
  { coins, ...about }: Movement,
  to: keyof Balance = 'permanent',
) {
  return record(store, owner, { ...about, kind: 'grant', permanent: 0, daily: 0, [to]: coins });
}

const refuseShortage = (shortage: Shortage) =>
  new Refusal(409, 'INSUFFICIENT_COINS', 'Not enough coins.', { ...shortage });

/**
 * The coins of the day go first. With too few, it throws what `refuse` makes. A repeated key is for the caller
 * to answer with its first result: charged again, it fails the audit.
 */
export function chargeCoins(
  store: Store,
  owner: Owner,
  { coins, ...about }: Movement,
  refuse = refuseShortage,
) {
  const { availableCoins, balanceDaily } = walletOf(store, owner);
  if (availableCoins < coins) throw refuse({ availableCoins, shortageCoins: coins - availableCoins });
  const daily = Math.min(balanceDaily, coins);
  return record(store, owner, { ...about, kind: 'charge', permanent: daily - coins, daily: 0 - daily });
}

/** Gives back what was charged under a key, to the balances it came from: all that is left, or so many coins. */
export function refundCoins(store: Store, owner: Owner, key: string, coins?: number) {
  const earlier = entriesOf(store, owner).filter((entry) => entry.key === key && entry.kind !== 'grant');
  const [charge] = earlier;
  if (!charge) throw new Error(`Nothing was charged under ${key}`);
  const left = totalOf(earlier);
  const wanted = coins ?? 0 - left.permanent - left.daily;
  const permanent = Math.min(wanted, 0 - left.permanent);
  return record(store, owner, {
    key,
    reason: charge.reason,
    kind: 'refund',
    permanent,
    daily: wanted - permanent,
  });
}
