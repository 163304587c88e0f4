/*
 * A small pill that tells a video room from a voice room by icon, text and tint, with a lock added
 * for a private one. The mode picks one of two fixed looks, and the access type only decides on
 * the lock.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { lockClosed } from '@/ui/pictures/glyphs/lock-closed';
import { mic } from '@/ui/pictures/glyphs/mic';
import { videocam } from '@/ui/pictures/glyphs/videocam';
import { Text } from '@/ui/text/Text';

/**
 * Both stops are equal, so the gradient comes out as a flat tint.
 */
const LIVE = {
  icon: videocam,
  text: 'roomTypes.live',
  colors: ['rgba(252,101,176,0.3)', 'rgba(252,101,176,0.3)'],
} as const;
const CHAT = {
  icon: mic,
  text: 'roomTypes.chat',
  colors: ['rgba(194,122,255,0.3)', 'rgba(152,72,255,0.3)'],
} as const;

interface LiveRoomTypeTagProps {
  mediaMode?: string;
  accessType?: string;
  testID?: string;
}

export function LiveRoomTypeTag({ mediaMode, accessType, testID }: LiveRoomTypeTagProps) {
  const { t } = useTranslation('party');
  // Only the exact "video" counts. A mode that is absent or unknown gets the chat look, so the tag
  // is never blank.
  const { icon, text, colors } = mediaMode === 'video' ? LIVE : CHAT;
  // The colours are spread into a new array because "as const" makes them readonly.
  return (
    <Gradient
      colors={[...colors]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.pill}
      testID={testID}
    >
      <Glyph of={icon} size={12} color={PALETTE.white} />
      <Text variant="caption1" weight="regular" numberOfLines={1} style={styles.text}>
        {t(text)}
      </Text>
      {accessType === 'private' && <Glyph of={lockClosed} size={12} color={PALETTE.white} />}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 999,
  },
  text: { lineHeight: 14, color: PALETTE.white },
});
