/*
 * Tests the retries, the order and the owner check of the consultation sync against a scripted
 * server. Posts and pauses write to one log, so an expected array shows both in the order they
 * happened.
 */
import { expect, test, vi } from 'vitest';
import { uuid } from '@/features/chat-client/public/testing';
import { createConsultationSync } from './create-consultation-sync';

// The schema lets everything through, so the plain string 'state' can stand as an answer.
vi.mock('@orlavo/shared-types/billing', async (original) => ({
  ...(await original<object>()),
  consultationStateResponseSchema: { parse: (answer: unknown) => answer },
}));

/** The server answers with these statuses in turn; 0 is no answer. */
function setUp(statuses: number[], onWait = () => {}) {
  const log: unknown[] = [];
  const device = { userId: 'lin' as string | undefined };
  const sync = createConsultationSync({
    // Logs the pause without waiting; onWait lets a test change the device between two attempts.
    getUserId: () => device.userId,
    clock: { wait: async (ms) => void [log.push(ms), onWait()] },
    async post(_id, body) {
      log.push(body.masterMessageId ?? 'post');
      const status = statuses.shift();
      if (status !== 200) throw status ? { status } : new Error('offline');
      return 'state';
    },
  });
  return { sync, log, device };
}

// The second row shows the limit: after the third failure the last error, 500, is thrown without
// another pause.
test.each([
  [[503, 0, 200], 'state', ['post', 250, 'post', 500, 'post']],
  [[429, 503, 500], { status: 500 }, ['post', 250, 'post', 500, 'post']],
  [[404], { status: 404 }, ['post']],
])('answered with %j', async (statuses, outcome, steps) => {
  const { sync, log } = setUp(statuses);
  expect(await sync(uuid(1)).catch((error) => error)).toEqual(outcome);
  expect(log).toEqual(steps);
});

test('a later sync of a session waits for the earlier one, also when that fails', async () => {
  const { sync, log } = setUp([503, 400, 200]);
  // The first sync uses up 503 and 400; only then is 'reply' posted and given the 200.
  await Promise.allSettled([sync(uuid(1)), sync(uuid(1), { masterMessageId: 'reply' })]);
  expect(log).toEqual(['post', 250, 'post', 'reply']);
});

test('sends nothing more after a sign-out', async () => {
  const { sync, log, device } = setUp([503, 200], () => {
    device.userId = undefined;
  });
  // The user is gone after the pause, so the second post, which would have got 200, is not made.
  await expect(sync(uuid(1))).rejects.toThrow('Master chat consultation sync owner changed');
  expect(log).toEqual(['post', 250]);
});
