/*
 * Ends the running answer on the device at once and then has the server cancel it. `stopStreaming`
 * waits for neither path, so both deal with the server's answer by themselves.
 */
import type { DialogueCore } from '../core';
import type { ActiveStream } from '../fields';
import { getBusyExecution } from '../state-facts';
import { changeTransients } from './answer-stream';
import { settleMissingExecution } from './execution-settlement';

export function createStopStreaming(core: DialogueCore) {
  async function stopExecution(sid: string) {
    // Until the outcome is known, this sid makes `findObstacle` refuse other turns.
    core.set({ unresolvedSid: sid, isStopping: true });
    changeTransients(core, sid, { status: 'cancelled' }, 'assistant');
    const isCurrent = core.beginWork();
    // A failed cancel becomes null and leaves the turn unresolved, with no rejection for a caller
    // that doesn't wait.
    const answer = await core.service.cancelExecution(sid).catch(() => null);
    if (!answer || !isCurrent()) return;
    if (answer.status === 'not_found') await settleMissingExecution(core, sid);
    else await core.tryRefresh();
  }

  /** The server may have accepted the hand-off although its first event never came. */
  async function stopUnnamedHandoff({ handoffOperationId }: ActiveStream) {
    const isCurrent = core.beginWork();
    const state = await core.tryRefresh();
    const execution = getBusyExecution(state);
    const isCommitted = state?.conversation.handoff?.operationId === handoffOperationId;
    // The operation ids must match, or a busy turn that has nothing to do with this hand-off would
    // be cancelled.
    if (isCurrent() && isCommitted && execution) await stopExecution(execution.sid);
  }

  return function stopStreaming() {
    const stream = core.fields.activeStream;
    if (!stream) return;
    stream.abort.abort();
    // Without `lastRequest`, `canRetryUnresolved` is false: a stopped turn can't be sent again as
    // the same one.
    core.set({ activeStream: null, progressStage: null, errorCode: null, lastRequest: null });
    if (stream.handoffOperationId && !stream.isAccepted) stopUnnamedHandoff(stream);
    else stopExecution(stream.sid);
  };
}
