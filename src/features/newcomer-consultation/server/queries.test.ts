/*
 * Checks how the newcomer commands and query options act on one query cache, with the service
 * replaced by mocks. Each test signs in as lin on a new client, so no cached answer passes from
 * one test to the next. The commands get the same client that the tests observe, which makes their
 * effect on the queries visible.
 */
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { signInAs } from '@/store/testing/device';
import { createNewcomerCommands } from './create-newcomer-commands';
import { newcomerConsultationQueryKeys as keys } from './keys';
import * as service from './newcomer-consultation.service';
import { attemptQuery, benefitQuery } from './use-newcomer-consultation';

vi.mock('./newcomer-consultation.service');
const server = vi.mocked(service);

/**
 * The cast lets a test give just the status, the one field these tests vary.
 */
const withAttempt = (status: string) => ({ attempt: { status }, benefit: {}, serverNow: '' }) as never;
let client: QueryClient;
const commands = () => createNewcomerCommands(client, 'lin', () => {});

beforeEach(() => {
  vi.useFakeTimers();
  // Also drops the answers set by earlier tests, so the defaults below must come after it.
  vi.resetAllMocks();
  signInAs('lin');
  client = new QueryClient();
  server.getNewcomerConsultationMe.mockResolvedValue({} as never);
  server.getCurrentNewcomerConsultationAttempt.mockResolvedValue(withAttempt('awaiting_replacement'));
});
afterEach(() => void vi.useRealTimers());

it('shares a running command, and no other', async () => {
  server.cancelNewcomerConsultationAttempt.mockResolvedValue(withAttempt('cancelled'));
  const { cancelAttempt } = commands();
  // The two equal calls share one request and the call with an option makes its own, hence 2. The
  // call after them is a third, since a finished command is no longer shared.
  await Promise.all([
    cancelAttempt('a'),
    cancelAttempt('a'),
    cancelAttempt('a', { recommendReplacement: true }),
  ]);
  expect(server.cancelNewcomerConsultationAttempt).toHaveBeenCalledTimes(2);
  await cancelAttempt('a');
  expect(server.cancelNewcomerConsultationAttempt).toHaveBeenCalledTimes(3);
});

it('fetches both queries again after a refusal', async () => {
  new QueryObserver(client, benefitQuery('lin')).subscribe(() => {});
  new QueryObserver(client, attemptQuery('lin')).subscribe(() => {});
  // Lets both first fetches finish, so the count of 2 below is one on subscribing and one after
  // the refusal.
  await vi.advanceTimersByTimeAsync(0);
  server.startNewcomerConsultationAttempt.mockRejectedValue(new Error('Refused'));
  await expect(commands().start({ masterId: 'm', commandId: 'c' })).rejects.toThrow('Refused');
  expect(server.getNewcomerConsultationMe).toHaveBeenCalledTimes(2);
  expect(server.getCurrentNewcomerConsultationAttempt).toHaveBeenCalledTimes(2);
});

it('keeps no answer that arrives after another user has signed in', async () => {
  server.startNewcomerConsultationAttempt.mockResolvedValue(withAttempt('inviting'));
  const started = commands().start({ masterId: 'm', commandId: 'c' });
  // The request has been made but not awaited, so the user changes before its answer is handled.
  signInAs('chen');
  await started;
  expect(client.getQueryData(keys.attempt('lin'))).toBeUndefined();
});

it.each([
  ['inviting', 3000],
  ['awaiting_replacement', false],
])('polls an attempt that is %s: %s', (status, interval) => {
  const { refetchInterval } = attemptQuery('lin');
  const query = { state: { data: withAttempt(status) } } as never;
  expect(typeof refetchInterval === 'function' && refetchInterval(query)).toBe(interval);
});
