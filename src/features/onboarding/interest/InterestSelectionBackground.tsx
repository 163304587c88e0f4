import { StyleSheet } from 'react-native';
import { Defs, Ellipse, RadialGradient, Rect, Stop, Svg } from '@/platform/vector';

interface Glow {
  id: string;
  color: string;
  opacity: number;
  cx: number;
  cy: number;
  rx: number;
  ry: number;
}

const GLOWS: readonly Glow[] = [
  { id: 'corner-wide', color: '#D9B8FF', opacity: 0.55, cx: 375, cy: 40, rx: 320, ry: 330 },
  { id: 'corner-near', color: '#E8C9FF', opacity: 0.7, cx: 350, cy: 10, rx: 190, ry: 210 },
  { id: 'bottom', color: '#A9C4FF', opacity: 0.6, cx: 170, cy: 900, rx: 330, ry: 270 },
  { id: 'upper-middle', color: '#FFF3E0', opacity: 0.65, cx: 190, cy: 250, rx: 230, ry: 190 },
  { id: 'top-left', color: '#E9A9E6', opacity: 0.4, cx: 0, cy: 0, rx: 230, ry: 250 },
];

// Drawn on a page of 375 by 876 and stretched over the one in view.
export const InterestSelectionBackground = ({ width, height }: { width: number; height: number }) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 375 876"
    preserveAspectRatio="none"
    style={styles.background}
    testID="onboarding-interest-background"
  >
    <Defs>
      {GLOWS.map(({ id, color, opacity }) => (
        <RadialGradient key={id} id={`interest-${id}`}>
          <Stop offset={0} stopColor={color} stopOpacity={opacity} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      ))}
    </Defs>
    <Rect width={375} height={876} fill="#E8EBFA" />
    {GLOWS.map(({ id, cx, cy, rx, ry }) => (
      <Ellipse key={id} cx={cx} cy={cy} rx={rx} ry={ry} fill={`url(#interest-${id})`} />
    ))}
  </Svg>
);

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
