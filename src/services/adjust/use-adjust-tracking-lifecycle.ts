/*
 * Loads the tracking runtime in the Google Play build and sends it a snapshot when the interface,
 * the auth store or the app's activity changes. Changes before the runtime has loaded are skipped;
 * the sync right after loading makes up for them by reading the current state.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';
import { useAuthStore } from '@/store/auth.store';
import { isAdjustGooglePlayApp } from './sdk';

const loadAdjustTrackingRuntime = () => import('./tracking-runtime');
type Runtime = Awaited<ReturnType<typeof loadAdjustTrackingRuntime>>;

// Keeps attribution in step with the user, the app's activity and the main interface. Run it once, at the root.
export function useAdjustTrackingLifecycle(uiReady: boolean): void {
  const runtime = useRef<Runtime>(null);
  // The effect that subscribes runs once and would otherwise keep the uiReady of the first render.
  const isUiReady = useRef(uiReady);

  useLayoutEffect(() => {
    isUiReady.current = uiReady;
    runtime.current?.syncAdjustTrackingSnapshot(uiReady);
  }, [uiReady]);

  useEffect(() => {
    if (!isAdjustGooglePlayApp()) return;
    let isClosed = false;
    let isLoading = false;
    let activity = getAppActivity();
    const sync = () => runtime.current?.syncAdjustTrackingSnapshot(isUiReady.current);

    async function load() {
      if (isLoading || runtime.current) return;
      isLoading = true;
      try {
        const loaded = await loadAdjustTrackingRuntime();
        // After an unmount during the import, no cleanup would follow to close the runtime.
        if (isClosed) return;
        runtime.current = loaded;
        sync();
      } catch {
        if (!isClosed) console.log('[Adjust tracking]', JSON.stringify({ stage: 'runtime_load_failed' }));
      } finally {
        isLoading = false;
      }
    }

    const unsubscribers = [
      useAuthStore.subscribe(sync),
      subscribeAppActivity((next) => {
        // A failed load is tried again when the app comes back to the front.
        const hasReturned = next === 'active' && activity !== 'active';
        activity = next;
        if (runtime.current) sync();
        else if (hasReturned) void load();
      }),
    ];
    void load();

    return () => {
      isClosed = true;
      for (const unsubscribe of unsubscribers) unsubscribe();
      // Has to come before the reference is cleared, or the store would go on calling the
      // interface ready.
      runtime.current?.adjustTrackingRuntime.setUiReady(false);
      runtime.current = null;
    };
  }, []);
}
