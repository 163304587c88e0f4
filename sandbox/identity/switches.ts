import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { identityOf } from './identities';
import { reviewer } from './reviewer';

export default function identitySwitches({ store }: Sandbox) {
  return {
    /** From now on identity checks and masters' applications are refused for this reason; with null, approved again. */
    refuseDocuments(reason: string | null) {
      store.get(reviewer).rejectionReason = reason;
    },
    identityOf: (phoneNumber: string) => identityOf(store, knownPerson(store, phoneNumber).id),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof identitySwitches> {}
}
