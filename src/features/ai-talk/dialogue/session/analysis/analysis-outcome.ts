import type { ChatDialogueAnalysisOperation } from '@orlavo/shared-types/chat';
import { getFailureCode } from '../../chat-dialogue-error';
import type { ChatDialogueState } from '../../server/chat-dialogue.service';
import type { DialogueCore } from '../core';
import type { PreparedQuestion } from '../fields';
import { isSettled } from '../state-facts';

type Operation = ChatDialogueAnalysisOperation;

/** The server works on it; in every other state it is settled or waits for the user. */
export const isInWork = ({ status }: Operation): boolean =>
  ['preparing', 'drawing', 'provider_unknown', 'registering'].includes(status);

export const getFailedCode = ({ errorCode }: Operation): string => errorCode ?? 'INVALID_ANALYSIS_INPUT';

/**
 * The operation that the conversation waits for. The server's state keeps the last one even when it is
 * settled; beside a newer preparation of this session, that one is over.
 */
export function getCurrentOperation({ fields, cache }: DialogueCore): Operation | null {
  const operation = cache.read()?.pendingAnalysis ?? null;
  const preparedId = fields.pendingPreparation?.input.operationId;
  const isOver = operation && preparedId && operation.operationId !== preparedId && isSettled(operation);
  return isOver ? null : operation;
}

export const getCurrentOperationId = (core: DialogueCore): string | undefined =>
  getCurrentOperation(core)?.operationId ?? core.fields.pendingPreparation?.input.operationId;

/** Takes over what the server says about an operation. */
export function applyAnalysisOperation(core: DialogueCore, operation: Operation) {
  noteOutcome(core, operation);
  const state = core.cache.read();
  if (!state) return;
  const { conversation, activeAnalysis } = state;
  core.cache.write({
    ...state,
    pendingAnalysis: operation,
    activeAnalysis: operation.status === 'ready' ? operation.analysis : activeAnalysis,
    conversation: { ...conversation, revision: Math.max(conversation.revision, operation.revision) },
  });
}

/** Asks the server how an operation stands. */
export async function readAnalysis(core: DialogueCore, operationId: string): Promise<Operation | null> {
  const isCurrent = core.beginWork();
  try {
    const operation = await core.service.getAnalysis(operationId);
    if (!isCurrent()) return null;
    applyAnalysisOperation(core, operation);
    return operation;
  } catch (failure) {
    if (isCurrent()) core.set({ errorCode: getFailureCode(failure) });
    return null;
  }
}

/** Shows how an operation stands that nobody has just called. */
export function announceOperation(core: DialogueCore, operation: Operation) {
  if (!isInWork(operation)) {
    core.set({ errorCode: operation.status === 'failed' ? getFailedCode(operation) : null });
  }
}

/** A refreshed state may bring the outcome before the operation itself is read. */
export function adoptOutcomeFromState(core: DialogueCore, { pendingAnalysis }: ChatDialogueState) {
  if (!pendingAnalysis || !isSettled(pendingAnalysis)) return;
  const { operationId } = pendingAnalysis;
  const { pendingPreparation, selfAskingOperationId, preparedQuestion } = core.fields;
  const isAwaited =
    pendingPreparation?.input.operationId === operationId ||
    (selfAskingOperationId === operationId && preparedQuestion?.operationId !== operationId);
  if (!isAwaited) return;
  noteOutcome(core, pendingAnalysis);
  announceOperation(core, pendingAnalysis);
}

function noteOutcome(core: DialogueCore, operation: Operation) {
  const { pendingPreparation, selfAskingOperationId, preparedQuestion } = core.fields;
  const { operationId, status } = operation;
  const own = pendingPreparation?.input.operationId === operationId ? pendingPreparation : null;
  if (status === 'ready' && preparedQuestion?.operationId !== operationId) {
    core.set({ preparedQuestion: prepareQuestion(core, operation, own) ?? preparedQuestion });
  }
  if (!isSettled(operation)) return;
  if (own) core.set({ pendingPreparation: null });
  if (status !== 'ready' && selfAskingOperationId === operationId) core.set({ selfAskingOperationId: null });
}

function prepareQuestion(
  core: DialogueCore,
  { operationId, analysis, question: askedElsewhere }: Operation,
  own: DialogueCore['fields']['pendingPreparation'],
): PreparedQuestion | null {
  const question = own?.input.question ?? askedElsewhere;
  if (!analysis || !question) return null;
  return {
    operationId,
    analysisId: analysis.analysisId,
    question,
    sid: own?.firstSid ?? core.newId(),
    draftRevision: own?.draftRevision,
  };
}
