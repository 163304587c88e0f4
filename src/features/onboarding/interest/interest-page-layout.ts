/**
 * Computes every position and size of the interest page from the window and its safe-area insets,
 * as plain numbers without rendering. Extra top inset shifts the content down, while the continue
 * button is measured from the page's bottom.
 */
interface Size {
  width: number;
  height: number;
}

// The page was drawn 375 wide and 876 high, with a status bar of 16.
const DRAWN_HEIGHT = 876;
const DRAWN_TOP_INSET = 16;
const MIN_BOTTOM_INSET = 34;
const SIDE = 16;
const GAP = 16;
const HEADING_WIDTH = 205;
const HERO_WIDTH = 130;

export function layOutInterestPage(window: Size, insets: { top: number; bottom: number }) {
  const excess = Math.max(0, insets.top - DRAWN_TOP_INSET);
  // An inset of 47 gives an excess of 31, so the page is at least 907 high.
  const pageHeight = Math.max(DRAWN_HEIGHT + excess, window.height);
  const gridWidth = Math.min(343, Math.max(0, window.width - 2 * SIDE));
  const gridLeft = (window.width - gridWidth) / 2;
  // On a narrow phone the heading makes room for the picture.
  const headingWidth = Math.min(HEADING_WIDTH, window.width - gridLeft - HERO_WIDTH + 12);
  // At 320 wide the heading gets 186 of 205, so 19/27 text becomes 17/24.
  const titleScale = headingWidth / HEADING_WIDTH;
  return {
    pageHeight,
    headerTop: insets.top + 4,
    heroTop: 88 + excess,
    headingTop: 93 + excess,
    headingWidth,
    titleSize: { fontSize: Math.floor(19 * titleScale), lineHeight: Math.floor(27 * titleScale) },
    gridTop: 232 + excess,
    gridLeft,
    gridWidth,
    cardWidth: (gridWidth - GAP) / 2,
    continueTop: pageHeight - 62 - Math.max(insets.bottom, MIN_BOTTOM_INSET),
    continueWidth: Math.min(327, Math.max(0, window.width - 48)),
  };
}
