import { isRecord } from '@/core/is-record';
import { hostedLive } from '@/features/live-kit/session/hosted-live';

/** Each figure under the names by which the SDK's versions call it. */
const NAMES = {
  durationMs: ['totalDuration', 'duration'],
  viewers: ['totalViewers', 'viewerCount'],
  messages: ['totalMessageSent'],
  giftCoins: ['totalGiftCoins', 'giftCount'],
  gifters: ['totalGiftUniqueSenders'],
  likes: ['totalLikesReceived', 'likeCount'],
};

type LiveSummary = Record<keyof typeof NAMES, number>;

/** What came of a live: as it is given, or else as the host's page has left it. */
export function readLiveSummary(summaryData: unknown): LiveSummary {
  const source = [summaryData, hostedLive.summaryData].find(isRecord) ?? {};
  const read = (names: string[]) => Number(names.map((name) => source[name]).find(Boolean)) || 0;
  return Object.fromEntries(
    Object.entries(NAMES).map(([figure, names]) => [figure, read(names)]),
  ) as LiveSummary;
}
