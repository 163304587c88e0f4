import {
  type ActivityIndicatorProps,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Circle, Svg } from '../vector';

const SIZES = { small: 20, large: 36 };

const RING = { cx: 16, cy: 16, r: 14, fill: 'none', strokeWidth: 4 };

// All spinners turn at the same moments: several cost no more pictures than one.
function keepPace(turning: ViewInstance | null) {
  const element = turning as unknown as HTMLElement | null;
  // The animation is there with the next picture.
  requestAnimationFrame(() => {
    for (const animation of element?.getAnimations() ?? []) animation.startTime = 0;
  });
}

// React Native's own turns at every picture of the screen, and each of them draws the blurred card below it anew.
export function Spinner({
  animating = true,
  hidesWhenStopped = true,
  color,
  size = 'small',
  style,
  ...props
}: ActivityIndicatorProps) {
  const side = typeof size === 'number' ? size : SIZES[size];
  return (
    <View {...props} role="progressbar" aria-valuemin={0} aria-valuemax={1} style={[styles.frame, style]}>
      <View
        ref={keepPace}
        style={[
          { width: side, height: side },
          animating ? styles.turning : hidesWhenStopped && styles.hidden,
        ]}
      >
        <Svg viewBox="0 0 32 32" width="100%" height="100%">
          <Circle {...RING} stroke={color} opacity={0.2} />
          <Circle {...RING} stroke={color} strokeDasharray={80} strokeDashoffset={60} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  turning: {
    animationKeyframes: [{ to: { transform: 'rotate(360deg)' } }],
    animationDuration: '750ms',
    animationTimingFunction: 'steps(12)',
    animationIterationCount: 'infinite',
  } as ViewStyle,
  hidden: { visibility: 'hidden' } as ViewStyle,
});
