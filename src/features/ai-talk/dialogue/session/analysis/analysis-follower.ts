/*
 * Polls the server for the analysis that the conversation waits for. `choose` names the operation
 * to follow, or gives null when there is nothing to wait for, and the loop reads it through
 * `check` after each pause. An answer goes into the cache through `applyAnalysisOperation`, and a
 * settled one there makes `choose` give null.
 */
import { getFailureCode } from '../../chat-dialogue-error';
import { isSameContent } from '../../same-content';
import type { DialogueCore } from '../core';
import { createFollower } from '../follower';
import { isSettled } from '../state-facts';
import {
  announceOperation,
  applyAnalysisOperation,
  getCurrentOperation,
  getCurrentOperationId,
  isInWork,
} from './analysis-outcome';

const INTERVAL = 3_000;
const PATIENCE = 120_000;
const INTERVAL_AFTER_PATIENCE = 15_000;

/** Reads an analysis that is being prepared until it is ready, has failed, or waits for the user. */
export function createAnalysisFollower(core: DialogueCore) {
  function choose() {
    const { analysisCall } = core.fields;
    // A draw doesn't take the operation away; the loop just skips its reads while that call runs.
    if (!core.isOpen || (analysisCall && analysisCall !== 'draw')) return null;
    const operation = getCurrentOperation(core);
    const isWaitingForUser = operation?.mode === 'tarot-reading' && !isInWork(operation);
    if (operation && (isWaitingForUser || isSettled(operation))) return null;
    const operationId = getCurrentOperationId(core);
    return operationId ? { operationId, generation: core.generation } : null;
  }

  async function check(operationId: string, isActive: () => boolean) {
    try {
      const operation = await core.service.getAnalysis(operationId);
      const revision = core.cache.read()?.conversation.revision ?? 0;
      // With revision 7 cached, an answer at 6 is stale, while one at 7 still counts.
      const isStale = operation.operationId !== operationId || revision > operation.revision;
      if (!isActive() || core.fields.analysisCall || isStale) return;
      if (!isSameContent(getCurrentOperation(core), operation)) applyAnalysisOperation(core, operation);
      announceOperation(core, operation);
    } catch (failure) {
      // An operation that the server's state contains is kept even then; other failures are left
      // to the next round.
      const isUnknown = getFailureCode(failure) === 'ANALYSIS_NOT_FOUND' && !getCurrentOperation(core);
      if (isActive() && isUnknown) core.set({ pendingPreparation: null, errorCode: 'ANALYSIS_NOT_FOUND' });
    }
  }

  return createFollower(choose, async ({ operationId }, isActive) => {
    const patienceEnds = core.clock.now() + PATIENCE;
    let interval = INTERVAL;
    while (true) {
      await core.clock.wait(interval);
      if (isActive() && !core.fields.analysisCall) await check(operationId, isActive);
      if (!isActive()) return;
      // The reading goes on after 120 seconds, now every 15 instead of every 3, and each further
      // round sets TIMEOUT again.
      if (core.clock.now() >= patienceEnds) {
        interval = INTERVAL_AFTER_PATIENCE;
        core.set({ errorCode: 'TIMEOUT' });
      }
    }
  });
}
