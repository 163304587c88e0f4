/*
 * Draws the sheet for browsers as an animated view inside a `ModalLayer`. It is mounted unseen
 * first, and once its layout gives a height, `openness` runs from 0 to 1, which fades the backdrop
 * in and lifts the sheet. `sink` runs it back to 0, whether the owner or the user closes the
 * sheet, and then hides the layer and calls the owner back. A `SheetScrollView` inside shares its
 * scroll position through a context, by which the sheet tells whether a downward drag is meant for
 * it.
 */
import { createContext, type RefObject, useContext, useEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, ScrollView, StyleSheet, type TextInputInstance } from 'react-native';
import { ModalLayer } from '../modal';
import { RISE_MS, SINK_MS } from './timing';
import type { SheetProps, SheetScrollViewProps } from './types';
import { useTakesTaps } from './use-takes-taps';

export type { SheetProps, SheetScrollViewProps } from './types';

// A drag closes the sheet when it was this long, or this quick.
const CLOSING_DISTANCE = 100;
/**
 * In pixels per millisecond, as `PanResponder` measures speed, so 800 pixels a second.
 */
const CLOSING_SPEED = 0.8;

/**
 * A list outside of a sheet writes to this default, which no sheet reads.
 */
const ScrollTopContext = createContext({ current: 0 });

// While it is scrolled down, a drag scrolls it back and leaves the sheet where it is.
export function SheetScrollView({ onScroll, ...props }: SheetScrollViewProps) {
  const scrollTop = useContext(ScrollTopContext);
  return (
    <ScrollView
      {...props}
      scrollEventThrottle={16}
      onScroll={(event) => {
        // A ref and not a state: scrolling renders nothing anew, and the drag check still finds
        // the latest position.
        scrollTop.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
    />
  );
}

// For the field that the keyboard comes up for by itself.
export const useFirstField = (_field: RefObject<TextInputInstance | null>): { autoFocus?: boolean } => ({
  autoFocus: true,
});

export function Sheet({
  visible,
  onClose,
  onDismiss,
  isLocked,
  staysOpen,
  leavesDrags,
  renderBackdrop,
  overlay,
  children,
  testID,
}: SheetProps) {
  const [isPresent, setPresent] = useState(visible);
  // 0 stands for not measured yet, and holds back the rise.
  const [height, setHeight] = useState(0);
  const openness = useState(() => new Animated.Value(0))[0];
  const drag = useState(() => new Animated.Value(0))[0];
  const scrollTop = useRef(0);
  const isMeasured = height > 0;

  // `sink` and `pan` are made once, at the first render. Through this ref they see the props of
  // the latest one.
  const latest = useRef({ visible, onClose, onDismiss, isLocked, staysOpen, leavesDrags });
  latest.current = { visible, onClose, onDismiss, isLocked, staysOpen, leavesDrags };

  const sink = useRef(() => {
    // If the owner still wants the sheet when it starts to sink, it was the user who closed it.
    // The lock stops the user, but not the owner.
    const isDismissedByUser = latest.current.visible;
    if (isDismissedByUser && latest.current.isLocked) return;
    Animated.timing(openness, { toValue: 0, duration: SINK_MS, useNativeDriver: false }).start(
      ({ finished }) => {
        // A newer animation of `openness` ends this one unfinished. So a sheet that is wanted
        // again while it sinks stays present, and a second call of `sink` doesn't lead to a second
        // `onClose`.
        if (!finished) return;
        setPresent(false);
        setHeight(0);
        scrollTop.current = 0;
        if (isDismissedByUser && latest.current.visible) latest.current.onClose();
        latest.current.onDismiss?.();
      },
    );
  }).current;

  const takesTaps = useTakesTaps(visible);
  // Stops at the first reason to stay open. A lock is left to `sink`, which checks it itself.
  const closeByBackdrop = () => staysOpen || !takesTaps || sink();

  // After a closing by the user, `isPresent` turns false. An owner that leaves `visible` true even
  // after `onClose` gets the sheet back here.
  useEffect(() => {
    if (visible) setPresent(true);
    else if (isPresent) sink();
  }, [visible, isPresent, sink]);

  // Depends on whether there is a height, not on which, so content that grows doesn't start the
  // rise again. A drag that closed the sheet has left its distance in `drag`; without the reset,
  // the next opening would come to rest that much too low.
  useEffect(() => {
    if (!isMeasured || !visible) return;
    drag.setValue(0);
    Animated.timing(openness, {
      toValue: 1,
      duration: RISE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();
  }, [isMeasured, visible, openness, drag]);

  // Takes the touch in the capture phase, before the content gets it, but only for a movement that
  // goes down more than 8 pixels, more down than sideways, with the list at its top.
  const pan = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        !latest.current.isLocked &&
        !latest.current.staysOpen &&
        !latest.current.leavesDrags &&
        dy > 8 &&
        dy > Math.abs(dx) &&
        scrollTop.current <= 0,
      onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
      // Slowly dragged, 120 pixels close the sheet and 40 let it spring back. A quick flick closes
      // it after 40 too.
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > CLOSING_DISTANCE || vy > CLOSING_SPEED) sink();
        else Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver: false }).start();
      },
    }),
  ).current;

  // How far the sheet is pushed down: 400 high and a quarter open, it is 300 below its place, plus
  // the drag. Without a height this gives 0, its open place, so `unseen` hides it until it is
  // measured.
  const sunk = openness.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <ModalLayer visible={isPresent} onRequestClose={sink} animation="none">
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: openness }]}>
        {renderBackdrop(closeByBackdrop)}
      </Animated.View>
      <Animated.View
        {...pan.panHandlers}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.sheet,
          !isMeasured && styles.unseen,
          {
            transform: [{ translateY: Animated.add(sunk, drag) }],
            pointerEvents: takesTaps ? 'auto' : 'none',
          },
        ]}
        testID={testID}
      >
        <ScrollTopContext value={scrollTop}>{children}</ScrollTopContext>
      </Animated.View>
      {overlay}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '100%', userSelect: 'none' },
  unseen: { opacity: 0 },
});
