/*
 * Draws a slider whose thumb is moved by gesture callbacks on the UI thread, without rendering.
 * They write the position, 0 to 1, to `progress`, from which the animated styles follow, and hand
 * the start and the end of a slide over to `useSlide` on the JavaScript thread. That one turns
 * positions into values and reports them to the owner. Between slides, `progress` follows the
 * owner's value. Screen reader actions go through the same start and finish, without a finger.
 */
import { useEffect } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { STEP_ACTIONS } from '../screen-reader/step-actions';
import { sliderStyles, THUMB } from './styles';
import type { SliderProps } from './types';
import { toProgress, useSlide } from './use-slide';

export type { SliderProps } from './types';

/**
 * A tenth of the whole range, whatever `step` is: 5 on a slider from 0 to 50. `useSlide` then
 * rounds to the step.
 */
const ACTION_STEP = 0.1;

/** The thumb follows the finger on the UI thread. Neither a sheet nor a list below takes the touch away. */
export function Slider(props: SliderProps) {
  const { disabled, accessibilityLabel, style, testID } = props;
  const progress = useSharedValue(toProgress(props));
  const width = useSharedValue(0);
  const { isSliding, start, finish } = useSlide(props, () => progress.value);

  const held = toProgress(props);
  // A value that the owner passes back during a slide is a little old, and would pull the thumb
  // from under the finger.
  useEffect(() => {
    if (!isSliding()) progress.value = held;
  }, [held, isSliding, progress]);

  // With no minimum distance, a mere tap moves the thumb too. `onFinalize` also runs for a gesture
  // that failed or was cancelled, so a slide that has started gets its end.
  const pan = Gesture.Pan()
    .enabled(!disabled)
    .minDistance(0)
    .maxPointers(1)
    .onBegin(({ x }) => {
      // Before the first layout there is no width to divide by.
      if (width.value <= 0) return;
      // At 150 of 200 wide this is 0.75. A finger beyond either end is held at 0 or 1.
      progress.value = Math.min(1, Math.max(0, x / width.value));
      scheduleOnRN(start);
    })
    .onUpdate(({ x }) => {
      if (width.value > 0) progress.value = Math.min(1, Math.max(0, x / width.value));
    })
    .onFinalize(() => scheduleOnRN(finish, progress.value));
  // Runs along with `pan`, as the two are simultaneous. It becomes active at the touch and lets no
  // other gesture interrupt it.
  const claim = Gesture.Native().shouldActivateOnStart(true).disallowInterruption(true);

  const filled = useAnimatedStyle(() => ({ width: `${progress.value * 100}%` }));
  const thumb = useAnimatedStyle(() => ({ left: `${progress.value * 100}%` }));

  // `finish` does nothing without a slide, so one is started first. From 0.95, an increment ends
  // at 1, not 1.05. The thumb moves when the owner passes the new value back.
  function act({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    const change = actionName === 'increment' ? ACTION_STEP : -ACTION_STEP;
    start();
    finish(Math.min(1, Math.max(0, held + change)));
  }

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pan, claim)}>
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ min: 0, max: 100, now: Math.round(held * 100) }}
        accessibilityActions={STEP_ACTIONS}
        accessibilityState={{ disabled }}
        onAccessibilityAction={act}
        onLayout={({ nativeEvent }) => {
          width.value = nativeEvent.layout.width;
        }}
        style={[sliderStyles.area, disabled && sliderStyles.disabled, style]}
        testID={testID}
      >
        <View style={[sliderStyles.track, { backgroundColor: props.maximumTrackTintColor }]}>
          <Animated.View
            style={[StyleSheet.absoluteFill, { backgroundColor: props.minimumTrackTintColor }, filled]}
          />
        </View>
        <Animated.View
          style={[
            sliderStyles.thumb,
            { marginLeft: -THUMB / 2, backgroundColor: props.thumbTintColor },
            thumb,
          ]}
        />
      </View>
    </GestureDetector>
  );
}
