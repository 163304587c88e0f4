/*
 * Draws the map pin as strokes on a 24 by 24 grid. A warning replaces the dot in the pin, while
 * the crossed sign keeps the dot and adds a slash over it.
 */
import { Circle, Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

interface MapMarkerProps {
  size: number;
  color?: string;
  // Crossed out, or with a warning in place of its dot.
  sign?: 'none' | 'crossed' | 'alert';
}

export const MapMarker = ({ size, color = PALETTE.brand, sign = 'none' }: MapMarkerProps) => {
  // The stroke width is in grid units and grows with `size`: 1.7 comes out at about 4 for a size
  // of 56.
  const line = {
    fill: 'none',
    stroke: color,
    strokeWidth: 1.7,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path {...line} d="M12 21.2C8.6 17.6 5 13.7 5 9.6a7 7 0 0 1 14 0c0 4.1-3.6 8-7 11.6Z" />
      {sign === 'alert' ? (
        <>
          <Path {...line} d="M12 6.2v4" />
          <Circle cx={12} cy={13} r={1.1} fill={color} />
        </>
      ) : (
        <Circle {...line} cx={12} cy={9.6} r={2.4} />
      )}
      {sign === 'crossed' && <Path {...line} d="M3.6 3.4 20.4 20.2" />}
    </Svg>
  );
};
