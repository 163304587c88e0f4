import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { watchServerDay } from '@/core/time/day-key';
import { useTranslation } from '@/i18n';
import { usePointsCenterStore } from './points-center.store';
import { activateTask, checkIn, claimTask, loadPointsCenter } from './points-center-actions';
import { pointsCenterKey, refreshPointsCenter } from './points-center-view';

export function usePointsCenterData() {
  const { language } = useTranslation().i18n;
  const query = useQuery({
    queryKey: pointsCenterKey(language),
    queryFn: () => loadPointsCenter(language),
    staleTime: 30_000,
    // A visit counts only while the entry is there, and may come long after the screen has closed.
    gcTime: Number.POSITIVE_INFINITY,
  });
  const tasks = query.data?.tasks;

  useEffect(() => {
    if (tasks) usePointsCenterStore.getState().markTasksLoaded();
  }, [tasks]);

  // Each day has its own check-in and tasks, and the page may stay open overnight.
  useEffect(() => watchServerDay(() => refreshPointsCenter(language)), [language]);

  return {
    ...query,
    signIn: () => checkIn(language),
    activateTask: (assignmentId: string) => activateTask(language, assignmentId),
    claimTask: (assignmentId: string) => claimTask(language, assignmentId),
    hasCheckedInToday: query.data?.signIn.hasCheckedInToday ?? false,
    hasLocallyCheckedIn: usePointsCenterStore((state) => state.hasLocallyCheckedIn),
    isSigningIn: usePointsCenterStore((state) => state.isSigningIn),
  };
}
