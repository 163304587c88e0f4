import { Children, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { glide } from '../snap-scroll/glide';
import { followMouseDrag } from '../snap-scroll/mouse-drag';
import { followKeys } from './keys';
import type { PagerProps } from './types';
import { followWheel } from './wheel';

export type { PagerHandle, PagerProps } from './types';

// A browser pages by finger and by sideways wheels. The mouse, plain wheels and the keys are added here.
export function Pager({
  ref,
  pageWidth,
  offset,
  onScroll,
  onGrab,
  onHold,
  onStep,
  onTurn,
  hasKeys,
  isNested,
  scrollEnabled,
  style,
  children,
  ...props
}: PagerProps) {
  const list = useRef<ScrollViewInstance>(null);
  const stopGlide = useRef(() => {});
  const latest = useRef({ onGrab, onHold, onStep, onTurn });
  latest.current = { onGrab, onHold, onStep, onTurn };

  useImperativeHandle(ref, () => ({
    scrollTo({ x, animated }) {
      const element = list.current as unknown as HTMLElement;
      stopGlide.current();
      if (animated) stopGlide.current = glide(element, 'scrollLeft', x);
      else {
        element.scrollLeft = x;
        element.style.scrollSnapType = '';
      }
    },
  }));

  useEffect(() => {
    const element = list.current as unknown as HTMLElement;
    if (!scrollEnabled) return;
    const grab = () => {
      stopGlide.current();
      latest.current.onGrab();
    };
    const step = (by: 1 | -1) => latest.current.onStep(by);
    const stops = [
      followMouseDrag(element, pageWidth, {
        direction: 'horizontal',
        reach: 1,
        onHold: (isHeld) => latest.current.onHold(isHeld),
        turnTo: (page) => latest.current.onTurn(page),
      }),
      followWheel(element, grab, isNested ? null : step),
      hasKeys && followKeys(step),
    ];
    element.addEventListener('pointerdown', grab);
    return () => {
      element.removeEventListener('pointerdown', grab);
      for (const stop of stops) if (stop) stop();
    };
  }, [pageWidth, scrollEnabled, hasKeys, isNested]);

  return (
    <ScrollView
      {...props}
      ref={list}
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
  // Upwards and downwards a scroll goes on to the screen around the pages.
  pager: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' } as ViewStyle,
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
