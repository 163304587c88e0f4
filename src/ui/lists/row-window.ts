// The rows that are rendered: from `first` up to, and without, `end`.
interface RowWindow {
  first: number;
  end: number;
}

// How far rows are rendered beyond the visible part, in heights of that part: at least, when the window is set, and
// at most.
const LEAST_MARGIN = 0.75;
const MARGIN = 1.25;
const LARGEST_MARGIN = 3;

/** The rows that touch a stretch of the list, and always one. */
export function findRows(heights: readonly number[], from: number, to: number): RowWindow {
  let first = 0;
  let bottom = 0;
  for (const [index, height] of heights.entries()) {
    if (bottom >= to && index > first) return { first, end: index };
    bottom += height;
    if (bottom <= from) first = Math.min(index + 1, heights.length - 1);
  }
  return { first, end: heights.length };
}

/** The window for a place in the list: the one there is, as long as it fits. */
export function moveWindow(
  current: RowWindow,
  heights: readonly number[],
  { top, viewport }: { top: number; viewport: number },
): RowWindow {
  const reach = (margin: number) => findRows(heights, top - margin * viewport, top + (1 + margin) * viewport);
  const includes = (outer: RowWindow, inner: RowWindow) =>
    outer.first <= inner.first && outer.end >= inner.end;
  const isFitting = includes(current, reach(LEAST_MARGIN)) && includes(reach(LARGEST_MARGIN), current);
  return isFitting ? current : reach(MARGIN);
}
