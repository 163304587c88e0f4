import type { VoiceRoom, VoiceRoomEndedSummary } from '@orlavo/shared-types/voice-room';
import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { useUserId } from '@/store/auth.store';
import { logVoiceRoomError } from '../../runtime/log';
import { closeVoiceRoom, getVoiceRoom } from '../../server/rooms';
import type { EndedRoom } from './ended-route';

/**
 * What the room has earned its host. The server gives it in answer to a close, also to a repeated one. The address
 * may come from anybody, so only a room that is closed already, and the user's own, is closed again.
 */
async function recoverSettlement(
  { roomId, createdAt }: EndedRoom,
  userId: string,
): Promise<VoiceRoomEndedSummary | null> {
  const { room } = await getVoiceRoom(roomId);
  const isTheirs = room.status === 'closed' && room.hostUserId === userId && room.createdAt === createdAt;
  return isTheirs ? (await closeVoiceRoom(roomId)).endedSummary : null;
}

const keyOf = (userId?: string, room?: { roomId: string; createdAt: string } | null) => [
  'voice-room',
  'settlement',
  userId,
  room?.roomId,
  room?.createdAt,
];

/** The page about the ended room may be open before the answer to the close is there. */
export const noteSettlement = (room: VoiceRoom, summary: VoiceRoomEndedSummary): void =>
  void queryClient.setQueryData(keyOf(room.hostUserId, room), summary);

/** Null while it isn't known. */
export function useSettlement(ended: EndedRoom | null): VoiceRoomEndedSummary | null {
  const userId = useUserId();
  const isMissing = ended?.role === 'host' && !ended.endedSummary;
  const { data } = useQuery({
    queryKey: keyOf(userId, ended),
    queryFn: async () => {
      if (!ended || !userId) return null;
      const recover = () => recoverSettlement(ended, userId);
      try {
        return await recover().catch(recover);
      } catch (error) {
        logVoiceRoomError('ended-summary:recover-failure', error, { roomId: ended.roomId });
        throw error;
      }
    },
    enabled: isMissing && userId !== undefined,
    retry: false,
    staleTime: Number.POSITIVE_INFINITY,
  });
  return ended?.endedSummary ?? data ?? null;
}
