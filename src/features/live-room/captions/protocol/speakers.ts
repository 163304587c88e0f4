/*
 * Works out from the seats who can be heard at this moment. Guests are judged by the seat they sit
 * in, the host by all seats at once and, without one, by the room's media mode. Nothing is kept
 * between calls.
 */
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { LiveSeat, SeatUser } from '@/features/live-kit/seats/seat-state';
import { isMicrophoneOn } from '../../voice-only/seats/seat-slots';

export interface Speaker {
  userID: string;
  name: string;
}

/** The host of a room, who runs its captions. */
export interface SpeakingHost {
  userID: string;
  name: string;
  hasOpenMicrophone: boolean;
  mediaMode: LiveRoomMediaMode;
}

/**
 * Only an explicit false forbids the microphone; a missing flag counts as allowed.
 */
const isHeard = (user: SeatUser) => isMicrophoneOn(user) && user.allowOpenMicrophone !== false;

/** A video host speaks without a seat too. */
export function isHostHeard(seats: readonly LiveSeat[], host: SpeakingHost): boolean {
  if (!host.userID || !host.hasOpenMicrophone) return false;
  const own = seats.flatMap(({ userInfo }) => (userInfo?.userID === host.userID ? [userInfo] : []));
  // A host found in several seats must be heard in all of them: `every` lets one muted seat
  // silence the host.
  return own.length > 0 ? own.every(isHeard) : host.mediaMode === 'video';
}

/** Everybody who can be heard now, each once. */
export function findSpeakers(seats: readonly LiveSeat[], host: SpeakingHost): Speaker[] {
  const seated = new Map<string, Speaker>();
  for (const { userInfo } of seats) {
    // The first seat in which somebody is heard gives the name. An unheard seat adds nothing, so a
    // later one may still count.
    if (!userInfo?.userID || seated.has(userInfo.userID)) continue;
    const { userID, nickname, userName } = userInfo;
    if (userID === host.userID ? isHostHeard(seats, host) : isHeard(userInfo))
      seated.set(userID, { userID, name: nickname || userName || userID });
  }
  const speakers = [...seated.values()];
  const isUnseated = !seats.some(({ userInfo }) => userInfo?.userID === host.userID);
  return isUnseated && isHostHeard(seats, host)
    ? [{ userID: host.userID, name: host.name || host.userID }, ...speakers]
    : speakers;
}
