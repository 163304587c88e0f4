/*
 * Draws the host of a room: the avatar between wings, with a ring while the host speaks and a
 * microphone badge, and below it the name beside a connection dot. The order of drawing matters,
 * as the wings and the ring are placed absolutely and must come before the avatar to lie under it.
 */
import { StyleSheet, View } from 'react-native';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { PulseRing } from '@/ui/pictures/PulseRing';
import { Text } from '@/ui/text/Text';
import { type ConnectionTone, LiveRoomConnectionIndicator } from './LiveRoomConnectionIndicator';
import { MicrophoneBadge } from './MicrophoneBadge';
import { VoiceRoomAvatar } from './VoiceRoomAvatar';

const { hostWings: HostWings } = partyRoomIcons;
/**
 * The side of the wings' square and the width of the area. The area is only 72 high, so the wings
 * reach beyond it above and below.
 */
const AREA = 146;
/**
 * Leaves 4 on each side of the avatar's 54. In the styles this puts the ring at (146 - 62) / 2 =
 * 42 from the left and (72 - 62) / 2 = 5 from the top.
 */
const RING = 62;

export interface VoiceRoomHostProps {
  avatarUrl?: string | null;
  /**
   * Kept to one line; a long name shrinks within the row's 220, beside the dot.
   */
  displayName: string;
  muted: boolean;
  speaking: boolean;
  connectionTone: ConnectionTone;
  /**
   * Also begins the test name of the speaking ring.
   */
  testID?: string;
}

export const VoiceRoomHost = ({
  avatarUrl,
  displayName,
  muted,
  speaking,
  connectionTone,
  testID = 'party-room-host',
}: VoiceRoomHostProps) => (
  <View style={styles.host} testID={testID}>
    <View style={styles.area}>
      <HostWings width={AREA} height={AREA} style={styles.wings} />
      {speaking && <PulseRing size={RING} style={styles.ring} testID={`${testID}-speaking`} />}
      <View>
        <VoiceRoomAvatar avatarUrl={avatarUrl} size={54} style={styles.avatar} />
        <MicrophoneBadge muted={muted} />
      </View>
    </View>
    <View style={styles.name}>
      <LiveRoomConnectionIndicator tone={connectionTone} />
      <Text
        variant="footnote"
        weight="medium"
        numberOfLines={1}
        style={[roomTextStyles.overPicture, styles.text]}
      >
        {displayName}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // The wings reach up to the room's header, which is pressed.
  host: { alignItems: 'center', gap: 2, pointerEvents: 'none' },
  area: { width: AREA, height: 72, alignItems: 'center', justifyContent: 'center' },
  // The wings spread in the middle of their square.
  wings: { position: 'absolute', top: -31, left: 0 },
  ring: { left: (AREA - RING) / 2, top: (72 - RING) / 2 },
  avatar: { borderWidth: 1, borderColor: ROOM_COLORS.gold },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: 220 },
  text: { flexShrink: 1 },
});
