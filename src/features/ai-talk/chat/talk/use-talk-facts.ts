import { useMemo } from 'react';
import type { TalkFacts } from '../timeline/TalkContext';
import type { TalkConversation } from './use-talk-conversation';

const NOBODY: [] = [];

/** What the rows need to know; the same object until something of it changes. */
export function useTalkFacts(
  { conversation, agents = NOBODY, handoff, session }: TalkConversation,
  { openAnswerMenu, openCreditPacks }: Pick<TalkFacts, 'openAnswerMenu' | 'openCreditPacks'>,
): TalkFacts {
  const { phase, pendingTargetRoleId, selectRecommendation } = handoff;
  const { hasMore, isLoadingMore, hasOlderPageError, loadMore, regenerate } = session;
  return useMemo(
    () => ({
      conversation,
      agents,
      handoff: { phase, pendingTargetRoleId, selectRecommendation },
      olderMessages: { hasMore, isLoading: isLoadingMore, hasFailed: hasOlderPageError, load: loadMore },
      regenerate,
      openAnswerMenu,
      openCreditPacks,
    }),
    [
      conversation,
      agents,
      phase,
      pendingTargetRoleId,
      selectRecommendation,
      hasMore,
      isLoadingMore,
      hasOlderPageError,
      loadMore,
      regenerate,
      openAnswerMenu,
      openCreditPacks,
    ],
  );
}
