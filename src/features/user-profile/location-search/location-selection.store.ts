import type { LocationSearchItem } from '@orlavo/shared-types/profile';
import { create } from 'zustand';

// A found place, or the text for one that the search doesn't know or can't look up now.
export type ChosenPlace = LocationSearchItem | string;

interface LocationSelectionState {
  pendingSelection: { requestId: string; location: ChosenPlace } | null;
  setSelection: (requestId: string, location: ChosenPlace) => void;
  // Gives a place out once, and only to the field that asked for it.
  consumeSelection: (requestId: string) => ChosenPlace | null;
  clearSelection: () => void;
}

// Hands the place chosen on "/location-search" back to the field that opened it with its `requestId`.
export const useLocationSelectionStore = create<LocationSelectionState>((set, get) => ({
  pendingSelection: null,
  setSelection: (requestId, location) => set({ pendingSelection: { requestId, location } }),
  consumeSelection: (requestId) => {
    const { pendingSelection } = get();
    if (pendingSelection?.requestId !== requestId) return null;
    set({ pendingSelection: null });
    return pendingSelection.location;
  },
  clearSelection: () => set({ pendingSelection: null }),
}));
