/*
 * Draws one wheel as a snapping list of rows with a fixed height, so that a scroll offset and a
 * row index convert into each other. A finished scroll, a press on a row or an accessibility step
 * leads to select, which reports a new value to the parent. The parent's selectedValue comes back
 * as selectedIndex, and the list jumps there only if it isn't at that row already.
 */
import { memo, useCallback, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, useWindowDimensions } from 'react-native';
import { SnapScrollView } from '@/platform/snap-scroll';
import { useScrollSettled } from '@/ui/lists/use-scroll-settled';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { WheelColumnProps } from './AndroidWheelColumn';
import { TurningWheels } from './turning-wheels';
import { getWheelPickerItemLabel, getWheelPickerItemValue } from './wheel-items';
import {
  BAND_TOP,
  NARROW_TEXT_SIZE,
  NARROW_WINDOW,
  ROW_HEIGHT,
  SELECTED_COLOR,
  TEXT_SIZE,
} from './wheel-look';

export function AndroidFallbackWheelColumn({
  pickerData,
  selectedValue,
  width,
  onValueChange,
}: WheelColumnProps) {
  // A value that no row has gives -1, which becomes the first row.
  const selectedIndex = Math.max(
    0,
    pickerData.findIndex((item) => getWheelPickerItemValue(item) === selectedValue),
  );
  const textSize = useWindowDimensions().width < NARROW_WINDOW ? NARROW_TEXT_SIZE : TEXT_SIZE;
  const list = useRef<ScrollViewInstance>(null);
  // The row where the list rests or is heading. It tells a selection that came from this list from
  // one that came from outside.
  const indexInView = useRef<number | null>(null);
  // Kept from the first render, so that later selections don't alter the starting offset.
  const [startOffset] = useState({ x: 0, y: selectedIndex * ROW_HEIGHT });

  useLayoutEffect(() => {
    if (indexInView.current === selectedIndex) return;
    indexInView.current = selectedIndex;
    // Reached when the value changes elsewhere: if a shorter month turns day 31 into 28, the list
    // jumps to row 27 at offset 27 * 42 = 1134.
    list.current?.scrollTo({ y: selectedIndex * ROW_HEIGHT, animated: false });
  }, [selectedIndex]);

  // In an empty list this gives -1, for which select finds no item and does nothing.
  const clamp = (index: number) => Math.min(Math.max(index, 0), pickerData.length - 1);
  const select = (index: number) => {
    const item = pickerData[index];
    // A wheel that comes to rest where it was reports nothing.
    if (item === undefined || getWheelPickerItemValue(item) === selectedValue) return;
    onValueChange(getWheelPickerItemValue(item));
  };

  const { scrollProps, settleNow } = useScrollSettled(({ y }) => {
    // An offset of 100 is 2.38 rows, so row 2 is chosen. The clamp covers offsets beyond either
    // end.
    const index = clamp(Math.round(y / ROW_HEIGHT));
    // Noted before select, so that the render which follows doesn't scroll the list again.
    indexInView.current = index;
    select(index);
  });

  const wheels = useContext(TurningWheels);
  // Lets the sheet settle this wheel when the user confirms while it still turns. What add returns
  // serves as the cleanup of the effect.
  useEffect(() => wheels.add(settleNow), [wheels, settleNow]);

  // The rows are many, and stay as they are while their wheel turns.
  const latestSelect = useRef(select);
  // pressRow stays the same function for the memoized rows, and this ref still gives it the select
  // of the current render.
  latestSelect.current = select;
  const pressRow = useCallback((index: number) => {
    // Set first, or the layout effect would cut the animated scroll short with a jump.
    indexInView.current = index;
    list.current?.scrollTo({ y: index * ROW_HEIGHT, animated: true });
    latestSelect.current(index);
  }, []);

  return (
    <SnapScrollView
      {...scrollProps}
      ref={list}
      interval={ROW_HEIGHT}
      inset={BAND_TOP}
      contentOffset={startOffset}
      valueText={getWheelPickerItemLabel(pickerData[selectedIndex] ?? '')}
      onStep={(steps) => select(clamp(selectedIndex + steps))}
      style={[styles.list, { flexBasis: width }]}
    >
      {pickerData.map((item, index) => (
        <WheelRow
          key={getWheelPickerItemValue(item)}
          index={index}
          label={getWheelPickerItemLabel(item)}
          isSelected={index === selectedIndex}
          textSize={textSize}
          onPress={pressRow}
        />
      ))}
    </SnapScrollView>
  );
}

interface WheelRowProps {
  index: number;
  label: string;
  isSelected: boolean;
  textSize: number;
  onPress: (index: number) => void;
}

/**
 * As the other props stay equal, a moved selection renders only the row that loses it and the row
 * that gains it.
 */
const WheelRow = memo(({ index, label, isSelected, textSize, onPress }: WheelRowProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    accessibilityState={{ selected: isSelected }}
    activeOpacity={1}
    analytics="common.birth_date_time_picker_modal.select_fallback_wheel_value"
    onPress={() => onPress(index)}
    style={styles.row}
    tabIndex={-1}
  >
    <Text numberOfLines={1} style={[styles.label, { fontSize: textSize }]}>
      {label}
    </Text>
  </Pressable>
));

/**
 * The height of a row must stay ROW_HEIGHT, since offsets are turned into indexes with it.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: { color: SELECTED_COLOR, lineHeight: 34, textAlign: 'center' },
});
