import type { VoiceRoomListPage } from '@orlavo/shared-types/voice-room';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { listVoiceRooms } from '../rooms';
import { FRESHNESS } from './use-voice-rooms';

export const VOICE_ROOM_RECOMMENDATIONS_QUERY_KEY = ['party', 'voice-room-recommendations'] as const;

interface RecommendationsOptions {
  /** The room that the user comes from. */
  currentRoomId?: string;
  enabled?: boolean;
  limit: number;
}

/** Other rooms to go to, one batch at a time. */
export function useVoiceRoomRecommendations({
  currentRoomId,
  enabled = true,
  limit,
}: RecommendationsOptions) {
  const excludeRoomId = currentRoomId?.trim() ?? '';
  const mayAsk = enabled && excludeRoomId !== '';
  const queryKey = [...VOICE_ROOM_RECOMMENDATIONS_QUERY_KEY, excludeRoomId, limit];
  const { data, error, isLoading } = useQuery({
    queryKey,
    queryFn: () => listVoiceRooms({ limit, excludeRoomId }),
    enabled: mayAsk,
    ...FRESHNESS,
  });

  // A later batch belongs to what it was asked for.
  const subject = queryKey.join();
  const [later, setLater] = useState<{ subject: string; page: VoiceRoomListPage }>();
  const shown = later?.subject === subject ? later.page : data;

  const next = useAsyncSingleFlight(async () => {
    if (!mayAsk || !shown?.hasMore || !shown.nextCursor) return;
    const page = await listVoiceRooms({ limit, excludeRoomId, cursor: shown.nextCursor });
    setLater({ subject, page });
  });

  return {
    rooms: shown?.rooms ?? [],
    hasNextBatch: shown?.hasMore ?? false,
    isFetchingNextBatch: next.isRunning,
    isLoading,
    error,
    /** Rejects when there is no answer. The batch on show stays. */
    refreshNextBatch: next.run,
  };
}
