import { useRef } from 'react';
import type { SheetScrollViewProps } from '@/ui/overlays/BottomSheet';

/** How far each list of a sheet was scrolled, by its name. */
export type ScrollOffsets = Map<string, number>;

/** For a scroll view that begins where it was left. */
export function useScrollMemory(
  offsets: ScrollOffsets,
  list: string,
): Omit<SheetScrollViewProps, 'children'> {
  const view = useRef<Parameters<NonNullable<SheetScrollViewProps['ref']>>[0]>(null);
  const isPlaced = useRef(false);
  return {
    ref(next) {
      // A list that stands is told again and again.
      if (!next || next === view.current) return;
      view.current = next;
      isPlaced.current = false;
    },
    onContentSizeChange() {
      if (isPlaced.current) return;
      isPlaced.current = true;
      const y = offsets.get(list) ?? 0;
      if (y > 0) view.current?.scrollTo({ y, animated: false });
    },
    onScroll: ({ nativeEvent }) => void offsets.set(list, nativeEvent.contentOffset.y),
  };
}
