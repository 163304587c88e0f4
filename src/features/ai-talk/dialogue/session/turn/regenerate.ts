/*
 * Asks the question of an earlier execution again as a new turn, provided that the server allows
 * it and the conversation still has the same analysis and role. It reads the execution first, then
 * a fresh state, and compares the two before anything is sent. If the server doesn't know the sid
 * and it is the unresolved one, the same request is repeated instead.
 */
import type { ChatDialogueExecution } from '@orlavo/shared-types/chat';
import { getFailureCode } from '../../chat-dialogue-error';
import type { ChatDialogueState } from '../../server/chat-dialogue.service';
import type { DialogueCore } from '../core';
import { getActiveAnalysisId } from '../state-facts';
import { canRetryUnresolved } from './recovery';
import type { SendDialogueTurn } from './turn';

interface RegenerateSetup {
  sendDialogueTurn: SendDialogueTurn;
  retryUnresolved: () => Promise<void>;
}

export const createRegenerate = (
  core: DialogueCore,
  { sendDialogueTurn, retryUnresolved }: RegenerateSetup,
) =>
  async function regenerate(sid: string): Promise<void> {
    // `sendDialogueTurn` would return silently during a stream, but only after `unresolvedSid` had
    // been cleared for nothing.
    if (core.fields.activeStream) return;
    await core.alone('isRegenerating', true, async (isCurrent) => {
      try {
        const execution = await core.service.getExecution(sid);
        if (!isCurrent()) return;
        if (!execution.canRegenerate) {
          return core.set({ errorCode: execution.errorCode ?? 'EXECUTION_IN_PROGRESS' });
        }
        const state = await core.refresh();
        if (!isCurrent()) return;
        const errorCode = findChange(execution, state);
        if (errorCode) return core.set({ errorCode });
        // The new turn gets no retry sid, so `findObstacle` would refuse it with EXECUTION_UNKNOWN
        // while any turn is unresolved.
        core.set({ unresolvedSid: null });
        // A null `analysisId` stays null: `chooseAnalysis` falls back to the active analysis only
        // for undefined.
        await sendDialogueTurn(execution.message, { analysisId: execution.analysisId });
      } catch (failure) {
        if (!isCurrent()) return;
        const errorCode = getFailureCode(failure);
        const hasNeverArrived = errorCode === 'EXECUTION_NOT_FOUND' && core.fields.unresolvedSid === sid;
        if (hasNeverArrived && canRetryUnresolved(core)) await retryUnresolved();
        else core.set({ errorCode });
      }
    });
  };

/** What has changed since the question was asked, so that it can't be asked again in the same way. */
function findChange(
  { analysisId, authorRoleId }: ChatDialogueExecution,
  state: ChatDialogueState,
): string | null {
  if (getActiveAnalysisId(state) !== analysisId) return 'ANALYSIS_CHANGED';
  // The ids are equal by now, so the status is that of the analysis in question. Without an
  // analysis there is nothing to expire.
  if (analysisId && state.activeAnalysis?.status !== 'active') return 'ANALYSIS_EXPIRED';
  return state.conversation.currentRoleId === authorRoleId ? null : 'CONVERSATION_CHANGED';
}
