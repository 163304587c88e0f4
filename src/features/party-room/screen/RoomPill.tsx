/*
 * Ties the shared mini window to the running party room. An envelope makes the pill visible, a
 * press expands the room and navigates to its screen, and closing clears the active room.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { router } from 'expo-router';
import { MiniWindowPill } from '@/features/rooms/public/mini-window';
import { getLiveRoomRoute } from '../entry/room-route';
import { isVoiceRoomHost } from '../runtime/own-seat';
import { clearActiveVoiceRoom, expandActiveVoiceRoom } from '../runtime/room';
import { getActiveRoom } from '../runtime/room-state';

function openRoom() {
  expandActiveVoiceRoom();
  // The media mode is read at the moment of the press, so the route fits the room that is active
  // then.
  router.navigate(getLiveRoomRoute(getActiveRoom()?.mediaMode));
}

/** The minimised party room. Without one the pill is only hidden, and comes back where it was. */
export const RoomPill = ({ envelope }: { envelope: VoiceRoomJoinEnvelope | null }) => (
  <MiniWindowPill
    isVisible={envelope !== null}
    isHost={envelope !== null && isVoiceRoomHost(envelope)}
    coverUrl={envelope?.snapshot.room.coverUrl}
    onOpen={openRoom}
    onClose={clearActiveVoiceRoom}
    analytics="party.voice_room_mini_window"
    testID="voice-room-mini-window"
  />
);
