/*
 * Reduces a join envelope to the app, channel and uid that tell one stay from another, and turns
 * the engine's numeric connection states into the names the room's store uses.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { CONNECTION_STATE } from '@/platform/rtc-engine/types';
import type { VoiceRoomRtcConnectionState } from '../runtime/room-state';

/** One stay in one channel. The same room has another after it was reopened. */
export interface RtcSession {
  appId: string;
  channelName: string;
  uid: number;
}

export const sessionOf = ({ appId, selfRtcUid: uid, snapshot }: VoiceRoomJoinEnvelope): RtcSession => ({
  appId,
  channelName: snapshot.room.channelName,
  uid,
});

/**
 * Two missing sessions don't count as the same one.
 */
export const isSameSession = (one: RtcSession | null, other: RtcSession | null): boolean =>
  one !== null &&
  other !== null &&
  one.appId === other.appId &&
  one.channelName === other.channelName &&
  one.uid === other.uid;

const STATES = Object.entries(CONNECTION_STATE) as [VoiceRoomRtcConnectionState, number][];

/**
 * A number that CONNECTION_STATE doesn't list reads as 'disconnected'.
 */
export const toVoiceRoomRtcConnectionState = (engineState: number): VoiceRoomRtcConnectionState =>
  STATES.find(([, state]) => state === engineState)?.[0] ?? 'disconnected';
