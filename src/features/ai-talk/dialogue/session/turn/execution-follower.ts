/*
 * Polls every three seconds while no stream of this session is active, either for a busy execution
 * or for one being stopped. A busy one is followed by refreshing the state, a stopping one by
 * asking for its execution. When time runs out, polling ends with an error code.
 */
import { toDeviceClock } from '@/core/time/server-time';
import { getFailureCode } from '../../chat-dialogue-error';
import type { DialogueCore } from '../core';
import { createFollower } from '../follower';
import { getBusyExecution, isBusy } from '../state-facts';
import { settleExecution, settleMissingExecution } from './execution-settlement';

const INTERVAL = 3_000;
const DEFAULT_DEADLINE = 120_000;
const GRACE_AFTER_DEADLINE = 30_000;
const STOP_BUDGET = 15_000;

/** Watches an answer that is being written elsewhere, or being stopped, until its outcome is known. */
export function createExecutionFollower(core: DialogueCore) {
  function choose() {
    const { activeStream, isStopping, unresolvedSid } = core.fields;
    if (!core.isOpen || activeStream) return null;
    const busy = getBusyExecution(core.cache.read());
    const sid = isStopping ? unresolvedSid : busy?.sid;
    // A change in any of these values starts a new run with a new end.
    return sid ? { sid, isStopping, deadlineAt: busy?.deadlineAt, generation: core.generation } : null;
  }
  type Target = NonNullable<ReturnType<typeof choose>>;

  function getEnd({ isStopping, deadlineAt }: Target) {
    const now = core.clock.now();
    if (isStopping) return now + STOP_BUDGET;
    return (deadlineAt ? toDeviceClock(deadlineAt) : now + DEFAULT_DEADLINE) + GRACE_AFTER_DEADLINE;
  }

  async function checkStopped(sid: string, isActive: () => boolean) {
    const outcome = await core.service.getExecution(sid).catch(getFailureCode);
    if (!isActive()) return;
    if (outcome === 'EXECUTION_NOT_FOUND') await settleMissingExecution(core, sid);
    // Other failures, such as a lost connection, leave the turn open for the next check.
    if (typeof outcome === 'string' || isBusy(outcome)) return;
    settleExecution(core);
    core.set({ errorCode: null });
    await core.tryRefresh();
  }

  return createFollower(choose, async (target, isActive) => {
    const end = getEnd(target);
    // A whole interval must still fit. With prompt answers, a stop is checked at 3, 6, 9, 12 and
    // 15 seconds.
    while (core.clock.now() + INTERVAL <= end) {
      await core.clock.wait(INTERVAL);
      if (!isActive()) return;
      if (target.isStopping) await checkStopped(target.sid, isActive);
      else await core.tryRefresh();
      if (!isActive()) return;
    }
    core.set({ isStopping: false, errorCode: core.fields.errorCode ?? 'EXECUTION_UNKNOWN' });
  });
}
