import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { keyValueStore } from '@/platform/key-value-store';

type MeView = 'master' | 'user';

interface MeIdentityState {
  // How an approved master prefers to use the app.
  preferredMeViewForMaster: MeView;
  setPreferredMeViewForMaster: (view: MeView) => void;
}

export const useMeIdentityStore = create<MeIdentityState>()(
  persist(
    (set) => ({
      preferredMeViewForMaster: 'master',
      setPreferredMeViewForMaster: (preferredMeViewForMaster) => set({ preferredMeViewForMaster }),
    }),
    {
      name: 'me-identity.store',
      storage: createJSONStorage(() => ({
        getItem: keyValueStore.get,
        setItem: keyValueStore.set,
        removeItem: keyValueStore.remove,
      })),
      partialize: ({ preferredMeViewForMaster }) => ({ preferredMeViewForMaster }),
    },
  ),
);
