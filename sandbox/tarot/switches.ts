import type {
  TarotCreditPack,
  TarotPackOrderStatus,
  TarotQuotaEnforcementMode,
} from '@orlavo/shared-types/tarot';
import type { Sandbox } from '../domain';
import { knownPerson, newId } from '../people/people';
import { commitReading, quotaOf, reserveReading } from './credits';
import { shop } from './shop';

export default function tarotSwitches({ store }: Sandbox) {
  function changePack(packCode: string, change: Partial<TarotCreditPack>) {
    const now = store.get(shop);
    now.packs = now.packs.map((pack) =>
      pack.packCode === packCode ? { ...pack, ...change, packVersion: pack.packVersion + 1 } : pack,
    );
  }
  return {
    /** Gives a pack another price, and with it a new version: `repriceTarotPack('tarot-10', 300)`. */
    repriceTarotPack: (packCode: string, coinAmount: number) => changePack(packCode, { coinAmount }),
    /** From now on the readings of this pack last so many days from their purchase. */
    limitTarotPack: (packCode: string, expiresInDays: number) =>
      changePack(packCode, { validityType: 'expiring', expiresInDays }),
    /** Takes every pack off sale. */
    withdrawTarotPacks() {
      store.get(shop).packs = [];
    },
    /** The next order is answered with this status: it takes no coins and brings no readings. */
    failNextTarotOrder(status: Extract<TarotPackOrderStatus, 'failed' | 'compensated' | 'refunded'>) {
      store.get(shop).nextStatus = status;
    },
    /** Under "allowlist" only the quota of these people is enforced. */
    enforceTarotQuota(enforcementMode: TarotQuotaEnforcementMode, phoneNumbers: string[] = []) {
      const enforcedIds = phoneNumbers.map((phoneNumber) => knownPerson(store, phoneNumber).id);
      Object.assign(store.get(shop), { enforcementMode, enforcedIds });
    },
    spendTarotReadings(phoneNumber: string) {
      const { id } = knownPerson(store, phoneNumber);
      for (let left = quotaOf(store, id).totalAvailable; left > 0; left--)
        commitReading(store, id, reserveReading(store, id, newId()).operationId);
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof tarotSwitches> {}
}
