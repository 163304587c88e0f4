/*
 * Holds at most one pending move between screens and emits its event when the destination gains
 * focus before the deadline. A move is begun first, then settled by the focus of a screen. A blur
 * clears the current screen but leaves the move alone, since the old screen may blur before the
 * new one gains focus.
 */
import { type BehaviorPoint, sendBehaviorEvent } from './behavior-points';

export interface BehaviorMove {
  source: string;
  destination: string;
  // Screens that may show on the way without ending the move.
  via?: readonly string[];
  event: BehaviorPoint;
}

interface BehaviorNavigationSetup {
  emit(point: BehaviorPoint): void;
  now?: () => number;
  ttlMs?: number;
}

export type BehaviorNavigation = ReturnType<typeof createBehaviorNavigation>;

// Counts a move to a screen only once that screen is really reached, and soon enough.
export function createBehaviorNavigation({ emit, now = Date.now, ttlMs = 30_000 }: BehaviorNavigationSetup) {
  let current: string | null = null;
  let pending: (BehaviorMove & { expiresAt: number }) | null = null;
  let hasReportedColdHome = false;

  function begin(move: BehaviorMove): () => void {
    // An earlier move is dropped even when the new one is refused on the next line.
    pending = null;
    if (current !== move.source || move.source === move.destination) return () => {};
    const begun = { ...move, expiresAt: now() + ttlMs };
    pending = begun;
    // The identity check keeps a late cancel from dropping a move that began after this one.
    return () => {
      if (pending === begun) pending = null;
    };
  }

  // Answers whether the screen is newly on show.
  function focus(screen: string): boolean {
    if (screen === current) return false;
    current = screen;
    if (!pending) return true;
    const { destination, via, event, expiresAt } = pending;
    // With the default of 30,000 ms, a move begun at 0 still counts at 29,999 but not at 30,000.
    const isInTime = now() < expiresAt;
    // A screen on the way leaves the move pending with its deadline unchanged; any other screen
    // ends it.
    if (isInTime && screen !== destination && via?.includes(screen)) return true;
    pending = null;
    if (isInTime && screen === destination) emit(event);
    return true;
  }

  return {
    begin,
    focus,
    blur(screen: string): void {
      // A blur that arrives after the next screen's focus must not erase that screen.
      if (screen === current) current = null;
    },
    coldHome(): void {
      if (hasReportedColdHome) return;
      hasReportedColdHome = true;
      emit({ pointId: 'sheet1.p01' });
    },
    cancel(): void {
      pending = null;
    },
  };
}

export const behaviorNavigation = createBehaviorNavigation({
  emit: (point) => void sendBehaviorEvent(point),
});
