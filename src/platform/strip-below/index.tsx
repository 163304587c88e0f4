import { createContext, type ReactNode, useContext, useMemo } from 'react';
import {
  type EdgeInsets,
  SafeAreaInsetsContext,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

const HeightContext = createContext(0);

// How far above the window's lower edge everything here ends.
export const useStripBelow = (): number => useContext(HeightContext);

// How high a page is that fills the window. Some phones count their buttons among the window's height, and some don't.
export const usePageHeight = (): number => useSafeAreaFrame().height - useStripBelow();

// For what stands on a page itself, but fills a window of its own.
export function useWindowInsets(): EdgeInsets {
  const insets = useSafeAreaInsets();
  return { ...insets, bottom: insets.bottom + useStripBelow() };
}

// What ends that far above the window's lower edge is covered that much less by the system's bar. A window that opens
// from in here reaches all the way down again.
export function StripBelow({ height, children }: { height: number; children: ReactNode }) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const covered = bottom + useStripBelow() - height;
  const insets = useMemo(() => ({ top, right, bottom: covered, left }), [top, right, covered, left]);
  return (
    <HeightContext value={height}>
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </HeightContext>
  );
}
