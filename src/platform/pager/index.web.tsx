import { Children, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { followMouseDrag } from '../snap-scroll/mouse-drag';
import { followKeys } from './keys';
import type { PagerProps } from './types';
import { followWheel } from './wheel';

export type { PagerProps } from './types';

// A browser pages by finger and by sideways wheels. The mouse, plain wheels and the keys are added here.
export function Pager({
  ref,
  pageWidth,
  offset,
  onScroll,
  onGrab,
  onStep,
  hasKeys,
  scrollEnabled,
  style,
  children,
  ...props
}: PagerProps) {
  const list = useRef<ScrollView>(null);
  const latest = useRef({ onGrab, onStep });
  latest.current = { onGrab, onStep };

  useEffect(() => {
    const element = list.current as unknown as HTMLElement;
    if (!scrollEnabled) return;
    const grab = () => latest.current.onGrab();
    const step = (by: 1 | -1) => latest.current.onStep(by);
    const stops = [
      followMouseDrag(element, pageWidth, { direction: 'horizontal', reach: 1 }),
      followWheel(element, grab, step),
      hasKeys && followKeys(step),
    ];
    element.addEventListener('pointerdown', grab);
    return () => {
      element.removeEventListener('pointerdown', grab);
      for (const stop of stops) if (stop) stop();
    };
  }, [pageWidth, scrollEnabled, hasKeys]);

  return (
    <ScrollView
      {...props}
      ref={(element) => {
        list.current = element;
        if (typeof ref === 'function') ref(element);
        else if (ref) ref.current = element;
      }}
      horizontal
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={(event) => {
        offset.setValue(event.nativeEvent.contentOffset.x);
        onScroll?.(event);
      }}
      style={[style, styles.pager]}
    >
      {Children.map(children, (page) => (
        <View style={styles.page}>{page}</View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pager: { scrollSnapType: 'x mandatory', overscrollBehavior: 'contain' } as ViewStyle,
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
