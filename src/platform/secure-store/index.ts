import * as SecureStore from 'expo-secure-store';

// Reading and writing complete at once; a deletion may complete later.
export const secureStore = {
  get: (key: string): string | null => SecureStore.getItem(key),
  set: (key: string, value: string): void => SecureStore.setItem(key, value),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
  // Tells when another window may have changed it. A phone has one window.
  subscribe: (_listener: () => void): void => {},
};
