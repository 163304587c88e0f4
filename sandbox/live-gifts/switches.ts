/*
 * Offers a switch that lets a known person send a gift in their live room by the same steps as an
 * app. It grants the price, places the order and then calls `sendGift` as that person. The order
 * must come before the call, because the offer is refused when no ready order matches it.
 */
import type { LiveGiftQuantity } from '@orlavo/shared-types/live-gift';
import { actAs } from '../cast/actor';
import type { Sandbox } from '../domain';
import { roomWith } from '../live-hub/room';
import { knownPerson, newId } from '../people/people';
import { forbidden } from '../relay/refusal';
import { grantCoins } from '../wallet/ledger';
import { liveGiftsIn } from './catalog';
import { orderRoomGift } from './room-orders';

export default function liveGiftSwitches({ store }: Sandbox) {
  return {
    /** Somebody without a window gives a gift in the live room that they are in, and gets the coins for it. */
    giveInLive(phoneNumber: string, giftId: string, quantity: LiveGiftQuantity = 1) {
      const person = knownPerson(store, phoneNumber);
      const room = roomWith(store, person.id);
      if (!room) throw forbidden('They are in no live room');
      const { roomId, sessionId } = room.record;
      // An unknown gift counts as 0 coins here, and `orderRoomGift` then refuses it.
      const tencentUnitCoins = liveGiftsIn().find((gift) => gift.giftId === giftId)?.priceCoins ?? 0;
      const idempotencyKey = newId();
      // Two gifts of 50 coins bring a grant of 100, which the order takes away again, so the
      // balance ends where it began.
      grantCoins(store, person, {
        key: `for:${idempotencyKey}`,
        reason: 'adjustment',
        coins: tencentUnitCoins * quantity,
      });
      // One id serves as both, which fits the catalogue's gifts for every room: their own id is
      // also the SDK's.
      const gift = { giftId, tencentGiftId: giftId, tencentUnitCoins, quantity };
      orderRoomGift(store, person, roomId, { ...gift, sessionId, idempotencyKey });
      actAs(store, person).call('sendGift', { liveID: room.info.liveID, giftID: giftId, count: quantity });
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof liveGiftSwitches> {}
}
