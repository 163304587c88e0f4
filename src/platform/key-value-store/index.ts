import { createMMKV } from 'react-native-mmkv';
import { keepInMemory } from './keep-in-memory';

export { NotStoredError, onNotStored, whenStorageFull } from './keep-in-memory';

const storage = createMMKV({ id: 'orlavo' });

export const keyValueStore = keepInMemory({
  get: (key: string): string | null => storage.getString(key) ?? null,
  set: (key: string, value: string): void => storage.set(key, value),
  remove: (key: string): void => {
    storage.remove(key);
  },
  keys: (): string[] => storage.getAllKeys(),
  // Names each key that another window has changed. A phone has one window.
  subscribe:
    (_listener: (key: string) => void): (() => void) =>
    () => {},
});
