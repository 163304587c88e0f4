/*
 * Shows the live's title in a framed one-line input with a pencil beside it. The title belongs to
 * the owner: each change goes out through `onEdit`, and the field shows what comes back as
 * `title`.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { pencil } from '@/ui/pictures/glyphs/pencil';

interface LiveTitleFieldProps {
  title: string;
  disabled: boolean;
  /**
   * Gets the whole text after each change, untrimmed, and not just once at the end.
   */
  onEdit: (title: string) => void;
}

export function LiveTitleField({ title, disabled, onEdit }: LiveTitleFieldProps) {
  const { t } = useTranslation('liveKit');
  // Serves as placeholder and as accessibility label, since the placeholder disappears once there
  // is a title.
  const label = t('beforeLive.roomNamePlaceholder');
  return (
    <FieldFrame style={styles.field}>
      <SingleLineTextInput
        value={title}
        editable={!disabled}
        maxLength={50}
        placeholder={label}
        placeholderTextColor={ROOM_COLORS.soft}
        accessibilityLabel={label}
        onChangeText={onEdit}
        style={styles.input}
        testID="live-title"
      />
      <Glyph of={pencil} size={16} color={ROOM_COLORS.soft} />
    </FieldFrame>
  );
}

/**
 * `minWidth: 0` lets a long title shrink beside the pencil.
 */
const styles = StyleSheet.create({
  field: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 14,
    borderColor: ROOM_COLORS.edge,
  },
  input: { flex: 1, minWidth: 0, height: 40, color: PALETTE.white },
});
