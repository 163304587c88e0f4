import { useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { createEndFollower } from './end-follower';
import type { TranscriptScrollViewProps } from './types';

export type { ScrollPlace, TranscriptScrollHandle } from './types';

// The header and the room above the rows come first.
const FIRST_ROW = 2;

export function TranscriptScrollView({
  ref,
  rows,
  spaceAbove,
  spaceBelow,
  header,
  footer,
  onMove,
  ...props
}: TranscriptScrollViewProps) {
  const list = useRef<ScrollView>(null);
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
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ minIndexForVisible: FIRST_ROW }}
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
        <View key={id} onLayout={({ nativeEvent }) => heights.set(id, nativeEvent.layout.height)}>
          {content}
        </View>
      ))}
      <View style={{ height: spaceBelow }} />
      {footer}
    </ScrollView>
  );
}
