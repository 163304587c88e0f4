/*
 * Lists pressable rows in one card, with an icon, a label and, at the right end, an optional value
 * and chevron. The display fields are picked out of an item and what remains goes to the pressable
 * as its props. The rows keep no state and leave the action to the item's onPress.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

export interface ProfileUtilityItem {
  /**
   * Has to be unique in the card. It also ends the row's test ID and can select an icon size.
   */
  key: string;
  label: string;
  icon: ComponentType<{ width?: number; height?: number }>;
  iconSize?: number;
  value?: string;
  hideChevron?: boolean;
  analytics?: AnalyticsId;
  accessibilityLabel?: string;
  onPress: () => void;
}

/**
 * Sizes by item key, for items that bring no iconSize.
 */
const ICON_SIZES: Record<string, number | undefined> = { language: 24, settings: 24 };
const DEFAULT_ICON_SIZE = 20;

interface ProfileUtilityCardProps {
  items: readonly ProfileUtilityItem[];
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * The contentStyle lands on the same view as style and comes after it, so it wins where both set a
 * property.
 */
export const ProfileUtilityCard = ({ items, style, contentStyle }: ProfileUtilityCardProps) => (
  <View style={[styles.card, style, contentStyle]}>
    {items.map(({ key, label, icon: RowIcon, iconSize, value, hideChevron, ...press }) => {
      // The item's own size comes first, then the one for its key, then the default: 'language'
      // alone gives 24, an unlisted key 20, and an iconSize of 32 wins over both. A size of 0
      // counts as not given.
      const size = iconSize || ICON_SIZES[key] || DEFAULT_ICON_SIZE;
      return (
        <Pressable
          {...press}
          key={key}
          accessibilityRole="button"
          hitSlop={{ top: 10, bottom: 10 }}
          style={styles.row}
          testID={`profile.utility.${key}`}
        >
          <View style={styles.icon}>
            <RowIcon width={size} height={size} />
          </View>
          <Text style={styles.label}>{label}</Text>
          {(value || !hideChevron) && (
            <View style={styles.meta}>
              {value ? <Text style={styles.value}>{value}</Text> : null}
              {!hideChevron && <profileIcons.chevronRight width={16} height={16} color={PALETTE.edge} />}
            </View>
          )}
        </Pressable>
      );
    })}
  </View>
);

/**
 * The icon box is 24 wide whatever the icon's size, so labels line up under each other. Rows stand
 * 20 apart and their touch areas reach 10 up and down, so neighbours meet halfway without
 * overlapping.
 */
const styles = StyleSheet.create({
  card: { gap: 20, borderRadius: 20, padding: 16, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  label: {
    flex: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 23,
  },
  meta: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { color: PALETTE.grey, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 22 },
});
