import { type ChatDialogueSendInput, chatDialogueSendRequestSchema } from '@orlavo/shared-types/chat';
import type { ChatDialogueState } from '../../server/chat-dialogue.service';
import type { DialogueCore } from '../core';
import type { ActiveStream, DialogueFields } from '../fields';
import { getActiveAnalysisId, getBusyExecution, isSettled } from '../state-facts';
import type { SendOptions } from '../types';

export const isTooLong = (message: string): boolean =>
  !chatDialogueSendRequestSchema.shape.message.safeParse(message).success;

export function chooseAnalysis(
  { consultationOnly, analysisId }: SendOptions,
  { fields, cache }: DialogueCore,
): string | null {
  if (consultationOnly) return null;
  if (analysisId !== undefined) return analysisId;
  return fields.consultationOnly ? null : getActiveAnalysisId(cache.read());
}

interface IntendedTurn {
  message: string;
  analysisId: string | null;
  /** The unresolved turn that is sent again. */
  retriedSid?: string;
}

/** What keeps a turn from being sent, as the fields that say so. */
export function findObstacle(
  { fields }: DialogueCore,
  state: ChatDialogueState,
  { message, analysisId, retriedSid }: IntendedTurn,
): Partial<DialogueFields> | null {
  const { activeAnalysis, pendingAnalysis, conversation } = state;
  if (conversation.readOnly) return { errorCode: 'CONVERSATION_CHANGED' };
  if (isTooLong(message)) return { errorCode: 'MESSAGE_TOO_LONG' };
  if (pendingAnalysis && !isSettled(pendingAnalysis)) return { errorCode: 'ANALYSIS_PREPARING' };
  if (fields.unresolvedSid && fields.unresolvedSid !== retriedSid) return { errorCode: 'EXECUTION_UNKNOWN' };
  const busy = getBusyExecution(state);
  if (busy && busy.sid !== retriedSid) {
    return { errorCode: 'EXECUTION_IN_PROGRESS', unresolvedSid: busy.sid };
  }
  if (!analysisId) return null;
  if (activeAnalysis?.analysisId !== analysisId) return { errorCode: 'ANALYSIS_CHANGED' };
  // When it ends, the server decides: the device's clock may be wrong, and the reading is paid for.
  return activeAnalysis.status === 'active' ? null : { errorCode: 'ANALYSIS_EXPIRED' };
}

/** The request for the conversation as it has become, if the turn still fits there. */
export function reviseRequest(
  payload: ChatDialogueSendInput,
  { role, baseAnalysisId }: ActiveStream,
  state: ChatDialogueState | undefined,
): ChatDialogueSendInput | null {
  if (!state) return null;
  const { conversation, activeAnalysis, pendingAnalysis } = state;
  const isFitting =
    !conversation.readOnly &&
    conversation.revision > payload.expectedRevision &&
    conversation.currentRoleId === role &&
    getActiveAnalysisId(state) === baseAnalysisId &&
    (!payload.analysisId || activeAnalysis?.status === 'active') &&
    !getBusyExecution(state) &&
    (!pendingAnalysis || isSettled(pendingAnalysis));
  return isFitting ? { ...payload, expectedRevision: conversation.revision } : null;
}
