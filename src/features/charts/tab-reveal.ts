/**
 * Works out how far a row must scroll to show its chosen tab, from tab spans, viewport width and
 * offset. Each new fact is stored first and may then trigger reveal, which does nothing until tab
 * and viewport are both known.
 */
const TAB_REVEAL_LEAD = 36;

interface TabSpan {
  x: number;
  width: number;
}

// Keeps the chosen tab of a scrolling row in view. It is told what is measured, in whatever order that comes.
export function createTabReveal(scrollTo: (place: { x: number; animated: boolean }) => void) {
  const spans = new Map<string | undefined, TabSpan>();
  let activeKey: string | undefined;
  let viewportWidth = 0;
  let offset = 0;
  // False until the first scroll, which is made without animation and even if the row is already
  // in place.
  let isPositioned = false;

  function reveal() {
    const span = spans.get(activeKey);
    if (!span || viewportWidth <= 0) return;
    const start = span.x + TAB_REVEAL_LEAD;
    // A tab cut off on the left is brought to the left edge, one cut off on the right just far
    // enough to show its end, and a visible one keeps the offset. With offset 0, viewport 300, x
    // 500 and width 60, the target is 536 + 60 - 300 = 296.
    const target = Math.max(0, start < offset ? start : Math.max(offset, start + span.width - viewportWidth));
    if (isPositioned && Math.abs(target - offset) < 1) return;
    offset = target;
    scrollTo({ x: target, animated: isPositioned });
    isPositioned = true;
  }

  return {
    choose(key: string | undefined) {
      activeKey = key;
      reveal();
    },
    measureTab(key: string, span: TabSpan) {
      const known = spans.get(key);
      spans.set(key, span);
      // A tab measured for the first time has no known x, so it counts as changed, and known.width
      // is read only when there is an earlier span.
      if (key === activeKey && (known?.x !== span.x || known.width !== span.width)) reveal();
    },
    measureViewport(width: number) {
      if (width === viewportWidth) return;
      viewportWidth = width;
      reveal();
    },
    noteScroll(x: number) {
      offset = x;
    },
  };
}
