/*
 * Loads the points center as a translated view and carries out its check-in, activation and claim.
 * Each action first looks at the cached view for its language and calls the server only if that
 * view permits it. The server's answer is then patched into the same cached entry, so the screen
 * changes without waiting for a new fetch. An action that isn't permitted resolves to undefined
 * rather than rejecting.
 */
import type { PointsCenterTask } from '@orlavo/shared-types/points-center';
import { appI18n } from '@/i18n';
import {
  activatePointsCenterTask,
  checkInPointsCenter,
  claimPointsCenterTask,
  getPointsCenter,
  getPointsCenterTaskContentKey,
} from './points-center.service';
import { usePointsCenterStore } from './points-center.store';
import {
  type PointsCenterTaskView,
  type PointsCenterView,
  patchPointsCenter,
  readPointsCenter,
  withTask,
} from './points-center-view';

const LABELS = {
  completed: 'home:pointsCenter.completed',
  claimable: 'home:pointsCenter.claimButton',
} as const;

function toTaskView(task: PointsCenterTask, lng: string): PointsCenterTaskView {
  const texts = `home:pointsCenter.tasks.${getPointsCenterTaskContentKey(task.taskCode)}` as const;
  // Open tasks take the call to action from their own texts. For the others LABELS gives one label
  // that all tasks share.
  const isOpen = task.status === 'inactive' || task.status === 'active';
  return {
    ...task,
    id: task.taskCode,
    title: appI18n.t(`${texts}.title`, { lng }),
    description: appI18n.t(`${texts}.description`, { lng }),
    ctaLabel: appI18n.t(isOpen ? `${texts}.cta` : LABELS[task.status as keyof typeof LABELS], { lng }),
  };
}

const findTask = (language: string, id: string) =>
  readPointsCenter(language)?.tasks.find(({ assignmentId }) => assignmentId === id);

export async function loadPointsCenter(language: string): Promise<PointsCenterView> {
  const { tasks, ...center } = await getPointsCenter();
  return { ...center, tasks: tasks.todayAssignedTasks.map((task) => toTaskView(task, language)) };
}

export async function checkIn(language: string) {
  const store = usePointsCenterStore.getState();
  const view = readPointsCenter(language);
  // No await lies between this check and setting the flag, so a second tap during the request ends
  // here.
  if (store.isSigningIn || !view || view.signIn.hasCheckedInToday) return undefined;
  store.setSigningIn(true);
  try {
    const { beanBalance, signIn, rewardBeans } = await checkInPointsCenter();
    // Only these two fields change, and on the entry as it is now, so a task updated during the
    // request keeps its new state.
    patchPointsCenter(language, (current) => ({ ...current, beanBalance, signIn }));
    store.markCheckedIn();
    return { rewardBeans };
  } finally {
    store.setSigningIn(false);
  }
}

export async function activateTask(language: string, assignmentId: string) {
  const task = findTask(language, assignmentId);
  // A task that is already active needs no request. The cached values answer in the same shape.
  if (task?.status === 'active') return { assignmentId, taskCode: task.taskCode, status: task.status };
  if (task?.status !== 'inactive') return undefined;
  const answer = await activatePointsCenterTask(assignmentId);
  // The label can stay, because inactive and active tasks share the same cta text.
  patchPointsCenter(language, (view) => withTask(view, answer.assignmentId, { status: answer.status }));
  return answer;
}

export async function claimTask(language: string, assignmentId: string) {
  if (findTask(language, assignmentId)?.status !== 'claimable') return undefined;
  const answer = await claimPointsCenterTask(assignmentId);
  // The label was translated when the view was loaded and doesn't follow the status, so both are
  // replaced together.
  const claimed = { status: answer.status, ctaLabel: appI18n.t(LABELS.completed, { lng: language }) };
  patchPointsCenter(language, (view) => ({
    ...withTask(view, answer.assignmentId, claimed),
    beanBalance: answer.beanBalance,
  }));
  return answer;
}
