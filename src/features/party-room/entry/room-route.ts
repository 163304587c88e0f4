/*
 * Picks the screen for a room: only 'video' gives '/video-room', and a missing mode gives
 * '/party-room'.
 */
import type { VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';

export type RoomRoute = '/party-room' | '/video-room';

export const getLiveRoomRoute = (mediaMode?: VoiceRoomMediaMode): RoomRoute =>
  mediaMode === 'video' ? '/video-room' : '/party-room';
