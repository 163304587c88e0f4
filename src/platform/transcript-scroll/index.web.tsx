/*
 * Shows rows in a scrolling element and leaves its position to a place keeper. After each render
 * and resize the keeper goes back to the end or to the row that was topmost, and after each scroll
 * it notes the new place. Both ways end in onMove.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { createPlaceKeeper, type PlaceKeeper } from './place-keeper';
import type { TranscriptScrollViewProps } from './types';

export type { ScrollPlace, TranscriptScrollHandle } from './types';

const toElement = (view: ViewInstance | null) => view as unknown as HTMLElement;

export function TranscriptScrollView({
  ref,
  rows,
  spaceAbove,
  spaceBelow,
  header,
  footer,
  onMove,
  style,
  testID,
}: TranscriptScrollViewProps) {
  const scroller = useRef<ViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const list = useRef<ViewInstance>(null);
  const keeper = useRef<PlaceKeeper>(null);
  // The keeper is looked up at the time of the call, so the handle can stay the same from render
  // to render.
  useImperativeHandle(ref, () => ({ goToEnd: () => keeper.current?.goToEnd() }), []);

  // Rows that come or go above those in view must not move them, not even for one frame.
  useLayoutEffect(() => {
    // Made once, and only here, because both elements exist only after mounting.
    keeper.current ??= createPlaceKeeper(toElement(scroller.current), toElement(list.current));
    // Set before keep(), which ends by calling it: the place then goes to the callback of this
    // render.
    keeper.current.onMove = onMove;
    keeper.current.keep();
  });

  // Rows can also grow without a render of this component, such as when a picture in one has
  // loaded. The content and the visible height are watched separately, as either can change alone.
  useEffect(() => {
    const observer = new ResizeObserver(() => keeper.current?.keep());
    observer.observe(toElement(scroller.current));
    observer.observe(toElement(content.current));
    return () => observer.disconnect();
  }, []);

  return (
    <View
      ref={scroller}
      {...{ onScroll: () => keeper.current?.note() }}
      style={[styles.scroller, style]}
      testID={testID}
    >
      <View ref={content}>
        {header}
        <View ref={list} style={{ paddingTop: spaceAbove, paddingBottom: spaceBelow }}>
          {rows.map(({ id, content: row }) => (
            <View key={id}>{row}</View>
          ))}
        </View>
        {footer}
      </View>
    </View>
  );
}

/**
 * The browser's own scroll anchoring is off, since it would correct the same shift besides the
 * keeper.
 */
const styles = StyleSheet.create({
  scroller: {
    overflowX: 'hidden',
    overflowY: 'auto',
    overflowAnchor: 'none',
    overscrollBehavior: 'contain',
    scrollbarWidth: 'none',
    // What moves out fades away.
    maskImage: 'linear-gradient(to bottom, transparent, #000 16px, #000 calc(100% - 12px), transparent)',
  } as object,
});
