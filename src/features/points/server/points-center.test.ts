/*
 * Tests visit reports, check-in and claim against the real query cache and store, with only the
 * service and the translations mocked. Most cases put a view straight into the cache, act, and
 * then look at the calls made or at the entry that is left.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import * as service from './points-center.service';
import { resetPointsCenterStore, usePointsCenterStore } from './points-center.store';
import { checkIn, claimTask } from './points-center-actions';
import { pointsCenterKey, readPointsCenter } from './points-center-view';
import { reportVisit } from './task-auto-report';

vi.mock('@/i18n', () => ({ appI18n: { t: String } }));
// Replaces the whole service module, so only the functions that these tests reach need to be here.
vi.mock('./points-center.service', () => ({
  checkInPointsCenter: vi.fn(),
  claimPointsCenterTask: vi.fn(),
  completePointsCenterTask: vi.fn(),
}));

const complete = vi.mocked(service.completePointsCenterTask);
const VISIT = { sourceId: 'star', sourceType: 'article', targetDomain: 'article_detail' } as const;

/**
 * Caches an English view with one task per status, named t0, t1 and so on, all for article_detail.
 * It also marks the tasks as loaded, without which reportVisit returns at once.
 */
function load(...statuses: string[]) {
  const tasks = statuses.map((status, index) => ({
    assignmentId: `t${index}`,
    status,
    targetDomain: 'article_detail',
  }));
  const view = { beanBalance: 1, signIn: { hasCheckedInToday: false }, tasks };
  queryClient.setQueryData(pointsCenterKey('en'), view);
  usePointsCenterStore.getState().markTasksLoaded();
  return view;
}

const counted = (status: string) => ({ assignmentId: 't0', status }) as never;

/**
 * Gives a promise together with the function that resolves it, so a test decides in which order
 * answers arrive.
 */
function later() {
  let answer = (_: unknown) => {};
  const promise = new Promise((resolve) => {
    answer = resolve;
  });
  return { promise: promise as Promise<never>, answer };
}

// The cache and the store are shared by the whole module, so what one test leaves there would
// reach the next.
beforeEach(() => {
  vi.resetAllMocks();
  queryClient.clear();
  resetPointsCenterStore();
});

it('reports nothing before the center is loaded, for a task that wasn’t started, or in another language', async () => {
  await reportVisit('en', VISIT);
  load('inactive');
  await reportVisit('en', VISIT);
  load('active');
  // The view was cached under en, so there is no entry for ms and no task to find.
  await reportVisit('ms', VISIT);
  await reportVisit('en', { ...VISIT, targetDomain: 'party_room' });
  expect(complete).not.toHaveBeenCalled();
});

it('reports a source once at a time, again after a failure, and no more when the task is done', async () => {
  load('active');
  complete.mockResolvedValueOnce(counted('active'));
  // Both start before the first has an answer. The second finds the key in flight and sends
  // nothing.
  await Promise.all([reportVisit('en', VISIT), reportVisit('en', VISIT)]);
  complete.mockRejectedValueOnce(new Error('Down'));
  await expect(reportVisit('en', VISIT)).rejects.toThrow('Down');
  complete.mockResolvedValueOnce(counted('claimable'));
  await reportVisit('en', VISIT);
  await reportVisit('en', VISIT);
  // One call for the pair, one that failed and one that succeeded make three. The last report
  // finds the task claimable, no longer active, and sends none.
  expect(complete).toHaveBeenCalledTimes(3);
  expect(queryClient.getQueryState(pointsCenterKey('en'))?.isInvalidated).toBe(true);
});

it('lets a check-in undo no visit, and an older fetch undo no check-in', async () => {
  const before = load('active', 'active');
  const [checkedIn, fetched] = [later(), later()];
  vi.mocked(service.checkInPointsCenter).mockReturnValue(checkedIn.promise);
  complete.mockResolvedValue(counted('claimable'));

  const checking = checkIn('en');
  expect(await checkIn('en')).toBeUndefined();
  await reportVisit('en', VISIT);
  // The visit has invalidated the entry, so this does fetch although data is there.
  const fetching = queryClient.prefetchQuery({
    queryKey: pointsCenterKey('en'),
    queryFn: () => fetched.promise,
  });
  checkedIn.answer({ rewardBeans: 5, beanBalance: 6, signIn: { hasCheckedInToday: true } });
  expect(await checking).toEqual({ rewardBeans: 5 });
  // The old view, without check-in or visit, arrives after the check-in has cancelled this fetch.
  fetched.answer(before);
  await fetching;

  // Both tasks match the visit, but only the first active one is counted.
  expect(complete.mock.calls.map(([id]) => id)).toEqual(['t0']);
  expect(readPointsCenter('en')).toMatchObject({
    beanBalance: 6,
    signIn: { hasCheckedInToday: true },
    tasks: [{ status: 'claimable' }, { status: 'active' }],
  });
});

it('brings no entry back that has gone during a claim', async () => {
  load('claimable');
  vi.mocked(service.claimPointsCenterTask).mockResolvedValue(counted('completed'));
  const claiming = claimTask('en', 't0');
  // The claim is already waiting for its answer here, so its patch finds no entry.
  queryClient.clear();
  await claiming;
  expect(readPointsCenter('en')).toBeUndefined();
});
