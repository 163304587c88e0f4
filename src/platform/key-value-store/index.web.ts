import { keepInMemory } from './keep-in-memory';
import { createPrefixedStorage } from './prefixed-storage';

export { whenStorageFull } from './keep-in-memory';

export const keyValueStore = keepInMemory(createPrefixedStorage('orlavo.kv.'));
