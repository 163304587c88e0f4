import { createJSONStorage } from 'zustand/middleware';
import { keyValueStore } from '@/platform/key-value-store';

/** Where a store's `persist` keeps its state on the device. */
export const deviceStorage = createJSONStorage<unknown>(() => ({
  getItem: keyValueStore.get,
  setItem: keyValueStore.set,
  removeItem: keyValueStore.remove,
}));
