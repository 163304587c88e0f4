/*
 * Reduces this device's connection and the list of connected uids to one tone for one participant.
 */
import type { ConnectionTone } from '@/features/rooms/public/seats';
import type { VoiceRoomRtcConnectionState } from '../runtime/room-state';

interface Connection {
  connectedRtcUids: readonly number[];
  connectionState: VoiceRoomRtcConnectionState;
  participantRtcUid?: number | null;
}

/** Somebody is connected once both this device and they are in the channel. */
export function createLiveRoomConnectionIndicatorViewModel({
  connectedRtcUids,
  connectionState,
  participantRtcUid,
}: Connection): { tone: ConnectionTone } {
  // The loose comparison rejects undefined as well as null, and still lets a uid of 0 be looked
  // up.
  const isThere = participantRtcUid != null && connectedRtcUids.includes(participantRtcUid);
  if (connectionState === 'connected' && isThere) return { tone: 'connected' };
  if (connectionState === 'connecting' || connectionState === 'reconnecting') return { tone: 'connecting' };
  // Also the answer when this device is connected but the participant isn't in the list.
  return { tone: 'offline' };
}
