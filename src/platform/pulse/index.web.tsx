/*
 * Plays the frames as a CSS animation that the browser runs by itself. `stylesOf` makes the styles
 * once, by way of `inSteps` if the motion has steps, and `Pulse` lays the running style over the
 * still one unless motion is reduced.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../reduced-motion';
import { inSteps } from './in-steps';
import type { PulseFrame, PulseProps } from './types';

export type { PulseFrame } from './types';

/**
 * An opacity that the frame leaves out isn't set, so that of `style` holds.
 */
const lookOf = ({ opacity, scale = 1, scaleY = 1, x = 0, y = 0, turn = 0 }: PulseFrame) => ({
  ...(opacity !== undefined && { opacity }),
  transform: `translate(${x}px, ${y}px) rotate(${turn}deg) scale(${scale}, ${scale * scaleY})`,
});

function stylesOf({ stepMs, delayMs: delay = 0, ...props }: PulseProps) {
  const motion = { ...props, delayMs: delay };
  const { frames, cycleMs, delayMs } = stepMs ? inSteps(motion, stepMs) : motion;
  // No fill mode is set, so the still look shows during the delay. `step-end` holds each picture
  // until the next one's moment.
  return StyleSheet.create({
    running: {
      animationKeyframes: [Object.fromEntries(frames.map((frame) => [`${frame.at * 100}%`, lookOf(frame)]))],
      animationDuration: `${cycleMs}ms`,
      animationDelay: `${delayMs}ms`,
      animationTimingFunction: stepMs ? 'step-end' : 'linear',
      animationIterationCount: 'infinite',
    } as ViewStyle,
    still: (props.frames[0] ? lookOf(props.frames[0]) : {}) as ViewStyle,
  });
}

export function Pulse(props: PulseProps) {
  const isStill = useReducedMotion();
  const [styles] = useState(() => stylesOf(props));
  return (
    <View style={[props.style, styles.still, !isStill && styles.running]} testID={props.testID}>
      {props.children}
    </View>
  );
}
