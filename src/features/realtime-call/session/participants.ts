/*
 * Tells who else has entered a call's room and when the latest entry was, counting only
 * participants with a `roomEnteredAt`.
 */
import type { RealtimeCallParticipant as Participant } from '@orlavo/shared-types/realtime-call';

export const hasParticipantEnteredRoom = ({ roomEnteredAt }: Participant) => !!roomEnteredAt;

export const getRemoteRoomEnteredParticipant = (participants: Participant[], userId: string) =>
  participants.find((each) => each.userId !== userId && hasParticipantEnteredRoom(each));

export const hasRemoteRoomEnteredParticipant = (participants: Participant[], userId: string) =>
  !!getRemoteRoomEnteredParticipant(participants, userId);

export function getLatestParticipantRoomEnteredAtTimestamp(participants: Participant[]): number | null {
  // A missing or unreadable time parses to NaN and drops out. Without the length check, an empty
  // list would give -Infinity.
  const times = participants
    .map(({ roomEnteredAt }) => Date.parse(roomEnteredAt ?? ''))
    .filter(Number.isFinite);
  return times.length > 0 ? Math.max(...times) : null;
}
