/*
 * Lets the user draw, redraw and confirm the cards of the pending analysis. Both steps start from
 * the cached operation, and the server's answer is written back through `applyAnalysisOperation`.
 * The calls that draw or confirm hold the `analysisCall` mark, so they can't overlap with each
 * other or with a create. Drawing reports trouble by throwing, confirming by a null result.
 */
import type { ChatDialogueAnalysisOperation, TarotReading } from '@orlavo/shared-types/chat';
import { ChatDialogueError, getFailureCode, isLostCall } from '../../chat-dialogue-error';
import type { DialogueCore } from '../core';
import { applyAnalysisOperation, getFailedCode } from './analysis-outcome';

type Operation = ChatDialogueAnalysisOperation;

/** The two steps of a tarot reading that the user takes: drawing the cards, and confirming them. */
export function createTarotDraw(core: DialogueCore) {
  // The id last sent with a draw. It is set before the call goes out, so that it is still known
  // when the answer never comes.
  let lastDraw: { operationId: string; drawId: string } | null = null;

  async function takeReading(call: Promise<Operation>): Promise<TarotReading> {
    const isCurrent = core.beginWork();
    const operation = await call;
    if (!isCurrent()) throw new ChatDialogueError('CANCELLED');
    // Written before the reading is looked for, so that an operation without one reaches the cache
    // even though this call then throws.
    applyAnalysisOperation(core, operation);
    if (!operation.reading) throw new ChatDialogueError(operation.errorCode ?? 'EXECUTION_UNKNOWN');
    return operation.reading;
  }

  return {
    async drawAnalysis(redraw = false): Promise<TarotReading> {
      const operation = core.cache.read()?.pendingAnalysis;
      if (!operation) throw new ChatDialogueError('ANALYSIS_NOT_FOUND');
      const { operationId, reading, status } = operation;
      if (reading && !redraw) return reading;
      // A draw is already under way, so its outcome is read and no new one is started, even when a
      // redraw was asked for.
      if (status === 'drawing' || status === 'provider_unknown') {
        return takeReading(core.service.getAnalysis(operationId));
      }
      // A draw whose answer was lost is repeated under its id, and gives the same cards.
      const isRepeated = !redraw && lastDraw?.operationId === operationId;
      const drawId = isRepeated && lastDraw ? lastDraw.drawId : core.newId();
      const drawn = await core.alone('analysisCall', 'draw', async () => {
        lastDraw = { operationId, drawId };
        try {
          return await takeReading(core.service.drawAnalysis(operationId, drawId));
        } catch (failure) {
          if (!isLostCall(getFailureCode(failure))) throw failure;
          // Other cards may lie there all the same.
          const found = await takeReading(core.service.getAnalysis(operationId)).catch(() => null);
          // If a redraw over reading A is lost and the server now shows B, the draw has worked and
          // B is returned. Finding A again, or no reading, passes on the original failure.
          if (!found || found.readingId === reading?.readingId) throw failure;
          return found;
        }
      });
      // `alone` gives undefined when another analysis call holds the mark.
      if (!drawn) throw new ChatDialogueError('ANALYSIS_PREPARING');
      return drawn;
    },

    async confirmAnalysis({ readingId }: { readingId: string }): Promise<Operation | null> {
      const waiting = core.cache.read()?.pendingAnalysis;
      // After a redraw the id of the earlier reading no longer matches, and the confirmation ends
      // here without a call.
      if (waiting?.readingId !== readingId) return null;
      const { operationId, revision } = waiting;
      const confirm = async (isCurrent: () => boolean) => {
        // Set before the call, so that the question can still go out by itself if the answer is
        // lost. A failure that isn't a lost call takes the mark back below.
        core.set({ selfAskingOperationId: operationId });
        try {
          const operation = await core.service.confirmAnalysis(operationId, readingId, revision);
          if (!isCurrent()) return null;
          applyAnalysisOperation(core, operation);
          if (operation.status === 'failed') core.set({ errorCode: getFailedCode(operation) });
          // Who has waited for the reading sends its question.
          if (operation.status === 'ready') core.set({ selfAskingOperationId: null });
          else await core.tryRefresh();
          return operation;
        } catch (failure) {
          const errorCode = getFailureCode(failure);
          if (!isCurrent()) return null;
          core.set({ errorCode });
          if (!isLostCall(errorCode)) core.set({ selfAskingOperationId: null });
          core.tryRefresh();
          return null;
        }
      };
      return (await core.alone('analysisCall', 'confirm', confirm)) ?? null;
    },
  };
}
