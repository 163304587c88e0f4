/*
 * Keeps a row of pages in step with a selected index that the caller owns. Scroll events update
 * `place`, from which the nearest page and the moving flag are worked out. Once the pages settle,
 * `rest` lines them up and reports a changed page through `onSelect`. The caller's new
 * `selectedIndex` then comes back through the layout effect, which sets everything to that page.
 */
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { PagerHandle } from '@/platform/pager';
import { useScrollSettled } from '../lists/use-scroll-settled';
import { useAnimatedValue } from '../look/use-animated-value';

// How near to a page counts as being there.
const TOLERANCE = 2;

interface PagerOptions {
  pageCount: number;
  pageWidth: number;
  selectedIndex: number;
  /** Nothing may move the pages. */
  isLocked: boolean;
  onSelect: (index: number) => void;
}

/** Follows the pages on their way, and selects the one on which they have come to rest. */
export function usePager({ pageCount, pageWidth, selectedIndex, isLocked, onSelect }: PagerOptions) {
  const list = useRef<PagerHandle>(null);
  const offset = useAnimatedValue(selectedIndex * pageWidth);
  // The last known scroll position, in a ref so that handlers read it at once, without waiting for
  // a render.
  const place = useRef(selectedIndex * pageWidth);
  // The page that should be on show, unless somebody has taken hold of the pages.
  const target = useRef<number | undefined>(selectedIndex);
  const [nearestIndex, setNearestIndex] = useState(selectedIndex);
  const [isMoving, setMoving] = useState(false);

  const isAt = (index: number) => Math.abs(place.current - index * pageWidth) <= TOLERANCE;
  // With pages 400 wide, a place of 650 gives 1.625 and so page 2. The limits keep a pull beyond
  // either end on a real page.
  const findNearest = () => Math.min(pageCount - 1, Math.max(0, Math.round(place.current / pageWidth)));
  const scrollTo = useCallback(
    (index: number, animated: boolean) => list.current?.scrollTo({ x: index * pageWidth, animated }),
    [pageWidth],
  );

  function rest() {
    const index = target.current ?? findNearest();
    target.current = index;
    // A device too busy to scroll smoothly arrives with a jump.
    scrollTo(index, false);
    setMoving(false);
    if (index !== selectedIndex) onSelect(index);
  }

  const { scrollProps, settleNow, hold } = useScrollSettled(rest, { glides: true });

  // Also runs when the width changes, as on rotation: the same index then lies at another offset,
  // so the pages jump there without animation.
  useLayoutEffect(() => {
    target.current = selectedIndex;
    place.current = selectedIndex * pageWidth;
    offset.setValue(place.current);
    scrollTo(selectedIndex, false);
    setNearestIndex(selectedIndex);
    setMoving(false);
  }, [selectedIndex, pageWidth, offset, scrollTo]);

  function turnTo(index: number) {
    target.current = index;
    setMoving(true);
    // Scrolling to where the pages already are may bring no scroll event, and then nothing would
    // end the move.
    if (isAt(index)) rest();
    else scrollTo(index, true);
  }

  function select(index: number) {
    if (!isLocked && (index !== selectedIndex || isMoving)) turnTo(index);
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
      // `place` has to be set before the lines below it, which all measure from it.
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        scrollProps.onScroll(event);
        place.current = event.nativeEvent.contentOffset.x;
        setNearestIndex(findNearest());
        if (!isAt(selectedIndex)) setMoving(true);
        if (target.current !== undefined && isAt(target.current)) settleNow();
      },
      // Without a target, `rest` goes by the nearest page, so the finger decides.
      onGrab() {
        target.current = undefined;
      },
      onHold: hold,
      // Counts from the page being headed for, so two quick steps from page 0 lead to page 2. A
      // step past either end is dropped.
      onStep(step: 1 | -1) {
        const next = (target.current ?? findNearest()) + step;
        if (next >= 0 && next < pageCount) select(next);
      },
      onTurn: (index: number) => turnTo(Math.min(pageCount - 1, Math.max(0, index))),
    },
  };
}
