import type { LivePkSnapshot } from '@orlavo/shared-types/live-streaming';
import { readEvent } from '../viewer/read-event';

/** One host's live, on the server and in the SDK. */
export interface HostedSession {
  roomId: string;
  sessionId: string;
  providerRoomId: string;
  providerUserId: string;
}

/** Another host's wish for a battle, as the SDK tells of it. */
export interface BattleRequest {
  battleId: string;
  inviterUserId: string | null;
  inviterRoomId: string | null;
  inviteeUserId: string | null;
}

const LONGEST_ID = 128;

/** The first of these that is there at all has to be an id. */
function firstId(...values: unknown[]): string | null {
  const id = values.find((value) => value !== undefined && value !== null);
  return typeof id === 'string' && id.length > 0 && id.length <= LONGEST_ID ? id : null;
}

export function readBattleRequest(event: unknown): BattleRequest | null {
  const fields = readEvent(event);
  const info = readEvent(fields.battleInfo);
  const battleId = firstId(info.battleID, info.battleId, fields.battleID, fields.battleId);
  if (!battleId) return null;
  const inviter = readEvent(fields.inviter);
  const invitee = readEvent(fields.invitee);
  return {
    battleId,
    inviterUserId: firstId(inviter.userID, inviter.userId),
    inviterRoomId: firstId(inviter.liveID, inviter.liveId, inviter.roomId),
    inviteeUserId: firstId(invitee.userID, invitee.userId),
  };
}

export const isBattleOf = ({ participants }: LivePkSnapshot, session: HostedSession) =>
  participants.some(
    (one) =>
      !one.withdrawn &&
      one.roomId === session.roomId &&
      one.sessionId === session.sessionId &&
      one.providerRoomId === session.providerRoomId &&
      one.providerUserId === session.providerUserId,
  );
