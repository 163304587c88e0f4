/*
 * Holds which view an approved master prefers, 'master' until something else is set, and keeps the
 * choice in storage.
 */
import { create } from 'zustand';
import { keepStored } from '@/store/stored/keep-stored';
import { fieldsOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

type MeView = 'master' | 'user';

interface MeIdentityState {
  // How an approved master prefers to use the app.
  preferredMeViewForMaster: MeView;
  setPreferredMeViewForMaster: (view: MeView) => void;
}

export const useMeIdentityStore = create<MeIdentityState>((set) => ({
  preferredMeViewForMaster: 'master',
  setPreferredMeViewForMaster: (preferredMeViewForMaster) => set({ preferredMeViewForMaster }),
}));

// On reading, anything but 'user' becomes 'master', so a missing or unfamiliar stored value ends
// up at the default.
keepStored(
  useMeIdentityStore,
  storedRecord({
    key: 'me-identity.store',
    lifetime: 'device',
    version: 0,
    read: fieldsOf({ preferredMeViewForMaster: (view): MeView => (view === 'user' ? 'user' : 'master') }),
  }),
);
