import * as SecureStore from 'expo-secure-store';
import { keepInMemory } from '../key-value-store/keep-in-memory';

// Read after the first unlocking, also while the phone is locked again, and never moved to another one.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

// Reading and writing complete at once; a deletion may complete later.
export const secureStore = keepInMemory({
  get: (key: string): string | null => SecureStore.getItem(key, OPTIONS),
  set: (key: string, value: string): void => SecureStore.setItem(key, value, OPTIONS),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, OPTIONS),
  // Tells when another window may have changed it. A phone has one window.
  subscribe: (_listener: () => void): void => {},
});
