/*
 * Draws one beauty choice as an icon above its label and passes presses on. The caller decides
 * which one is active; here that only changes the look and the accessibility state.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { partyBeautyIcons } from '@/ui/pictures/images/party-beauty-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface BeautyOptionProps {
  /**
   * Goes into both the analytics id and the test id, so changing it changes what is recorded.
   */
  id: string;
  icon: keyof typeof partyBeautyIcons.icons;
  label: string;
  isActive: boolean;
  onPress: () => void;
}

const ICON = 36;

export function BeautyOption({ id, icon, label, isActive, onPress }: BeautyOptionProps) {
  const Icon = partyBeautyIcons.icons[icon];
  // Shared by icon and label so that both change together; the active label also gets a heavier
  // weight.
  const color = isActive ? PALETTE.ink : PALETTE.greyDark;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isActive }}
      analytics={`party.video_room.beauty.${id}`}
      onPress={onPress}
      style={styles.option}
      testID={`video-room-beauty-${id}`}
    >
      <Icon width={ICON} height={ICON} color={color} />
      <Text variant="caption1" weight={isActive ? 'medium' : undefined} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  option: { width: 76, alignItems: 'center', gap: 6, paddingVertical: 8 },
  label: { textAlign: 'center' },
});
