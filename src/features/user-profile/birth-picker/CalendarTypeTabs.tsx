/*
 * Draws two tabs that switch between the Gregorian and the lunar calendar. They hold no state:
 * value decides which tab is marked, and a press only reports the wanted type, so the mark moves
 * once the parent passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { CalendarType } from './types';

interface CalendarTypeTabsProps {
  gregorianLabel: string;
  lunarLabel: string;
  value: CalendarType;
  onValueChange: (value: CalendarType) => void;
}

export const CalendarTypeTabs = ({
  gregorianLabel,
  lunarLabel,
  value,
  onValueChange,
}: CalendarTypeTabsProps) => (
  <View style={styles.tabs}>
    <Tab
      analytics="common.birth_date_time_picker_modal.select_gregorian"
      isActive={value === 'gregorian'}
      label={gregorianLabel}
      onPress={() => onValueChange('gregorian')}
    />
    <Tab
      analytics="common.birth_date_time_picker_modal.select_lunar"
      isActive={value === 'lunar'}
      label={lunarLabel}
      onPress={() => onValueChange('lunar')}
    />
  </View>
);

interface TabProps {
  analytics: string;
  isActive: boolean;
  label: string;
  onPress: () => void;
}

/**
 * A press on the active tab is reported as well. The selected state tells a screen reader what the
 * colour and the bar show to the eye.
 */
const Tab = ({ analytics, isActive, label, onPress }: TabProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ selected: isActive }}
    analytics={analytics}
    hitSlop={8}
    onPress={onPress}
    style={styles.tab}
  >
    <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
    <View style={[styles.bar, isActive && styles.activeBar]} />
  </Pressable>
);

/**
 * An inactive bar keeps its size and lacks only the colour, so nothing shifts when the selection
 * moves.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 24 },
  tab: { alignItems: 'center' },
  label: { color: PALETTE.grey, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 16, lineHeight: 24 },
  activeLabel: { color: PALETTE.ink },
  bar: { width: 20, height: 3, marginTop: 2, borderRadius: 2 },
  activeBar: { backgroundColor: PALETTE.brandBright },
});
