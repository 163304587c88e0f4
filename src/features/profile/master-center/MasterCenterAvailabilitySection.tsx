/*
 * Shows on a card whether a master is available, with a dot, a label and a toggle. It keeps no
 * state: the toggle hands the wanted value to onPress, and the dot changes only when the parent
 * passes a new checked.
 */
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/ui/form/Toggle';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

const ONLINE_GREEN = '#10B981';

interface MasterCenterAvailabilitySectionProps {
  checked: boolean;
  disabled: boolean;
  label: string;
  onPress: (next: boolean) => void;
}

/**
 * Only the toggle is disabled; the dot keeps the colour of checked.
 */
export const MasterCenterAvailabilitySection = ({
  checked,
  disabled,
  label,
  onPress,
}: MasterCenterAvailabilitySectionProps) => (
  <View style={styles.card}>
    <View style={[styles.dot, { backgroundColor: checked ? ONLINE_GREEN : PALETTE.greyDark }]} />
    <Text variant="subhead" weight="medium" style={styles.label}>
      {label}
    </Text>
    <Toggle
      accessibilityLabel={label}
      analytics="master.master_center_availability.toggle_availability"
      disabled={disabled}
      value={checked}
      onValueChange={onPress}
    />
  </View>
);

/**
 * The radius of 26 is half the minimum height of 52, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 26,
    paddingHorizontal: 18,
    paddingVertical: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { flex: 1, color: PALETTE.ink },
});
