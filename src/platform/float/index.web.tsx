import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FloatPath, FloatProps } from './types';

function stylesOf({ x, y }: FloatPath, cycleMs: number) {
  const keyframes = x.map((left, index) => [
    `${(index / (x.length - 1)) * 100}%`,
    { transform: `translate(${left}px, ${y[index]}px)` },
  ]);
  return StyleSheet.create({
    floating: {
      animationKeyframes: [Object.fromEntries(keyframes)],
      animationDuration: `${cycleMs}ms`,
      animationTimingFunction: 'ease-in-out',
      animationIterationCount: 'infinite',
    } as ViewStyle,
    paused: { animationPlayState: 'paused' } as ViewStyle,
  });
}

export function Float({ path, cycleMs, isRunning, style, children }: FloatProps) {
  const [styles] = useState(() => stylesOf(path, cycleMs));
  return <View style={[style, styles.floating, !isRunning && styles.paused]}>{children}</View>;
}
