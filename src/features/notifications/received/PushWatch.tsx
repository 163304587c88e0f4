/*
 * Keeps the push subscriptions alive for one user and runs the tap that waits. Taps reach it
 * through the waiting store, filled by startPushRun, and go to runPendingOpen one at a time.
 */
import { useEffect } from 'react';
import { isAppActive, useAppActive } from '@/core/foreground';
import { SystemTray } from '@/platform/push/SystemTray';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { OpeningLayer } from '../opens/OpeningLayer';
import { runPendingOpen } from '../opens/run-pending-open';
import { useIsNavigationReady } from '../opens/use-is-navigation-ready';
import { INITIAL_UNREAD, useWaitingOpenStore } from '../opens/waiting-open.store';
import { startPushRun } from './start-push-run';

export function PushWatch({ userId }: { userId: string }) {
  const isNavigationReady = useIsNavigationReady();
  const isActive = useAppActive();
  const { isRunning, run } = useAsyncSingleFlight(runPendingOpen);
  // The offer to read what is unread is the home's.
  const tapped = useWaitingOpenStore(({ pending }) =>
    pending?.userId === userId && !pending.identity.startsWith(INITIAL_UNREAD) ? pending : null,
  );

  // The returned function is the effect's cleanup, so the old user's run ends before the next one
  // starts.
  useEffect(() => startPushRun(userId), [userId]);

  useEffect(() => {
    // isActive dates from the render, so isAppActive asks again at this moment. A tap that comes
    // during a run stays in the store, and the change of isRunning brings the effect back for it.
    if (tapped && isNavigationReady && isActive && isAppActive() && !isRunning) void run(tapped);
  }, [tapped, isNavigationReady, isActive, isRunning, run]);

  return (
    <>
      <SystemTray />
      <OpeningLayer />
    </>
  );
}
