import { TAROT_CARD_WIDTH } from '../card/card-size';

export const ROW_PADDING = 20;
export const SLOT_GAP = 20;
export const CAPTION_WIDTH = 110;
export const CAPTION_GAP = 6;
const SLOT_STEP = TAROT_CARD_WIDTH + SLOT_GAP;

/** A short row stands in the middle, a longer one scrolls. */
export const isRowCentred = (cardCount: number) => cardCount <= 3;

/** The slot before the next one to fill stands at the row's start. */
export const getRowScroll = (settledCount: number, cardCount: number, hasCaptions: boolean) =>
  Math.max(0, Math.min(settledCount, cardCount - 1) - 1) *
  (hasCaptions ? CAPTION_WIDTH + CAPTION_GAP : SLOT_STEP);

/** Where a slot lies on the screen while it is the next one to fill. */
export function getSlotLeft(index: number, cardCount: number, areaWidth: number): number {
  const rowWidth = cardCount * SLOT_STEP - SLOT_GAP;
  // A centred row that is too wide for the screen begins at its padding all the same.
  if (isRowCentred(cardCount)) return Math.max(ROW_PADDING, (areaWidth - rowWidth) / 2) + index * SLOT_STEP;
  const largestScroll = Math.max(0, rowWidth + 2 * ROW_PADDING - areaWidth);
  return ROW_PADDING + index * SLOT_STEP - Math.min(largestScroll, getRowScroll(index, cardCount, false));
}
