/*
 * Draws one choice of the beauty panel: an icon on a round disc with a label beneath it, the whole
 * of it being one button. It keeps no state of its own. The parent says whether it is chosen, and
 * a press does nothing but call back.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { partyBeautyIcons } from '@/ui/pictures/images/party-beauty-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface BeautyOptionProps {
  /**
   * Goes into both the analytics name and the test ID, so it must differ between options:
   * `off-shape` gives `video-room-beauty-off-shape`.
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
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isActive }}
      analytics={`party.video_room.beauty.${id}`}
      onPress={onPress}
      style={styles.option}
      testID={`video-room-beauty-${id}`}
    >
      <View style={[styles.disc, isActive && styles.active]}>
        <Icon width={ICON} height={ICON} color={isActive ? PALETTE.brandDeep : ROOM_COLORS.soft} />
      </View>
      <Text
        variant="caption1"
        weight={isActive ? 'medium' : undefined}
        style={[styles.label, isActive && styles.activeLabel]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The radius of 28 is half of the disc's 56, which makes it a circle. The icon of 36 leaves 10
 * free on each side.
 */
const styles = StyleSheet.create({
  option: { width: 76, alignItems: 'center', gap: 6, paddingVertical: 8 },
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  active: { backgroundColor: PALETTE.white },
  label: { color: ROOM_COLORS.soft, textAlign: 'center' },
  activeLabel: { color: PALETTE.white },
});
