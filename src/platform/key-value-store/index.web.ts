/*
 * Keeps values in prefixed local storage, and in memory what that refuses.
 */
import { keepInMemory } from './keep-in-memory';
import { createPrefixedStorage } from './prefixed-storage';

export { NotStoredError, onNotStored, whenStorageFull } from './keep-in-memory';

export const keyValueStore = keepInMemory(createPrefixedStorage('orlavo.kv.'));
