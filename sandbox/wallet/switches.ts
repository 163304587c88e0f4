import type { BillingClientHintFailReasonCode } from '@orlavo/shared-types/billing';
import type { Sandbox } from '../domain';
import { knownPerson, newId } from '../people/people';
import { audit } from './audit';
import { nextRefusal } from './eligibility';
import { allEntries, chargeCoins, entriesOf, grantCoins, walletOf } from './ledger';

export default function walletSwitches({ store }: Sandbox) {
  const coinsOf = (phoneNumber: string) => walletOf(store, knownPerson(store, phoneNumber)).availableCoins;
  return {
    coinsOf,
    /** Gives or takes what it needs for this person to have so many coins. */
    setCoins(phoneNumber: string, coins: number) {
      const missing = coins - coinsOf(phoneNumber);
      const movement = { coins: Math.abs(missing), key: newId(), reason: 'adjustment' };
      if (missing > 0) grantCoins(store, knownPerson(store, phoneNumber), movement);
      if (missing < 0) chargeCoins(store, knownPerson(store, phoneNumber), movement);
    },
    /** Every movement of this person's coins, the oldest first. */
    ledgerOf: (phoneNumber: string) => entriesOf(store, knownPerson(store, phoneNumber)),
    /** The next check before a consultation says no, for this reason. */
    refuseNextEligibility(code: BillingClientHintFailReasonCode) {
      store.get(nextRefusal).code = code;
    },
    /** What is wrong with the ledger. Every flow ends with this look. */
    auditLedger: () => audit(allEntries(store)),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof walletSwitches> {}
}
