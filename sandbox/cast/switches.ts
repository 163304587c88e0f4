import type { Sandbox } from '../domain';
import { knownPerson, personById } from '../people/people';
import { liveliness } from './lively';
import { say, type Words } from './speech';

export default function castSwitches({ store }: Sandbox) {
  return {
    /** Somebody, named by id or phone number, says this in their call or room. */
    say: (who: string, words: Words) => say(store, personById(store, who) ?? knownPerson(store, who), words),
    /** Whether seeded people also act by themselves. */
    cast({ lively }: { lively: boolean }) {
      store.get(liveliness).isLively = lively;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof castSwitches> {}
}
