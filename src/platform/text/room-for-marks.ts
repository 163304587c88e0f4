import { PixelRatio, Platform, type TextStyle, type ViewStyle } from 'react-native';

// Thai, Khmer, and what carries two marks in Vietnamese.
const TALL_LETTERS = /[\u0E00-\u0E7F\u1780-\u17FF\u1EA0-\u1EF9]/;

// From their highest mark to their lowest foot, wherever a phone puts them in the line. In letter sizes.
const REACH = 1.85;

// How high a line the Thai face asks for. In a lower one iPhones set the letters too high, by half of what it lacks.
const THAI_LINE = 1.65;
const THAI = /[\u0E00-\u0E7F]/;

// Phones drop the part of a pixel, and with it a whole one where a number is a trace too small.
const TRACE = 0.00002;
const wholePixels = (points: number) => (Math.round(points * PixelRatio.get()) + TRACE) / PixelRatio.get();

const EDGES = ['Top', 'Bottom'] as const;
const HEIGHTS = ['height', 'minHeight', 'maxHeight'] as const;
const OF_LETTERS = /^(color|font|letter|line|text|includeFont|userSelect|verticalAlign|writing)/;

/**
 * Phones draw nothing of a text outside its own view, which is as high as its lines: marks and feet would be cut off.
 * This makes the view higher, and takes as much from its margins, so that nothing around it moves. A ground would grow
 * too: it becomes a view of its own, around the text.
 */
export function roomForMarks(letters: string, style: TextStyle): { style: TextStyle; ground?: ViewStyle } {
  const lacking = lackingHeight(letters, style);
  if (lacking === 0) return { style };

  const { fontSize = 0, lineHeight = 0 } = style;
  const isRaised = Platform.OS === 'ios' && THAI.test(letters);
  const raised = isRaised ? Math.max(0, (THAI_LINE * fontSize - lineHeight) / 2) : 0;
  if (style.backgroundColor || style.borderWidth) {
    const entries = Object.entries(style);
    const own = Object.fromEntries(entries.filter(([name]) => OF_LETTERS.test(name)));
    const ground = Object.fromEntries(entries.filter(([name]) => !OF_LETTERS.test(name)));
    return {
      style: { ...own, ...roomAround(own, lacking, raised) },
      ground: { ...ground, overflow: 'visible' },
    };
  }
  return { style: { ...style, ...roomAround(style, lacking, raised) } };
}

/** The same above alone, for browsers: below, they would show the first line of what is left out. */
export const roomAbove = (letters: string, style: TextStyle): TextStyle =>
  roomAround(style, lackingHeight(letters, style), 0, ['Top']);

function lackingHeight(letters: string, { fontSize, lineHeight }: TextStyle): number {
  if (typeof fontSize !== 'number' || typeof lineHeight !== 'number') return 0;
  return TALL_LETTERS.test(letters) ? Math.max(0, REACH * fontSize - lineHeight) : 0;
}

function roomAround(
  style: TextStyle,
  lacking: number,
  raised: number,
  edges: readonly (typeof EDGES)[number][] = EDGES,
): TextStyle {
  if (lacking === 0) return {};
  const room: Record<string, number> = {};
  let added = 0;
  for (const edge of edges) {
    const padding = style[`padding${edge}`] ?? style.paddingVertical ?? style.padding ?? 0;
    const margin = style[`margin${edge}`] ?? style.marginVertical ?? style.margin ?? 0;
    if (typeof padding !== 'number' || typeof margin !== 'number') return {};
    const higher = wholePixels(padding + lacking);
    room[`padding${edge}`] = higher;
    room[`margin${edge}`] = margin - (higher - padding) + (edge === 'Top' ? raised : -raised);
    added += higher - padding;
  }
  for (const name of HEIGHTS) {
    const height = style[name];
    if (typeof height === 'number') room[name] = height + added;
  }
  return room;
}
