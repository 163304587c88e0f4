/*
 * Draws one tab of a page header, with its label in the colours of the chosen look and a curved
 * underline when it is active. The caller holds the choice; the tab just shows it and reports
 * presses.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { CurvedTabUnderline } from '@/ui/page/CurvedTabUnderline';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

export const TAB_PURPLE = '#9B4DFF';

interface HeaderTabProps {
  label: string;
  look: 'plain' | 'home';
  isActive?: boolean;
  analytics?: AnalyticsId;
  onPress: () => void;
  testID?: string;
}

/**
 * The caller's press props are spread first, so the label, role and size set here can't be
 * overridden by them. An inactive tab gets a blank of 7 in place of the underline, so its label
 * still has room held beneath it.
 */
export const HeaderTab = ({ label, look, isActive = false, ...press }: HeaderTabProps) => (
  <Pressable
    {...press}
    accessibilityLabel={`Primary tab ${label}`}
    accessibilityRole="button"
    accessibilityState={{ selected: isActive }}
    hitSlop={10}
    style={styles.tab}
  >
    <Text
      numberOfLines={1}
      weight={look === 'home' ? 'medium' : 'semiBold'}
      style={[styles.label, LABELS[look][isActive ? 'active' : 'inactive']]}
    >
      {label}
    </Text>
    {isActive ? <CurvedTabUnderline style={styles.underline} /> : <View style={styles.spacer} />}
  </Pressable>
);

/**
 * Laid over the base label style, so an active home tab grows from 14 to 16 while its line height
 * stays 21.
 */
const LABELS = {
  plain: { active: { color: TAB_PURPLE }, inactive: { color: PALETTE.disabled } },
  home: { active: { color: PALETTE.brandBright, fontSize: 16 }, inactive: { color: PALETTE.greyDark } },
};

const styles = StyleSheet.create({
  tab: { alignItems: 'center' },
  label: { fontSize: 14, lineHeight: 21 },
  underline: { marginTop: 4 },
  spacer: { height: 7 },
});
