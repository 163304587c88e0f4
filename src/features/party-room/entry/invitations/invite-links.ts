/*
 * Builds web links that carry a room, or a room and seat, in one query parameter; seat 0 is kept
 * as a seat.
 */
import { buildSettings, resolveServerAddress } from '@/core/build-settings';

function createLink(place: string): string {
  const base = resolveServerAddress(buildSettings.webBaseUrl).trim().replace(/\/+$/, '');
  if (!base) throw new Error('The web base URL is required to generate voice room invite links.');
  // The slashes in the place are encoded: room/r1/seat/3 becomes g=room%2Fr1%2Fseat%2F3.
  return `${base}/deeplink?${new URLSearchParams({ g: place })}`;
}

/** Asks whoever opens it into the room, or onto one of its seats. */
export const createVoiceRoomInviteLink = (roomId: string, seatIndex?: number | null): string =>
  createLink(typeof seatIndex === 'number' ? `room/${roomId}/seat/${seatIndex}` : `room/${roomId}`);

export const createVideoRoomInviteLink = (roomId: string): string => createLink(`video-room/${roomId}`);
