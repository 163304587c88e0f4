import type { Ref } from 'react';
import { Animated, type ScrollViewInstance } from 'react-native';
import type { PagerProps } from './types';

export type { PagerHandle, PagerProps } from './types';

// Full-width pages side by side. One swipe turns one page.
export const Pager = ({
  ref,
  pageWidth,
  offset,
  onScroll,
  onGrab,
  onHold: _onHold,
  onScrollBeginDrag,
  onStep: _onStep,
  onTurn: _onTurn,
  hasKeys: _hasKeys,
  isNested: _isNested,
  ...props
}: PagerProps) => (
  <Animated.ScrollView
    {...props}
    ref={ref as Ref<ScrollViewInstance>}
    horizontal
    pagingEnabled
    snapToInterval={pageWidth}
    disableIntervalMomentum
    decelerationRate="fast"
    bounces={false}
    overScrollMode="never"
    directionalLockEnabled
    showsHorizontalScrollIndicator={false}
    scrollEventThrottle={16}
    onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: true,
      listener: onScroll,
    })}
    onScrollBeginDrag={(event) => {
      onGrab();
      onScrollBeginDrag?.(event);
    }}
  />
);
