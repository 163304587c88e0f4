/*
 * Recognises sideways swipes by pointer events. A press on the area notes where the pointer went
 * down, moves tell a swipe from an upright movement, and the release reports the distance. The
 * listeners are there only while the area is enabled.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewInstance, type ViewStyle } from 'react-native';
import { SWIPE_FAILS_AT, SWIPE_STARTS_AT, type SwipeAreaProps } from './types';

// A scroll view keeps all touches for itself, unless it asks for the upright ones only.
export const LETS_SWIPES_PASS = { touchAction: 'pan-y pinch-zoom', userSelect: 'none' } as ViewStyle;

function followSwipes(area: HTMLElement, onSwipe: SwipeAreaProps['onSwipe']): () => void {
  let start: PointerEvent | null = null;
  let isSwiping = false;

  function press(event: PointerEvent) {
    // A second finger isn't primary: it clears the start and so gives up what the first one had
    // begun.
    start = event.isPrimary && event.button === 0 ? event : null;
    isSwiping = false;
  }

  function move({ clientX, clientY }: PointerEvent) {
    if (!start || isSwiping) return;
    // The upright limit comes first: a single move by 30 sideways and 20 down is no swipe. Once
    // isSwiping is set, neither limit is looked at again.
    if (Math.abs(clientY - start.clientY) >= SWIPE_FAILS_AT) start = null;
    else isSwiping = Math.abs(clientX - start.clientX) >= SWIPE_STARTS_AT;
  }

  function release({ type, clientX, clientY }: PointerEvent) {
    if (start && isSwiping && type === 'pointerup') onSwipe(clientX - start.clientX, clientY - start.clientY);
    // isSwiping stays as it is, because the click comes after the release and swallowClick still
    // has to read it. The next press resets it.
    start = null;
  }

  // What was swiped over isn't pressed as well. A click without a count comes from the keyboard.
  function swallowClick(event: MouseEvent) {
    if (isSwiping && event.detail > 0) event.stopPropagation();
  }

  const listening = new AbortController();
  const { signal } = listening;
  area.addEventListener('pointerdown', press, { signal });
  // In the capture phase the area gets the click before its children do.
  area.addEventListener('click', swallowClick, { signal, capture: true });
  // On the window, so that a pointer that has left the area is still followed.
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', release, { signal });
  window.addEventListener('pointercancel', release, { signal });
  return () => listening.abort();
}

export function SwipeArea({ enabled, onSwipe, style, children }: SwipeAreaProps) {
  const area = useRef<ViewInstance>(null);
  // Calls the latest onSwipe, so that a new callback needs no new listeners.
  const report = useEffectEvent(onSwipe);

  useEffect(() => {
    if (enabled) return followSwipes(area.current as unknown as HTMLElement, (dx, dy) => report(dx, dy));
  }, [enabled]);

  return (
    <View ref={area} style={[LETS_SWIPES_PASS, style]}>
      {children}
    </View>
  );
}
