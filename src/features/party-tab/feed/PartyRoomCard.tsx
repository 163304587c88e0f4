/*
 * Makes the shared card face pressable and gives it the square shape of the feed; a press hands
 * the room's id to the caller.
 */
import { StyleSheet } from 'react-native';
import { RoomCardFace } from '@/features/rooms/public/card';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import type { OpenRoom } from './use-open-rooms';

interface PartyRoomCardProps {
  /**
   * hotScore may be null, and goes on to the card face as it is.
   */
  snapshot: Pick<OpenRoom, 'room' | 'hotScore'>;
  /**
   * The feed passes OpenRoom's open here, which takes no argument and ignores the id.
   */
  onPress: (roomId: string) => void;
}

/** Two stand side by side. */
export function PartyRoomCard({ snapshot: { room, hotScore }, onPress }: PartyRoomCardProps) {
  return (
    <Pressable
      analytics={{ name: 'party.party_feed.open_room', params: { room_id: room.roomId } }}
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={() => onPress(room.roomId)}
      pressedScale={0.97}
      // The way out of a room leads back to these cards.
      tapGroup="party.room_door"
      style={styles.card}
      testID={`party-room-card-${room.roomId}`}
    >
      <RoomCardFace {...room} heat={hotScore} />
    </Pressable>
  );
}

/**
 * Width, ratio and radius are repeated in the feed's skeleton; change both together.
 */
const styles = StyleSheet.create({
  card: {
    width: '48.75%',
    aspectRatio: 1,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: PALETTE.brandTint,
  },
});
