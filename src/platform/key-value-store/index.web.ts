import { createPrefixedStorage } from './prefixed-storage';

export const keyValueStore = createPrefixedStorage('orlavo.kv.');
