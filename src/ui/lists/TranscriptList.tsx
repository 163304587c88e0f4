import { type ReactNode, type Ref, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  type ScrollPlace,
  type TranscriptScrollHandle,
  TranscriptScrollView,
} from '@/platform/transcript-scroll';
import { findRows, moveWindow } from './row-window';

// Enough to fill a tall screen with short messages.
const FIRST_ROWS = 16;
// What a row takes that has never been rendered.
const ESTIMATED_HEIGHT = 120;

export type TranscriptListHandle = TranscriptScrollHandle;

interface TranscriptListProps<Item> {
  ref?: Ref<TranscriptListHandle>;
  // Oldest first.
  items: readonly Item[];
  // Called for the rows in view with every render: give memoized components.
  renderItem: (item: Item) => ReactNode;
  header?: ReactNode;
  footer?: ReactNode;
  onAtEndChange?: (isAtEnd: boolean) => void;
  onVisibleIdsChange?: (ids: string[]) => void;
  keepsKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A conversation of any length, of which only the messages around the visible ones are rendered. */
export function TranscriptList<Item extends { id: string }>({
  items,
  renderItem,
  onAtEndChange,
  onVisibleIdsChange,
  ...scrollView
}: TranscriptListProps<Item>) {
  const [measured] = useState(() => new Map<string, number>());
  const [isAtEnd, setAtEnd] = useState(true);
  // Known by their ids, since older messages come in above them. Without an end, the window goes on with the list.
  const [ends, setEnds] = useState<{ firstId?: string; endId?: string }>({});

  const visibleIds = useRef('');
  function tellVisible({ top, viewport }: Pick<ScrollPlace, 'top' | 'viewport'>) {
    if (!onVisibleIdsChange) return;
    const visible = findRows(measure(items), top, top + viewport);
    const ids = items.slice(visible.first, visible.end).map(({ id }) => id);
    if (ids.join() === visibleIds.current) return;
    visibleIds.current = ids.join();
    onVisibleIdsChange(ids);
  }

  const findOr = (id: string | undefined, otherwise: number) => {
    const index = id === undefined ? -1 : items.findIndex((item) => item.id === id);
    return index < 0 ? otherwise : index;
  };
  const first = findOr(ends.firstId, Math.max(0, items.length - FIRST_ROWS));
  const end = findOr(ends.endId, items.length);
  const drawn = items.slice(first, end);

  const measure = (some: readonly Item[]) => some.map(({ id }) => measured.get(id) ?? ESTIMATED_HEIGHT);
  const sum = (heights: number[]) => heights.reduce((total, height) => total + height, 0);

  function follow({ rowHeights, isAtEnd: isNowAtEnd, ...place }: ScrollPlace) {
    if (isNowAtEnd !== isAtEnd) {
      setAtEnd(isNowAtEnd);
      onAtEndChange?.(isNowAtEnd);
    }
    for (const [index, { id }] of drawn.entries()) {
      const height = rowHeights[index];
      if (height === undefined) return;
      measured.set(id, height);
    }
    tellVisible(place);
    const next = moveWindow({ first, end }, measure(items), place);
    if (next.first !== first || next.end !== end) {
      setEnds({ firstId: items[next.first]?.id, endId: items[next.end]?.id });
    }
  }

  return (
    <TranscriptScrollView
      {...scrollView}
      rows={drawn.map((item) => ({ id: item.id, content: renderItem(item) }))}
      spaceAbove={sum(measure(items.slice(0, first)))}
      spaceBelow={sum(measure(items.slice(end)))}
      onMove={follow}
    />
  );
}
