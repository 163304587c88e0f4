/*
 * Commits a handoff: it checks the request against the talk, marks the chosen recommendation,
 * switches the current role and opens the reply turn. All refusals come before the first write, so
 * a refused handoff changes nothing.
 */
import { randomUUID } from 'node:crypto';
import type { ChatHandoff, ChatTalkHandoffRequest } from '@orlavo/shared-types/chat';
import { newId } from '../people/people';
import type { Store } from '../store';
import { cancelAnalysis } from './analyses';
import { openTurn, refuseWhileBusy } from './questions';
import { TalkRefusal } from './refusal';
import { addToTimeline, changeTalk, latestOperation, latestTurn, type Talk } from './talk';

/** Hands the conversation to a colleague, who answers the last question. A talk is handed over once. */
export function handOver(
  store: Store,
  talk: Talk,
  { operationId, expectedRevision, recommendationId, targetRoleId }: ChatTalkHandoffRequest,
) {
  const { conversation } = talk;
  if (conversation.handoff) throw new TalkRefusal('HANDOFF_ALREADY_USED');
  refuseWhileBusy(talk, expectedRevision, 'CONVERSATION_BUSY');
  const recommendation = conversation.recommendations.find(({ id }) => id === recommendationId);
  const isOffered = recommendation?.candidates.some((candidate) => candidate.targetRoleId === targetRoleId);
  if (recommendation?.status !== 'available' || !isOffered)
    throw new TalkRefusal('RECOMMENDATION_UNAVAILABLE');

  const operation = latestOperation(talk);
  if (operation) cancelAnalysis(store, talk, operation);
  // Once this is null, a later question that still names the old analysisId is refused with
  // ANALYSIS_CHANGED.
  talk.activeAnalysis = null;
  Object.assign(recommendation, { status: 'selected', selectedRoleId: targetRoleId });
  const handoff: ChatHandoff = {
    operationId,
    recommendationId,
    sourceRoleId: conversation.currentRoleId,
    targetRoleId,
    committedAt: store.clock.iso(),
    replySid: randomUUID(),
    replyStatus: 'streaming',
  };
  // Both items and the conversation share this one handoff object, so a change made to it in place
  // shows in all three.
  addToTimeline(talk, { kind: 'handoff_selection', id: newId(), handoff });
  addToTimeline(talk, { kind: 'handoff_joined', id: newId(), handoff });
  const message = latestTurn(talk)?.execution.message ?? '';
  // Has to precede openTurn, which takes the author of the reply from currentRoleId.
  changeTalk(talk, { handoff, handoffCount: 1, currentRoleId: targetRoleId });
  return openTurn(talk, { sid: handoff.replySid, message, analysisId: null });
}
