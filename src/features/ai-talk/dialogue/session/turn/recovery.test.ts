/*
 * Checks that a session becomes usable again after an answer is stopped, lost, written elsewhere
 * or handed over. Each test sets what the mocked service and server state will say, then moves the
 * fake clock to the moment when the follower should notice. Timings therefore mirror the
 * follower's constants: 3 seconds between checks, 15 for a stop, and 120 plus 30 for a busy
 * answer.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ChatDialogueError } from '../../chat-dialogue-error';
import { createDialogueWorld, type DialogueWorld, refused, settle } from '../../testing/dialogue-world';
import { aConversation, aMessage, anExecution, aState, uuid } from '../../testing/records';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/**
 * The async variant also lets promises run between timers, which the polling loop needs to get
 * from one wait to the next.
 */
const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
/**
 * Usable means that nothing is left which would hold up a new question.
 */
const isUsable = ({ view }: DialogueWorld) =>
  !view.isStreaming && !view.isStopping && !view.isExecutionUnresolved && !view.hasPendingPreparation;

const conversation = aConversation({ revision: 2 });

async function stopAcceptedAnswer(world: DialogueWorld) {
  const stream = await world.ask('Will it rain?');
  stream.accept();
  const { sid } = stream.request;
  world.server.state = aState({
    conversation,
    activeExecution: anExecution(sid),
    timeline: [aMessage(1, { sid })],
  });
  world.service.cancelExecution.mockResolvedValue({ ok: true, status: 'cancelling' });
  // The execution stays at work until a test replaces this answer, so the stop remains open.
  world.service.getExecution.mockImplementation(async () => anExecution(sid));
  world.view.stopStreaming();
  return sid;
}

it('stops an answer, and is ready again when the server has stopped it too', async () => {
  const world = await createDialogueWorld();
  const sid = await stopAcceptedAnswer(world);
  // The local bubble is marked at once, before the server has confirmed anything.
  expect(world.bubbles.at(-1)).toEqual(['', 'cancelled']);
  expect(world.view).toMatchObject({ isStopping: true, isStreaming: false, errorCode: null });

  world.service.getExecution.mockResolvedValue(anExecution(sid, { status: 'cancelled' }));
  world.server.state = aState({
    conversation,
    timeline: [aMessage(1, { sid }), aMessage(2, { sid, content: 'Yes, but', status: 'cancelled' })],
  });
  // The first check comes after 3 seconds. It finds the execution cancelled, settles the turn and
  // refreshes, which replaces the local bubbles with the server's two messages.
  await seconds(3);
  expect(isUsable(world)).toBe(true);
  expect(world.bubbles).toEqual([
    ['1', 'completed'],
    ['Yes, but', 'cancelled'],
  ]);
});

it('waits 15 seconds for a stopped answer, and offers a way out', async () => {
  const world = await createDialogueWorld();
  await stopAcceptedAnswer(world);
  // After 14 seconds four checks have passed, at 3, 6, 9 and 12. The fifth, at 15, is the last,
  // and then the stop is given up while the turn stays unresolved.
  await seconds(14);
  expect(world.view).toMatchObject({ isStopping: true, errorCode: null });
  await seconds(1);
  expect(world.view).toMatchObject({
    isStopping: false,
    errorCode: 'EXECUTION_UNKNOWN',
    isExecutionUnresolved: true,
  });
});

// The last column is the wait in seconds. A cancel answered with not_found settles the turn
// without polling, while a lost one needs the follower's first check at 3 seconds.
it.each([
  ['at once, when the server says so', { ok: true, status: 'not_found' } as const, 0],
  ['after a while, when even the cancelling got lost', null, 3],
])('forgets a stopped question that never arrived: %s', async (_, answer, wait) => {
  const world = await createDialogueWorld();
  await world.ask('Will it rain?');
  if (answer) world.service.cancelExecution.mockResolvedValue(answer);
  world.service.getExecution.mockRejectedValue(refused('EXECUTION_NOT_FOUND'));
  world.view.stopStreaming();
  await seconds(wait);
  expect(isUsable(world)).toBe(true);
  // No trace of the turn is left in the list, yet the question is still in the composer to be sent
  // again.
  expect(world.view).toMatchObject({ messages: [], inputValue: 'Will it rain?' });
});

it('can be resumed after a stop without a connection', async () => {
  const world = await createDialogueWorld();
  await world.ask('Will it rain?');
  world.service.getState.mockRejectedValue(new Error('offline'));
  world.view.stopStreaming();
  // Longer than the 15 seconds of a stop, so the follower has given up by the time the connection
  // is back.
  await seconds(20);
  expect(isUsable(world)).toBe(false);

  world.service.getState.mockResolvedValue(world.server.state);
  // The server does not know the turn, but only together with a readable state may it be dropped.
  world.service.getExecution.mockRejectedValue(refused('EXECUTION_NOT_FOUND'));
  await world.view.recoverExecution();
  expect(isUsable(world)).toBe(true);
  expect(world.view.errorCode).toBeNull();
});

it('waits for an answer that another window asked for', async () => {
  const sid = uuid(6);
  const world = await createDialogueWorld({ activeExecution: anExecution(sid) });
  await world.ask('Will it rain?');
  expect(world.view).toMatchObject({ errorCode: 'EXECUTION_IN_PROGRESS', isExecutionUnresolved: true });
  // The other window's answer is finished and no execution is active any more, so the next poll
  // withdraws the error.
  world.server.state = aState({ timeline: [aMessage(1, { sid }), aMessage(2, { sid })] });
  await seconds(3);
  expect(isUsable(world)).toBe(true);
  expect(world.view.errorCode).toBeNull();
});

it('gives up on a busy answer after its deadline, and goes on when somebody asks again', async () => {
  const sid = uuid(6);
  const world = await createDialogueWorld({ activeExecution: anExecution(sid, { status: 'unknown' }) });
  // Covers the default deadline of 120 seconds and the 30 seconds of grace.
  await seconds(150);
  expect(world.view.errorCode).toBe('EXECUTION_UNKNOWN');
  // After giving up, the target is still the same, so the follower must not start polling it again
  // by itself.
  const reads = world.service.getState.mock.calls.length;
  await seconds(60);
  expect(world.service.getState).toHaveBeenCalledTimes(reads);

  world.service.getExecution.mockResolvedValue(anExecution(sid, { status: 'unknown' }));
  world.service.recoverExecution.mockResolvedValue(anExecution(sid));
  await world.view.recoverExecution();
  expect(world.service.recoverExecution).toHaveBeenCalledExactlyOnceWith(sid);
  expect(world.view.errorCode).toBe('EXECUTION_IN_PROGRESS');
  // Recovery has set the polling going again, so 3 seconds are enough to see the finished answer.
  world.server.state = aState({ timeline: [aMessage(2, { sid })] });
  await seconds(3);
  expect(isUsable(world)).toBe(true);
});

const choice = {
  operationId: uuid(50),
  expectedRevision: 1,
  recommendationId: uuid(51),
  targetRoleId: 'tarot',
  locale: 'en',
  timeZone: 'UTC',
} as const;

it('stays usable when a hand-off breaks before it was accepted', async () => {
  const world = await createDialogueWorld();
  // The rejection is caught right away and turned into a value, so it is handled before the stream
  // is made to fail.
  const end = world.view.runHandoffStream(choice, () => {}).catch((failure) => failure);
  await world.handoffs[0]?.end(new ChatDialogueError('PROTOCOL_ERROR'));
  await expect(end).resolves.toMatchObject({ errorCode: 'PROTOCOL_ERROR' });
  // Before acceptance the stream has only the operation's id. Keeping that as unresolved would
  // block the session for good, as no answer carries it.
  expect(isUsable(world)).toBe(true);
});

it('shows the first answer of the character who takes over', async () => {
  const world = await createDialogueWorld();
  const onEvent = vi.fn();
  world.view.runHandoffStream(choice, onEvent);
  const handoff = {
    operationId: choice.operationId,
    recommendationId: choice.recommendationId,
    sourceRoleId: 'bazi',
    targetRoleId: 'tarot',
    committedAt: '2026-01-01T00:00:00Z',
    replySid: uuid(77),
    replyStatus: 'streaming',
  } as const;
  // The revision must not be lower than the cached one, or the new conversation would be ignored.
  const conversation = aConversation({ revision: 4, currentRoleId: 'tarot', handoffCount: 1, handoff });
  world.handoffs[0]?.accept({ conversation, authorRoleId: 'tarot' });
  world.handoffs[0]?.send('text', { content: 'Hello' });
  // Text is drawn 50 ms after its first piece arrives; earlier the bubble would still be empty.
  await vi.advanceTimersByTimeAsync(50);
  expect(world.bubbles).toEqual([['Hello', 'thinking']]);
  expect(world.view.state?.conversation.currentRoleId).toBe('tarot');
  // One call for the conversation event and one for the text.
  expect(onEvent).toHaveBeenCalledTimes(2);
  expect(world.reportCompletion).not.toHaveBeenCalled();
  await settle();
});
