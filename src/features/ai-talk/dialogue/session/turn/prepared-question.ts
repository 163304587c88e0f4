/*
 * Sends, polls or cancels an analysis that was asked for together with a question. The question
 * waits in the session's fields until it is sent, either by a direct call or by the follower once
 * its operation is the one marked for self-asking. Sending does nothing when no question is
 * waiting.
 */
import { getFailureCode } from '../../chat-dialogue-error';
import { applyAnalysisOperation, getCurrentOperationId, readAnalysis } from '../analysis/analysis-outcome';
import type { DialogueCore } from '../core';
import { createFollower } from '../follower';
import type { SendDialogueTurn } from './turn';

/** What can be done with an analysis once it has been asked for. */
export function createPreparedQuestion(core: DialogueCore, sendDialogueTurn: SendDialogueTurn) {
  async function sendPreparedQuestion(): Promise<void> {
    const { preparedQuestion } = core.fields;
    if (!preparedQuestion) return;
    const { question, analysisId, draftRevision, sid } = preparedQuestion;
    await sendDialogueTurn(question, { analysisId, composerDraftRevision: draftRevision }, sid);
  }

  function chooseSelfAsking(): string | null {
    const { activeStream, analysisCall, preparedQuestion, selfAskingOperationId } = core.fields;
    // The question waits while a stream or an analysis call is under way.
    if (!core.isOpen || activeStream || analysisCall || !preparedQuestion) return null;
    return preparedQuestion.operationId === selfAskingOperationId ? selfAskingOperationId : null;
  }

  return {
    sendPreparedQuestion,
    /** Asks the question of an analysis that became ready while nobody was waiting for it. */
    selfAsking: createFollower(chooseSelfAsking, async () => {
      // The mark is removed before sending, so the same operation is not chosen again afterwards.
      // That also changes the follower's choice, so sending must not depend on this run still
      // being active.
      core.set({ selfAskingOperationId: null });
      await sendPreparedQuestion();
    }),

    async pollPreparation() {
      const operationId = getCurrentOperationId(core);
      return operationId ? readAnalysis(core, operationId) : null;
    },

    async cancelAnalysis(): Promise<void> {
      const operationId = getCurrentOperationId(core);
      if (!operationId) return;
      const isCurrent = core.beginWork();
      try {
        const operation = await core.service.cancelAnalysis(operationId);
        // If other work has begun meanwhile, neither the answer nor a failure may change the
        // session.
        if (!isCurrent()) return;
        applyAnalysisOperation(core, operation);
        core.set({ pendingPreparation: null });
        await core.refresh();
      } catch (failure) {
        if (isCurrent()) core.set({ errorCode: getFailureCode(failure) });
      }
    },
  };
}
