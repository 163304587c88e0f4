import type { TarotPackOrderResponse } from '@orlavo/shared-types/tarot';
import type { Sandbox } from '../domain';
import { shop } from './credits';

export default function tarotSwitches({ store }: Sandbox) {
  return {
    /** Gives a pack another price, and with it a new version: `repriceTarotPack('tarot-10', 300)`. */
    repriceTarotPack(packCode: string, coinAmount: number) {
      const now = store.get(shop);
      now.packs = now.packs.map((pack) =>
        pack.packCode === packCode ? { ...pack, coinAmount, packVersion: pack.packVersion + 1 } : pack,
      );
    },
    /** The next order is answered with this status: it takes no coins and brings no readings. */
    failNextTarotOrder(
      status: Extract<TarotPackOrderResponse['status'], 'failed' | 'compensated' | 'refunded'>,
    ) {
      store.get(shop).nextStatus = status;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof tarotSwitches> {}
}
