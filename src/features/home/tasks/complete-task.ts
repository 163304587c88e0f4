import type {
  FortuneTaskCompletion,
  FortuneTaskItem,
  FortuneTaskMode,
} from '@orlavo/shared-types/fortune-task';
import { trackAnalyticsEvent } from '@/core/analytics';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import { appI18n } from '@/i18n';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { completeTodayFortuneTask } from './fortune-tasks.service';
import { fetchLatestTasks, getHeldPackage, type TaskScope, updateHeldPackages } from './task-cache';
import { updateTaskPackage } from './task-package';

export type TaskOutcome =
  { status: 'completed'; result: FortuneTaskCompletion } | { status: 'expired' | 'failed' | 'ignored' };

export const getTaskAnalyticsParams = (
  task: FortuneTaskItem,
  mode: FortuneTaskMode,
  businessDate: string,
) => ({
  mode,
  dimension: task.dimension,
  level: task.level,
  business_date: businessDate,
  daily_task_id: task.dailyTaskId,
});

/** Ticks the task at once, and lets the server's answer confirm or undo that. Never rejects. */
export async function completeFortuneTask(scope: TaskScope, dailyTaskId: string): Promise<TaskOutcome> {
  const today = getHeldPackage(scope);
  const task = today?.tasks.find((each) => each.dailyTaskId === dailyTaskId);
  if (!today || !task || task.completed) return { status: 'ignored' };

  const params = getTaskAnalyticsParams(task, scope.mode, today.businessDate);
  const mark = (fields: Partial<FortuneTaskItem>) =>
    updateHeldPackages(scope, today.businessDate, (held) =>
      updateTaskPackage(held, dailyTaskId, (each) => ({ ...each, ...fields })),
    );

  mark({ completed: true });
  try {
    const result = await completeTodayFortuneTask(dailyTaskId);
    updateCompletedTaskInCache(scope, result);
    void trackAnalyticsEvent('fortune_task_complete_success', params);
    return { status: 'completed', result };
  } catch (error) {
    void trackAnalyticsEvent('fortune_task_complete_fail', params);
    if (getErrorStatus(error) === 410 && getErrorCode(error) === 'FORTUNE_TASK_EXPIRED') {
      showInfoToast(appI18n.t('home:fortuneInsight.luckyTasks.expired'));
      await fetchLatestTasks(scope).catch(() => {});
      return { status: 'expired' };
    }
    mark({ completed: task.completed, completedAt: task.completedAt });
    showErrorToast(appI18n.t('home:fortuneInsight.luckyTasks.completeError'));
    return { status: 'failed' };
  }
}

function updateCompletedTaskInCache(scope: TaskScope, answer: FortuneTaskCompletion) {
  const { dailyTaskId, completedAt } = answer;
  updateHeldPackages(scope, answer.businessDate, (held) =>
    updateTaskPackage(held, dailyTaskId, (task) => ({ ...task, completed: true, completedAt }), {
      // Answers may overtake each other.
      completedCount: Math.max(held.completedCount, answer.completedCount),
      totalPoints: Math.max(held.totalPoints, answer.totalPoints),
    }),
  );
}
