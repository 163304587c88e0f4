import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

const RESTORE_DELAY_MS = 250;

/** Props of a scroll view that returns to where it was, once its page is in front again. */
export function useKeptScroll(isFocused: boolean) {
  const ref = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(
      () => ref.current?.scrollTo({ y: offset.current, animated: false }),
      RESTORE_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [isFocused]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // A covered page may report that it is at the top.
    if (isFocused) offset.current = Math.max(0, nativeEvent.contentOffset.y);
  }

  return { ref, onScroll, scrollEventThrottle: 16 };
}
