/*
 * Finds out from the server what became of a turn, or sends it again under its old sid. Both
 * recoveries run inside `core.alone` under the `isRecovering` flag and ask `isCurrent` before they
 * write fields after a wait; the retry leaves all checks on the conversation to
 * `sendDialogueTurn`. They meet in `unresolvedSid`, which a recovery clears and a retry depends
 * on.
 */
import type { ChatDialogueExecution } from '@orlavo/shared-types/chat';
import { getFailureCode } from '../../chat-dialogue-error';
import type { DialogueCore } from '../core';
import type { Follower } from '../follower';
import { isBusy } from '../state-facts';
import { settleExecution, settleMissingExecution } from './execution-settlement';
import type { SendDialogueTurn } from './turn';

interface RecoverySetup {
  sendDialogueTurn: SendDialogueTurn;
  executionFollower: Follower;
}

/**
 * An unresolved sid alone is not enough. `findObstacle` also sets one for a busy turn that the
 * server reports, and then `lastRequest` may be null or belong to another turn, so there is no
 * payload to repeat.
 */
export const canRetryUnresolved = ({ fields }: DialogueCore): boolean =>
  fields.unresolvedSid !== null && fields.unresolvedSid === fields.lastRequest?.payload.sid;

/** The ways out of a turn whose outcome is unknown, for whoever presses a button. `execution-follower.ts` needs none. */
export function createRecovery(core: DialogueCore, { sendDialogueTurn, executionFollower }: RecoverySetup) {
  async function readOrRecover(sid: string): Promise<ChatDialogueExecution> {
    const execution = await core.service.getExecution(sid);
    // An execution that waits for payment is left to `recoverPayment`, and during a stop the
    // status is only read.
    const isLost = execution.status === 'unknown' && !execution.paymentRequired && !core.fields.isStopping;
    return isLost ? core.service.recoverExecution(sid) : execution;
  }

  return {
    async recoverExecution() {
      // The turn that the fields call unresolved goes before the one in the cache. With neither,
      // nothing is called and `isRecovering` stays untouched.
      const sid = core.fields.unresolvedSid ?? core.cache.read()?.activeExecution?.sid;
      if (!sid) return undefined;
      return core.alone('isRecovering', true, async (isCurrent) => {
        try {
          const execution = await readOrRecover(sid);
          if (!isCurrent()) return undefined;
          const isPending = isBusy(execution);
          // A busy execution gives EXECUTION_IN_PROGRESS, but null while it is being stopped,
          // since then it is expected to be busy for a moment.
          const errorCode = isPending && !core.fields.isStopping ? 'EXECUTION_IN_PROGRESS' : null;
          if (!isPending) settleExecution(core);
          core.set({ errorCode });
          // This can throw. The catch below then sets the code of that failure, and the caller
          // gets undefined although the execution was read.
          await core.refresh();
          // It may have been given up before; now somebody waits for it again.
          if (isCurrent() && isPending) executionFollower.restart();
          return execution;
        } catch (failure) {
          if (!isCurrent()) return undefined;
          const errorCode = getFailureCode(failure);
          const isSettled = errorCode === 'EXECUTION_NOT_FOUND' && (await settleMissingExecution(core, sid));
          // Settling has waited too, hence the second check. `isStopping` ends here even if the
          // error stays.
          if (isCurrent()) core.set({ isStopping: false, errorCode: isSettled ? null : errorCode });
          return undefined;
        }
      });
    },

    async recoverPayment() {
      const execution = core.cache.read()?.activeExecution;
      if (!execution?.paymentRequired) return;
      await core.alone('isRecovering', true, async (isCurrent) => {
        try {
          await core.service.recoverExecution(execution.sid);
          if (!isCurrent()) return;
          // Happens before the refresh: if only that fails, the catch adds an error code and
          // doesn't bring the sid back.
          core.set({ unresolvedSid: null, errorCode: null });
          await core.refresh();
        } catch (failure) {
          if (isCurrent()) core.set({ errorCode: getFailureCode(failure) });
        }
      });
    },

    async retryUnresolved() {
      const { lastRequest } = core.fields;
      if (!lastRequest || !canRetryUnresolved(core)) return;
      const { payload, draftRevision } = lastRequest;
      const options = { analysisId: payload.analysisId, composerDraftRevision: draftRevision };
      // Sid and payload must go together: `sendDialogueTurn` lets an unresolved turn pass only
      // with both, and then sends the payload unchanged, old `expectedRevision` included.
      await sendDialogueTurn(payload.message, options, payload.sid, payload);
    },
  };
}
