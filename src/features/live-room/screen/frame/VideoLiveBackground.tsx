/*
 * Paints the dark, faintly coloured backdrop of a video room as one SVG and cuts holes in it where
 * the pictures stand. The regions are scaled from the layout's own size to the drawing's and
 * painted black into a mask, and black parts of a mask hide what it is put on. Without a layout
 * the backdrop has no holes.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, G, Mask, RadialGradient, Rect, Stop, Svg } from '@/platform/vector';

/**
 * In the same units as the layout's `width` and `height`, measured from its upper left corner.
 */
interface Region {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface VideoLiveBackgroundProps {
  /** Where the pictures of a room stand: they are left free. */
  layout?: { width: number; height: number; videoRegions: readonly Region[] };
}

/**
 * The size of the drawing, not of the screen: it is stretched to fill the page without keeping its
 * proportions, so the numbers below hold for any window.
 */
const WIDTH = 375;
const HEIGHT = 812;
const PAGE = { width: WIDTH, height: HEIGHT };

/** The dark behind the pictures of a video room, with a little colour from above. */
export function VideoLiveBackground({ layout }: VideoLiveBackgroundProps) {
  // Keeps the ids of two backdrops on one page apart. Other signs than letters, digits and
  // underscores are taken out, as they could break the `url(#…)` references.
  const id = useId().replace(/\W/g, '');
  // In a layout 750 wide the factor is 375 / 750 = 0.5, so a region at x 300 is cut out at 150. A
  // missing or zero width gives the factor 1 and no division by zero.
  const across = WIDTH / (layout?.width || WIDTH);
  const down = HEIGHT / (layout?.height || HEIGHT);
  return (
    <Svg
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      preserveAspectRatio="none"
      width="100%"
      height="100%"
      style={styles.page}
    >
      <Defs>
        <Mask id={`${id}free`} x={0} y={0} {...PAGE} maskUnits="userSpaceOnUse">
          <Rect {...PAGE} fill="#fff" />
          {layout?.videoRegions.map(({ x, y, width, height }) => (
            <Rect
              key={[x, y, width, height].join()}
              x={x * across}
              y={y * down}
              width={width * across}
              height={height * down}
              fill="#000"
            />
          ))}
        </Mask>
        <RadialGradient id={`${id}violet`} {...glowAt(7, 0, 194.5, 169.6)}>
          <Stop offset="0" stopColor="#8604A7" stopOpacity="0.2" />
          <Stop offset="1" stopColor="#8E74FF" stopOpacity="0" />
        </RadialGradient>
        <RadialGradient id={`${id}blue`} {...glowAt(364, -6, 241.7, 237)}>
          <Stop offset="0" stopColor="#036FDD" stopOpacity="0.2" />
          <Stop offset="0.6892" stopColor="#4CA5FF" stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <G mask={`url(#${id}free)`}>
        <Rect {...PAGE} fill="#000" />
        <Rect {...PAGE} fill={`url(#${id}violet)`} />
        <Rect {...PAGE} fill={`url(#${id}blue)`} />
        <Rect {...PAGE} fill="#A047FF" fillOpacity="0.1" />
      </G>
    </Svg>
  );
}

/**
 * A circle of radius 1, stretched and then moved, which gives an ellipse: `glowAt(7, 0, 194.5,
 * 169.6)` has its middle at (7, 0) and reaches 194.5 across and 169.6 down.
 */
const glowAt = (x: number, y: number, across: number, down: number) => ({
  cx: 0,
  cy: 0,
  r: 1,
  gradientUnits: 'userSpaceOnUse' as const,
  gradientTransform: `translate(${x} ${y}) scale(${across} ${down})`,
});

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
