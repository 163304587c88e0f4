/*
 * Holds the points center's facts that belong to this device and not to the server's answer, above
 * all which requests are under way. The actions and the visit reports read them as guards before a
 * request and clear them when it ends.
 */
import { create } from 'zustand';

interface Facts {
  activeTaskAssignmentsLoaded: boolean;
  // Since the app began, whoever it was and on whatever day: no button may follow this.
  hasLocallyCheckedIn: boolean;
  /**
   * A key is present only while its report runs. Removing it is what lets the same source be
   * reported again.
   */
  inFlightTaskCompletionKeys: Record<string, true>;
  isSigningIn: boolean;
}

interface PointsCenterState extends Facts {
  markTasksLoaded(): void;
  markCheckedIn(): void;
  setSigningIn(isSigningIn: boolean): void;
  setTaskCompletionInFlight(key: string, inFlight: boolean): void;
  markTaskCompletionKeyDone(key: string): void;
  reset(): void;
}

const INITIAL: Facts = {
  activeTaskAssignmentsLoaded: false,
  hasLocallyCheckedIn: false,
  inFlightTaskCompletionKeys: {},
  isSigningIn: false,
};

export const usePointsCenterStore = create<PointsCenterState>()((set, get) => {
  // Sets nothing when all values are already the same, so a repeated call wakes no subscriber.
  function change(facts: Partial<Facts>) {
    if (Object.entries(facts).some(([name, value]) => get()[name as keyof Facts] !== value)) set(facts);
  }

  return {
    ...INITIAL,
    markTasksLoaded: () => change({ activeTaskAssignmentsLoaded: true }),
    markCheckedIn: () => change({ hasLocallyCheckedIn: true }),
    setSigningIn: (isSigningIn) => change({ isSigningIn }),
    setTaskCompletionInFlight(key, inFlight) {
      // Splits the key from the rest without touching the old record. Removing a from {a, b}
      // stores a new {b}.
      const { [key]: isInFlight = false, ...others } = get().inFlightTaskCompletionKeys;
      if (isInFlight === inFlight) return;
      set({ inFlightTaskCompletionKeys: inFlight ? { ...others, [key]: true } : others });
    },
    markTaskCompletionKeyDone: (key) => get().setTaskCompletionInFlight(key, false),
    reset: () => change(INITIAL),
  };
});

export const resetPointsCenterStore = (): void => usePointsCenterStore.getState().reset();
