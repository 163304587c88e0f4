import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewInstance, type ViewStyle } from 'react-native';

interface PartsInReachProps {
  /** Whether somebody has scrolled the page: then the parts that were out of view come too, one after the other. */
  isScrolled: boolean;
  /** The height of what floats over the page's lower end. */
  covered?: number;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The lower parts of a long page, of which few people see the last: it opens with those that are in view. */
export function PartsInReach({ isScrolled, covered = 0, children, style }: PartsInReachProps) {
  const parts = Children.toArray(children);
  const { height } = useWindowDimensions();
  const [count, setCount] = useState(1);
  const list = useRef<ViewInstance>(null);
  const areMissing = count < parts.length;

  const addNext = () => {
    if (!areMissing) return;
    if (isScrolled) return setCount(count + 1);
    list.current?.measure((_x, _y, _width, ownHeight, _left, top) => {
      const isInView = top > 0;
      if (isInView && top + ownHeight < height - covered) setCount(count + 1);
    });
  };
  // A part that has nothing to show changes no layout.
  useEffect(addNext);

  return (
    <>
      <View ref={list} onLayout={addNext} style={style}>
        {parts.slice(0, count)}
      </View>
      {/* Or the first swipe ends where the parts do, before the others have come. */}
      {areMissing && <View style={{ height }} />}
    </>
  );
}
