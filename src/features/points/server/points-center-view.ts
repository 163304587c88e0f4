/*
 * Defines the points center as the screen shows it and keeps it in the query cache, one entry per
 * language. Reads, patches and refreshes build the same key, so they meet in the same entry.
 */
import type { PointsCenterSignIn, PointsCenterTask } from '@orlavo/shared-types/points-center';
import { queryClient } from '@/core/query-client';

export interface PointsCenterTaskView extends PointsCenterTask {
  id: PointsCenterTask['taskCode'];
  title: string;
  description: string;
  ctaLabel: string;
}

export interface PointsCenterView {
  beanBalance: number;
  signIn: PointsCenterSignIn;
  tasks: PointsCenterTaskView[];
}

/**
 * The language is part of the key because the entry holds translated texts.
 */
export const pointsCenterKey = (language: string) => ['points-center', language] as const;

export const readPointsCenter = (language: string) =>
  queryClient.getQueryData<PointsCenterView>(pointsCenterKey(language));

/** Changes the entry as it is now, if there still is one. A fetch that began earlier would undo that, so it ends. */
export function patchPointsCenter(
  language: string,
  change: (view: PointsCenterView) => PointsCenterView,
): void {
  // This comes before the cancelling, so that a first load, which has no entry yet, may finish.
  if (!readPointsCenter(language)) return;
  const queryKey = pointsCenterKey(language);
  void queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData<PointsCenterView>(queryKey, (view) => view && change(view));
}

export const refreshPointsCenter = (language: string): void =>
  void queryClient.invalidateQueries({ queryKey: pointsCenterKey(language) });

/**
 * Copies the view and the matching task. An unknown assignmentId leaves all tasks as they were.
 */
export const withTask = (
  view: PointsCenterView,
  assignmentId: string,
  change: Partial<PointsCenterTaskView>,
): PointsCenterView => ({
  ...view,
  tasks: view.tasks.map((task) => (task.assignmentId === assignmentId ? { ...task, ...change } : task)),
});
