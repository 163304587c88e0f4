import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { addToBackpack, itemsIn } from './backpack';

export default function backpackSwitches({ store }: Sandbox) {
  return {
    /** As if a game had given it to them. */
    addToBackpack: (phoneNumber: string, giftId: string, quantity = 1) =>
      addToBackpack(store, knownPerson(store, phoneNumber), giftId, quantity),
    /** How many of each gift they have. */
    backpackOf: (phoneNumber: string) =>
      Object.fromEntries(
        itemsIn(store, knownPerson(store, phoneNumber)).map(({ gift, quantity }) => [gift.giftId, quantity]),
      ),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof backpackSwitches> {}
}
