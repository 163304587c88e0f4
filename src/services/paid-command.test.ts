import { beforeEach, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { keyValueStore } from '@/platform/key-value-store';
import { removeSessionRecords } from '@/store/session-records';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { paidCommand } from './paid-command';

const schema = z.strictObject({ idempotencyKey: z.uuid(), gift: z.string(), price: z.number() });
const ROSE = { gift: 'rose', price: 10 };

const send = vi.fn<(request: z.infer<typeof schema>) => Promise<string>>();
const sent = () => send.mock.calls.map(([request]) => request);

// Each is the app after a restart.
const open = () =>
  paidCommand({
    journal: 'gift',
    schema,
    subject: ({ gift }) => gift,
    send,
    isSettled: (status) => status !== 'pending',
  });

beforeEach(() => {
  vi.restoreAllMocks();
  send.mockReset().mockResolvedValue('paid');
  wipeDevice();
  signInAs('lin');
});

it.each([
  ['paid', 'answered', false],
  ['pending', 'answered', true],
  [{ status: 402 }, 'refused', false],
  [{ status: 401 }, 'unknown', true],
  [{ status: 429 }, 'unknown', true],
  [{ status: 503 }, 'unknown', true],
  [new Error('no answer'), 'unknown', true],
])('takes %o as %s, and repeats the request: %s', async (result, outcome, isRepeated) => {
  if (typeof result === 'string') send.mockResolvedValueOnce(result);
  else send.mockRejectedValueOnce(result);
  expect(await open().run(ROSE)).toMatchObject({ outcome });
  await open().run({ ...ROSE, price: 12 });
  const [first, second] = sent();
  expect(second?.idempotencyKey === first?.idempotencyKey).toBe(isRepeated);
  expect(second?.price).toBe(isRepeated ? 10 : 12);
  expect(keyValueStore.keys()).toEqual([]);
});

it('has the key on the device before the request, and sends a double press once', async () => {
  send.mockImplementation(async (request) => {
    expect(open().unsettled()).toContainEqual(request);
    return 'paid';
  });
  const command = open();
  const results = await Promise.all([ROSE, ROSE, { ...ROSE, gift: 'star' }].map(command.run));
  expect(results.map(({ outcome }) => outcome)).toEqual(['answered', 'answered', 'answered']);
  expect(sent().map(({ gift }) => gift)).toEqual(['rose', 'star']);
});

it('keeps a key for its user when somebody else signs in under the request', async () => {
  send.mockImplementationOnce(async () => {
    removeSessionRecords();
    signInAs('chen');
    return 'paid';
  });
  const command = open();
  expect(await command.run(ROSE)).toMatchObject({ outcome: 'unknown' });
  await command.run(ROSE);
  signInAs('lin');
  await command.run(ROSE);
  const [lins, chens, linsAgain] = sent();
  expect(chens).not.toEqual(lins);
  expect(linsAgain).toEqual(lins);
});

it("sends nothing when the key can't be stored", async () => {
  vi.spyOn(keyValueStore, 'set').mockImplementation(() => {
    throw new Error('full');
  });
  await expect(open().run(ROSE)).rejects.toThrow('full');
  expect(send).not.toHaveBeenCalled();
});
