/*
 * Replays the ledger entry by entry and words a sentence for each rule that an entry breaks. An
 * entry is judged against its owner's entries up to and including itself, so the ledger has to
 * come oldest first. Nothing is thrown or changed, and a sound ledger gives an empty list.
 */
import { type Balance, type Entry, totalOf } from './entry';

/** What is wrong with a ledger, a sentence each. */
export function audit(entries: readonly Entry[]): string[] {
  return entries.flatMap((entry, index) => {
    const { personId, kind, key, reason } = entry;
    // The running balance matters, not the last one: a later grant doesn't hide an earlier
    // overdraft.
    const own = entries.slice(0, index + 1).filter((one) => one.personId === personId);
    const ofKey = own.filter((one) => one.key === key);
    // Charges are stored below zero, so -20 * -1 = 20 passes, while a grant of -5 fails.
    const sign = kind === 'charge' ? -1 : 1;
    const faults = [
      kind !== 'refund' && ofKey.filter((one) => one.kind === kind).length > 1 && 'repeats its key',
      either(entry, (coins) => !Number.isInteger(coins) || coins * sign < 0) && 'is no count of coins',
      either(totalOf(own), (coins) => coins < 0) && 'overdraws the wallet',
      kind === 'refund' &&
        either(totalOf(ofKey.filter((one) => one.kind !== 'grant')), (coins) => coins > 0) &&
        'gives back more than was charged',
    ];
    return faults.flatMap((fault) => (fault ? `The ledger's ${kind} ${key} (${reason}) ${fault}` : []));
  });
}

const either = ({ permanent, daily }: Balance, isWrong: (coins: number) => boolean) =>
  isWrong(permanent) || isWrong(daily);
