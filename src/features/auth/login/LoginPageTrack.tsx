/*
 * Lays two pages side by side on a track and slides it with a spring when page changes. At rest
 * only the current page is displayed; during the slide both are, and the spring's end hides the
 * one left behind. Both stay mounted, so a hidden page keeps its state.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CLIPPED } from '@/platform/clip';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';

// The pages run on past the window's edges, so that no neighbour peeps in while the spring settles.
const OVERHANG = 64;
const PAGE_MARGIN = 28;

const SPRING = { damping: 24, stiffness: 220, mass: 0.9 };

interface LoginPageTrackProps {
  page: 0 | 1;
  pages: readonly [ReactNode, ReactNode];
}

export function LoginPageTrack({ page, pages }: LoginPageTrackProps) {
  // In a window 390 wide a page is 518 wide and pads 64 + 28 on each side, which leaves 334 for
  // the content.
  const width = useWindowDimensions().width + 2 * OVERHANG;
  const position = useAnimatedValue(page);
  const lastPage = useRef(page);
  const [isMoving, setMoving] = useState(false);

  // A layout effect, so that both pages are displayed before the next paint and the incoming one
  // is not blank as the slide begins.
  useLayoutEffect(() => {
    // Skips the first run, when the track already stands at its page.
    if (lastPage.current === page) return;
    lastPage.current = page;
    setMoving(true);
    // A spring cut short by a newer one reports finished as false, so only the one that comes to
    // rest hides a page.
    Animated.spring(position, { ...SPRING, toValue: page, useNativeDriver: NATIVE_DRIVER }).start(
      ({ finished }) => finished && setMoving(false),
    );
  }, [page, position]);

  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return (
    <View style={[styles.viewport, CLIPPED]}>
      <Animated.View style={[styles.track, { width: 2 * width, transform: [{ translateX }] }]}>
        {pages.map((content, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          <View key={index} style={[styles.page, { width }]}>
            {/* Out of sight, a page takes no focus and no reader's attention. */}
            <View style={index === page || isMoving ? styles.content : styles.away}>{content}</View>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  viewport: { flexGrow: 1, minHeight: 480 },
  track: { flexGrow: 1, marginLeft: -OVERHANG, flexDirection: 'row' },
  page: { paddingHorizontal: OVERHANG + PAGE_MARGIN },
  content: { flexGrow: 1 },
  away: { display: 'none' },
});
