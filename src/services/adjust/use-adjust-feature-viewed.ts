/*
 * Watches the store, the screen's focus and the feature's readiness, and hands a view to the
 * tracking runtime, loaded on demand, once they all agree. A repeat in the same session sends
 * nothing more when the ledger already holds the view as taken.
 */
import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import type { AdjustFeatureView } from './create-session-runtime';
import { type AdjustTrackingState, adjustTrackingStore } from './tracking-store';

const isTracking = (state: AdjustTrackingState) =>
  state.foreground &&
  state.uiReady &&
  state.consent &&
  state.sdkInitSubmitted &&
  state.sdkEnabledSubmitted === true;

// Reports that the user really sees a feature: its screen has focus and its content has loaded.
export function useAdjustFeatureViewed({
  eventName,
  screenKey,
  ready,
  visible = true,
}: Omit<AdjustFeatureView, 'visible'> & { visible?: boolean }): void {
  // Subscribing to the epoch reruns the effect after a change of the fields that isTracking reads.
  const epoch = adjustTrackingStore((state) => state.epoch);
  const sessionId = adjustTrackingStore((state) => state.sessionId);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || !visible || !ready || !sessionId || !isTracking(adjustTrackingStore.getState())) return;
    let isSuperseded = false;
    import('./tracking-runtime').then(
      ({ trackAdjustVisibleFeature }) => {
        // The store may have moved on while the import ran; the effect of the newer epoch then
        // takes over.
        if (isSuperseded || adjustTrackingStore.getState().epoch !== epoch) return;
        trackAdjustVisibleFeature({ eventName, screenKey, ready, visible }, sessionId);
      },
      () => {},
    );
    return () => {
      isSuperseded = true;
    };
  }, [epoch, sessionId, isFocused, eventName, screenKey, ready, visible]);
}
