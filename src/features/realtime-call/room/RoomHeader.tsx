/*
 * Shows whom the call is with, how the connection stands, and the button for leaving. It holds no
 * state: name, picture and connection state come from the room, the speaking ring follows the
 * captions, and a press goes back up through `onExit`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { power } from '@/ui/pictures/glyphs/power';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { CallConnectionState } from '../session/state';
import { roomStyles } from './look';
import { type CaptionStore, SpeakingRing } from './SpeakingRing';

/**
 * The name is shown as it comes, so the parent must have replaced a blank one already. A missing
 * picture is handled here by the shared fallback avatar.
 */
interface RoomHeaderProps {
  name: string;
  avatarUrl?: string | null;
  connectionState: CallConnectionState;
  captions: CaptionStore;
  onExit: () => void;
}

/**
 * Ring and picture share this size, so the ring fits around the picture. Half of it, 21, makes the
 * picture a circle.
 */
const AVATAR = 42;

/**
 * The connection state picks the text, the test id and the button's look, so each of its values
 * needs a translation under `connection`. The polite live region lets a screen reader announce a
 * change without cutting off speech. While 'ending' the button is dimmed but still takes presses,
 * and the parent decides what they do.
 */
export function RoomHeader({ name, avatarUrl, connectionState, captions, onExit }: RoomHeaderProps) {
  const { t } = useTranslation('realtimeCall');
  return (
    <View style={[roomStyles.row, styles.header]}>
      <View style={[roomStyles.card, roomStyles.row, roomStyles.shrinks, styles.pill]}>
        <View>
          <SpeakingRing captions={captions} of="remote" size={AVATAR} />
          <RemotePicture url={avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
        </View>
        <View style={roomStyles.shrinks}>
          <Text role="heading" variant="subhead" weight="semiBold" numberOfLines={1} style={roomStyles.text}>
            {name}
          </Text>
          <Text
            aria-live="polite"
            variant="caption1"
            style={roomStyles.softText}
            testID={`realtime-call-room-${connectionState}`}
          >
            {t(`connection.${connectionState}`)}
          </Text>
        </View>
      </View>
      <View style={connectionState === 'ending' && styles.ending}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('a11y.leaveCall')}
          analytics="realtime-call.realtime_call_room.exit_room"
          onPress={onExit}
          style={[roomStyles.roundButton, styles.exit]}
        >
          <Glyph of={power} size={22} color={PALETTE.white} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The padding is wider on the right, where the text ends, than around the avatar. A radius of 28
 * keeps the pill's ends fully round up to a height of 56.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'space-between' },
  pill: { paddingVertical: 4, paddingLeft: 4, paddingRight: 18, borderRadius: 28 },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  exit: { backgroundColor: PALETTE.danger },
  ending: { opacity: 0.6 },
});
