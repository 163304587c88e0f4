import * as SecureStore from 'expo-secure-store';
import { keepInMemory } from '../key-value-store/keep-in-memory';

// Read after the first unlocking, also while the phone is locked again, and never moved to another one.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

// A key store that has lost a key fails at every read until something new is written under that name, and may fail
// once without a reason. Whoever got the failure would never write, and its owner could never sign in again.
function read(key: string): string | null {
  for (const isLastTry of [false, true]) {
    try {
      return SecureStore.getItem(key, OPTIONS);
    } catch (error) {
      if (isLastTry) console.warn(`[secure-store] ${key} can't be read any more`, error);
    }
  }
  return null;
}

// Reading and writing complete at once; a deletion may complete later.
export const secureStore = keepInMemory({
  get: read,
  set: (key: string, value: string): void => SecureStore.setItem(key, value, OPTIONS),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, OPTIONS),
  // Tells when another window may have changed it. A phone has one window.
  subscribe: (_listener: () => void): void => {},
});
