import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { say, type Words } from './speech';

/** When whoever speaks in a channel will have ended. */
const takenUntil = shelf(() => new Map<string, number>());

/** Says it, unless somebody of the cast is speaking there already. */
export function sayIfQuiet(store: Store, channel: string, person: Person, words: Words) {
  const now = store.clock.now();
  if ((store.get(takenUntil).get(channel) ?? 0) > now) return;
  const { lengthMs } = say(store, person, words);
  store.get(takenUntil).set(channel, now + lengthMs);
}

/** Says it as soon as it is quiet. */
export function sayNext(store: Store, channel: string, person: Person, words: Words) {
  const waitMs = (store.get(takenUntil).get(channel) ?? 0) - store.clock.now();
  if (waitMs <= 0) return sayIfQuiet(store, channel, person, words);
  store.clock.after(waitMs, () => sayNext(store, channel, person, words));
}
