import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, RadialGradient, Rect, Stop, Svg } from '@/platform/vector';
import type { StartButtonPalette } from './start-button-palettes';

interface StartButtonEdgeProps {
  width: number;
  height: number;
  palette: StartButtonPalette;
}

/** The rim of the button, lit from below. */
export function StartButtonEdge({ width, height, palette }: StartButtonEdgeProps) {
  const id = useId().replace(/\W/g, '');
  const outline = {
    x: 0.5,
    y: 0.5,
    width: Math.max(0, width - 1),
    height: Math.max(0, height - 1),
    rx: Math.max(0, (height - 1) / 2),
    fill: 'none',
  };
  const light = `translate(${width * 0.520833} ${height}) scale(${width * 0.239845} ${height / 2})`;
  return (
    <Svg width={width} height={height} style={styles.edge}>
      <Defs>
        <LinearGradient id={`base-${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset={0} stopColor={palette.border[0]} />
          <Stop offset={1} stopColor={palette.border[1]} />
        </LinearGradient>
        <RadialGradient
          id={`light-${id}`}
          cx="0"
          cy="0"
          r="1"
          gradientUnits="userSpaceOnUse"
          gradientTransform={light}
        >
          <Stop offset={0} stopColor={palette.highlight} />
          <Stop offset={1} stopColor={palette.highlight} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect {...outline} stroke={`url(#base-${id})`} strokeOpacity={0.3} />
      <Rect {...outline} stroke={`url(#light-${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
