/*
 * Keeps a sheet mounted from its opening until it has sunk again. `visible` mounts it, the first
 * layout gives its height, and only then does `openness` run from 0 to 1, driving both the
 * backdrop and the sheet's shift. `drag` adds the finger's offset in points. When the user closes
 * the sheet, it sinks first and the owner hears of it afterwards.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { NATIVE_DRIVER } from '@/platform/motion';
import { GlassModalSurface } from './GlassModalSurface';
import { ModalLayer } from './Portal';
import { Pressable } from './Pressable';
import { useAnimatedValue } from './use-animated-value';

const RISE_MS = 260;
const SINK_MS = 200;
// A drag closes the sheet when it was this long, or this quick.
const CLOSING_DISTANCE = 100;
/**
 * In points per millisecond, the unit of the pan responder's `vy`.
 */
const CLOSING_SPEED = 0.8;

interface BottomSheetProps {
  visible: boolean;
  // The user closed the sheet: by dragging it down, the backdrop or the back key.
  onClose: () => void;
  // False while the content is scrolled down, so that a drag scrolls it back first.
  canDrag?: () => boolean;
  // As high as its content.
  children: ReactNode;
  testID?: string;
}

// Rises from the lower edge over a dark, blurred page. A sheet opened later stands over this one.
export function BottomSheet({ visible, onClose, canDrag = () => true, children, testID }: BottomSheetProps) {
  // Outlives `visible`, so that the sheet is still there to be seen sinking.
  const [isPresent, setPresent] = useState(visible);
  const [height, setHeight] = useState(0);
  const openness = useAnimatedValue(0);
  const drag = useAnimatedValue(0);
  const isMeasured = height > 0;

  // `sink` and `pan` are made once, on the first render, and would go on using that render's props
  // without this ref.
  const latest = useRef({ visible, onClose, canDrag });
  latest.current = { visible, onClose, canDrag };

  // Still being visible at the start means that the user closed the sheet, not the owner. It is
  // checked again at the end, so an owner who closed it meanwhile isn't told.
  const sink = useRef(() => {
    const isDismissedByUser = latest.current.visible;
    Animated.timing(openness, { toValue: 0, duration: SINK_MS, useNativeDriver: NATIVE_DRIVER }).start(
      ({ finished }) => {
        // Opening the sheet again halfway starts a new animation on `openness` and cuts this one
        // short; unmounting then would remove a sheet that is rising.
        if (!finished) return;
        setPresent(false);
        setHeight(0);
        if (isDismissedByUser && latest.current.visible) latest.current.onClose();
      },
    );
  }).current;

  useEffect(() => {
    if (visible) setPresent(true);
    else if (isPresent) sink();
  }, [visible, isPresent, sink]);

  // Waits for the height, as the shift is worked out from it. The drag that closed the sheet last
  // time is cleared, or it would rise to a lower place.
  useEffect(() => {
    if (!isMeasured || !visible) return;
    drag.setValue(0);
    Animated.timing(openness, {
      toValue: 1,
      duration: RISE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isMeasured, visible, openness, drag]);

  const pan = useRef(
    PanResponder.create({
      // Takes the gesture from the content only when it goes down more than 8 points and more down
      // than sideways.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        dy > 8 && dy > Math.abs(dx) && latest.current.canDrag(),
      onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
      // A flick of 30 points at speed 1 closes the sheet, while a slow pull of 60 springs back.
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > CLOSING_DISTANCE || vy > CLOSING_SPEED) sink();
        else Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver: NATIVE_DRIVER }).start();
      },
    }),
  ).current;

  // With a height of 300 and an openness of 0.25, the sheet stands 225 too low, plus the drag.
  const sunk = openness.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <ModalLayer visible={isPresent} onRequestClose={sink} animation="none">
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: openness }]}>
        <Blur intensity={10} tint="dark" style={StyleSheet.absoluteFill} />
        <Pressable accessible={false} activeOpacity={1} onPress={sink} style={styles.scrim} />
      </Animated.View>
      <Animated.View
        {...pan.panHandlers}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.sheet,
          !isMeasured && styles.unseen,
          { transform: [{ translateY: Animated.add(sunk, drag) }] },
        ]}
        testID={testID}
      >
        <GlassModalSurface style={styles.surface} />
        <View style={styles.handle} />
        {children}
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(15, 23, 42, 0.42)' },
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '100%', userSelect: 'none' },
  unseen: { opacity: 0 },
  surface: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    pointerEvents: 'none',
  },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginTop: 10,
    marginBottom: 14,
    borderRadius: 2,
    backgroundColor: '#C9C9D1',
  },
});
