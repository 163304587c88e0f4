import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FloatPath, FloatProps } from './types';

export function createFloat({ x, y }: FloatPath, cycleMs: number) {
  const keyframes = x.map((left, index) => [
    `${(index / (x.length - 1)) * 100}%`,
    { transform: `translate(${left}px, ${y[index]}px)` },
  ]);
  const styles = StyleSheet.create({
    floating: {
      animationKeyframes: [Object.fromEntries(keyframes)],
      animationDuration: `${cycleMs}ms`,
      animationTimingFunction: 'ease-in-out',
      animationIterationCount: 'infinite',
    } as ViewStyle,
    paused: { animationPlayState: 'paused' } as ViewStyle,
  });
  return ({ isRunning, style, children }: FloatProps) => (
    <View style={[style, styles.floating, !isRunning && styles.paused]}>{children}</View>
  );
}
