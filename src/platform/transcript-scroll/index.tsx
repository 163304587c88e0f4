import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, ScrollView, type ScrollViewInstance, View } from 'react-native';
import { createEndFollower } from './end-follower';
import type { TranscriptScrollViewProps } from './types';

export type { ScrollPlace, TranscriptScrollHandle } from './types';

const isIPhone = Platform.OS === 'ios';

// The header and the room above the rows come first.
const ROOM_ABOVE = 1;
const FIRST_ROW = 2;

export function TranscriptScrollView({
  ref,
  rows,
  spaceAbove,
  spaceBelow,
  header,
  footer,
  onMove,
  keepsKeyboard = false,
  ...props
}: TranscriptScrollViewProps) {
  const list = useRef<ScrollViewInstance>(null);
  const headerHeight = useRef(0);
  const [heights] = useState(() => new Map<string, number>());
  const [follower] = useState(createEndFollower);
  const place = useRef({ top: 0, viewport: 0 });
  const tell = () =>
    onMove({
      ...place.current,
      isAtEnd: follower.isAtEnd,
      rowHeights: rows.map(({ id }) => heights.get(id)),
    });
  // Then it never scrolls, and phones have measured the list before its rows.
  const tellIfAllFits = () => {
    const total = rows.reduce(
      (sum, { id }) => sum + (heights.get(id) ?? Number.POSITIVE_INFINITY),
      spaceAbove + spaceBelow,
    );
    if (total < place.current.viewport + 1) tell();
  };
  const follow = () => {
    if (follower.isAtEnd) list.current?.scrollToEnd({ animated: false });
  };
  useImperativeHandle(ref, () => ({
    goToEnd() {
      follower.isAtEnd = true;
      list.current?.scrollToEnd({ animated: false });
    },
  }));
  return (
    <ScrollView
      {...props}
      ref={list}
      keyboardDismissMode={keepsKeyboard ? 'none' : isIPhone ? 'interactive' : 'on-drag'}
      keyboardShouldPersistTaps="handled"
      // After a jump, phones hold on to the first child that reaches into the new place, or to the last one. An iPhone
      // soon uses the view of a row that has gone for another row, and would follow it there.
      maintainVisibleContentPosition={{
        minIndexForVisible: isIPhone && spaceAbove > 0 ? ROOM_ABOVE : FIRST_ROW,
      }}
      // A list that fits into its height never scrolls.
      onContentSizeChange={() => {
        follow();
        tell();
      }}
      onLayout={({ nativeEvent }) => {
        place.current.viewport = nativeEvent.layout.height;
        follow();
      }}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const viewport = layoutMeasurement.height;
        follower.move(contentOffset.y, contentSize.height - viewport - contentOffset.y);
        place.current = { top: contentOffset.y - headerHeight.current, viewport };
        tell();
      }}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    >
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => {
          headerHeight.current = nativeEvent.layout.height;
        }}
      >
        {header}
      </View>
      <View collapsable={false} style={{ height: spaceAbove }} />
      {rows.map(({ id, content }) => (
        <View
          key={id}
          onLayout={({ nativeEvent }) => {
            heights.set(id, nativeEvent.layout.height);
            tellIfAllFits();
          }}
        >
          {content}
        </View>
      ))}
      <View collapsable={false} style={{ marginTop: spaceBelow }}>
        {footer}
      </View>
    </ScrollView>
  );
}
