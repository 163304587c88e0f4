/*
 * Lays out tabs in a row that scrolls sideways and passes layout sizes, scroll positions and the
 * active key on to a tab reveal. That object decides when the strip has to move and calls back
 * with the place to scroll to.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { createTabReveal } from './tab-reveal';

interface TabStripProps {
  /**
   * Each key must be unique, and the same as activeKey when its tab is chosen. Without a match
   * nothing scrolls.
   */
  tabs: readonly { key: string; button: ReactNode }[];
  activeKey: string | undefined;
  gap: number;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

// A row of tabs that scrolls sideways, and follows the chosen one.
export function TabStrip({ tabs, activeKey, gap, style, contentStyle }: TabStripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  // Made once and kept for the life of the strip, since it remembers the measured tabs. The ref is
  // read at the moment of scrolling because it is still null during the first render.
  const [reveal] = useState(() => createTabReveal((place) => strip.current?.scrollTo({ ...place, y: 0 })));

  // Effects and layout events may come in either order; the reveal waits until it has both the key
  // and the sizes.
  useEffect(() => reveal.choose(activeKey), [reveal, activeKey]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      alwaysBounceVertical={false}
      contentContainerStyle={contentStyle}
      directionalLockEnabled
      nestedScrollEnabled
      onLayout={({ nativeEvent }) => reveal.measureViewport(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) => reveal.noteScroll(nativeEvent.contentOffset.x)}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={style}
    >
      <View style={[styles.row, { gap }]}>
        {tabs.map(({ key, button }) => (
          <View key={key} onLayout={({ nativeEvent }) => reveal.measureTab(key, nativeEvent.layout)}>
            {button}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Tabs are measured from the left edge of this row, so padding given through contentStyle isn't
 * part of their x.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
