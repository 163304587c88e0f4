/*
 * Draws the portrait and the name of a room's host from the room's list entry, so both can be seen
 * before the room itself has been entered. An empty display name gives way to the room's title,
 * and a long one is cut to a single line.
 */
import type { LiveRoomDiscoveryItem } from '@orlavo/shared-types/live-streaming';
import { StyleSheet, View } from 'react-native';
import { VoiceRoomAvatar } from '@/features/rooms/public/avatar';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Text } from '@/ui/text/Text';

const PORTRAIT = 96;

/** Whose live it is, for as long as there is no picture of theirs. */
export const HostToCome = ({ room }: { room: LiveRoomDiscoveryItem }) => (
  <View style={styles.host}>
    <VoiceRoomAvatar avatarUrl={room.host.avatarUrl} size={PORTRAIT} style={styles.portrait} />
    <Text variant="body" weight="semiBold" numberOfLines={1} style={styles.name}>
      {room.host.displayName || room.title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  host: { alignItems: 'center', gap: 16 },
  portrait: { borderWidth: 2, borderColor: ROOM_COLORS.edge },
  name: { color: PALETTE.white, textAlign: 'center' },
});
