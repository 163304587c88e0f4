import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { eased } from './eased';
import type { FloatPath, FloatProps } from './types';

function stylesOf(path: FloatPath, cycleMs: number) {
  const [x, y] = [eased(path.x), eased(path.y)];
  const keyframes = x.inputRange.map((at, index) => [
    `${at * 100}%`,
    { transform: `translate(${x.outputRange[index]}px, ${y.outputRange[index]}px)` },
  ]);
  return StyleSheet.create({
    floating: {
      animationKeyframes: [Object.fromEntries(keyframes)],
      animationDuration: `${cycleMs}ms`,
      // So slow a motion needs no picture between these.
      animationTimingFunction: 'step-end',
      animationIterationCount: 'infinite',
    } as ViewStyle,
    paused: { animationPlayState: 'paused' } as ViewStyle,
  });
}

export function Float({ path, cycleMs, isRunning, style, children }: FloatProps) {
  const [styles] = useState(() => stylesOf(path, cycleMs));
  return <View style={[style, styles.floating, !isRunning && styles.paused]}>{children}</View>;
}
