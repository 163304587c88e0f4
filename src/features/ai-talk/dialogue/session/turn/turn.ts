/*
 * Takes a question from its text to a known or unknown outcome. `sendDialogueTurn` checks the
 * conversation and builds the request; `runTurn` opens the stream, shows a pair of local bubbles
 * and applies the events as they come in. The dividing line is `accept`: a turn refused before it
 * disappears, while one that fails after it stays visible and unresolved. `isCurrent` keeps a turn
 * that has been let go of from writing over what came later.
 */
import type { ChatDialogueSendInput, ChatDialogueSseEvent } from '@orlavo/shared-types/chat';
import { getDeviceTimeZone } from '@/core/time/device-time-zone';
import { getFailureCode, isDefiniteRejection } from '../../chat-dialogue-error';
import type { ChatDialogueState } from '../../server/chat-dialogue.service';
import { localMessageId, nextTurnSequences, type TransientMessage } from '../../timeline/transient-messages';
import type { DialogueCore } from '../core';
import type { ActiveStream, LastRequest } from '../fields';
import { getActiveAnalysisId } from '../state-facts';
import type { SendOptions } from '../types';
import {
  changeTransients,
  closeStream,
  createAnswerWriter,
  openStream,
  removeTransients,
} from './answer-stream';
import { chooseAnalysis, findObstacle, reviseRequest } from './turn-checks';

export type SendDialogueTurn = ReturnType<typeof createSendDialogueTurn>;

/** Sends one question and follows its answer. */
export const createSendDialogueTurn = (core: DialogueCore) =>
  async function sendDialogueTurn(
    text: string,
    options: SendOptions = {},
    retrySid?: string,
    retryPayload?: ChatDialogueSendInput,
  ): Promise<void> {
    const message = text.trim();
    if (core.fields.activeStream || core.fields.analysisCall || !message) return;
    const state = core.cache.read();
    if (!state) return core.set({ errorCode: 'EXECUTION_UNKNOWN' });

    const analysisId = chooseAnalysis(options, core);
    // A sid without its payload only names a new request and doesn't get past an unresolved turn.
    // The exemption needs both, and the sid must still be the unresolved one.
    const retriedSid = retryPayload && retrySid === core.fields.unresolvedSid ? retrySid : undefined;
    const obstacle = findObstacle(core, state, { message, analysisId, retriedSid });
    if (obstacle) return core.set(obstacle);

    // A retry goes out exactly as it was, even if the locale or the revision has changed since.
    // For a new request the sid is the given one, else that of a matching prepared question, else
    // a fresh one.
    const payload = retryPayload ?? {
      sid: retrySid ?? getPreparedSid(core, message, analysisId) ?? core.newId(),
      expectedRevision: state.conversation.revision,
      message,
      locale: core.getSettings().locale,
      timeZone: getDeviceTimeZone(),
      analysisId,
      deepThinking: core.getSettings().deepThinking,
    };
    await runTurn(core, state, { payload, draftRevision: options.composerDraftRevision });
  };

/** The question of an analysis is asked once, also if it is sent from the composer after a first attempt. */
function getPreparedSid({ fields }: DialogueCore, message: string, analysisId: string | null) {
  const prepared = fields.preparedQuestion;
  // Text and analysis must both match. The same words about another analysis are a different
  // question and get their own sid.
  return prepared?.question === message && prepared.analysisId === analysisId ? prepared.sid : undefined;
}

async function runTurn(core: DialogueCore, state: ChatDialogueState, request: LastRequest): Promise<void> {
  const { sid } = request.payload;
  // Role and analysis are recorded as they are now, because `reviseRequest` later compares the
  // changed conversation with them.
  const { stream, isCurrent } = openStream(core, {
    sid,
    role: state.conversation.currentRoleId,
    baseAnalysisId: getActiveAnalysisId(state),
  });
  // Bubbles of an earlier attempt with this sid are dropped, so a retry replaces its pair and
  // doesn't double it.
  core.set({
    errorCode: null,
    lastRequest: request,
    transients: [
      ...core.fields.transients.filter((earlier) => earlier.sid !== sid),
      ...makeBubbles(core, stream, state, request.payload),
    ],
  });
  const reportCompletion = core.createCompletionTracker();
  const answer = createAnswerWriter(core, stream);
  // Set by the completion event but reported only after the stream has ended without a failure. A
  // completion with another status settles the turn and isn't reported.
  let isCompleted = false;

  const onEvent = (event: ChatDialogueSseEvent) => {
    if (!isCurrent()) return;
    answer.take(event);
    if (event.event === 'conversation') accept(core, stream, event.data, request.draftRevision);
    if (event.event === 'thinking' && request.payload.deepThinking) {
      core.set({ progressStage: 'deep_reasoning' });
    }
    if (event.event === 'recommendations') core.tryRefresh();
    if (event.event === 'completion') {
      isCompleted = event.data.status === 'completed';
      forgetRequest(core, sid);
      changeTransients(core, sid, { status: 'completed' }, 'user');
    }
    // Passed on as a refusal, so `isAccepted` decides: before acceptance the turn vanishes,
    // afterwards it is kept as failed.
    if (event.event === 'error') fail(core, stream, event.data.errorCode, true);
  };
  const send = (payload: ChatDialogueSendInput) =>
    core.service.streamMessage(payload, { signal: stream.abort.signal, onEvent });

  try {
    // This catch covers the first attempt only. If the second is refused as well, the failure goes
    // to the outer catch, which rules out a loop.
    await send(request.payload).catch(async (failure) => {
      // An accepted turn must not be sent again here, and a failure that isn't a definite
      // rejection leaves open whether the server has it.
      if (!isCurrent() || stream.isAccepted || !isConversationChange(failure)) throw failure;
      const refreshed = await core.tryRefresh();
      // The refresh must have succeeded and the turn must still be current. With an expected
      // revision of 2, a conversation at 5 is sent again with 5; one still at 2 gives null, and
      // the first failure stands.
      const payload = refreshed && isCurrent() && reviseRequest(request.payload, stream, core.cache.read());
      if (!payload) throw failure;
      // A later retry repeats `lastRequest`, so it has to hold the revision that was really sent.
      core.set({ lastRequest: { ...request, payload } });
      await send(payload);
    });
    if (isCurrent() && isCompleted) reportCompletion?.(sid);
  } catch (failure) {
    // Text that has arrived but isn't shown yet goes into the bubble before the turn is marked as
    // failed.
    answer.flush();
    if (isCurrent()) fail(core, stream, getFailureCode(failure), isDefiniteRejection(failure));
  }
  closeStream(core, stream);
}

const isConversationChange = (failure: unknown) =>
  isDefiniteRejection(failure) && getFailureCode(failure) === 'CONVERSATION_CHANGED';

function makeBubbles(
  { clock }: DialogueCore,
  { sid, role, messageId }: ActiveStream,
  { activeAnalysis }: ChatDialogueState,
  { message, analysisId }: ChatDialogueSendInput,
): TransientMessage[] {
  const sequences = nextTurnSequences();
  const common = {
    kind: 'message',
    sid,
    analysisId,
    authorRoleId: role,
    status: 'streaming',
    createdAt: new Date(clock.now()).toISOString(),
  } as const;
  // The question carries the reading only if the turn is about an analysis, even when the
  // conversation has an active one.
  const reading = analysisId ? activeAnalysis?.reading : undefined;
  return [
    {
      ...common,
      id: localMessageId('user', sid),
      role: 'user',
      content: message,
      sequence: sequences.question,
      ...(reading && { reading }),
    },
    { ...common, id: messageId, role: 'assistant', content: '', sequence: sequences.answer },
  ];
}

type AcceptedTurn = Extract<ChatDialogueSseEvent, { event: 'conversation' }>['data'];

function accept(
  core: DialogueCore,
  stream: ActiveStream,
  { sid, messageId, authorRoleId, conversation }: AcceptedTurn,
  draftRevision: number | undefined,
) {
  // Changed on the stream object itself: `fail`, the resend in `runTurn` and `stopStreaming` all
  // go by this flag.
  stream.isAccepted = true;
  stream.messageId = messageId;
  if (core.fields.preparedQuestion?.sid === sid) core.set({ preparedQuestion: null });
  changeTransients(core, sid, { authorRoleId });
  // Only the answer takes the server's id here; the question keeps its local one.
  changeTransients(core, sid, { id: messageId }, 'assistant');
  core.composer.clear(draftRevision);
  const state = core.cache.read();
  // The next turn takes `expectedRevision` from the cache, so the conversation in this event has
  // to be stored there without waiting for a refresh.
  if (state) core.cache.write({ ...state, conversation });
}

/** The outcome of the turn is known: it needs no second attempt. */
function forgetRequest(core: DialogueCore, sid: string) {
  // Compares sids, so that the end of one turn doesn't wipe out what is kept about another.
  const { lastRequest, unresolvedSid } = core.fields;
  core.set({
    lastRequest: lastRequest?.payload.sid === sid ? null : lastRequest,
    unresolvedSid: unresolvedSid === sid ? null : unresolvedSid,
  });
}

/** A turn that the server refused leaves no trace. Of any other, the server may still know the outcome. */
function fail(core: DialogueCore, { sid, isAccepted }: ActiveStream, errorCode: string, isRefused: boolean) {
  if (isRefused && !isAccepted) {
    forgetRequest(core, sid);
    removeTransients(core, sid);
    core.set({ errorCode });
  } else {
    // Marks both bubbles. `lastRequest` is left in place, and together with `unresolvedSid` it is
    // what makes a retry possible.
    changeTransients(core, sid, { status: 'failed' });
    core.set({ errorCode, unresolvedSid: sid });
  }
}
