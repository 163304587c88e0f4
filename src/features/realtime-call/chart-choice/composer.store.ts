/*
 * Holds the mode and the profile ids chosen for a call in a store of its own, so that separate
 * screens can read and write them. Only ids are kept, and useChartChoice looks up the profiles.
 */
import { create } from 'zustand';
import type { ContextMode } from '@/features/message-context/public/context';

/**
 * Pair and single choices are separate fields, so switching the mode loses neither.
 */
interface ChartChoice {
  selectedChatProfileMode: ContextMode | null;
  selectedPairProfileIds: readonly string[];
  selectedSingleProfileId: string | null;
}

interface ComposerState extends ChartChoice {
  setSelectedChatProfileMode(mode: ContextMode | null): void;
  setSelectedPairProfileIds(ids: readonly string[]): void;
  setSelectedSingleProfileId(id: string | null): void;
  reset(): void;
}

/**
 * Serves as both the first state and the reset state. The empty list is shared between them, which
 * is why the ids are readonly.
 */
const NO_CHOICE: ChartChoice = {
  selectedChatProfileMode: null,
  selectedPairProfileIds: [],
  selectedSingleProfileId: null,
};

/** Carries the customer's choice of a chart between the call room and the profile selectors. */
export const useRealtimeCallComposerStore = create<ComposerState>((set) => ({
  ...NO_CHOICE,
  setSelectedChatProfileMode: (selectedChatProfileMode) => set({ selectedChatProfileMode }),
  setSelectedPairProfileIds: (selectedPairProfileIds) => set({ selectedPairProfileIds }),
  setSelectedSingleProfileId: (selectedSingleProfileId) => set({ selectedSingleProfileId }),
  // zustand merges this into the state, so the setters survive a reset.
  reset: () => set(NO_CHOICE),
}));

export const resetRealtimeCallComposerState = (): void => useRealtimeCallComposerStore.getState().reset();
