import { useLayoutEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Offset = NativeScrollEvent['contentOffset'];

// Phones say when a drag and its momentum end. Browsers report nothing but movement, so there silence says it.
const SILENCE_MS = 150;

/**
 * For wheels, pagers and carousels: tells once where the content has come to rest, whoever moved it.
 * `scrollProps` belong to the scroll view; `settleNow` takes the place where it is for its rest;
 * `hold` tells of a mouse that holds the content. With `glides`, a phone takes it on to its next stop even from where a
 * finger has let go of it at rest.
 */
export function useScrollSettled(onSettled: (offset: Offset) => void, { glides = false } = {}) {
  const [follower] = useState(() => createFollower(glides));
  follower.onSettled = onSettled;
  useLayoutEffect(() => follower.follow(), [follower]);
  return follower;
}

function createFollower(glides: boolean) {
  let offset: Offset = { x: 0, y: 0 };
  let hasMoved = false;
  // A finger that rests on the content may still move on.
  let isTouched = false;
  let isDragged = false;
  // A browser reports movement even after the scroll view is gone, and then from the top.
  let isThere = true;
  let silence: ReturnType<typeof setTimeout> | undefined;

  const stop = () => clearTimeout(silence);
  const settle = () => {
    stop();
    if (!hasMoved) return;
    hasMoved = false;
    follower.onSettled(offset);
  };
  const awaitSilence = () => {
    stop();
    if (hasMoved && !isTouched && !isDragged) silence = setTimeout(settle, SILENCE_MS);
  };
  const hold = (isHeld: boolean) => {
    isTouched = isHeld;
    awaitSilence();
  };

  const follower = {
    onSettled: (_offset: Offset) => {},
    follow: () => {
      isThere = true;
      return () => {
        isThere = false;
        stop();
      };
    },
    settleNow: settle,
    hold,
    scrollProps: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: ScrollEvent) => {
        const { x, y } = nativeEvent.contentOffset;
        if (!isThere || (x === offset.x && y === offset.y)) return;
        offset = { x, y };
        hasMoved = true;
        awaitSilence();
      },
      onTouchStart: () => hold(true),
      onTouchEnd: () => hold(false),
      onTouchCancel: () => hold(false),
      onScrollBeginDrag: () => {
        isDragged = true;
        stop();
      },
      onScrollEndDrag: ({ nativeEvent }: ScrollEvent) => {
        isDragged = false;
        if (glides || nativeEvent.velocity?.y || nativeEvent.velocity?.x) return awaitSilence();
        offset = nativeEvent.targetContentOffset ?? nativeEvent.contentOffset;
        settle();
      },
      onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => {
        if (isDragged) return;
        offset = nativeEvent.contentOffset;
        settle();
      },
    },
  };
  return follower;
}
