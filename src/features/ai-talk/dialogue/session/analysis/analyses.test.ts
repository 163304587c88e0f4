/*
 * Drives the analysis part of a dialogue session from outside: a test sets what the mocked service
 * answers, calls the view, lets the fake clock run and then looks at the view and at what was
 * sent. The cases follow an analysis from its creation through polling, drawing and confirming to
 * the one question asked about it. `world.server.state` is what a refresh reads, so it has to be
 * set before one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ChatDialogueError } from '../../chat-dialogue-error';
import { createDialogueWorld, type DialogueWorld, refused } from '../../testing/dialogue-world';
import { aConversation, aMessage, anAnalysis, anOperation, aState, uuid } from '../../testing/records';
import type { AnalysisInput } from '../types';

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2026-06-01T00:00:00Z') });
});
afterEach(() => vi.useRealTimers());

/**
 * The async version also lets promises settle between timers, so zero seconds runs waiting promise
 * callbacks without moving the clock.
 */
const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
const chart: AnalysisInput = { mode: 'paipan', profileIds: ['me'], question: 'Who am I?' };
const tarot: AnalysisInput = {
  mode: 'tarot-reading',
  question: 'Will it rain?',
  tarot: { spreadId: 3, topicId: 5 },
};
const READING = { readingId: uuid(40), cards: [] };
const earlier = anOperation(uuid(30), { status: 'ready', analysis: anAnalysis(uuid(31)) });

/**
 * The session makes up the operation id itself, so it can be read only after `createAnalysis` was
 * called. Mocked answers therefore ask for it inside their function.
 */
const requestedId = ({ service }: DialogueWorld) =>
  service.createAnalysis.mock.lastCall?.[0].operationId as string;

// A plain error says nothing about whether the request arrived, so the preparation stays pending.
// Three seconds later the session asks for the id it sent, and only the "not found" answer settles
// the matter.
it.each([
  ['the first one', {}],
  ['one after an earlier analysis', { pendingAnalysis: earlier, activeAnalysis: earlier.analysis }],
])('finds out that a lost request for a chart never arrived: %s', async (_, state) => {
  const world = await createDialogueWorld(state);
  world.service.createAnalysis.mockRejectedValue(new Error('time-out'));
  world.service.getAnalysis.mockRejectedValue(refused('ANALYSIS_NOT_FOUND'));
  await expect(world.view.prepareAnalysis(chart)).resolves.toBeNull();
  expect(world.view).toMatchObject({ errorCode: null, hasPendingPreparation: true });
  await seconds(3);
  expect(world.service.getAnalysis).toHaveBeenCalledExactlyOnceWith(requestedId(world));
  expect(world.view).toMatchObject({ errorCode: 'ANALYSIS_NOT_FOUND', hasPendingPreparation: false });
});

// A refusal is an answer, so there is nothing to look up: thirty seconds pass without a check, and
// the error code stays.
it.each([
  ['chart', chart],
  ['draw', tarot],
])('keeps the reason why a %s was refused, and stays usable', async (_, input) => {
  const world = await createDialogueWorld({ pendingAnalysis: earlier });
  world.service.createAnalysis.mockRejectedValue(refused('RATE_LIMITED'));
  await world.view.prepareAnalysis(input);
  await seconds(30);
  expect(world.view).toMatchObject({ errorCode: 'RATE_LIMITED', hasPendingPreparation: false });
  expect(world.service.getAnalysis).not.toHaveBeenCalled();
});

it('waits for a slow analysis, and asks its question once', async () => {
  const world = await createDialogueWorld();
  const answer = (fields: object = {}) => anOperation(requestedId(world), { revision: 2, ...fields });
  world.service.createAnalysis.mockImplementation(async () => answer());
  world.service.getAnalysis.mockImplementation(async () => answer());
  await world.view.prepareAnalysis(chart);
  await seconds(119);
  // One check every 3 seconds: the last within 119 seconds comes at 117, and 117 / 3 = 39.
  expect(world.service.getAnalysis).toHaveBeenCalledTimes(39);
  expect(world.view.errorCode).toBeNull();
  await seconds(1);
  expect(world.view.errorCode).toBe('TIMEOUT');

  const analysis = anAnalysis(uuid(5));
  // The timeout shows an error but doesn't end the waiting: a later check still finds the
  // analysis, clears the error and sends the question.
  world.service.getAnalysis.mockImplementation(async () => answer({ status: 'ready', analysis }));
  await seconds(15);
  expect(world.view).toMatchObject({ errorCode: null, activeAnalysis: analysis, isStreaming: true });
  const question = world.messages[0]?.request;
  expect(question).toMatchObject({ message: chart.question, analysisId: analysis.analysisId });
  expect(world.messages).toHaveLength(1);
});

it('asks the question of a chart once, also if it is sent from the composer after a refusal', async () => {
  const world = await createDialogueWorld();
  const analysis = anAnalysis(uuid(5));
  world.service.createAnalysis.mockImplementation(async ({ operationId }) =>
    anOperation(operationId, { status: 'ready', revision: 2, analysis }),
  );
  world.view.setInputValue(chart.question ?? '');
  await world.view.prepareAnalysis(chart);
  void world.view.sendPreparedQuestion();
  // The third argument marks a refusal, so the question wasn't taken and its text is in the
  // composer for another try.
  await world.messages[0]?.end(new ChatDialogueError('RATE_LIMITED', true, true));
  expect(world.view).toMatchObject({ inputValue: chart.question, hasPreparedQuestion: true });
  void world.view.sendMessage();
  await seconds(0);
  // Equal in every field, the sid included, so the second try is the same turn and not a new
  // question.
  expect(world.messages[1]?.request).toEqual(world.messages[0]?.request);
  world.messages[1]?.accept();
  expect(world.view).toMatchObject({ inputValue: '', hasPreparedQuestion: false });
});

it('takes the question of a chart for asked when only its answer was lost', async () => {
  const world = await createDialogueWorld();
  const analysis = anAnalysis(uuid(5));
  const ready = { status: 'ready', revision: 2, analysis } as const;
  world.service.createAnalysis.mockImplementation(async ({ operationId }) => anOperation(operationId, ready));
  await world.view.prepareAnalysis(chart);
  void world.view.sendPreparedQuestion();
  const { sid } = world.messages[0]?.request ?? {};
  // An ordinary error leaves open whether the question arrived. The refreshed timeline decides: it
  // holds messages with the same sid, so the question counts as asked.
  await world.messages[0]?.end(new Error('Network Error'));
  world.server.state = aState({
    conversation: aConversation({ revision: 3 }),
    activeAnalysis: analysis,
    timeline: [aMessage(1, { sid }), aMessage(2, { sid, role: 'assistant' })],
  });
  await world.view.refresh();
  expect(world.view).toMatchObject({ hasPreparedQuestion: false, isExecutionUnresolved: false });
  void world.view.sendMessage(chart.question);
  // The same words are now a new question, with a sid of their own.
  expect(world.messages[1]?.request.sid).not.toBe(sid);
});

it('takes no answer about another operation for its own', async () => {
  const world = await createDialogueWorld();
  world.service.createAnalysis.mockImplementation(async ({ operationId }) => anOperation(operationId));
  // The answer is ready but names another operation. It must change nothing, and the checking goes
  // on, with calls at 3 and 6 seconds.
  world.service.getAnalysis.mockResolvedValue(
    anOperation(uuid(31), { status: 'ready', revision: 2, analysis: anAnalysis(uuid(5)) }),
  );
  await world.view.prepareAnalysis(chart);
  await seconds(6);
  expect(world.view.state?.pendingAnalysis?.operationId).toBe(requestedId(world));
  expect(world.service.getAnalysis).toHaveBeenCalledTimes(2);
});

it('asks the question as well when a refreshed state is the first to know', async () => {
  const world = await createDialogueWorld();
  world.service.createAnalysis.mockImplementation(async ({ operationId }) => anOperation(operationId));
  await world.view.prepareAnalysis(chart);
  const analysis = anAnalysis(uuid(5));
  world.server.state = aState({
    conversation: aConversation({ revision: 2 }),
    pendingAnalysis: anOperation(requestedId(world), { status: 'ready', revision: 2, analysis }),
    activeAnalysis: analysis,
  });
  await world.view.refresh();
  // No time passes, so the check due after 3 seconds hasn't run and only the refresh can have
  // brought the news.
  await seconds(0);
  expect(world.messages.map(({ request }) => request.message)).toEqual([chart.question]);
  expect(world.view.hasPendingPreparation).toBe(false);
});

it('draws the same cards after a lost answer, and asks the question of a reading that takes a while', async () => {
  const world = await createDialogueWorld();
  const answer = (fields: object) => anOperation(requestedId(world), { mode: tarot.mode, ...fields });
  world.service.createAnalysis.mockImplementation(async () => answer({ status: 'awaiting_draw' }));
  await world.view.prepareAnalysis(tarot);
  await seconds(10);
  // Nothing moves until the user draws, so the session doesn't ask.
  expect(world.service.getAnalysis).not.toHaveBeenCalled();

  await expect(world.view.drawAnalysis()).rejects.toThrow('Network Error');
  const drawn = { reading: READING, readingId: READING.readingId };
  world.service.drawAnalysis.mockImplementation(async () =>
    answer({ status: 'awaiting_confirmation', ...drawn }),
  );
  await expect(world.view.drawAnalysis()).resolves.toEqual(READING);
  await expect(world.view.drawAnalysis(true)).resolves.toEqual(READING);
  const [lost, repeated, redrawn] = world.service.drawAnalysis.mock.calls.map(([, drawId]) => drawId);
  // A draw whose answer was lost keeps its id, so the next call repeats that draw; `true` asks for
  // a new one under a new id.
  expect(repeated).toBe(lost);
  expect(redrawn).not.toBe(lost);

  world.service.drawAnalysis.mockRejectedValueOnce(new Error('Network Error'));
  const others = { reading: { ...READING, readingId: uuid(8) }, readingId: uuid(8) };
  // The answer to the draw is lost again, but this time the operation already shows the new cards,
  // so they are taken from there.
  world.service.getAnalysis.mockResolvedValueOnce(answer({ status: 'awaiting_confirmation', ...others }));
  await expect(world.view.drawAnalysis(true)).resolves.toEqual(others.reading);
  // Draws once more to bring back READING, the reading confirmed below.
  await world.view.drawAnalysis(true);

  const registering = answer({ status: 'registering', ...drawn });
  world.service.confirmAnalysis.mockResolvedValue(registering);
  world.server.state = aState({ pendingAnalysis: registering });
  await expect(world.view.confirmAnalysis(READING)).resolves.toEqual(registering);
  const analysis = anAnalysis(uuid(5), { mode: tarot.mode, reading: READING });
  // Confirming ended in `registering`, so the question waits until a check finds the analysis
  // ready.
  world.service.getAnalysis.mockImplementation(async () => answer({ status: 'ready', analysis, ...drawn }));
  await seconds(3);
  expect(world.messages.map(({ request }) => request.message)).toEqual([tarot.question]);
  expect(world.view.messages[0]?.tarotReading).toEqual(READING);
});

// The waiting draw has to be cancelled before a new analysis is requested. If that works, the new
// request carries the revision of the cancelled operation, 9. If the draw has moved on meanwhile,
// no request goes out and the view shows ANALYSIS_CHANGED.
it.each([
  ['cancelled', 9, null],
  ['awaiting_confirmation', undefined, 'ANALYSIS_CHANGED'],
] as const)('replaces a waiting draw that is %s', async (status, expectedRevision, errorCode) => {
  const waiting = anOperation(uuid(30), { mode: tarot.mode, status: 'awaiting_draw' });
  const world = await createDialogueWorld({ pendingAnalysis: waiting });
  world.service.cancelAnalysis.mockResolvedValue({ ...waiting, status, revision: 9 });
  world.service.createAnalysis.mockImplementation(async ({ operationId }) => anOperation(operationId));
  await world.view.prepareAnalysis(tarot, waiting.operationId);
  expect(world.service.createAnalysis.mock.lastCall?.[0].expectedRevision).toBe(expectedRevision);
  expect(world.view.errorCode).toBe(errorCode);
});

it('cancels what is being prepared when the screen closes', async () => {
  // The operation comes with the loaded state, so closing also cancels what this session didn't
  // start itself.
  const world = await createDialogueWorld({ pendingAnalysis: anOperation(uuid(30)) });
  world.close();
  expect(world.service.cancelAnalysis).toHaveBeenCalledExactlyOnceWith(uuid(30));
});
