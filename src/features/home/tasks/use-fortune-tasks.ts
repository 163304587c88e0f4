import { useQuery } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { watchReset } from '@/core/time/day-key';
import { resolveLocale } from '@/i18n';
import { subscribeAppActivity } from '@/platform/app-state';
import { useUserId } from '@/store/auth.store';
import type { FortuneMode } from '@/store/fortune-mode.store';
import { completeFortuneTask, type TaskOutcome } from './complete-task';
import { fetchLatestTasks, fortuneTasksQuery, refreshTasksIfDue, type TaskScope } from './task-cache';
import { useTaskMode } from './task-mode';
import { localizeTaskPackage } from './task-package';

export type FortuneTasksQuery = ReturnType<typeof useFortuneTasks>;

/** Today's three tasks. While not enabled it reads what is held and asks for nothing. */
export function useFortuneTasks(mode: FortuneMode, language: string | undefined, enabled = true) {
  const locale = resolveLocale(language);
  const userId = useUserId() ?? '';
  const isActive = enabled && userId !== '';
  const taskMode = useTaskMode(mode, locale, userId, isActive);
  const scope = useMemo(() => ({ userId, mode: taskMode, locale }), [userId, taskMode, locale]);

  const options = fortuneTasksQuery(scope);
  const query = useQuery({ ...options, enabled: isActive });
  const data = useMemo(() => localizeTaskPackage(query.data, locale), [query.data, locale]);
  useDailyReset(scope, isActive, data?.nextResetAt);

  return {
    ...query,
    ...useCompletions(scope, isActive),
    data,
    locale,
    queryKey: options.queryKey,
    retry: async () => (isActive ? fetchLatestTasks(scope) : undefined),
    userId: userId || null,
  };
}

function useDailyReset(scope: TaskScope, isActive: boolean, nextResetAt: string | undefined) {
  // Must not depend on the package: with the device's clock ahead, every answer would ask for another.
  const check = useCallback(() => {
    if (isActive) refreshTasksIfDue(scope);
  }, [isActive, scope]);

  useFocusEffect(check);
  useEffect(
    () =>
      subscribeAppActivity((activity) => {
        if (activity === 'active') check();
      }),
    [check],
  );
  useEffect(() => {
    if (isActive && nextResetAt) return watchReset(nextResetAt, check);
  }, [isActive, nextResetAt, check]);
}

function useCompletions(scope: TaskScope, isActive: boolean) {
  const running = useRef(new Map<string, Promise<TaskOutcome>>()).current;
  const [pendingTaskIds, setPendingTaskIds] = useState<ReadonlySet<string>>(new Set());

  function completeTask(dailyTaskId: string): Promise<TaskOutcome> {
    const earlier = running.get(dailyTaskId);
    if (earlier) return earlier;
    if (!isActive) return Promise.resolve({ status: 'ignored' });
    const completion = completeFortuneTask(scope, dailyTaskId).finally(() => {
      running.delete(dailyTaskId);
      setPendingTaskIds(new Set(running.keys()));
    });
    running.set(dailyTaskId, completion);
    setPendingTaskIds(new Set(running.keys()));
    return completion;
  }

  return { completeTask, pendingTaskIds };
}
