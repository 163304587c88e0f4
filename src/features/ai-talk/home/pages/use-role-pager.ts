/*
 * Keeps a horizontal pager and the selected index in step, in both directions. A change of
 * `selectedIndex` from outside jumps the pages there; a drag or a call to `select` moves the pages
 * first, and `onSelect` is called after they have settled. The live position and the requested
 * page sit in refs, because scroll events and the settling callback must read the newest value
 * without waiting for a render. `nearestIndex` and `isMoving` are state, since the screen draws
 * from them.
 */
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useAnimatedValue } from '@/ui/use-animated-value';
import { useScrollSettled } from '@/ui/use-scroll-settled';

// How near to a page counts as being there.
const TOLERANCE = 2;

interface RolePagerOptions {
  pageCount: number;
  pageWidth: number;
  selectedIndex: number;
  /** Nothing may move while a conversation begins. */
  isLocked: boolean;
  onSelect: (index: number) => void;
}

/** Follows the pages on their way, and selects the one on which they have come to rest. */
export function useRolePager({ pageCount, pageWidth, selectedIndex, isLocked, onSelect }: RolePagerOptions) {
  const list = useRef<ScrollView>(null);
  const offset = useAnimatedValue(selectedIndex * pageWidth);
  // The last known scroll position, which `isAt` and `findNearest` read.
  const place = useRef(selectedIndex * pageWidth);
  // The page that was asked for, until somebody takes hold of the pages.
  const target = useRef<number>(undefined);
  const [nearestIndex, setNearestIndex] = useState(selectedIndex);
  const [isMoving, setMoving] = useState(false);

  const isAt = (index: number) => Math.abs(place.current - index * pageWidth) <= TOLERANCE;
  // With pages 400 wide, a position of 610 is 1.525 pages and rounds to page 2. The clamp keeps an
  // overscroll before the first or past the last page within the valid indexes.
  const findNearest = () => Math.min(pageCount - 1, Math.max(0, Math.round(place.current / pageWidth)));
  const scrollTo = useCallback(
    (index: number, animated: boolean) => list.current?.scrollTo({ x: index * pageWidth, animated }),
    [pageWidth],
  );

  // Runs when scrolling settles. A requested page wins over the nearest one; if the pages stopped
  // short of it, they are sent there and nothing is selected yet. Once within the tolerance, the
  // jump without animation removes the last pixel or two, and `onSelect` is called only for a page
  // that differs from the selected one.
  function rest() {
    const index = target.current ?? findNearest();
    if (!isAt(index)) return scrollTo(index, true);
    target.current = undefined;
    scrollTo(index, false);
    setMoving(false);
    if (index !== selectedIndex) onSelect(index);
  }

  const { scrollProps, settleNow } = useScrollSettled(rest);

  // A layout effect, so the jump happens before the new frame is painted. It also runs when the
  // width changes, as after a rotation, because the same index then lies at another position.
  // Clearing the target drops a request that belonged to the old selection.
  useLayoutEffect(() => {
    place.current = selectedIndex * pageWidth;
    target.current = undefined;
    offset.setValue(place.current);
    scrollTo(selectedIndex, false);
    setNearestIndex(selectedIndex);
    setMoving(false);
  }, [selectedIndex, pageWidth, offset, scrollTo]);

  function select(index: number) {
    // Asking for the selected page is ignored at rest but accepted during a movement, where it
    // brings the pages back.
    if (isLocked || (index === selectedIndex && !isMoving)) return;
    target.current = index;
    setMoving(true);
    // No scroll event can be expected when the pages are already in place, so the settling is run
    // by hand.
    if (isAt(index)) rest();
    else scrollTo(index, true);
  }

  return {
    offset,
    nearestIndex,
    isMoving,
    select,
    pagerProps: {
      ...scrollProps,
      ref: list,
      offset,
      pageWidth,
      scrollEnabled: !isLocked,
      // `place` must be updated before the lines below it, since `findNearest` and `isAt` read it.
      // On reaching a requested page the settling is asked for at once.
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        scrollProps.onScroll(event);
        place.current = event.nativeEvent.contentOffset.x;
        setNearestIndex(findNearest());
        if (!isAt(selectedIndex)) setMoving(true);
        if (target.current !== undefined && isAt(target.current)) settleNow();
      },
      // A hand on the pages cancels the request, so `rest` then goes by the nearest page.
      onGrab() {
        target.current = undefined;
      },
      // Counts from the requested page where there is one, so two quick steps forward from page 1
      // lead to page 3. Steps beyond either end do nothing, and the lock is checked in `select`.
      onStep(step: 1 | -1) {
        const next = (target.current ?? findNearest()) + step;
        if (next >= 0 && next < pageCount) select(next);
      },
    },
  };
}
