import type { UserProfile } from '@orlavo/shared-types/profile';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { whenNetworkIsBack } from '@/core/follow-network';
import { mayPassNextTime } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { useServerDayKey } from '@/core/time/day-key';
import { useLocaleStore } from '@/store/locale.store';
import {
  FORTUNE_TRANSLATION_PENDING,
  type FortuneRequests,
  selectCurrentFortune,
  selectCurrentFortuneRequestState,
} from './fortune-cache';
import type { FortunePeriod } from './fortune-payload';
import { useHomeFortuneStore } from './home-fortune.store';

/** Every screen shares the fortunes of this mode, whichever the user has chosen. */
const MODE = 'eastern-fortune-telling';
const TRANSLATION_WAITS_MS = [1500, 3000, 6000, 12_000];
const LONGEST_WAIT_MS = 30_000;

/**
 * A profile's current fortune. While the screen has focus, it is asked for whenever it is missing: on a new day,
 * after the profile was saved, and again and again while its translation is pending. After a failure, it is asked
 * for when the network is back, on the next focus, or by `retry`, and like every query once at once.
 */
export function useFortune(period: FortunePeriod, profile: UserProfile | null | undefined) {
  const locale = useLocaleStore((state) => state.locale);
  const dayKey = useServerDayKey();
  const payload = useHomeFortuneStore(
    (state) => selectCurrentFortune(state, MODE, period, profile?.id, locale)?.payload,
  );
  const requestIn = (state: FortuneRequests) =>
    selectCurrentFortuneRequestState(state, MODE, period, profile?.id, locale);
  const errorMessage = useHomeFortuneStore((state) => requestIn(state).errorMessage);
  const cause = useHomeFortuneStore((state) => requestIn(state).cause);
  const retry = useCallback(
    () => useHomeFortuneStore.getState().ensureFortune(MODE, period, profile, locale),
    [period, profile, locale],
  );

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new day starts it over
    useCallback(() => {
      if (!profile) return;
      let waits = 0;
      let isRepeated = false;
      let cancelWait: (() => void) | undefined;
      function askLater() {
        const waitMs = TRANSLATION_WAITS_MS[waits++] ?? LONGEST_WAIT_MS;
        return systemClock.at(systemClock.now() + waitMs, () => {
          cancelWait = undefined;
          void retry();
        });
      }
      const leave = useHomeFortuneStore.subscribe((state) => {
        const request = selectCurrentFortuneRequestState(state, MODE, period, profile.id, locale);
        if (request.errorMessage === FORTUNE_TRANSLATION_PENDING) cancelWait ??= askLater();
        else if (!isRepeated && request.cause instanceof Error && mayPassNextTime(request.cause)) {
          isRepeated = true;
          void retry();
        }
        // A cleared cache is asked for again only once the screen has drawn the profile as it is now.
        else if (!request.isLoading && !request.errorMessage) cancelWait ??= systemClock.at(0, askNow);
      });
      function askNow() {
        cancelWait = undefined;
        void retry();
      }
      askNow();
      const leaveNetwork = whenNetworkIsBack(retry);
      return () => {
        leaveNetwork();
        leave();
        cancelWait?.();
      };
    }, [retry, profile, period, locale, dayKey]),
  );

  const error = payload || errorMessage === FORTUNE_TRANSLATION_PENDING ? null : errorMessage;
  return { payload, error, cause, isLoading: Boolean(profile) && !payload && !error, retry };
}
