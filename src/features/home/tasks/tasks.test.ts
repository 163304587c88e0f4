import { FORTUNE_TASK_LOCALES, fortuneTaskSubjectSchema } from '@orlavo/shared-types/fortune-task';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { apiGet, apiPost } from '@/services/api';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { completeFortuneTask } from './complete-task';
import { parseTodayResponse } from './fortune-tasks.service';
import { fetchLatestTasks, fortuneTasksQuery, getHeldPackage, refreshTasksIfDue } from './task-cache';

vi.mock('@/services/api', async () => ({
  ...(await import('@/services/api/api-path')),
  apiGet: vi.fn(),
  apiPost: vi.fn(),
  buildApiUrl: String,
}));
vi.mock('@/core/analytics', () => ({ trackAnalyticsEvent: vi.fn() }));
vi.mock('@/i18n', () => ({ appI18n: { t: String } }));
vi.mock('@/store/toast.store', () => ({ showErrorToast: vi.fn(), showInfoToast: vi.fn() }));

const SCOPE = { userId: 'lin', mode: 'zodiac', locale: 'en' } as const;
const translations = Object.fromEntries(
  FORTUNE_TASK_LOCALES.map((locale) => [locale, { subject: locale, supplement: 'now' }]),
);
const legacyTask = (dailyTaskId: string) => ({
  dailyTaskId,
  dimension: 'love',
  level: 'low',
  subject: 'en',
  supplement: 'now',
  fullText: 'en（now）',
  points: 3,
  completed: false,
  completedAt: null,
});
const LEGACY = {
  businessDate: '2099-01-01',
  nextResetAt: '2099-01-01T16:00:00Z',
  locale: 'en',
  mode: 'zodiac',
  totalPoints: 0,
  completedCount: 0,
  tasks: ['a', 'b', 'c'].map(legacyTask),
};
const TODAY = { ...LEGACY, tasks: LEGACY.tasks.map((task) => ({ ...task, translations })) };

const hold = (body: object) => {
  vi.mocked(apiGet).mockResolvedValue(body);
  return fetchLatestTasks(SCOPE);
};
const answer = (dailyTaskId: string, completedCount: number) => ({
  businessDate: TODAY.businessDate,
  mode: 'zodiac',
  dailyTaskId,
  points: 3,
  completedAt: '2099-01-01T08:00:00Z',
  completedCount,
  totalPoints: 3 * completedCount,
});

beforeEach(() => {
  queryClient.clear();
  vi.resetAllMocks();
});

describe("today's tasks", () => {
  it('measures a subject in code points, and keeps parentheses for the supplement', () => {
    const passes = (subject: string) => fortuneTaskSubjectSchema.safeParse(subject).success;
    expect(['🌙'.repeat(500), '🌙'.repeat(501), 'a（b', ' '].map(passes)).toEqual([
      true,
      false,
      false,
      false,
    ]);
  });

  it.each([
    ['two tasks', TODAY.tasks.slice(1)],
    [
      'a missing language',
      TODAY.tasks.map((task) => ({ ...task, translations: { ...translations, km: undefined } })),
    ],
    ['only some tasks translated', [...TODAY.tasks.slice(1), legacyTask('a')]],
  ])('refuses a package with %s', (_name, tasks) => {
    expect(() => parseTodayResponse({ ...TODAY, tasks }, 'en')).toThrow();
  });

  it.each([
    ['a current package', TODAY, 'th（now）'],
    ['no legacy package', LEGACY, undefined],
    ['no expired package', { ...TODAY, nextResetAt: '2020-01-01T16:00:00Z' }, undefined],
  ])('starts another language from %s', async (_name, body, text) => {
    await hold(body);
    expect(fortuneTasksQuery({ ...SCOPE, locale: 'th' }).initialData()?.tasks[0]?.fullText).toBe(text);
  });

  it('asks again only after the reset, and then once for all who notice', async () => {
    await hold(TODAY);
    refreshTasksIfDue(SCOPE);
    expect(apiGet).toHaveBeenCalledTimes(1);
    await hold({ ...TODAY, nextResetAt: '2020-01-01T16:00:00Z' });
    for (let screen = 0; screen < 3; screen++) refreshTasksIfDue(SCOPE);
    expect(apiGet).toHaveBeenCalledTimes(3);
  });
});

describe('completing a task', () => {
  beforeEach(async () => void (await hold(TODAY)));

  it('ticks at once, ignores a second screen, and keeps the counts against an overtaken answer', async () => {
    let arrive = (_answer: unknown) => {};
    const slow = new Promise((resolve) => {
      arrive = resolve;
    });
    vi.mocked(apiPost).mockReturnValueOnce(slow).mockResolvedValueOnce(answer('b', 2));
    const first = completeFortuneTask(SCOPE, 'a');
    expect(getHeldPackage(SCOPE)).toMatchObject({ completedCount: 1, totalPoints: 3 });
    expect(await completeFortuneTask(SCOPE, 'a')).toEqual({ status: 'ignored' });
    await completeFortuneTask(SCOPE, 'b');
    arrive(answer('a', 1));
    expect((await first).status).toBe('completed');
    expect(getHeldPackage(SCOPE)).toMatchObject({ completedCount: 2, totalPoints: 6 });
  });

  it.each([{ status: 500 }, { status: 410, code: 'GONE' }])('undoes the tick after %o', async (failure) => {
    vi.mocked(apiPost).mockRejectedValue(failure);
    expect(await completeFortuneTask(SCOPE, 'a')).toEqual({ status: 'failed' });
    expect(getHeldPackage(SCOPE)).toEqual(TODAY);
    expect(showErrorToast).toHaveBeenCalledOnce();
  });

  it("fetches the new day's tasks when the old one's have expired", async () => {
    vi.mocked(apiPost).mockRejectedValue({ status: 410, code: 'FORTUNE_TASK_EXPIRED' });
    vi.mocked(apiGet).mockResolvedValue({ ...TODAY, businessDate: '2099-01-02' });
    expect(await completeFortuneTask(SCOPE, 'a')).toEqual({ status: 'expired' });
    expect(getHeldPackage(SCOPE)).toMatchObject({ businessDate: '2099-01-02', completedCount: 0 });
    expect(showInfoToast).toHaveBeenCalledOnce();
  });
});
