/*
 * Draws one row of the dark settings sheet: a round icon badge, a label with an optional line
 * under it, and at the end a switch, a chevron or nothing. The row keeps no state: the switch
 * shows what it is given and a press only calls the handler, so the parent has to pass the new
 * value back.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

const { settingsChevron: Chevron } = partyRoomIcons;

/**
 * Icons passed in must have the chevron's component type, as the badge sets their width, height
 * and color.
 */
type RowIcon = typeof Chevron;

interface MoreSettingsRowProps {
  label: string;
  description?: string;
  icon: RowIcon;
  /** Makes the row a switch. */
  isOn?: boolean;
  /** Ends it with a chevron. */
  leadsOn?: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * Exported for lines that aren't pressable rows but should carry the same badge, such as the
 * volume on the settings page.
 */
export const RowBadge = ({ icon: Icon }: { icon: RowIcon }) => (
  <View style={styles.badge}>
    <Icon width={20} height={20} color={DARK_SHEET.accent} />
  </View>
);

/**
 * isOn has three cases: undefined makes a plain button, while false and true both make a switch.
 * It is therefore compared with undefined; a test for truth would take the switch away whenever it
 * is off.
 */
export const MoreSettingsRow = ({
  label,
  description,
  icon,
  isOn,
  leadsOn = false,
  disabled = false,
  onPress,
  testID,
}: MoreSettingsRowProps) => (
  <Pressable
    accessibilityRole={isOn === undefined ? 'button' : 'switch'}
    accessibilityLabel={label}
    accessibilityState={{ checked: isOn, disabled }}
    analytics={{ name: 'party.party_room_settings.select_action', params: { action_id: testID } }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, disabled && styles.disabled]}
    testID={testID}
  >
    <RowBadge icon={icon} />
    <View style={styles.texts}>
      <Text variant="callout" weight="medium" style={styles.label}>
        {label}
      </Text>
      {description && (
        <Text variant="footnote" style={styles.description}>
          {description}
        </Text>
      )}
    </View>
    {isOn !== undefined && (
      <View style={[styles.switch, isOn && styles.on]}>
        <View style={styles.knob} />
      </View>
    )}
    {leadsOn && <Chevron width={18} height={18} color={DARK_SHEET.soft} />}
  </Pressable>
);

/**
 * The knob moves by alignment alone. The track is 40 wide with 3 of padding at each side, so the
 * knob of 18 has 40 - 6 - 18 = 16 to travel between flex-start and flex-end.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  disabled: { opacity: 0.55 },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: DARK_SHEET.chosen,
  },
  texts: { flex: 1 },
  label: { color: DARK_SHEET.text },
  description: { color: DARK_SHEET.soft },
  switch: {
    width: 40,
    height: 24,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: 3,
    borderRadius: 12,
    backgroundColor: PALETTE.greyViolet,
  },
  on: { alignItems: 'flex-end', backgroundColor: PALETTE.brand },
  knob: { width: 18, height: 18, borderRadius: 9, backgroundColor: PALETTE.white },
});
