import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';
import { inertProps } from '@/platform/inert';
import { AppBackground } from '../look/AppBackground';
import { PALETTE } from '../look/colors';
import { ActivityIndicator } from '../states/ActivityIndicator';

const useCovers = create(() => ({ count: 0 }));

/** For what lies over the pages without a window of its own. */
export function useCoversPages() {
  useLayoutEffect(() => {
    const add = (covers: number) => useCovers.setState(({ count }) => ({ count: count + covers }));
    add(1);
    return () => add(-1);
  }, []);
}

/** Keeps the pages from screen readers and keys while they are covered. */
export function CoveredPages({ children }: { children: ReactNode }) {
  const isCovered = useCovers(({ count }) => count > 0);
  return (
    <View {...inertProps(isCovered)} style={styles.pages}>
      {children}
    </View>
  );
}

/**
 * Takes every touch while the user is on the way to another page, and hides the page in view unless that is
 * meant to stay visible.
 */
export function BusyLayer({ isTransparent }: { isTransparent: boolean }) {
  useCoversPages();
  const indicator = (
    <View style={styles.centre}>
      <ActivityIndicator size="large" color={PALETTE.brandBright} />
    </View>
  );
  return (
    <View
      accessible
      accessibilityViewIsModal
      role="progressbar"
      aria-busy
      aria-modal
      style={styles.layer}
      testID="onboarding-busy"
    >
      {isTransparent ? indicator : <AppBackground>{indicator}</AppBackground>}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pages: { flex: 1 },
});
