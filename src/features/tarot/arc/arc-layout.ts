import { clamp } from '@/core/clamp';

// The fan is an endless ring. Its few views are bound to places around the middle of the screen, and each shows
// whichever card falls on its place. All this runs on the animation thread, at every frame.

export const TAROT_ARC_LOGICAL_CARD_COUNT = 78;
export const TAROT_ARC_VISUAL_CARD_COUNT = 106;
export const TAROT_ARC_VIRTUAL_WINDOW_SIZE = 25;
export const TAROT_ARC_HEIGHT = 276;
/** How far below the strip's top the cards lie in one stack. */
export const TAROT_ARC_STACK_TOP = 88;

const CARD_LAYOUT_WIDTH = 98;
const FAN_CARD_WIDTH = 102.724;
const MIN_CARD_SPACING = 28;
const MAX_CARD_SPACING = 42;
const SPACING_PER_WIDTH = 0.105;
const USUAL_WIDTH = 375;
// More backs than a deck has, on a ring that is as long and as curved as a deck's.
const ARC_DENSITY_RATIO = TAROT_ARC_LOGICAL_CARD_COUNT / TAROT_ARC_VISUAL_CARD_COUNT;
const MAX_VISIBLE_DISTANCE = 6;
const DEGREES_PER_DISTANCE = 5.55;
const TOP = 8;
const DROP = 3.2;

export interface PoolSlot {
  poolIndex: number;
  /** Its place, counted from the card in the middle. */
  poolOffset: number;
}

interface ArcPosition {
  /** Positive when the cards have been dragged to the right. */
  offset: number;
  viewportWidth: number;
}

function finite(value: number, otherwise: number) {
  'worklet';
  return Number.isFinite(value) ? value : otherwise;
}

function ringSize(cardCount: number) {
  'worklet';
  return Math.max(0, Math.floor(finite(cardCount, 0)));
}

function usableWidth(viewportWidth: number) {
  'worklet';
  return Math.max(1, finite(viewportWidth, USUAL_WIDTH));
}

export function resolveTarotArcPoolSlots({ cardCount }: { cardCount: number }): PoolSlot[] {
  const size = Math.min(ringSize(cardCount), TAROT_ARC_VIRTUAL_WINDOW_SIZE);
  if (size === 0) return [];
  const half = Math.floor((size - 1) / 2);
  return Array.from({ length: 2 * half + 1 }, (_, poolIndex) => ({
    poolIndex,
    poolOffset: poolIndex - half,
  }));
}

export function resolveTarotArcDimensions(viewportWidth: number) {
  'worklet';
  const base = clamp(usableWidth(viewportWidth) * SPACING_PER_WIDTH, MIN_CARD_SPACING, MAX_CARD_SPACING);
  return { cardWidth: CARD_LAYOUT_WIDTH, spacing: base * ARC_DENSITY_RATIO };
}

export function resolveTarotArcLogicalIndex(trackIndex: number, cardCount: number) {
  'worklet';
  const size = ringSize(cardCount);
  return size === 0 ? 0 : ((Math.floor(finite(trackIndex, 0)) % size) + size) % size;
}

export function normalizeTarotArcOffset(offset: number, cardCount: number, viewportWidth: number) {
  'worklet';
  const ringLength = ringSize(cardCount) * resolveTarotArcDimensions(viewportWidth).spacing;
  return ringLength === 0 ? 0 : finite(offset, 0) % ringLength || 0;
}

export function resolveTarotArcWindowCenter({ offset, viewportWidth }: ArcPosition) {
  'worklet';
  return Math.round(-finite(offset, 0) / resolveTarotArcDimensions(viewportWidth).spacing) || 0;
}

export function resolveTarotArcCardLayout(card: ArcPosition & { trackIndex: number }) {
  'worklet';
  const { cardWidth, spacing } = resolveTarotArcDimensions(card.viewportWidth);
  const fromMiddle = finite(card.trackIndex, 0) + finite(card.offset, 0) / spacing;
  const distance = clamp(fromMiddle * ARC_DENSITY_RATIO, -MAX_VISIBLE_DISTANCE, MAX_VISIBLE_DISTANCE);
  return {
    opacity: 1,
    rotationDeg: distance * DEGREES_PER_DISTANCE,
    scale: FAN_CARD_WIDTH / CARD_LAYOUT_WIDTH,
    translateX: (usableWidth(card.viewportWidth) - cardWidth) / 2 + fromMiddle * spacing,
    translateY: TOP + distance * distance * DROP,
    zIndex: 1,
  };
}

export function resolveTarotArcPooledCard(slot: ArcPosition & { cardCount: number; poolOffset: number }) {
  'worklet';
  const { cardCount, viewportWidth } = slot;
  const offset = normalizeTarotArcOffset(slot.offset, cardCount, viewportWidth);
  const trackIndex = resolveTarotArcWindowCenter({ offset, viewportWidth }) + slot.poolOffset;
  return {
    layout: resolveTarotArcCardLayout({ offset, trackIndex, viewportWidth }),
    logicalIndex: resolveTarotArcLogicalIndex(trackIndex, cardCount),
    trackIndex,
  };
}
