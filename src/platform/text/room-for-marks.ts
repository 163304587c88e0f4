import { PixelRatio, type TextStyle } from 'react-native';

// Thai, Khmer, and what carries two marks in Vietnamese.
const TALL_LETTERS = /[\u0E00-\u0E7F\u1780-\u17FF\u1EA0-\u1EF9]/;

// From their highest mark to their lowest foot, wherever a phone puts them in the line. In letter sizes.
const REACH = 1.85;

// Phones lose the part of a pixel, and would then lose a whole one to a number that is a trace too small.
const TRACE = 0.00002;
const wholePixels = (points: number) => (Math.round(points * PixelRatio.get()) + TRACE) / PixelRatio.get();

const EDGES = ['Top', 'Bottom'] as const;
const HEIGHTS = ['height', 'minHeight', 'maxHeight'] as const;

/**
 * Phones draw nothing of a text outside its own view, which is as high as its lines: marks and feet would be cut off.
 * This makes the view higher, and takes as much from its margins, so that nothing around it moves.
 */
export function roomForMarks(letters: string, style: TextStyle): TextStyle | undefined {
  const { fontSize, lineHeight } = style;
  if (typeof fontSize !== 'number' || typeof lineHeight !== 'number') return undefined;
  const lacking = REACH * fontSize - lineHeight;
  // A ground or an edge would grow with it.
  if (lacking <= 0 || !TALL_LETTERS.test(letters) || style.backgroundColor || style.borderWidth)
    return undefined;

  const room: Record<string, number> = {};
  let added = 0;
  for (const edge of EDGES) {
    const padding = style[`padding${edge}`] ?? style.paddingVertical ?? style.padding ?? 0;
    const margin = style[`margin${edge}`] ?? style.marginVertical ?? style.margin ?? 0;
    if (typeof padding !== 'number' || typeof margin !== 'number') return undefined;
    const higher = wholePixels(padding + lacking);
    room[`padding${edge}`] = higher;
    room[`margin${edge}`] = margin - (higher - padding);
    added += higher - padding;
  }
  for (const name of HEIGHTS) {
    const height = style[name];
    if (typeof height === 'number') room[name] = height + added;
  }
  return room;
}
