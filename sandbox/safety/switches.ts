import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { block } from './blocks';

export default function safetySwitches({ store }: Sandbox) {
  return {
    /** From now on the first of the two has blocked the second. */
    blockPerson: (phoneNumber: string, otherPhoneNumber: string) =>
      block(store, knownPerson(store, phoneNumber).id, knownPerson(store, otherPhoneNumber).id),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof safetySwitches> {}
}
