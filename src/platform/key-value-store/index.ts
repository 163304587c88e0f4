import { createMMKV } from 'react-native-mmkv';

const storage = createMMKV({ id: 'orlavo' });

export const keyValueStore = {
  get: (key: string): string | null => storage.getString(key) ?? null,
  set: (key: string, value: string): void => storage.set(key, value),
  remove: (key: string): void => {
    storage.remove(key);
  },
};
