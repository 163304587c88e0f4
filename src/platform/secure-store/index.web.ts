import { createPrefixedStorage } from '../key-value-store/prefixed-storage';

// A browser has no credential store of its own. Local storage serves development only.
const storage = createPrefixedStorage('orlavo.secure.');

export const secureStore = {
  get: storage.get,
  set: storage.set,
  remove: async (key: string): Promise<void> => storage.remove(key),
};
