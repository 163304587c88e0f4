/**
 * Holds the signs in zodiac order together with the strokes and scale of their glyphs. SignRing
 * multiplies a sign's index by 30 to get its longitude, so the order must not change. A sign finds
 * its glyph through its three-letter code.
 */
export const ZODIAC_SIGNS = [
  'Aries',
  'Taurus',
  'Gemini',
  'Cancer',
  'Leo',
  'Virgo',
  'Libra',
  'Scorpio',
  'Sagittarius',
  'Capricorn',
  'Aquarius',
  'Pisces',
];

/**
 * The strokes use coordinates from 0 to 32, and SignRing moves them back by half of that to centre
 * them.
 */
export const GLYPH_BOX = 32;

/**
 * A circle made of two half arcs, because an arc that ends where it starts draws nothing. ring(16,
 * 17, 4.5) starts at 11.5 17, goes 9 to the right and then 9 back.
 */
const ring = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

// Virgo and Scorpio begin with the same letter.
const THREE_STEMS = 'M10 10V22M14 10V22M18 10V18M10 15C11 13 13 13 14 15C15 13 17 13 18 15';

// The pen's way through each sign, in a box of its own.
const GLYPHS: Record<string, { scale: number; strokes: string }> = {
  ARI: { scale: 0.82, strokes: 'M10 22C10 15 11 10 14 8M22 22C22 15 21 10 18 8' },
  TAU: { scale: 0.84, strokes: `${ring(16, 17, 4.5)}M9 10C11 6 13 5 16 8M23 10C21 6 19 5 16 8` },
  GEM: {
    scale: 0.82,
    strokes: 'M11 9H21M11 23H21M12.5 9C13.5 13 13.5 19 12.5 23M19.5 9C18.5 13 18.5 19 19.5 23',
  },
  CAN: {
    scale: 0.82,
    strokes: `${ring(12, 13, 2.2)}${ring(20, 19, 2.2)}M10 19C12 12 18 11 22 13C20 20 14 21 10 19`,
  },
  LEO: { scale: 0.8, strokes: `${ring(12, 12, 2.6)}M14 12C18 12 22 15 21 19C20 22 16 22 15 19.5` },
  VIR: { scale: 0.78, strokes: `${THREE_STEMS}M18 18C20 18 22 19 21 22` },
  LIB: { scale: 0.84, strokes: 'M9 21H23M11 17C12.5 13 19.5 13 21 17M8 17H24' },
  SCO: { scale: 0.78, strokes: `${THREE_STEMS}M18 18C20 18 22 17 23 15M21 15H23V17` },
  SAG: { scale: 0.82, strokes: 'M10 22L22 10M17 10H22V15M12 14V20H18' },
  CAP: { scale: 0.8, strokes: 'M9 19C11 12 14 10 16 19C17 13 22 13 22 17C22 20 19 21 17.5 19.5' },
  AQU: { scale: 0.84, strokes: 'M9 14L12 11L15 14L18 11L21 14L23 12M9 20L12 17L15 20L18 17L21 20L23 18' },
  PIS: { scale: 0.84, strokes: 'M11 10C14 13 14 19 11 22M21 10C18 13 18 19 21 22M9 16H23' },
};

/**
 * 'Sagittarius' gives 'SAG'. The result has to match a key of GLYPHS.
 */
export const getZodiacLabel = (sign: string): string => sign.slice(0, 3).toUpperCase();

/**
 * An unknown code gets a middling scale, which has no effect as it has no strokes to draw.
 */
export const getZodiacGlyphScale = (code: string): number => GLYPHS[code]?.scale ?? 0.82;

export const getZodiacGlyphStrokes = (code: string): string | undefined => GLYPHS[code]?.strokes;
