/*
 * Measures how long the app is in the foreground during a visit and sends that in whole seconds.
 * `countedUntil` is the time up to which seconds have been reported, or null in the background.
 * The interval, a change of activity and the end of the visit all go through `report`, which moves
 * it on.
 */
import type { Clock } from '@/core/time/clock';
import type { AuthGeneration } from '../auth/create-auth-generations';

export interface Activity {
  isActive(): boolean;
  subscribe(listener: () => void): () => void;
}

interface VisitSetup {
  clock: Clock;
  activity: Activity;
  captureSignIn(): AuthGeneration;
  send(kind: 'live_enter' | 'live_duration', seconds?: number): void;
}

const REPORT_EVERY_MS = 60_000;
const MAX_SECONDS = 300;

/** Each call reports one visit to a live room, with its time in the foreground. It gives back the visit's end. */
export const createLiveVisits =
  ({ clock, activity, captureSignIn, send }: VisitSetup) =>
  (): (() => void) => {
    const signIn = captureSignIn();
    let countedUntil = activity.isActive() ? clock.now() : null;

    function report() {
      if (countedUntil === null) return;
      const seconds = Math.floor((clock.now() - countedUntil) / 1000);
      // Moves by whole seconds, so a rest is carried over: of 61.7 s, 61 are sent and 0.7 count
      // next time. A clock that was set back gives a negative number, which sends nothing and
      // moves the mark back too.
      countedUntil += seconds * 1000;
      if (!signIn.isCurrent()) return;
      for (let left = seconds; left > 0; left -= MAX_SECONDS) {
        send('live_duration', Math.min(left, MAX_SECONDS));
      }
    }

    send('live_enter');
    const stopReporting = clock.every(REPORT_EVERY_MS, report);
    const unsubscribe = activity.subscribe(() => {
      // Must come before the mark is replaced, or the time since the last report would be lost on
      // leaving.
      report();
      countedUntil = activity.isActive() ? clock.now() : null;
    });
    return () => {
      stopReporting();
      unsubscribe();
      report();
    };
  };
