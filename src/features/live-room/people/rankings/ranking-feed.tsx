import { createContext, type ReactNode, useContext } from 'react';

/** Whose boards a room's screens may show. */
export interface LiveRoomRankingFeed {
  /** The user for whom the room was opened. */
  accountId: string;
  roomId: string;
  sessionId: string;
  /** If given, answers about another host's room are refused. */
  hostUserId?: string;
  voiceCapable: boolean;
  /** With which the viewer was admitted to a private room. */
  password?: string;
}

const RankingFeedContext = createContext<LiveRoomRankingFeed | null>(null);

interface LiveRoomRankingProviderProps {
  /** Without one, the room shows no boards. */
  feed: LiveRoomRankingFeed | null | undefined;
  children: ReactNode;
}

export const LiveRoomRankingProvider = ({ feed = null, children }: LiveRoomRankingProviderProps) => (
  <RankingFeedContext value={feed}>{children}</RankingFeedContext>
);

export const useLiveRoomRankingFeed = () => useContext(RankingFeedContext);
