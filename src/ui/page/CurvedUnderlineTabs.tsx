/*
 * Draws a row of tabs with a curved line under the active one. The owner holds the active value: a
 * press only reports the tab's value through onValueChange, and the line moves once activeValue
 * comes back changed. The same tabs go into either a plain row or a horizontally scrolling one,
 * depending on scrollEnabled.
 */
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PALETTE } from '../look/colors';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { Text } from '../text/Text';
import { CurvedTabUnderline } from './CurvedTabUnderline';

interface CurvedUnderlineTab<Value extends string> {
  /**
   * Has to be unique among the items, as it is also the React key.
   */
  value: Value;
  label: string;
  accessibilityLabel?: string;
  testID?: string;
}

export interface CurvedUnderlineTabsProps<Value extends string> {
  items: readonly CurvedUnderlineTab<Value>[];
  /**
   * With null, undefined or a value that no item has, no tab is selected and no line is drawn.
   */
  activeValue: Value | null | undefined;
  /**
   * Called for a press on the active tab as well, so the owner has to cope with a value it already
   * holds.
   */
  onValueChange: (value: Value) => void;
  /**
   * Shared by all the tabs, so the id alone doesn't tell which one was pressed.
   */
  analytics?: AnalyticsId;
  scrollEnabled?: boolean;
  // A spacer keeps an empty place where the active tab has its line.
  inactiveIndicator?: 'spacer' | 'none';
  underlineColor?: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the spacer, and so has no effect when inactiveIndicator is "none".
   */
  inactiveUnderlineStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function CurvedUnderlineTabs<Value extends string>({
  items,
  activeValue,
  onValueChange,
  analytics,
  scrollEnabled = false,
  inactiveIndicator = 'spacer',
  underlineColor,
  style,
  contentContainerStyle,
  tabStyle,
  textStyle,
  activeTextStyle,
  inactiveTextStyle,
  underlineStyle,
  inactiveUnderlineStyle,
  testID,
}: CurvedUnderlineTabsProps<Value>) {
  const tabs = items.map(({ value, label, accessibilityLabel = label, testID: tabTestID }) => {
    const isActive = value === activeValue;
    return (
      <Pressable
        key={value}
        accessibilityRole="tab"
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ selected: isActive }}
        analytics={analytics}
        onPress={() => onValueChange(value)}
        style={[styles.tab, tabStyle]}
        testID={tabTestID}
      >
        <Text
          numberOfLines={1}
          style={[
            styles.label,
            textStyle,
            isActive ? [styles.activeLabel, activeTextStyle] : [styles.inactiveLabel, inactiveTextStyle],
          ]}
        >
          {label}
        </Text>
        {isActive ? (
          <CurvedTabUnderline
            color={underlineColor}
            style={[styles.underline, underlineStyle]}
            testID={tabTestID && `${tabTestID}-underline`}
          />
        ) : (
          inactiveIndicator === 'spacer' && <View style={[styles.spacer, inactiveUnderlineStyle]} />
        )}
      </Pressable>
    );
  });

  // Here both styles land on one view, and contentContainerStyle wins where they overlap. In the
  // scrolling form they go to the outer frame and to the content inside it.
  if (!scrollEnabled) {
    return (
      <View accessibilityRole="tablist" style={[styles.row, style, contentContainerStyle]} testID={testID}>
        {tabs}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.scroll, style]}
      contentContainerStyle={[styles.row, contentContainerStyle]}
      testID={testID}
    >
      {tabs}
    </ScrollView>
  );
}

/**
 * The line takes 4 above, 3 of its own and -1 below, which makes the spacer's 6. A change to one
 * of these, or to the height of the drawing, has to be matched in the other. The scroll view's
 * flexGrow of 0 keeps it from stretching into free space in its parent.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  tab: { alignItems: 'center', borderRadius: 6 },
  label: { fontSize: 16, lineHeight: 20 },
  activeLabel: { color: PALETTE.ink, fontWeight: '600' },
  inactiveLabel: { color: PALETTE.greyDark },
  // As high as the spacer, so that a label doesn't move when it is chosen.
  underline: { marginTop: 4, marginBottom: -1 },
  spacer: { width: 38, height: 6 },
});
