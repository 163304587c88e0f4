import type { StoreApi } from 'zustand';
import type { StoredRecord } from './stored-record';

/**
 * Backs the record's fields of a store. They are read at once, and again for another user or after another
 * window's change; a change here writes only the fields that it touched. Gives back the reading, for whoever
 * can't wait to be told.
 */
export function keepStored<Fields extends object, State extends Fields>(
  store: StoreApi<State>,
  record: StoredRecord<Fields>,
): () => void {
  let names: (keyof Fields)[] = [];
  // The store's fields as the record last had them.
  let known: Fields = store.getState();
  let hasUnstoredChanges = false;

  const pick = (from: Fields, isPicked: (name: keyof Fields) => boolean) =>
    Object.fromEntries(names.filter(isPicked).map((name) => [name, from[name]]));

  function follow() {
    const stored = record.get();
    const state: Fields = store.getState();
    names = Object.keys(stored) as (keyof Fields)[];
    const news = pick(stored, (name) => JSON.stringify(stored[name]) !== JSON.stringify(state[name]));
    known = { ...state, ...news };
    if (Object.keys(news).length > 0) store.setState({ ...store.getState(), ...news });
  }

  follow();
  record.subscribe(follow);
  store.subscribe(() => {
    const state: Fields = store.getState();
    const changes = pick(state, (name) => state[name] !== known[name]);
    if (Object.keys(changes).length === 0) return;
    try {
      record.update((stored) => ({ ...stored, ...changes }));
      known = state;
      hasUnstoredChanges = false;
    } catch (error) {
      hasUnstoredChanges = true;
      // The store goes on in memory, and its next change tries again.
      console.warn('[store] A change could not be stored', error);
    }
  });
  return () => {
    // A change that couldn't be stored would be read away.
    if (!hasUnstoredChanges) follow();
  };
}
