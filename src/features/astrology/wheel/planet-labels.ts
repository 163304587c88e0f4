/*
 * Decides what text stands for an object, in which font, and how much room it takes. The sizes are
 * estimates made from the characters alone, so labels can be placed before anything is drawn.
 */
import { FONT_FAMILY } from '@/ui/look/fonts';
import { getPlanetSymbol as findSymbol } from '../chart-data/readers/chart-names';
import { getPlanetId, type WheelObject } from './chart-objects';

/**
 * The same test picks the font and the way of measuring, so a symbol added to the font has to be
 * added here for both.
 */
const IN_SYMBOL_FONT = /[\u2297\u2609-\u260B\u263D\u263F\u2640\u2642-\u2647\u26B3-\u26B8]/;

/**
 * 'North Node' gives 'NN', and a blank name gives a dot.
 */
function getObjectInitials(name: string): string {
  const words = name.split(/\s+/).filter(Boolean).slice(0, 2);
  return words.map(([first = '']) => first.toUpperCase()).join('') || '•';
}

export const getPlanetSymbol = (planet: WheelObject): string =>
  planet.symbol ?? findSymbol(getPlanetId(planet), planet.name) ?? getObjectInitials(planet.name);

export const getPlanetSymbolFontFamily = (symbol: string): string =>
  IN_SYMBOL_FONT.test(symbol) ? FONT_FAMILY.astrologySymbols : FONT_FAMILY.poppinsMedium;

export interface PlanetLabelBounds {
  width: number;
  height: number;
  // A label counts as a disc of this radius.
  collisionRadius: number;
  radialExtent: number;
}

/**
 * Widths are fractions of the font size.
 */
function letterWidth(letter: string): number {
  if (letter === ' ') return 0.32;
  if (/[A-Z]/.test(letter)) return 0.64;
  return /[a-z\d]/.test(letter) ? 0.55 : 0.72;
}

const estimatePoppinsLabelWidth = (label: string, fontSize: number): number =>
  [...label].reduce((width, letter) => width + letterWidth(letter) * fontSize, 0);

/**
 * For 'NN' at size 17 the width is 2 * 0.64 * 17 = 21.76 and the height 16.15, so the disc has a
 * radius of about 13.55, half the diagonal.
 */
export function estimatePlanetLabelBounds(symbol: string, fontSize: number): PlanetLabelBounds {
  const height = 0.95 * fontSize;
  const width = IN_SYMBOL_FONT.test(symbol)
    ? 0.86 * fontSize
    : Math.max(0.62 * fontSize, estimatePoppinsLabelWidth(symbol, fontSize));
  const collisionRadius = Math.hypot(width, height) / 2;
  return { width, height, collisionRadius, radialExtent: collisionRadius };
}
