/*
 * Works out where a floating menu stands beside its anchor and how high it may be. The anchor is
 * first moved from screen coordinates into those of the menu's own window, then the room above and
 * below it is compared, and the result is clamped to the screen margins. No state is kept, so a
 * new measurement needs a new call.
 */
import { clamp } from '@/core/clamp';

export interface AnchorMetrics {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface MenuOrigin {
  x: number;
  y: number;
}

interface MenuLayout {
  window: { width: number; height: number };
  optionCount: number;
  itemHeight: number;
  verticalPadding: number;
  verticalOffset: number;
  screenMargin: number;
  width: number;
  minHeight: number;
  maxHeight?: number;
  placement: 'auto' | 'above';
  anchor: AnchorMetrics | null;
  // The top edge to use in place of the measured one.
  anchorY?: number;
  // Where the menu's own window stands on the screen.
  origin: MenuOrigin | null;
}

// Used until the anchor is measured.
const DEFAULT_ANCHOR_HEIGHT = 32;
const DEFAULT_ANCHOR_BOTTOM = 88;

export const getFloatingMenuAnchorInModal = (
  anchor: AnchorMetrics,
  origin?: MenuOrigin | null,
): AnchorMetrics => (origin ? { ...anchor, x: anchor.x - origin.x, y: anchor.y - origin.y } : anchor);

export function placeFloatingMenu({
  window,
  optionCount,
  itemHeight,
  verticalPadding,
  verticalOffset,
  screenMargin,
  width,
  minHeight,
  maxHeight = Number.POSITIVE_INFINITY,
  placement,
  anchor,
  anchorY,
  origin,
}: MenuLayout) {
  const contentHeight = optionCount * itemHeight + 2 * verticalPadding;
  const { x, y, height } = getFloatingMenuAnchorInModal(
    anchor ?? {
      x: screenMargin,
      y: Math.max(screenMargin, window.height - contentHeight - DEFAULT_ANCHOR_BOTTOM),
      width,
      height: DEFAULT_ANCHOR_HEIGHT,
    },
    origin,
  );
  // A given anchorY is a screen coordinate like the anchor's own y, so the origin is taken off
  // here too. The height still comes from the anchor.
  const anchorTop = anchorY === undefined ? y : anchorY - (origin?.y ?? 0);
  const anchorBottom = anchorTop + height;

  const below = window.height - anchorBottom - verticalOffset - screenMargin;
  const above = anchorTop - verticalOffset - screenMargin;
  // With 216 of content, 150 below and 400 above, the menu goes above. With 150 below and 120
  // above it stays below, as the larger side wins.
  const isAbove = placement === 'above' || (below < contentHeight && above > below);

  // minHeight may exceed the room on the chosen side, but content and maxHeight still cap it:
  // min(216, 180, max(150, 120)) gives 150.
  const menuHeight = Math.min(contentHeight, maxHeight, Math.max(isAbove ? above : below, minHeight));
  const top = isAbove ? anchorTop - verticalOffset - menuHeight : anchorBottom + verticalOffset;
  return {
    height: menuHeight,
    top: clamp(top, screenMargin, window.height - screenMargin - menuHeight),
    left: clamp(x, screenMargin, Math.max(screenMargin, window.width - screenMargin - width)),
    isScrollable: menuHeight < contentHeight,
  };
}
