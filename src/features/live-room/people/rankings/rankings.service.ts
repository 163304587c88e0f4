/*
 * Asks the server for one board of a room. The kind picks a pair of schemas: the first parses the
 * query before it is sent, the second goes along with the request for the answer. Whether the
 * answer is about the room asked for is left to the caller.
 */
import {
  type LiveRoomCharmRankingPeriod,
  type LiveRoomRankingResponse,
  liveRoomCharmRankingQuerySchema,
  liveRoomCharmRankingResponseSchema,
  liveRoomContributionRankingQuerySchema,
  liveRoomContributionRankingResponseSchema,
  liveRoomFansRankingQuerySchema,
  liveRoomFansRankingResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { apiPath } from '@/services/api';
import { getFromLive } from '../../server/live-request';
import type { LiveRoomRankingFeed } from './ranking-feed';

/** Charm has one for each month. */
export type RankingBoard =
  { kind: 'contribution' | 'fans'; period?: null } | { kind: 'charm'; period: LiveRoomCharmRankingPeriod };

export type RankingKind = RankingBoard['kind'];

const CONTRACTS = {
  contribution: [liveRoomContributionRankingQuerySchema, liveRoomContributionRankingResponseSchema],
  fans: [liveRoomFansRankingQuerySchema, liveRoomFansRankingResponseSchema],
  charm: [liveRoomCharmRankingQuerySchema, liveRoomCharmRankingResponseSchema],
} as const;

/**
 * Rejects without a request if the query does not fit its schema.
 */
export async function getLiveRoomRanking(
  { roomId, sessionId, password, voiceCapable }: LiveRoomRankingFeed,
  { kind, period }: RankingBoard,
  signal?: AbortSignal,
): Promise<LiveRoomRankingResponse> {
  const [query, answer] = CONTRACTS[kind];
  // Absent parts are left out rather than sent empty: a fans board without a password asks with
  // sessionId alone.
  const asked = { sessionId, ...(password && { password }), ...(period && { period }) };
  return getFromLive<LiveRoomRankingResponse>(
    apiPath`/live-streaming/rooms/${roomId}/rankings/${kind}`,
    answer,
    {
      params: query.parse(asked),
      signal,
      ...(!voiceCapable && { headers: { 'X-Live-Room-Capabilities': 'tencent-room-password-v1' } }),
    },
  );
}
