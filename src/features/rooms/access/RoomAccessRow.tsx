import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { lockClosed } from '@/ui/pictures/glyphs/lock-closed';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { RoomAccess } from './room-access';

interface RoomAccessRowProps {
  value: RoomAccess;
  onPress: () => void;
  disabled?: boolean;
  /** Dark by itself, as it has to be there. */
  isOverPicture?: boolean;
}

export function RoomAccessRow({
  value,
  onPress,
  disabled = false,
  isOverPicture = false,
}: RoomAccessRowProps) {
  const { t } = useTranslation('party');
  return (
    <Pressable
      analytics="party.room_access.open"
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, isOverPicture && styles.darkRow]}
      testID="room-access-row"
    >
      <Glyph of={lockClosed} size={18} color={isOverPicture ? PALETTE.white : PALETTE.brand} />
      <Text
        variant="subhead"
        weight="medium"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[styles.title, isOverPicture && roomTextStyles.plain]}
      >
        {t('roomAccess.title')}
      </Text>
      <Text variant="footnote" weight="regular" style={isOverPicture ? styles.darkValue : styles.value}>
        {t(`roomAccess.${value.accessType}`)}
      </Text>
      <Glyph of={chevronForward} size={16} color={isOverPicture ? ROOM_COLORS.soft : PALETTE.greyDark} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  darkRow: { backgroundColor: ROOM_COLORS.videoGlass },
  title: { flex: 1, minWidth: 0, color: PALETTE.ink },
  value: { color: PALETTE.inkMuted },
  darkValue: { color: ROOM_COLORS.soft },
});
