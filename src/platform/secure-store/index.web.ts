import { keepInMemory } from '../key-value-store/keep-in-memory';
import { createPrefixedStorage } from '../key-value-store/prefixed-storage';

// A browser has no credential store of its own. Local storage serves development only.
const storage = keepInMemory(createPrefixedStorage('orlavo.secure.'));

export const secureStore = {
  get: storage.get,
  set: storage.set,
  remove: async (key: string): Promise<void> => storage.remove(key),
  // Tells when another window may have changed it. A page that was frozen in the history has heard nothing.
  subscribe(listener: () => void): void {
    storage.subscribe(listener);
    globalThis.addEventListener?.('pageshow', ({ persisted }) => persisted && listener());
  },
};
