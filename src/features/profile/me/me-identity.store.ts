/*
 * Remembers through deviceStorage which of two views was chosen, so the choice outlives a restart.
 * It is 'master' until a stored value or the setter replaces it.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { deviceStorage } from '@/store/device-storage';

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
      storage: deviceStorage,
      // Leaves the setter out of storage; the creator supplies it anew.
      partialize: ({ preferredMeViewForMaster }) => ({ preferredMeViewForMaster }),
    },
  ),
);
