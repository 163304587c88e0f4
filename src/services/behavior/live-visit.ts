/*
 * Connects live visits to the system clock, the app's foreground state, the sign-in and the
 * behavior queue, and ties a visit to a component's life.
 */
import { useEffect } from 'react';
import { isAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { subscribeAppActivity } from '@/platform/app-state';
import { captureAuthGeneration } from '../auth';
import { createLiveVisits } from './create-live-visits';
import { sendUserBehaviorEvent } from './index';

export const startLiveVisit = createLiveVisits({
  clock: systemClock,
  activity: { isActive: isAppActive, subscribe: subscribeAppActivity },
  captureSignIn: captureAuthGeneration,
  send: sendUserBehaviorEvent,
});

/** For a screen: one visit for each key, and none without one. */
export function useUserBehaviorLiveVisit(visitKey: string | null | undefined): void {
  // The visit's end is the effect's cleanup, so a change of key reports the old visit's remaining
  // seconds before the new one enters.
  useEffect(() => (visitKey ? startLiveVisit() : undefined), [visitKey]);
}
