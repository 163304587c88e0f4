import { getErrorCode, getErrorStatus, isFinalRefusal } from '@/core/failure';
import { isRecord } from '@/core/is-record';
import type { Clock } from '@/core/time/clock';
import { DAY_MS } from '@/core/time/duration';
import type {
  GiftOrderNames,
  GiftResult,
  getTencentGiftOrderByIdempotency,
  reportTencentGiftProviderResult,
} from './orders';
import {
  isSameScope,
  type ReportScope,
  type ReportTask,
  type ReportTasks,
  reportTaskKey,
} from './report-tasks';

/** By then the SDK has usually said what became of the gift. */
const FIRST_CHECK_MS = 30_000;
const RETRY_MS = [1000, 2000, 4000, 8000, 30_000];

interface GiftReportPorts {
  clock: Clock;
  tasks: ReportTasks;
  diagnose: (key: string, code: string) => void;
  /** Null while nobody is signed in. */
  getScope: () => ReportScope | null;
  getToken: () => string | undefined;
  isAppActive: () => boolean;
  /** Of several windows, one works at a time. */
  inTurn: (work: () => Promise<void>) => Promise<void>;
  report: typeof reportTencentGiftProviderResult;
  query: typeof getTencentGiftOrderByIdempotency;
  /** The server has settled an order. */
  onSettled: () => void;
}

export const readRetryAfterMs = (error: unknown): number => {
  const data = isRecord(error) && isRecord(error.data) ? error.data : {};
  return typeof data.retryAfterSeconds === 'number' ? data.retryAfterSeconds * 1000 : 0;
};

/**
 * Tells the server what the SDK has made of each paid gift, through restarts and lost answers, until the server has
 * settled the order. Where the SDK never said, the server is asked.
 */
export function createGiftReports(ports: GiftReportPorts) {
  const { clock, tasks, getScope } = ports;
  /** Those that this run of the app has seen to their end. */
  const settled = new Set<string>();
  let refusedToken: string | undefined;
  let cancelTimer = () => {};
  let isRunning = false;
  let mustRunAgain = false;

  const keyOf = ({ scope, giftOrderId }: ReportTask) => reportTaskKey(scope, giftOrderId);
  const isOld = (since: number) => clock.now() - since >= DAY_MS;

  /** None while nothing may be sent: without a user, in the background, and under a token that was refused. */
  function openTasks(): ReportTask[] {
    const scope = getScope();
    if (!scope || !ports.isAppActive() || ports.getToken() === refusedToken) return [];
    return tasks.list(scope).filter((task) => {
      if (task.phase !== 'review_required') return true;
      if (isOld(task.reviewRequiredAt ?? task.createdAt)) tasks.remove(task);
      return false;
    });
  }

  const change = (task: ReportTask, fields: Partial<ReportTask>) =>
    tasks.replace({ ...task, ...fields, generation: task.generation + 1 });

  /** Kept for a day, for whoever looks into it. */
  function review(task: ReportTask, diagnostic: string) {
    ports.diagnose(keyOf(task), diagnostic);
    change(task, { phase: 'review_required', diagnostic, reviewRequiredAt: clock.now() });
  }

  function retry(task: ReportTask, retryAfterMs = 0) {
    if (isOld(task.createdAt)) return review(task, 'RESULT_UNRESOLVED');
    const { attemptCount } = task;
    const waitMs = Math.max(RETRY_MS[attemptCount] ?? 30_000, retryAfterMs);
    change(task, { attemptCount: attemptCount + 1, nextAttemptAt: clock.now() + waitMs });
  }

  function settle(task: ReportTask) {
    settled.add(keyOf(task));
    tasks.remove(task);
    ports.onSettled();
  }

  const isUnchanged = (task: ReportTask) =>
    isSameScope(task.scope, getScope()) && tasks.read(keyOf(task))?.generation === task.generation;

  async function check(task: ReportTask) {
    const { phase } = task;
    const order = await ports.query(task);
    if (!isUnchanged(task)) return;
    if (order.status === 'not_found') return review(task, 'ORDER_NOT_FOUND');
    const isTasks = (['giftOrderId', 'roomId', 'sessionId'] as const).every((id) => order[id] === task[id]);
    if (!isTasks) return review(task, 'ORDER_IDENTITY_CONFLICT');
    switch (order.status) {
      case 'succeeded':
        return phase === 'sdk_failed' ? review(task, 'RESULT_CONFLICT') : settle(task);
      case 'failed':
        return phase === 'sdk_succeeded' ? review(task, 'RESULT_CONFLICT') : settle(task);
      case 'reversed':
        return review(task, 'ORDER_REVERSED');
      case 'refunding':
        return phase === 'sdk_succeeded' ? review(task, 'ORDER_REFUNDING') : retry(task);
      default:
        return retry(task);
    }
  }

  async function work(task: ReportTask) {
    const { phase, giftOrderId, reason } = task;
    try {
      if (phase === 'sdk_started') return await check(task);
      const result = phase === 'sdk_succeeded' ? 'success' : 'failure';
      const { receipt, reasonCode } = await ports.report(giftOrderId, { result, reason });
      if (!isUnchanged(task)) return;
      if (receipt === 'confirmed') settle(task);
      else if (receipt === 'conflict') review(task, reasonCode ?? 'RESULT_CONFLICT');
      else await check(task);
    } catch (error) {
      if (!isUnchanged(task)) return;
      if (getErrorStatus(error) === 401) refusedToken = ports.getToken();
      else if (isFinalRefusal(error)) review(task, getErrorCode(error) ?? 'REPORT_REJECTED');
      else retry(task, readRetryAfterMs(error));
    }
  }

  async function workOnDueTasks() {
    const isDue = ({ nextAttemptAt }: ReportTask) => nextAttemptAt <= clock.now();
    for (const { scope, giftOrderId } of openTasks().filter(isDue)) {
      // Much may have happened while the ones before it were worked on.
      const task = openTasks().find(
        (one) => one.giftOrderId === giftOrderId && isSameScope(one.scope, scope),
      );
      if (task && isDue(task)) await work(task);
    }
  }

  async function run() {
    mustRunAgain = true;
    if (isRunning) return;
    isRunning = true;
    cancelTimer();
    while (mustRunAgain) {
      mustRunAgain = false;
      await ports.inTurn(workOnDueTasks).catch(() => {});
    }
    isRunning = false;
    const next = Math.min(...openTasks().map(({ nextAttemptAt }) => nextAttemptAt));
    if (Number.isFinite(next)) cancelTimer = clock.at(next, () => void run());
  }

  return {
    /** To be called before the SDK is. False when it was asked for this order before. Throws if it can't be noted. */
    noteStart(order: GiftOrderNames & { giftOrderId: string }): boolean {
      const scope = getScope();
      if (!scope) throw new Error('Gift account changed');
      if (settled.has(reportTaskKey(scope, order.giftOrderId))) return false;
      const now = clock.now();
      const isNew = tasks.create({
        ...order,
        schemaVersion: 1,
        scope,
        phase: 'sdk_started',
        generation: 1,
        createdAt: now,
        attemptCount: 0,
        nextAttemptAt: now + FIRST_CHECK_MS,
      });
      void run();
      return isNew;
    },

    noteResult(scope: ReportScope, giftOrderId: string, { result, reason }: GiftResult) {
      const key = reportTaskKey(scope, giftOrderId);
      const task = tasks.read(key);
      // The server may have told the outcome already.
      if (!task) return settled.has(key) || ports.diagnose(key, 'MISSING_SDK_ATTEMPT');
      const phase = result === 'success' ? 'sdk_succeeded' : 'sdk_failed';
      if (task.phase === phase || task.phase === 'review_required') return;
      if (task.phase !== 'sdk_started') return review(task, 'RESULT_CONFLICT');
      change(task, { phase, reason: reason?.slice(0, 128), nextAttemptAt: clock.now() });
      void run();
    },

    /** The app is back, or somebody has signed in. */
    wake: () => void run(),
  };
}
