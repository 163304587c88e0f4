import type { LiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import { readEvent } from '../read-event';

type Session = Pick<LiveSessionSnapshot, 'liveID' | 'ownerUserID' | 'userID'>;

/** Who invites this viewer to a seat. Only the room's owner can: null for anybody else, and for another room. */
export function readInviter(event: unknown, { liveID, ownerUserID, userID: ownID }: Session): string | null {
  const { liveID: room = liveID, hostUser, inviter } = readEvent(event);
  const { userID } = readEvent(hostUser ?? inviter);
  if (room !== liveID || !ownerUserID || ownerUserID === ownID) return null;
  // Some versions name the invited viewer in the host's place.
  return userID === ownerUserID || userID === ownID ? ownerUserID : null;
}

/** Whether that host takes their invitation back. */
export function isTakenBack(event: unknown, liveID: string, hostID: string): boolean {
  const { liveID: room = liveID, hostUser, inviter } = readEvent(event);
  const { userID = hostID } = readEvent(hostUser ?? inviter);
  return room === liveID && userID === hostID;
}
