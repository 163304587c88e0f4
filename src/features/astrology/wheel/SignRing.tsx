/*
 * Draws the twelve signs as sectors of 30 degrees, with a border where each begins and its glyph
 * halfway along. All places come from the caller's pointAt, so the signs turn together with the
 * cusps and planets.
 */
import { G, Line, Path } from '@/platform/vector';
import { type PointAt, RING_INNER_RADIUS, ZODIAC_RADIUS } from './geometry';
import {
  GLYPH_BOX,
  getZodiacGlyphScale,
  getZodiacGlyphStrokes,
  getZodiacLabel,
  ZODIAC_SIGNS,
} from './sign-glyphs';

const RING_OUTER_RADIUS = 177;
const BORDER_COLOR = '#C9983C';

/**
 * The transform works from right to left: the glyph's box is centred on the origin, scaled there,
 * and then moved to its point. Scaling before centring would push the glyph off its place. A code
 * without strokes draws nothing.
 */
function renderZodiacGlyphAt(code: string, { x, y }: ReturnType<PointAt>) {
  const strokes = getZodiacGlyphStrokes(code);
  const toMiddle = -GLYPH_BOX / 2;
  return (
    strokes && (
      <Path
        d={strokes}
        fill="none"
        stroke="#292A35"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={1.15}
        testID={`natal-sign-${code}`}
        transform={`translate(${x} ${y}) scale(${getZodiacGlyphScale(code) * 0.88}) translate(${toMiddle} ${toMiddle})`}
      />
    )
  );
}

// The ring's picture never turns, so the borders between the signs are drawn with their glyphs.
export const SignRing = ({ pointAt }: { pointAt: PointAt }) =>
  ZODIAC_SIGNS.map((sign, index) => {
    // For index 1 the border stands at 30 degrees, from radius 152 to 177, and the glyph at 45.
    const from = pointAt(30 * index, RING_INNER_RADIUS + 2);
    const to = pointAt(30 * index, RING_OUTER_RADIUS);
    return (
      <G key={sign}>
        <Line x1={from.x} y1={from.y} x2={to.x} y2={to.y} stroke={BORDER_COLOR} strokeWidth={0.7} />
        {renderZodiacGlyphAt(getZodiacLabel(sign), pointAt(30 * index + 15, ZODIAC_RADIUS))}
      </G>
    );
  });
