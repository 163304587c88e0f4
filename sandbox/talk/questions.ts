/*
 * Decides whether a talk can take another question, and writes the question and the empty answer
 * into it. takeQuestion checks first, then adds the user's message, raises the revision and opens
 * the turn; handoffs use refuseWhileBusy and openTurn without adding a user message.
 */
import type {
  ChatDialogueErrorCode,
  ChatDialogueExecution,
  ChatDialogueSendRequest,
} from '@orlavo/shared-types/chat';
import { newId } from '../people/people';
import { EventLog } from './event-log';
import { TalkRefusal } from './refusal';
import {
  addToTimeline,
  changeTalk,
  isBusy,
  isExpired,
  isSettled,
  latestOperation,
  latestTurn,
  type Talk,
  type Turn,
} from './talk';

const DEADLINE_MS = 120_000;

/** Takes a question in, and opens its answer. */
export function takeQuestion(talk: Talk, request: ChatDialogueSendRequest): Turn {
  // Nothing may be written before this check, so that a refusal leaves the timeline and the
  // revision untouched.
  refuseQuestion(talk, request);
  const { conversation, activeAnalysis } = talk;
  const { sid, message, analysisId } = request;
  const asked = {
    kind: 'message' as const,
    id: newId(),
    role: 'user' as const,
    authorRoleId: conversation.currentRoleId,
    content: message,
    status: 'completed' as const,
    sid,
    analysisId,
  };
  addToTimeline(
    talk,
    analysisId && activeAnalysis?.reading ? { ...asked, reading: activeAnalysis.reading } : asked,
  );
  // The title comes from the first line of the message, cut to 60 characters, and stays once it
  // isn't empty. Spreading the string counts whole code points, so the cut can't split an emoji
  // into halves.
  changeTalk(talk, {
    hasActivity: true,
    title: conversation.title || [...message.split('\n', 1).join()].slice(0, 60).join(''),
  });
  return openTurn(talk, { sid, message, analysisId });
}

/** What is under way or unsure has to end before the next begins. */
export function refuseWhileBusy(
  talk: Talk,
  expectedRevision: number,
  busy: ChatDialogueErrorCode = 'EXECUTION_IN_PROGRESS',
) {
  const turn = latestTurn(talk);
  if (talk.conversation.readOnly) throw new TalkRefusal('LEGACY_CONVERSATION_READ_ONLY');
  if (turn && isBusy(turn.execution)) throw new TalkRefusal(busy);
  // Checked after busyness, so a client with an old revision hears first that an answer is still
  // under way.
  if (talk.conversation.revision !== expectedRevision) throw new TalkRefusal('CONVERSATION_CHANGED');
}

function refuseQuestion(talk: Talk, { analysisId, expectedRevision }: ChatDialogueSendRequest) {
  refuseWhileBusy(talk, expectedRevision);
  const operation = latestOperation(talk);
  if (operation && !isSettled(operation.record)) throw new TalkRefusal('ANALYSIS_PREPARING');
  if (!analysisId) return;
  // A question may only name the analysis that is active now; one without an analysisId has
  // already passed.
  if (talk.activeAnalysis?.analysisId !== analysisId) throw new TalkRefusal('ANALYSIS_CHANGED');
  if (isExpired(talk, talk.activeAnalysis)) throw new TalkRefusal('ANALYSIS_EXPIRED');
}

/** Begins the answer of the current character. */
export function openTurn(
  talk: Talk,
  { sid, message, analysisId }: Pick<ChatDialogueExecution, 'sid' | 'message' | 'analysisId'>,
): Turn {
  const { currentRoleId } = talk.conversation;
  const answer = addToTimeline(talk, {
    kind: 'message',
    id: newId(),
    role: 'assistant',
    authorRoleId: currentRoleId,
    content: '',
    status: 'streaming',
    sid,
    analysisId,
  });
  const turn: Turn = {
    execution: {
      sid,
      analysisId,
      authorRoleId: currentRoleId,
      turnSequence: answer.sequence,
      status: 'running',
      message,
      messageId: answer.id,
      canRegenerate: false,
      paymentRequired: false,
      deadlineAt: talk.clock.iso(DEADLINE_MS),
    },
    log: new EventLog(),
  };
  // The map keeps the order of insertion, and latestTurn takes its last entry, so the new turn
  // becomes the one that refuseWhileBusy looks at.
  talk.turns.set(sid, turn);
  // Logged before anything else, so every reader of the turn meets this event first.
  turn.log.add({ event: 'conversation' });
  return turn;
}
