/*
 * Narrows a whole conversation down to the facts that timeline rows use. Nested objects are
 * steadied before the outer one, since the comparison is shallow: a fresh inner object would renew
 * the whole result on each render.
 */
import type { ChatDialogueConversation } from '@orlavo/shared-types/chat';
import type { TalkFacts, TalkRecord } from '../timeline/TalkContext';
import { useSteady } from './use-steady';
import type { TalkConversation } from './use-talk-conversation';

/**
 * One shared array for a catalog that hasn't loaded. A literal in the default would be a new array
 * on each render and defeat useSteady.
 */
const NOBODY: [] = [];

/** What the rows need to know; the same object until something of it changes. */
export function useTalkFacts(
  { conversation, agents = NOBODY, handoff, session }: TalkConversation,
  actions: Pick<TalkFacts, 'openAnswerMenu' | 'openCreditPacks'>,
): TalkFacts {
  // Hooks can't be skipped, so without a conversation an empty object is steadied instead; the
  // check below keeps it from being handed out as a record.
  const record = useSteady(conversation ? toRecord(conversation) : {});
  const { phase, pendingTargetRoleId, selectRecommendation } = handoff;
  const { hasMore, isLoadingMore, hasOlderPageError, loadMore, regenerate } = session;
  return useSteady({
    conversation: conversation && (record as TalkRecord),
    agents,
    handoff: useSteady({ phase, pendingTargetRoleId, selectRecommendation }),
    olderMessages: useSteady({
      hasMore,
      isLoading: isLoadingMore,
      hasFailed: hasOlderPageError,
      load: loadMore,
    }),
    regenerate: session.isExecutionUnresolved ? undefined : regenerate,
    ...actions,
  });
}

const toRecord = ({
  originalRoleId,
  currentRoleId,
  recommendations,
  handoffCount,
  handoff,
}: ChatDialogueConversation): TalkRecord => ({
  originalRoleId,
  currentRoleId,
  recommendations,
  handoffCount,
  handoff,
});
