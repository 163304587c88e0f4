/*
 * Puts a frame around the scroll view and turns a pull on it into a refresh. `followPull` reports
 * distances, which become a share from 0 to 1; that share alone places, turns and fades the disc.
 * A refresh under way or keyboard focus sets it to 1, whatever the pull.
 */
import { cloneElement, type ReactElement, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance, type ViewProps, type ViewStyle } from 'react-native';
import { Spinner } from '../spinner';
import { followPull } from './follow-pull.web';
import type { PullToRefreshProps } from './types';

export type { PullToRefreshProps } from './types';

export const liesOverList = true;

const FULL_PULL = 100;
const DISC = 36;
const RESTING_TOP = 16;

// The browser's scroll view can't be pulled, so this frame around it listens. The keyboard reaches the disc as a button.
export function PullToRefresh(props: PullToRefreshProps) {
  const { refreshing, color, label, progressViewOffset = 0, children, style } = props;
  const frame = useRef<ViewInstance>(null);
  const [pull, setPull] = useState(0);
  const [hasFocus, setFocus] = useState(false);
  const refresh = useRef(() => {});
  // The listeners are attached once, so they go through this ref to find the current props. While
  // a refresh runs, a further pull or press does nothing.
  refresh.current = () => {
    if (!refreshing) props.onRefresh();
  };

  useEffect(
    () =>
      followPull(frame.current as unknown as HTMLElement, {
        // A pull of 50 gives 0.5; from 100 on the disc moves no further.
        onPull: (distance) => setPull(Math.min(1, distance / FULL_PULL)),
        onRelease(distance) {
          // The share goes back first, and at 0 the gliding style carries the disc home. A
          // distance of 100 refreshes, 99 doesn't.
          setPull(0);
          if (distance >= FULL_PULL) refresh.current();
        },
      }),
    [],
  );

  // The disc's offset is `shown * 52 - 36`: at 0 it lies 36 above its place, at 0.5 it is at -10,
  // and at 1 it rests at 16.
  const shown = refreshing || hasFocus ? 1 : pull;
  return (
    <View ref={frame} style={[style, styles.frame]} testID="pull-to-refresh">
      <Pressable
        aria-busy={refreshing}
        aria-label={label}
        onBlur={() => setFocus(false)}
        onFocus={() => setFocus(true)}
        onPress={() => refresh.current()}
        role="button"
        style={[
          styles.disc,
          pull === 0 && styles.gliding,
          { top: progressViewOffset, opacity: shown },
          {
            transform: [{ translateY: shown * (RESTING_TOP + DISC) - DISC }, { rotate: `${shown * 270}deg` }],
          },
        ]}
      >
        <Spinner animating={refreshing} aria-hidden color={color} hidesWhenStopped={false} />
      </Pressable>
      {cloneElement(children as ReactElement<ViewProps>, { style: styles.scroller })}
    </View>
  );
}

/**
 * The frame takes the style that the scroll view handed down, and cuts off the disc while it waits
 * above the edge. The scroller fills the frame and does the scrolling. The disc lets the pointer
 * through to the list, so a press on it comes from the keyboard.
 */
const styles = StyleSheet.create({
  frame: { overflowX: 'hidden', overflowY: 'hidden' } as ViewStyle,
  scroller: {
    flexGrow: 1,
    flexShrink: 1,
    overflowX: 'hidden',
    overflowY: 'auto',
    overscrollBehaviorY: 'contain',
  } as ViewStyle,
  disc: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 10px rgba(43, 12, 85, 0.2)',
    pointerEvents: 'none',
  },
  gliding: { transitionProperty: 'opacity, transform', transitionDuration: '200ms' } as ViewStyle,
});
