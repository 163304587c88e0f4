import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { type Polling, startPolling } from '@/core/time/polling';
import { useUserId } from '@/store/auth.store';

interface PollingOptions extends Omit<Polling, 'run'> {
  enabled?: boolean;
  /** What is polled, such as a room's id. Another one ends the polling and starts it over. */
  scope?: string;
}

/** Polls while the screen has focus and the app is in the foreground. Another user starts it over. */
export function usePolling(
  run: Polling['run'],
  { intervalMs, immediately, enabled = true, scope }: PollingOptions,
): void {
  const userId = useUserId();
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the user and the scope only start it over
  const poll = useCallback(() => {
    if (enabled) return startPolling({ intervalMs, immediately, run: (signal) => latest.current(signal) });
  }, [enabled, intervalMs, immediately, userId, scope]);
  useFocusEffect(poll);
}
