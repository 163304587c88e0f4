/*
 * Draws a rounded gradient border of a given size as an SVG laid over its parent. It cannot find
 * the size by itself, so the caller has to measure first.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

export const OUTLINE_RADIUS = 36;

interface TopPicksOutlineProps {
  width: number;
  height: number;
}

/**
 * A stroke of width 1 is centred on its path, hence the inset of half a unit: at width 300 the
 * path runs from 0.5 to 299.5 and the stroke fills 0 to 300.
 */
export function TopPicksOutline({ width, height }: TopPicksOutlineProps) {
  // Each instance needs its own gradient id. Stripping non-word characters keeps the url(#...)
  // reference valid: ":r1:" gives "picks-r1".
  const id = `picks-${useId().replace(/\W/g, '')}`;
  return (
    <View style={styles.overlay} testID="chat-top-picks-border-overlay">
      <Svg width={width} height={height} testID="chat-top-picks-border-svg">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset={0} stopColor={PALETTE.brandLight} />
            <Stop offset={0.5} stopColor={PALETTE.brandTint} />
            <Stop offset={1} stopColor={PALETTE.brand} />
          </LinearGradient>
        </Defs>
        <Rect
          x={0.5}
          y={0.5}
          width={width - 1}
          height={height - 1}
          rx={OUTLINE_RADIUS}
          fill="none"
          stroke={`url(#${id})`}
          testID="chat-top-picks-border-stroke"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
