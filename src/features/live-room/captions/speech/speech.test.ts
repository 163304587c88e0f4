/*
 * Runs createSpeech under fake timers against a hand-made transcriber and server. openSpeech
 * builds both, starts the speech with the host unmuted and lets its first promises settle. The
 * tests then change what the fakes answer, move the clock and read the recorded calls. The fakes
 * keep their tasks in one map, so speaking and listening in a test follow whichever tasks are
 * running at that moment.
 */
import type { LiveInteractionCollectorRequest } from '@orlavo/shared-types/live-streaming';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import type { LiveCaptionEvent, LiveCaptionTask } from '@/platform/live-bridge';
import { createSpeech } from './create-speech';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const HOST = 'host';
const GUEST = 'guest';
/**
 * The async variant lets promise callbacks run between timers. One millisecond is therefore enough
 * to settle a chain of answers that waits for no longer timer.
 */
const pass = (ms = 1) => vi.advanceTimersByTimeAsync(ms);

async function openSpeech({ journalFails = false } = {}) {
  // Does nothing until the speech subscribes. The fakes call it through the variable, so they
  // reach whichever listener was set last.
  let tell: (event: LiveCaptionEvent) => void = () => {};
  const running = new Map<string, LiveCaptionTask>();
  // Answers in a microtask, so the event comes after the start or stop call has returned and not
  // in the middle of it.
  const answer = (type: 'started' | 'stopped', robotId: string) =>
    void Promise.resolve().then(() => tell({ type, roomId: 'live', robotId }));
  const transcriber = {
    startLiveCaptionTranscriber: vi.fn((task: LiveCaptionTask) => {
      running.set(task.robotId, task);
      answer('started', task.robotId);
    }),
    stopLiveCaptionTranscriber: vi.fn((robotId: string) => {
      running.delete(robotId);
      answer('stopped', robotId);
    }),
    updateLiveCaptionTaskDemand: vi.fn(),
    recoverLiveCaptionTask: vi.fn(),
    readLiveCaptionTaskJournal: vi.fn(async () => []),
    getLiveCaptionMonotonicTime: async () => performance.now(),
    subscribeLiveCaptionTranscriber(listener: typeof tell) {
      tell = listener;
      return { remove() {} };
    },
  };
  // Fails the first reading alone. The next one gets the empty journal again.
  if (journalFails) transcriber.readLiveCaptionTaskJournal.mockRejectedValueOnce(new Error('Not now'));

  // Spread anew into each state answer, so a test that changes the epoch here changes what the
  // next poll sees.
  const policy = { policyEpoch: 1, enabled: true };
  const server = {
    getState: vi.fn(async (roomId: string, sessionId: string) => ({
      roomId,
      sessionId,
      ...policy,
      revision: 1,
      phase: 'collecting' as const,
    })),
    claim: vi.fn(async (_roomId: string, request: LiveInteractionCollectorRequest) => {
      // A request without a lease gets one named after its epoch, such as lease-2 for epoch 2. A
      // renewal keeps the lease it names.
      const { expectedPolicyEpoch: policyEpoch, leaseId = `lease-${policyEpoch}`, ...rest } = request;
      return { ...rest, leaseId, policyEpoch, collectorEpoch: 1, serverNow: 0, expiresAt: 60_000 };
    }),
    release: vi.fn(async () => {}),
    upload: vi.fn(async (_roomId: string, _request: { requestSequence: number; items: unknown[] }) => ({
      results: [],
    })),
  };
  let ids = 0;
  const speech = createSpeech(
    { accountId: 'me', roomId: 'r', sessionId: 's', liveID: 'live', hostID: HOST, language: 'zh-CN' },
    { clock: systemClock, newId: () => `id-${++ids}`, server, transcriber },
  );
  speech.noticeHost(true);
  const end = speech.start();
  await pass();

  let sentences = 0;
  // Speaks through the running task that listens to this person. It throws when there is none, so
  // a missing task can't pass for a sentence that was rightly left out.
  function say(speakerUserId: string, more: { timestamp?: number } = {}) {
    const task = [...running.values()].find(({ userIds }) => userIds.includes(speakerUserId));
    if (!task) throw new Error('Nobody listens');
    const { robotId } = task;
    const segmentId = `s${++sentences}`;
    const words = {
      sourceText: '你好',
      translationTexts: {},
      timestamp: Date.now(),
      isCompleted: true,
      ...more,
    };
    tell({ type: 'message', roomId: 'live', robotId, speakerUserId, segmentId, ...words });
  }
  // One flat row for each running task, people first: a guest translated into English gives
  // ['guest', 'en'], a host without translations ['host'].
  const heard = () =>
    [...running.values()].map(({ userIds, translationLanguages }) => [...userIds, ...translationLanguages]);
  const uploads = () =>
    server.upload.mock.calls.map(([, { requestSequence, items }]) => [requestSequence, items.length]);
  return {
    speech,
    server,
    transcriber,
    policy,
    end,
    say,
    heard,
    uploads,
    tell: (event: LiveCaptionEvent) => tell(event),
  };
}

const captionsFor = (userID: string, ...targetLanguages: ('en' | 'th')[]) => ({
  userID,
  sourceLanguage: 'zh' as const,
  targetLanguages,
});

test('a speaker gets another task only when the last has ended, and not at once after a failure', async () => {
  const { speech, transcriber, heard, tell, server } = await openSpeech();
  // Without a policy answer the host's collecting stays out of the way, and the starts counted
  // below are the guest's.
  server.getState.mockRejectedValue(new Error('Offline'));
  speech.noticeHost(false);
  speech.wantCaptions([captionsFor(GUEST, 'en')]);
  await pass();
  // Swallows one stop: the old task stays in the map and no stopped event follows, so the speech
  // has to wait until the test sends it.
  transcriber.stopLiveCaptionTranscriber.mockImplementationOnce(() => {});
  speech.wantCaptions([captionsFor(GUEST, 'en', 'th')]);
  // This is the mock's own growing array, so later expectations see new starts without fetching it
  // again.
  const starts = transcriber.startLiveCaptionTranscriber.mock.calls;
  const first = starts.at(-1)?.[0].robotId ?? '';
  const startedSoFar = starts.length;
  await pass();
  expect(starts).toHaveLength(startedSoFar);

  tell({ type: 'stopped', roomId: 'live', robotId: first });
  await pass();
  expect(starts.at(-1)?.[0]).toMatchObject({ userIds: [GUEST], translationLanguages: ['en', 'th'] });
  const second = starts.at(-1)?.[0].robotId ?? '';
  expect(second).not.toBe(first);

  tell({ type: 'error', roomId: 'live', robotId: second });
  // One second after the error there is still no new start. Six seconds after it there is exactly
  // one.
  await pass(1000);
  expect(starts).toHaveLength(startedSoFar + 1);
  await pass(5000);
  expect(starts).toHaveLength(startedSoFar + 2);
  // The first task was never taken out of the map, as its stop was swallowed. The newest stands
  // last, since a Map keeps the order of insertion.
  expect(heard().at(-1)).toEqual([GUEST, 'en', 'th']);
});

test('a journal that can’t be read is read again, and no lease is asked for before', async () => {
  const { server, heard } = await openSpeech({ journalFails: true });
  // Not even the policy is asked for while the journal is unread. Within the next five seconds the
  // reading is repeated and a single claim follows.
  expect(server.getState).not.toHaveBeenCalled();
  await pass(5000);
  expect(server.claim).toHaveBeenCalledOnce();
  expect(heard()).toEqual([[HOST]]);
});

test('what the host says goes to the server in batches, except what is muted, stale or from elsewhere', async () => {
  const { speech, say, uploads, server } = await openSpeech();
  speech.wantCaptions([captionsFor(GUEST, 'en')]);
  await pass();
  for (let count = 0; count < 12; count++) say(HOST);
  // Six seconds ahead of the clock, so it is left out. Had it been taken, the second batch would
  // hold three instead of two.
  say(HOST, { timestamp: Date.now() + 6000 });
  // The guest has a running task by now, so this sentence does reach the speech, and still isn't
  // uploaded.
  say(GUEST);
  await pass(1000);
  expect(uploads()).toEqual([
    [1, 10],
    [2, 2],
  ]);

  // An ordinary failure is tried three times under the same sequence number. The batch is then
  // given up, as the next one below carries number 4.
  server.upload.mockRejectedValue(new Error('Timed out'));
  say(HOST);
  await pass(1000);
  expect(uploads().slice(2)).toEqual([
    [3, 1],
    [3, 1],
    [3, 1],
  ]);

  // An expired lease ends the uploading at once: the first ten of the twelve go out a single time,
  // and the other two not at all.
  server.upload.mockRejectedValue(Object.assign(new Error(), { code: 'INTERACTION_LEASE_EXPIRED' }));
  for (let count = 0; count < 12; count++) say(HOST);
  await pass(1000);
  expect(uploads().slice(5)).toEqual([[4, 10]]);
});

test('a muted host is not collected, while others keep their captions', async () => {
  const { speech, say, heard, uploads } = await openSpeech();
  speech.wantCaptions([captionsFor(GUEST, 'en')]);
  await pass();
  say(HOST);
  // Muted before the batch has left, so even the sentence already spoken must not be uploaded.
  speech.noticeHost(false);
  await pass(1000);
  expect(heard()).toEqual([[GUEST, 'en']]);
  expect(uploads()).toEqual([]);
});

test('the lease follows the server’s policy, runs out by itself and is given back', async () => {
  const { server, policy, heard, end } = await openSpeech();
  // An undefined entry is a claim for a new lease, a named one a renewal. The new epoch makes the
  // third claim start afresh instead of renewing lease-1.
  const claims = () => server.claim.mock.calls.map(([, { leaseId }]) => leaseId);
  await pass(5000);
  policy.policyEpoch = 2;
  await pass(5000);
  expect(claims()).toEqual([undefined, 'lease-1', undefined]);

  server.getState.mockRejectedValue(new Error('Offline'));
  // Fourteen seconds without a policy answer leave the host's task running. By 15.5 seconds it has
  // ended, though nobody stopped it.
  await pass(14_000);
  expect(heard()).toEqual([[HOST]]);
  await pass(1500);
  expect(heard()).toEqual([]);
  end();
  expect(server.release).not.toHaveBeenCalled();
});
