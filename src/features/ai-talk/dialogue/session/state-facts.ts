/*
 * Derives facts from a server state or its records without touching the session. A state that is
 * not loaded yet reads as having no busy execution and no active analysis.
 */
import type { ChatDialogueAnalysisOperation, ChatDialogueExecution } from '@orlavo/shared-types/chat';
import type { ChatDialogueState } from '../server/chat-dialogue.service';

const BUSY: readonly ChatDialogueExecution['status'][] = ['accepted', 'running', 'unknown'];
const SETTLED: readonly ChatDialogueAnalysisOperation['status'][] = ['ready', 'failed', 'cancelled'];

export const isBusy = (execution: ChatDialogueExecution): boolean => BUSY.includes(execution.status);

/**
 * An execution that the state still names but that has ended gives null, so callers need no second
 * status check.
 */
export function getBusyExecution(state: ChatDialogueState | undefined): ChatDialogueExecution | null {
  const execution = state?.activeExecution;
  return execution && isBusy(execution) ? execution : null;
}

export const isSettled = (operation: ChatDialogueAnalysisOperation): boolean =>
  SETTLED.includes(operation.status);

export const getActiveAnalysisId = (state: ChatDialogueState | undefined): string | null =>
  state?.activeAnalysis?.analysisId ?? null;
