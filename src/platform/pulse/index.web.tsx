import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../reduced-motion';
import type { PulseFrame, PulseProps } from './types';

export type { PulseFrame } from './types';

const lookOf = ({ opacity = 1, scale = 1, scaleY = 1, x = 0, y = 0, turn = 0 }: PulseFrame) => ({
  opacity,
  transform: `translate(${x}px, ${y}px) rotate(${turn}deg) scale(${scale}, ${scale * scaleY})`,
});

const stylesOf = ({ frames, cycleMs, delayMs = 0 }: PulseProps) =>
  StyleSheet.create({
    running: {
      animationKeyframes: [Object.fromEntries(frames.map((frame) => [`${frame.at * 100}%`, lookOf(frame)]))],
      animationDuration: `${cycleMs}ms`,
      animationDelay: `${delayMs}ms`,
      animationFillMode: 'backwards',
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    } as ViewStyle,
    still: (frames[0] ? lookOf(frames[0]) : {}) as ViewStyle,
  });

export function Pulse(props: PulseProps) {
  const isStill = useReducedMotion();
  const [styles] = useState(() => stylesOf(props));
  return (
    <View style={[props.style, isStill ? styles.still : styles.running]} testID={props.testID}>
      {props.children}
    </View>
  );
}
