/*
 * Draws a row of tabs that scrolls sideways and keeps the active one in view. Each tab reports its
 * place when it is laid out, and reveal scrolls to the stored place. That happens with animation
 * when the active value changes, and without it when the active tab is laid out. The parent owns
 * the active value: a press only reports the wish to change it.
 */
import { useCallback, useEffect, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface NavigationTab {
  value: string;
  label: string;
  accessibilityLabel?: string;
  testID?: string;
}

interface TopNavigationTabsProps {
  items: readonly NavigationTab[];
  activeValue: string;
  onValueChange: (value: string) => void;
  analytics: AnalyticsId;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Tabs that are a page's title at the same time: the active one is the largest. */
export function TopNavigationTabs({
  items,
  activeValue,
  onValueChange,
  analytics,
  style,
  contentContainerStyle,
  testID,
}: TopNavigationTabsProps) {
  const row = useRef<ScrollViewInstance>(null);
  // The left edge of each tab, by its value. It lives in a ref because nothing drawn depends on
  // it, so measuring causes no further render.
  const places = useRef<Record<string, number>>({});
  // A tab that a link has chosen may lie beyond the edge.
  const reveal = useCallback((value: string, animated: boolean) => {
    // A tab that hasn't been laid out yet has no place. Nothing scrolls then, and its onLayout
    // makes up for it.
    const place = places.current[value];
    // Stops short of the tab so that part of the one before it can be seen. A place of 200 scrolls
    // to 128; a place of 40 would give -32 and is held at 0.
    if (place !== undefined) row.current?.scrollTo({ x: Math.max(0, place - LEAD), animated });
  }, []);
  useEffect(() => reveal(activeValue, true), [reveal, activeValue]);

  return (
    <ScrollView
      ref={row}
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.tabs, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      testID={testID}
    >
      {items.map((item) => {
        const isActive = item.value === activeValue;
        return (
          <Pressable
            key={item.value}
            analytics={analytics}
            accessibilityRole="tab"
            accessibilityLabel={item.accessibilityLabel ?? item.label}
            accessibilityState={{ selected: isActive }}
            hitSlop={{ top: 8, bottom: 8, left: 9, right: 9 }}
            onLayout={({ nativeEvent }) => {
              // Places shift after a change of tab too, because the active label grows from 16 to
              // 20 and pushes its neighbours. Each layout overwrites the old value.
              places.current[item.value] = nativeEvent.layout.x;
              // Only the active tab may scroll the row here, or each tab would pull it to itself
              // while being measured.
              if (isActive) reveal(item.value, false);
            }}
            onPress={() => onValueChange(item.value)}
            testID={item.testID}
          >
            <View style={styles.tab}>
              <Text
                numberOfLines={1}
                weight={isActive ? 'semiBold' : 'medium'}
                style={isActive ? styles.activeLabel : styles.label}
              >
                {item.label}
              </Text>
              {isActive && (
                <Svg
                  width={7}
                  height={7}
                  viewBox="0 0 7 7"
                  style={styles.mark}
                  testID={item.testID && `${item.testID}-underline`}
                >
                  <Path
                    d="M1 1C1.4 4 3 5.8 6 6"
                    fill="none"
                    stroke={PALETTE.brandBright}
                    strokeWidth={1.8}
                    strokeLinecap="round"
                  />
                </Svg>
              )}
            </View>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

// What stays in view of the tabs before the active one.
const LEAD = 72;
/**
 * Extra room above and below the letters. The row may be 40 + 16 = 56 high, and the negative
 * margins take the 16 back, so its neighbours still see at most 40. The content's padding keeps
 * the tabs where they would be without it.
 */
const FEET = 8;

/**
 * A tab aligns its parts to the end of a fixed height of 30, so the small and the large label
 * stand on the same lower edge.
 */
const styles = StyleSheet.create({
  // Whatever scrolls is cut off at its edge, and Khmer letters reach far below their line.
  tabs: { flex: 1, maxHeight: 40 + 2 * FEET, marginVertical: -FEET },
  content: { alignItems: 'center', gap: 18, paddingRight: 4, paddingVertical: FEET },
  tab: { height: 30, flexDirection: 'row', alignItems: 'flex-end' },
  label: { fontSize: 16, lineHeight: 22, color: PALETTE.greyDark },
  activeLabel: { fontSize: 20, lineHeight: 26, color: PALETTE.ink },
  mark: { marginLeft: 2, marginBottom: 4 },
});
