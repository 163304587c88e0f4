import { createEndFollower } from './end-follower';
import type { ScrollPlace } from './types';

export type PlaceKeeper = ReturnType<typeof createPlaceKeeper>;

const topOf = (element: Element) => element.getBoundingClientRect().top;

// Holds a scrolled element at its end, or at the row that was topmost in view.
export function createPlaceKeeper(scroller: HTMLElement, rows: HTMLElement) {
  const follower = createEndFollower();
  let anchor: { row: Element; offset: number } | null = null;

  // Where a row stands in the content, however far that is scrolled.
  const offsetOf = (row: Element) => topOf(row) - topOf(scroller) + scroller.scrollTop;

  const keeper = {
    onMove: (_place: ScrollPlace) => {},

    // After a change of the content.
    keep() {
      if (follower.isAtEnd) scroller.scrollTop = scroller.scrollHeight;
      else if (anchor?.row.isConnected) scroller.scrollTop += offsetOf(anchor.row) - anchor.offset;
      keeper.note();
    },

    // After a movement.
    note() {
      const { scrollTop, clientHeight, scrollHeight } = scroller;
      follower.move(scrollTop, scrollHeight - clientHeight - scrollTop);
      const edge = topOf(scroller);
      const drawn = [...rows.children].map((row) => ({ row, box: row.getBoundingClientRect() }));
      const topmost = drawn.find(({ box }) => box.bottom > edge);
      anchor = topmost ? { row: topmost.row, offset: offsetOf(topmost.row) } : null;
      keeper.onMove({
        top: edge - topOf(rows),
        viewport: clientHeight,
        isAtEnd: follower.isAtEnd,
        rowHeights: drawn.map(({ box }) => box.height),
      });
    },

    goToEnd() {
      follower.isAtEnd = true;
      keeper.keep();
    },
  };
  return keeper;
}
