/*
 * Shows a scrolling list that snaps to its rows and is one spin button to a screen reader. Keys
 * don't scroll it: they become a number of rows for `onStep`, and the owner moves the list.
 * Dragging with the mouse is attached to the element itself once it is mounted.
 */
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, type ViewStyle } from 'react-native';
import { followMouseDrag } from './mouse-drag';
import type { SnapScrollViewProps } from './types';

const PAGE = 5;
/**
 * Down counts up, like an increment on a phone. Home and End pass on infinity, so `onStep` has to
 * keep the result within its rows.
 */
const STEPS: Record<string, number> = {
  ArrowDown: 1,
  ArrowUp: -1,
  PageDown: PAGE,
  PageUp: -PAGE,
  End: Number.POSITIVE_INFINITY,
  Home: Number.NEGATIVE_INFINITY,
};

// A browser scrolls by finger and mouse wheel. Dragging with the mouse and the keys are added here.
export function SnapScrollView({
  ref,
  interval,
  inset,
  valueText,
  onStep,
  style,
  ...props
}: SnapScrollViewProps) {
  const list = useRef<ScrollViewInstance>(null);

  // In a browser the ref holds the DOM element, and is set before effects run. What
  // `followMouseDrag` returns serves as the cleanup when `interval` changes or the list goes.
  useEffect(() => followMouseDrag(list.current as unknown as HTMLElement, interval), [interval]);

  const step = (event: KeyboardEvent) => {
    const steps = STEPS[event.key];
    if (steps === undefined) return;
    // Otherwise the browser would scroll by the same key as well. Keys without an entry, such as
    // Tab, keep their usual effect.
    event.preventDefault();
    onStep(steps);
  };

  return (
    <ScrollView
      {...props}
      {...({ role: 'spinbutton', tabIndex: 0, 'aria-valuetext': valueText, onKeyDown: step } as object)}
      ref={(element) => {
        // The element is needed here for the mouse and by the owner for scrolling, whichever kind
        // of ref it passed.
        list.current = element;
        if (typeof ref === 'function') ref(element);
        else if (ref) ref.current = element;
      }}
      pagingEnabled
      showsVerticalScrollIndicator={false}
      style={[styles.list, { scrollPaddingTop: inset } as ViewStyle, style]}
      contentContainerStyle={{ paddingVertical: inset }}
    />
  );
}

/**
 * `contain` keeps the page behind from scrolling on when the list has reached its end.
 */
const styles = StyleSheet.create({
  list: { cursor: 'grab', overscrollBehavior: 'contain' } as object,
});
