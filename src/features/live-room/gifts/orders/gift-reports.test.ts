/*
 * Runs the gift reports against a scripted server and fake timers, so that a whole day of retries
 * passes at once. openReports hands out the device, the server's answers and the times of the
 * requests. A test notes the start of an order, often its result too, lets seconds pass, and
 * compares when the server was asked with what the stored task says. The device is wiped before
 * each test, because tasks live in the key-value store and would carry over.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { keyValueStore } from '@/platform/key-value-store';
import { ApiError } from '@/services/api';
import { wipeDevice } from '@/store/testing/device';
import { createGiftReports } from './create-gift-reports';
import { createReportTasks, reportTaskKey } from './report-tasks';

const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;
const scope = { accountId: 'lin', apiBaseUrl: 'https://orlavo.example/api' };
const names = { roomId: 'room', sessionId: 'session', giftOrderId: 'order' };
const KEY = reportTaskKey(scope, 'order');

const answer =
  (status: string, fields = {}) =>
  async () =>
    ({ ...names, serverTime: '2026-01-01T00:00:00Z', status, ...fields }) as never;
/**
 * The fields land on the error itself, so a test can give it a code, or data with a waiting time.
 */
const refuse =
  (status: number, fields: object = {}) =>
  async () => {
    throw Object.assign(new ApiError('No', { status }), fields);
  };

beforeEach(() => {
  vi.useFakeTimers();
  wipeDevice();
});
afterEach(() => void vi.useRealTimers());

function openReports() {
  const device = { user: scope as typeof scope | null, token: 'first', isActive: true };
  const codes: string[] = [];
  const tasks = createReportTasks(keyValueStore, (_, code) => codes.push(code));
  /** When the server was asked, in seconds after the start. */
  const asked: number[] = [];
  const startedAt = Date.now();
  const note = () => asked.push(Math.round((Date.now() - startedAt) / SECOND));
  // Both answers are read afresh at each request, so a test can swap one halfway through.
  const server = { query: answer('processing'), report: answer('pending', { receipt: 'confirmed' }) };
  const reports = createGiftReports({
    clock: systemClock,
    tasks,
    diagnose: (_, code) => codes.push(code),
    getScope: () => device.user,
    getToken: () => device.token,
    isAppActive: () => device.isActive,
    inTurn: (work) => work(),
    report: () => {
      note();
      return server.report();
    },
    query: () => {
      note();
      return server.query();
    },
    onSettled: () => {},
  });
  const start = () => reports.noteStart({ ...names, idempotencyKey: 'key' });
  const end = (result: 'success' | 'failure') => reports.noteResult(scope, 'order', { result });
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * SECOND);
  return { ...reports, device, server, codes, asked, start, end, pass, task: () => tasks.read(KEY) };
}

test('asks what became of a gift of which nothing was heard, ever more seldom, and gives up after a day', async () => {
  const { start, pass, asked, task, codes } = openReports();
  expect(start()).toBe(true);
  // The same order can't be started twice. The sender shows nothing when it gets false here.
  expect(start()).toBe(false);
  await pass(106);
  // The first look-up comes after 30 seconds; the gaps that follow are 1, 2, 4, 8, 30 and 30
  // seconds.
  expect(asked).toEqual([30, 31, 33, 37, 45, 75, 105]);
  await pass(DAY / SECOND);
  expect([task()?.phase, codes]).toEqual(['review_required', ['RESULT_UNRESOLVED']]);
  // Once it has given up, another full day must not add a single request.
  const { length } = asked;
  await pass(DAY / SECOND);
  expect(asked).toHaveLength(length);
});

test('a refused token stops everything until there is another, and the user is theirs', async () => {
  const { start, end, pass, asked, task, device, server, wake } = openReports();
  start();
  server.report = refuse(401);
  end('success');
  await pass(1);
  device.isActive = false;
  device.isActive = true;
  // Neither the return to the app nor the next 100 seconds bring a request, as the token is still
  // the refused one.
  wake();
  await pass(100);
  expect(asked).toEqual([0]);

  server.report = answer('succeeded', { receipt: 'confirmed' });
  device.token = 'second';
  // The token is new but belongs to another account, so the report has to wait until its own user
  // is back.
  device.user = { ...scope, accountId: 'chen' };
  wake();
  await pass(1);
  expect(asked).toHaveLength(1);
  device.user = scope;
  wake();
  await pass(1);
  expect([asked.length, task()]).toEqual([2, null]);
  // The task is gone, yet the order still counts as known and can't start again.
  expect(start()).toBe(false);
});

test.each<[string, Partial<ReturnType<typeof openReports>['server']>, string | null]>([
  ['is settled by a look-up', { report: answer('pending'), query: answer('succeeded') }, null],
  ['the server says otherwise', { report: answer('pending'), query: answer('failed') }, 'RESULT_CONFLICT'],
  ['is being refunded', { report: answer('pending'), query: answer('refunding') }, 'ORDER_REFUNDING'],
  [
    'is of another room',
    { report: answer('pending'), query: answer('ready', { roomId: 'x' }) },
    'ORDER_IDENTITY_CONFLICT',
  ],
  ['is refused for a reason', { report: refuse(403, { code: 'X' }) }, 'X'],
  ['is refused without one', { report: refuse(403) }, 'REPORT_REJECTED'],
])('a shown gift whose order %s', async (_, answers, diagnostic) => {
  const { start, end, pass, task, server } = openReports();
  start();
  // Where the report is answered without a receipt, the look-up decides.
  Object.assign(server, answers);
  end('success');
  await pass(1);
  // Null stands both for a task without a diagnostic and for a task that has been removed.
  expect(task()?.diagnostic ?? null).toBe(diagnostic);
});

test('waits for as long as the server asks, and keeps a result that the device cannot store', async () => {
  const { start, end, pass, asked, server, task } = openReports();
  start();
  server.report = refuse(429, { data: { retryAfterSeconds: 45 } });
  // Every write fails from here on, so the result has to be kept outside the store for the time
  // being.
  const full = vi.spyOn(keyValueStore, 'set').mockImplementation(() => {
    throw new Error('Full');
  });
  end('success');
  await pass(44);
  expect([asked, task()?.phase]).toEqual([[0], 'sdk_succeeded']);
  full.mockRestore();
  await pass(2);
  expect(asked).toEqual([0, 45]);
  // A failure after a noted success contradicts it, and is flagged as a conflict.
  end('failure');
  expect(task()?.diagnostic).toBe('RESULT_CONFLICT');
});
