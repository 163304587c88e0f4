/*
 * Keeps the pill's place in shared values and returns the gesture that changes them with the style
 * that shows them. The pill begins at the lower right bounds; an effect fits it again when the
 * bounds change.
 */
import { useEffect, useMemo, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { clamp } from '@/core/clamp';
import { usePageHeight } from '@/platform/strip-below';
import { fitPill, getPillBounds } from './pill-place';

const DRAG_STARTS_AT = 4;

/** Moves the pill with the finger, within the window. A touch that hardly moves is a tap. */
export function usePillDrag(pillWidth: number, onTap: () => void) {
  const { width } = useWindowDimensions();
  const height = usePageHeight();
  const bounds = useMemo(() => getPillBounds({ width, height }, pillWidth), [width, height, pillWidth]);
  const x = useSharedValue(bounds.maxX);
  const y = useSharedValue(bounds.maxY);
  const start = useSharedValue({ x: bounds.maxX, y: bounds.maxY });
  const maxX = useRef(bounds.maxX);

  useEffect(() => {
    // Needs the old right edge to tell whether the pill rests there, so the ref is overwritten
    // afterwards.
    const target = fitPill({ x: x.value, y: y.value }, maxX.current, bounds);
    maxX.current = bounds.maxX;
    start.value = target;
    x.value = withSpring(target.x);
    y.value = withSpring(target.y);
  }, [bounds, x, y, start]);

  const pan = Gesture.Pan()
    .minDistance(DRAG_STARTS_AT)
    .onBegin(() => {
      // Taken from the live values, so a pill caught in mid-spring is dragged from where it is.
      start.value = { x: x.value, y: y.value };
    })
    .onChange(({ translationX, translationY }) => {
      // The translation counts from the start of the gesture, so it is added to `start` and not to
      // the moving `x`.
      x.value = clamp(start.value.x + translationX, bounds.minX, bounds.maxX);
      y.value = clamp(start.value.y + translationY, bounds.minY, bounds.maxY);
    })
    .onFinalize(() => {
      x.value = withSpring(clamp(x.value, bounds.minX, bounds.maxX));
      y.value = withSpring(clamp(y.value, bounds.minY, bounds.maxY));
    });
  const tap = Gesture.Tap()
    .maxDistance(DRAG_STARTS_AT)
    .runOnJS(true)
    .onEnd((_, hasSucceeded) => {
      // `onTap` is an ordinary function, hence `runOnJS` above.
      if (hasSucceeded) onTap();
    });

  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }, { translateY: y.value }] }));
  // The tap has to wait until the pan has failed, so a drag doesn't open the room as well.
  return { gesture: Gesture.Exclusive(pan, tap), place };
}
