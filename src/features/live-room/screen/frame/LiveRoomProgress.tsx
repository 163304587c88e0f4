/*
 * Covers a room's page with a spinner and a line of text that says whether the user is joining or
 * leaving. The cover is see-through black unless `opaque` is set.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { roomTextStyles } from '@/ui/look/room-look';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

interface LiveRoomProgressProps {
  /**
   * Picks the words only; it neither starts the leaving nor waits for it.
   */
  leaving?: boolean;
  /** Nothing of the room shows through. */
  opaque?: boolean;
}

/** Over a live room's page while the room is entered or left. */
export function LiveRoomProgress({ leaving = false, opaque = false }: LiveRoomProgressProps) {
  const { t } = useTranslation('liveKit');
  return (
    <View style={[styles.cover, opaque && styles.opaque]} testID="live-room-progress">
      <ActivityIndicator color={PALETTE.white} size="large" />
      <Text
        role="status"
        variant="subhead"
        weight="medium"
        style={[roomTextStyles.overPicture, styles.words]}
      >
        {t(leaving ? 'common.leavingRoom' : 'common.joiningRoom')}
      </Text>
    </View>
  );
}

/**
 * The 2000 puts the cover above the header with 1000 and the connection notice with 1500. It lets
 * no touches through, so the controls beneath can't be pressed meanwhile.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 2000,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  opaque: { backgroundColor: PALETTE.black },
  words: { textAlign: 'center' },
});
