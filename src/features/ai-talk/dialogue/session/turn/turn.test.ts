/*
 * Runs whole turns through the session, with a made-up server at the other end. A test asks a
 * question, plays the server's part through the returned stream (`accept`, `send`, `complete`,
 * `end`) and looks at the view and its bubbles. `world.server.state` is what the next refresh
 * finds, so it has to be set before the stream ends or `refresh` is called. `world.messages` holds
 * the requests that really went out, which is how the tests tell a resend from a refusal.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ChatDialogueError } from '../../chat-dialogue-error';
import { createDialogueWorld, refused, settle } from '../../testing/dialogue-world';
import { aConversation, aMessage, anAnalysis, anExecution, aState, uuid } from '../../testing/records';

beforeEach(() => {
  // Time stands still unless a test moves it, so text that is written with a delay appears only
  // after an explicit advance.
  vi.useFakeTimers({ now: Date.parse('2026-06-01T00:00:00Z') });
});
afterEach(() => vi.useRealTimers());

/**
 * Counts as a definite rejection with this code, the one combination for which `runTurn` revises
 * its request and sends it again.
 */
const changed = new ChatDialogueError('CONVERSATION_CHANGED', false, true);

it('shows a question at once, lets its answer grow, and gives way to the server', async () => {
  const world = await createDialogueWorld({ timeline: [aMessage(1), aMessage(2)] });
  const [first] = world.view.messages;
  const stream = await world.ask(' Will it rain? ');
  // The first two bubbles are history. The question is shown trimmed, with an empty answer below
  // it, before the server has said anything.
  expect(world.bubbles.slice(2)).toEqual([
    ['Will it rain?', 'thinking'],
    ['', 'thinking'],
  ]);

  stream.accept();
  expect(world.view).toMatchObject({ inputValue: '', inputHeight: 26 });
  const { view } = world;
  stream.send('text', { content: 'Y' });
  stream.send('text', { content: 'es' });
  // Lets the two pieces, "Y" and "es", reach the bubble as "Yes".
  await vi.advanceTimersByTimeAsync(50);
  expect(world.bubbles.at(-1)).toEqual(['Yes', 'thinking']);
  // The growing answer must not produce a new view, or the screen would render again for each
  // piece. Index 2 is the question, whose object stays the same in the live list too.
  expect(world.view).toBe(view);
  expect(view.liveMessages.get()[2]).toBe(view.messages[2]);
  stream.complete('Yes.');

  const { sid } = stream.request;
  world.server.state = aState({
    conversation: aConversation({ revision: 3 }),
    timeline: [
      aMessage(1),
      aMessage(2),
      aMessage(3, { sid, content: 'Will it rain?' }),
      aMessage(4, { sid, id: `answer-${sid}`, content: 'Yes.' }),
    ],
  });
  await stream.end();
  expect(world.view.isStreaming).toBe(false);
  expect(world.view.messages.map(({ id }) => id)).toEqual([
    'message-1',
    'message-2',
    'message-3',
    `answer-${sid}`,
  ]);
  // A message that the server sends again unchanged keeps its object, also after the local bubbles
  // have given way to the server's.
  expect(world.view.messages[0]).toBe(first);
  expect(world.reportCompletion).toHaveBeenCalledExactlyOnceWith(sid);
});

it('keeps what is typed while a question is on its way', async () => {
  const world = await createDialogueWorld();
  const stream = await world.ask('Will it rain?');
  // This edit is newer than the draft revision that the turn carries, so accepting the turn
  // doesn't clear it.
  world.view.setInputValue('And');
  stream.accept();
  expect(world.view.inputValue).toBe('And');
});

it('refuses a text that is too long, and sends the next one', async () => {
  const world = await createDialogueWorld();
  // The length is checked before a stream is opened. The turn therefore leaves no unresolved sid
  // behind, and "hi" goes out right after it.
  await world.ask('x'.repeat(5001));
  expect(world.view.errorCode).toBe('MESSAGE_TOO_LONG');
  expect(world.messages).toHaveLength(0);
  await world.ask('hi');
  expect(world.messages).toHaveLength(1);
});

it('leaves no trace of a question that the server refused', async () => {
  const world = await createDialogueWorld();
  const stream = await world.ask('Will it rain?');
  // Refused before it was accepted, so `fail` removes both bubbles. The text is still in the
  // composer because only `accept` clears it.
  await stream.end(new ChatDialogueError('RATE_LIMITED', true, true));
  expect(world.view).toMatchObject({
    messages: [],
    errorCode: 'RATE_LIMITED',
    inputValue: 'Will it rain?',
    isExecutionUnresolved: false,
  });
});

it('sends a question once more after the conversation has moved on', async () => {
  const world = await createDialogueWorld();
  const first = await world.ask('Will it rain?');
  // Revision 5 is above the one that the first request expected, and nothing else stands in the
  // way, so `reviseRequest` yields a payload.
  world.server.state = aState({ conversation: aConversation({ revision: 5 }) });
  await first.end(changed);
  const second = world.messages[1];
  // Only the revision differs. The sid stays, so it is still the same turn.
  expect(second?.request).toEqual({ ...first.request, expectedRevision: 5 });
  // The second refusal goes to the outer catch of `runTurn`; there is no third attempt.
  await second?.end(changed);
  expect(world.messages).toHaveLength(2);
  expect(world.view).toMatchObject({ errorCode: 'CONVERSATION_CHANGED', messages: [] });
});

it('resolves a broken answer as soon as the server shows how it ended', async () => {
  const world = await createDialogueWorld();
  const stream = await world.ask('Will it rain?');
  // The next look at the state fails, so the server can't settle the turn right after the stream
  // breaks.
  world.service.getState.mockRejectedValueOnce(new Error('offline'));
  // The first event was lost, so the bubble still has no name of the server's.
  await stream.end(new Error('Network Error'));
  expect(world.bubbles).toEqual([
    ['Will it rain?', 'error'],
    ['', 'error'],
  ]);
  expect(world.view).toMatchObject({ isExecutionUnresolved: true, errorCode: 'EXECUTION_UNKNOWN' });

  const { sid } = stream.request;
  const question = aMessage(1, { sid });
  // The server has the question but is still answering: the composer is emptied, while the turn
  // stays unresolved until the answer is complete.
  world.server.state = aState({ timeline: [question, aMessage(2, { sid, status: 'streaming' })] });
  await world.view.refresh();
  expect(world.view).toMatchObject({ isExecutionUnresolved: true, inputValue: '' });
  expect(world.bubbles.at(-1)).toEqual(['2', 'thinking']);
  world.server.state = aState({ timeline: [question, aMessage(2, { sid })] });
  await world.view.refresh();
  expect(world.view.messages.map(({ id }) => id)).toEqual(['message-1', 'message-2']);
  expect(world.view).toMatchObject({ isExecutionUnresolved: false, errorCode: null });
});

it.each(['retryUnresolved', 'regenerate'] as const)(
  'asks a lost question again as the same turn: %s',
  async (way) => {
    const world = await createDialogueWorld();
    const stream = await world.ask('Will it rain?');
    await stream.end(new Error('Network Error'));
    expect(world.view.canRetryUnresolved).toBe(true);
    // Matters for `regenerate`, which turns to `retryUnresolved` when the server doesn't know the
    // unresolved sid. The other way never reads the execution.
    world.service.getExecution.mockRejectedValue(refused('EXECUTION_NOT_FOUND'));
    world.view[way](stream.request.sid);
    await settle();
    expect(world.messages[1]?.request).toEqual(stream.request);
    // Two bubbles, not four: `runTurn` drops the earlier ones with the same sid before it adds the
    // new pair.
    expect(world.bubbles).toEqual([
      ['Will it rain?', 'thinking'],
      ['', 'thinking'],
    ]);
  },
);

it('keeps a broken answer beside its question when the talk goes on', async () => {
  const world = await createDialogueWorld();
  const broken = await world.ask('Will it rain?');
  broken.accept();
  // Comes after acceptance, so the bubbles are marked as failed and not removed.
  broken.send('error', { errorCode: 'LLM_FAILED', errorMessage: '', retryable: false, requestId: 'r' });
  const { sid } = broken.request;
  // The server has kept the question, but no answer.
  const execution = anExecution(sid, { status: 'failed' });
  world.server.state = aState({
    conversation: aConversation({ revision: 3 }),
    activeExecution: execution,
    timeline: [aMessage(1, { sid, content: 'Will it rain?' })],
  });
  await broken.end();
  const next = await world.ask('Will it snow?');
  const sidOfNext = next.request.sid;
  world.server.state.timeline.push(aMessage(2, { sid: sidOfNext, role: 'user', content: 'Will it snow?' }));
  next.complete('No.');
  await next.end();
  // The empty text is the broken answer. It exists only on the device and must still stand between
  // its question and the next one.
  expect(world.bubbles.map(([text]) => text)).toEqual(['Will it rain?', '', 'Will it snow?', 'No.']);
});

it('lets go of an answer when the conversation goes on elsewhere', async () => {
  const world = await createDialogueWorld({ hasMore: true, nextBeforeCursor: 'older' });
  // This page of older messages never arrives, so `isLoadingMore` can become false below only
  // because the refresh gives the loading up.
  world.service.getState.mockReturnValueOnce(new Promise(() => {}));
  world.view.loadMore();
  const stream = await world.ask('Will it rain?');
  world.server.state = aState({
    conversation: aConversation({ revision: 3 }),
    activeAnalysis: anAnalysis(uuid(5)),
    hasMore: true,
    nextBeforeCursor: 'older',
  });
  await world.view.refresh();
  await settle();

  expect(stream.signal.aborted).toBe(true);
  expect(world.view).toMatchObject({
    isStreaming: false,
    errorCode: null,
    messages: [],
    isLoadingMore: false,
  });
  // Has the same analysis as the refreshed conversation, so `findChange` finds nothing and the
  // question goes out as a second message.
  const execution = anExecution(uuid(6), { status: 'failed', analysisId: uuid(5), canRegenerate: true });
  world.service.getExecution.mockResolvedValue(execution);
  world.view.regenerate(execution.sid);
  await settle();
  expect(world.messages[1]?.request).toMatchObject({ message: execution.message, analysisId: uuid(5) });
});

// Each state alone is enough to stop the turn in `findObstacle`. In the last case the ended
// analysis is still the one chosen, so the refusal comes from its status and not from a different
// id.
it.each([
  ['is read-only', { conversation: aConversation({ readOnly: true }) }, 'CONVERSATION_CHANGED'],
  ['is busy with another turn', { activeExecution: anExecution(uuid(6)) }, 'EXECUTION_IN_PROGRESS'],
  [
    'has an analysis that has ended',
    { activeAnalysis: anAnalysis(uuid(5), { status: 'expired' }) },
    'ANALYSIS_EXPIRED',
  ],
])('sends nothing when the conversation %s', async (_, state, errorCode) => {
  const world = await createDialogueWorld(state);
  await world.ask('Will it rain?');
  expect(world.view.errorCode).toBe(errorCode);
  expect(world.messages).toHaveLength(0);
});
