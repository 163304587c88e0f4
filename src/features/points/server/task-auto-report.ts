import type { PointsCenterCompleteTaskRequest, PointsCenterTask } from '@orlavo/shared-types/points-center';
import { useMemo } from 'react';
import { completePointsCenterTask } from './points-center.service';
import { usePointsCenterStore } from './points-center.store';
import { patchPointsCenter, readPointsCenter, refreshPointsCenter, withTask } from './points-center-view';

type DetailReadyReport = Pick<PointsCenterCompleteTaskRequest, 'sourceId' | 'sourceType'> &
  Pick<PointsCenterTask, 'targetDomain'>;

/** Counts a visit towards the task that the user has started for it, if there is one. Rejects when that fails. */
export async function reportVisit(
  language: string,
  { sourceId, sourceType, targetDomain }: DetailReadyReport,
): Promise<void> {
  const store = usePointsCenterStore.getState();
  if (!store.activeTaskAssignmentsLoaded) return;
  const task = readPointsCenter(language)?.tasks.find(
    (each) => each.status === 'active' && each.targetDomain === targetDomain,
  );
  if (!task) return;
  const key = `${task.assignmentId}:${sourceType}:${sourceId}`;
  if (store.inFlightTaskCompletionKeys[key]) return;

  store.setTaskCompletionInFlight(key, true);
  try {
    const { assignmentId, status, progressCurrent, progressTarget } = await completePointsCenterTask(
      task.assignmentId,
      { sourceId, sourceType, triggeredAt: new Date().toISOString() },
    );
    patchPointsCenter(language, (view) =>
      withTask(view, assignmentId, { status, progressCurrent, progressTarget }),
    );
    refreshPointsCenter(language);
  } finally {
    store.markTaskCompletionKeyDone(key);
  }
}

/** For a page that shows a room, a master or an article. It knows nothing of tasks, and says when its data is there. */
export const usePointsCenterTaskAutoReport = (language: string) =>
  useMemo(
    () => ({ reportTaskOnDetailReady: (report: DetailReadyReport) => reportVisit(language, report) }),
    [language],
  );
