/*
 * Wraps content in a rounded card and strokes a vertical gradient around its edge. The stroke is
 * an SVG that needs its size in numbers, so the card is measured on layout and the edge appears
 * from the next render on.
 */
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

/**
 * Shared by the card's clipping and the stroked outline, which have to follow the same curve.
 */
const RADIUS = 20;

interface ProfileBrightEdgeCardProps {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  // Each card on a screen needs its own.
  gradientId: string;
}

// A card whose edge is lit from above.
export function ProfileBrightEdgeCard({ children, contentStyle, gradientId }: ProfileBrightEdgeCardProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });

  // Rounds to whole units, so 343.4 and 342.8 both count as 343 and tiny layout changes don't
  // redraw the edge.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const width = Math.round(layout.width);
    const height = Math.round(layout.height);
    // Handing back the same object tells React that nothing changed, which spares a render.
    setSize((last) => (last.width === width && last.height === height ? last : { width, height }));
  };

  // The edge comes after the content, so it is drawn on top, and it lets touches through. A stroke
  // is centred on its path: at a width of 343 the outline runs from 0.5 to 342.5, and its 1-wide
  // stroke just fills 0 to 343 without being clipped.
  return (
    <View onLayout={measure} style={styles.card}>
      <View style={contentStyle}>{children}</View>
      {size.width > 0 && size.height > 0 && (
        <View style={styles.edge}>
          <Svg width={size.width} height={size.height}>
            <Defs>
              <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0" stopColor={PALETTE.white} />
                <Stop offset="0.6218" stopColor={PALETTE.white} />
                <Stop offset="1" stopColor="#D2A1FA" stopOpacity={0.6} />
              </LinearGradient>
            </Defs>
            <Rect
              x={0.5}
              y={0.5}
              width={size.width - 1}
              height={size.height - 1}
              rx={RADIUS}
              fill="none"
              stroke={`url(#${gradientId})`}
              strokeWidth={1}
            />
          </Svg>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: 'hidden' },
  edge: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
