/*
 * Keeps each person's beans, check-in streak and tasks of the day. Every operation goes through
 * `accountOf`, which first brings the account up to today, so nothing has to run at midnight. A
 * task moves from inactive to active, claimable and completed, and its beans are paid at the last
 * step only.
 */
import type {
  PointsCenterCompleteTaskRequest,
  PointsCenterResponse,
  PointsCenterTask,
} from '@orlavo/shared-types/points-center';
import type { Person } from '../people/person';
import { LIN } from '../people/seed';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

/**
 * By place in the streak: after seven days the row starts over, so the eighth check-in gives 5
 * again.
 */
const REWARDS = [5, 5, 10, 10, 15, 15, 30];

const TASKS = [
  { taskCode: 'article_open', rewardBeans: 10, routeKey: 'home', targetDomain: 'article_detail' },
  { taskCode: 'master_profile_visit', rewardBeans: 5, routeKey: 'party', targetDomain: 'master_detail' },
  { taskCode: 'live_room_visit', rewardBeans: 15, routeKey: 'party', targetDomain: 'party_room' },
] as const;

export const SOURCE_OF = { article_detail: 'article', master_detail: 'master', party_room: 'room' } as const;

interface Assignment extends PointsCenterTask {
  /** What was visited for it. */
  source?: string;
}

/**
 * `checkedInOn` and `tasksOf` are day numbers of the store's clock, and are absent until the first
 * check-in and the first look.
 */
interface Account {
  beans: number;
  streak: number;
  checkedInOn?: number;
  tasksOf?: number;
  tasks: Assignment[];
}

const accounts = shelf(
  (store) =>
    new Map<string, Account>([
      [LIN.id, { beans: 120, streak: 2, checkedInOn: store.clock.day() - 1, tasks: [] }],
    ]),
);

/** As it stands today: a missed day ends the streak, and each day has tasks of its own. */
function accountOf(store: Store, { id }: Person): Account {
  const today = store.clock.day();
  const account = store.get(accounts).get(id) ?? { beans: 0, streak: 0, tasks: [] };
  store.get(accounts).set(id, account);
  // On day 10 a check-in on day 9 or 10 keeps the streak, and one on day 8 ends it.
  if ((account.checkedInOn ?? 0) < today - 1) account.streak = 0;
  // New objects replace yesterday's, so a reward not claimed by then is gone and its id is no
  // longer found.
  if (account.tasksOf !== today) {
    account.tasksOf = today;
    account.tasks = TASKS.map((task) => ({
      ...task,
      assignmentId: `${id}-${today}-${task.taskCode}`,
      status: 'inactive',
      completionMode: 'first_success_open',
      completionConfig: {},
      progressCurrent: 0,
      progressTarget: 1,
    }));
  }
  return account;
}

export function pointsCenterOf(store: Store, person: Person): PointsCenterResponse {
  const { beans, streak, checkedInOn, tasks } = accountOf(store, person);
  const hasCheckedInToday = checkedInOn === store.clock.day();
  // Lin's streak of 2 makes day 3 the current one, worth 10 beans. After a seventh check-in `next`
  // is 0, so `taken` becomes 7 for the rest of that day to show a full row, not an empty one.
  const next = streak % REWARDS.length;
  const taken = hasCheckedInToday ? next || REWARDS.length : next;
  return {
    beanBalance: beans,
    signIn: {
      hasCheckedInToday,
      streakCount: streak,
      currentDayIndex: taken,
      nextDayIndex: next + 1,
      nextRewardBeans: REWARDS[next] ?? 0,
      rewardCalendar: REWARDS.map((rewardBeans, index) => ({
        day: index + 1,
        rewardBeans,
        status: index < taken ? 'completed' : index === taken ? 'current' : 'pending',
      })),
    },
    tasks: { todayAssignedTasks: tasks },
  };
}

/** Gives the beans of this check-in. */
export function checkIn(store: Store, person: Person): number {
  // The reward is read before the streak grows, and after a missed day has reset it. Lin goes from
  // 120 to 130 beans.
  const { hasCheckedInToday, nextRewardBeans } = pointsCenterOf(store, person).signIn;
  if (hasCheckedInToday) throw new Refusal(409, 'POINTS_ALREADY_CHECKED_IN', 'Today is checked in already.');
  const account = accountOf(store, person);
  account.beans += nextRewardBeans;
  account.streak += 1;
  account.checkedInOn = store.clock.day();
  return nextRewardBeans;
}

/**
 * Returns the stored task itself, so what callers assign to it lasts. An unknown id gives 404, a
 * status that isn't listed 409.
 */
function taskIn(store: Store, person: Person, id: string, ...statuses: Assignment['status'][]) {
  const task = accountOf(store, person).tasks.find(({ assignmentId }) => assignmentId === id);
  if (!task) throw new Refusal(404, 'POINTS_TASK_NOT_FOUND', 'There is no such task today.');
  if (!statuses.includes(task.status))
    throw new Refusal(409, 'POINTS_TASK_WRONG_STATUS', `The task is ${task.status}.`);
  return task;
}

/**
 * Activating twice does no harm, but a task that is claimable or completed can't go back.
 */
export const activateTask = (store: Store, person: Person, id: string) =>
  Object.assign(taskIn(store, person, id, 'inactive', 'active'), { status: 'active' as const });

/** One visit is enough. The app may report it again. */
export function countVisit(store: Store, person: Person, id: string, visit: PointsCenterCompleteTaskRequest) {
  const task = taskIn(store, person, id, 'active', 'claimable', 'completed');
  if (visit.sourceType !== SOURCE_OF[task.targetDomain]) {
    throw new Refusal(400, 'POINTS_TASK_WRONG_SOURCE', 'This visit is not what the task asks for.');
  }
  // Only the first visit is recorded. Later reports leave its source and status as they are.
  if (task.status === 'active')
    Object.assign(task, { source: visit.sourceId, progressCurrent: 1, status: 'claimable' });
  return task as Assignment & { status: 'active' | 'claimable' | 'completed' };
}

export function claimTask(store: Store, person: Person, id: string) {
  // Completed tasks don't pass, so a second claim is refused and the beans are paid once.
  const task = Object.assign(taskIn(store, person, id, 'claimable'), { status: 'completed' as const });
  const account = accountOf(store, person);
  account.beans += task.rewardBeans;
  return { ...task, beanBalance: account.beans };
}
