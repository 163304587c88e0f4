import type { MicrophoneUser } from '@/features/microphone/public/users';
import { getUserId } from '@/store/auth.store';
import { clearPendingVoiceRoomJoin } from '../runtime/room';
import { endRoomEntries } from '../runtime/room-entries';
import { getActiveRoom, isInPartyRoom } from '../runtime/room-state';

/** Frees the microphone for a voice call. A room that is only being entered would otherwise sound into it. */
export async function giveWayToCall(): Promise<void> {
  endRoomEntries();
  clearPendingVoiceRoomJoin();
  if (getActiveRoom()) await (await import('./release-room-for-call')).releaseRoomForCall();
}

export const partyRoomUser: MicrophoneUser = {
  isThere: isInPartyRoom,
  isHosting() {
    const room = getActiveRoom();
    return room?.status === 'open' && room.hostUserId === getUserId();
  },
  letGo: giveWayToCall,
};
