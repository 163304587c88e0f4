/*
 * Creates an analysis on the server, and can first cancel a waiting tarot draw that the new one
 * replaces. `makeRequest` checks the input against the cached state. Then, under the
 * `analysisCall` mark, the preparation is kept in the fields, the request goes out, and its answer
 * or failure is taken over. This order matters: the kept operation id is what the analysis
 * follower asks for when the answer is lost.
 */
import {
  type ChatDialogueAnalysisCreateRequest,
  type ChatDialogueAnalysisOperation,
  chatDialogueAnalysisCreateRequestSchema,
} from '@orlavo/shared-types/chat';
import { getDeviceTimeZone } from '@/core/time/device-time-zone';
import { getFailureCode, isLostCall } from '../../chat-dialogue-error';
import type { DialogueCore } from '../core';
import { getBusyExecution, isSettled } from '../state-facts';
import { isTooLong } from '../turn/turn-checks';
import type { AnalysisInput } from '../types';
import { applyAnalysisOperation, getFailedCode, readAnalysis } from './analysis-outcome';

type Operation = ChatDialogueAnalysisOperation;
type Request = ChatDialogueAnalysisCreateRequest;

/** Has an analysis prepared, after which its question can be sent. */
export const createPrepareAnalysis = (core: DialogueCore) =>
  async function prepareAnalysis(
    input: AnalysisInput,
    replaceOperationId?: string,
  ): Promise<Operation | null> {
    const { activeStream, analysisCall, pendingPreparation } = core.fields;
    if (activeStream || analysisCall) return null;
    // Without a replacement, a second call doesn't create a second analysis but reads how the
    // first one stands.
    if (pendingPreparation && !replaceOperationId) {
      return readAnalysis(core, pendingPreparation.input.operationId);
    }
    const request = makeRequest(core, input);
    if (!request) return null;

    // Taken before the first wait. If the draft is at 4 now and an edit brings it to 5 meanwhile,
    // clearing the composer for revision 4 leaves the newer text alone.
    const draftRevision = core.composer.draft.revision;
    const prepare = async (isCurrent: () => boolean) => {
      try {
        // The cancellation can raise the revision: a request made at 4 goes out with 5 if the
        // cancelled operation reports 5.
        const revision = replaceOperationId
          ? await cancelWaitingDraw(core, request, replaceOperationId)
          : request.expectedRevision;
        if (revision === null || !isCurrent()) return null;
        keepPreparation(core, { ...request, expectedRevision: revision }, draftRevision);
        const operation = await core.service.createAnalysis({ ...request, expectedRevision: revision });
        return isCurrent() ? takeAnswer(core, operation) : null;
      } catch (failure) {
        if (isCurrent()) takeFailure(core, request, getFailureCode(failure));
        return null;
      }
    };
    return (await core.alone('analysisCall', 'create', prepare)) ?? null;
  };

function makeRequest(core: DialogueCore, input: AnalysisInput): Request | null {
  const state = core.cache.read();
  if (!state || state.conversation.readOnly) return null;
  const request = chatDialogueAnalysisCreateRequestSchema.safeParse({
    ...input,
    operationId: core.newId(),
    expectedRevision: state.conversation.revision,
    locale: core.getSettings().locale,
    timeZone: getDeviceTimeZone(),
  });
  // One code is set, the first that applies: a busy execution goes before a long question, and
  // that before input the schema refuses. When none applies, null clears the error of an earlier
  // try.
  let errorCode: string | null = null;
  if (getBusyExecution(state)) errorCode = 'EXECUTION_IN_PROGRESS';
  else if (input.question && isTooLong(input.question)) errorCode = 'MESSAGE_TOO_LONG';
  else if (!request.success) errorCode = 'INVALID_ANALYSIS_INPUT';
  core.set({ errorCode });
  return errorCode ? null : (request.data ?? null);
}

/** Gives the conversation's revision after it, or null when another draw than the expected one is waiting. */
async function cancelWaitingDraw(
  core: DialogueCore,
  { mode }: Request,
  operationId: string,
): Promise<number | null> {
  const isCurrent = core.beginWork();
  const waiting = core.cache.read()?.pendingAnalysis;
  // The new request and the waiting operation both have to be tarot readings, and the id has to
  // match. Otherwise no cancellation is sent, and the caller gets null with ANALYSIS_CHANGED.
  const isExpected =
    mode === 'tarot-reading' &&
    waiting?.mode === mode &&
    waiting.operationId === operationId &&
    !isSettled(waiting);
  if (isExpected) {
    const operation = await core.service.cancelAnalysis(operationId);
    if (!isCurrent()) return null;
    const revision = core.cache.read()?.conversation.revision ?? 0;
    // An answer older than the cache is not taken over: with 6 cached and 5 answered, the state is
    // refreshed and the replacement is given up.
    if (
      operation.status === 'cancelled' &&
      operation.operationId === operationId &&
      revision <= operation.revision
    ) {
      applyAnalysisOperation(core, operation);
      return operation.revision;
    }
    await core.refresh();
  }
  // The refresh was a wait too, so the fence is asked again before the error is set.
  if (isCurrent()) core.set({ errorCode: 'ANALYSIS_CHANGED' });
  return null;
}

function keepPreparation(core: DialogueCore, input: Request, draftRevision: number) {
  core.set({
    pendingPreparation: { input, draftRevision, firstSid: core.newId() },
    // A tarot reading has to be drawn and confirmed first.
    selfAskingOperationId: input.mode === 'tarot-reading' ? null : input.operationId,
  });
}

/**
 * `applyAnalysisOperation` comes first, since it makes the prepared question of a ready analysis
 * and drops a settled preparation. While the operation is still in work, the self-asking mark
 * stays as `keepPreparation` has set it.
 */
function takeAnswer(core: DialogueCore, operation: Operation): Operation {
  applyAnalysisOperation(core, operation);
  if (operation.status === 'failed') core.set({ errorCode: getFailedCode(operation) });
  // Who has waited for the analysis sends its question.
  if (operation.status === 'ready') core.set({ selfAskingOperationId: null });
  return operation;
}

function takeFailure(core: DialogueCore, { operationId, mode }: Request, errorCode: string) {
  const isLost = isLostCall(errorCode);
  // Whether a lost request has arrived is found out by asking for its operation.
  if (!isLost || mode === 'tarot-reading') core.set({ errorCode });
  if (isLost) return;
  // A failed cancellation arrives here before this request was kept. The ids then differ, and the
  // preparation that an earlier request left behind stays.
  if (core.fields.pendingPreparation?.input.operationId === operationId) {
    core.set({ pendingPreparation: null, selfAskingOperationId: null });
  }
  core.tryRefresh();
}
