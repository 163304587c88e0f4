import { type Store, shelf } from './store';

/** Something that happens in one domain, and that others want to know of. Declare it once, in the domain that emits it. */
export function topic<Event>() {
  const listeners = shelf(() => new Set<(event: Event) => void>());
  return {
    /** Gives back its own end. */
    on(store: Store, listener: (event: Event) => void): () => void {
      store.get(listeners).add(listener);
      return () => void store.get(listeners).delete(listener);
    },
    emit(store: Store, event: Event) {
      for (const listener of [...store.get(listeners)]) listener(event);
    },
  };
}
