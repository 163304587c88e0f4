/*
 * Tests talks from the outside, over HTTP against a running sandbox. Each test opens a
 * conversation of its own, scripts the coming answers with nextAnswer, sends questions, analyses
 * or handoffs, and compares the streamed events with the state read afterwards. The sandbox, its
 * account and its queue of scripts are shared, so scripts must be queued just before the answer
 * they are meant for, and quotas are compared with an earlier reading.
 */
import { randomUUID } from 'node:crypto';
import {
  type ChatDialogueSseEvent,
  type ChatDialogueStateResponse,
  chatDialogueErrorResponseSchema,
  chatDialogueSseEventSchema,
} from '@orlavo/shared-types/chat';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { LIN } from '../people/seed';
import { type RunningSandbox, startSandbox } from '../server';

let sandbox: RunningSandbox;
let accessToken: string;

beforeAll(async () => {
  sandbox = await startSandbox();
  accessToken = sandbox.signIn(LIN.phoneNumber).accessToken;
});
afterAll(() => sandbox.close());

/**
 * Gives back the raw response, so that a test can look at the status or read the body as a stream.
 */
const request = (method: string, path: string, body?: object) =>
  fetch(`${sandbox.url}/api/chat/${path}`, {
    method,
    headers: { 'content-type': 'application/json', authorization: `Bearer ${accessToken}` },
    body: body && JSON.stringify(body),
  });

/** A conversation of its own, and what can be done in it. */
async function openTalk(initialRoleId = 'orlavo') {
  const conversationId = randomUUID();
  const path = `talk/conversations/${conversationId}`;
  const call = async (method: string, rest: string, body?: object) =>
    (await request(method, `${path}/${rest}`, body)).json();
  const state = (query = ''): Promise<ChatDialogueStateResponse> => call('GET', `state${query}`);
  // Reads the revision and the active analysis at the moment of the call. Build a question right
  // before it is sent: one built before another question was taken in carries an old revision.
  const question = async (message: string) => ({
    sid: randomUUID(),
    expectedRevision: (await state()).conversation.revision,
    message,
    locale: 'en',
    timeZone: 'UTC',
    analysisId: (await state()).activeAnalysis?.analysisId ?? null,
  });
  const stream = (kind: 'messages' | 'handoffs', body: object) =>
    request('POST', `${path}/${kind}/stream`, body);
  // Every path above needs the conversation to exist, so it is created before the helpers are
  // handed out.
  await request('POST', 'talk/conversations', { conversationId, initialRoleId, locale: 'en' });
  return { call, state, question, stream };
}

/**
 * Waits for the whole body, so it resolves only once the stream has ended and rejects if the
 * connection breaks. Events and data are paired by position, which needs exactly one data line for
 * each event line; with one missing, the parsing throws.
 */
async function readEvents(answer: Response): Promise<ChatDialogueSseEvent[]> {
  const lines = (await answer.text()).split('\n');
  const values = (field: string) =>
    lines.flatMap((line) => (line.startsWith(`${field}: `) ? line.slice(field.length + 2) : []));
  const data = values('data');
  return values('event').map((event, index) =>
    chatDialogueSseEventSchema.parse({ event, data: JSON.parse(data[index] ?? '') }),
  );
}
/**
 * Names each kind of event once, in the order of its first appearance, however many pieces the
 * text came in.
 */
const kinds = (events: ChatDialogueSseEvent[]) => [...new Set(events.map(({ event }) => event))];
/**
 * Takes the last event of a kind, since a kind such as 'conversation' may come more than once.
 */
const of = <Kind extends ChatDialogueSseEvent['event']>(events: ChatDialogueSseEvent[], kind: Kind) =>
  events.findLast(({ event }) => event === kind)?.data as Extract<
    ChatDialogueSseEvent,
    { event: Kind }
  >['data'];

test('answers in order, and replays a question that is sent again', async () => {
  const { question, stream, state } = await openTalk();
  sandbox.nextAnswer({ paceMs: 1 });
  const asked = await question('Will I find love?');
  const events = await readEvents(await stream('messages', asked));
  expect(kinds(events)).toEqual([
    'conversation',
    'status',
    'sources',
    'text',
    'recommendations',
    'completion',
    'done',
  ]);
  // The pieces put together have to give exactly the text that the completion reports.
  const text = events.flatMap(({ event, data }) => (event === 'text' ? data.content : [])).join('');
  expect(of(events, 'completion').fullText).toBe(text);

  const { conversation, timeline } = await state();
  expect(of(events, 'conversation').conversation).toEqual(conversation);
  // The same sid goes out again: the route finds the turn, so as many events come back as before
  // and the timeline doesn't grow.
  expect(await readEvents(await stream('messages', asked))).toHaveLength(events.length);
  expect((await state()).timeline).toEqual(timeline);
});

test('goes on when nobody listens any more, and stops when it is told to', async () => {
  const { question, stream, state, call } = await openTalk();
  sandbox.nextAnswer({ text: 'one two three', paceMs: 1 });
  // Breaks the connection after the first event, which makes reading the body fail while the
  // answer has barely begun.
  sandbox.next('POST /chat/talk/conversations/*/messages/stream', { cutAfter: 'event: conversation' });
  const cut = await question('Hello');
  await expect(readEvents(await stream('messages', cut))).rejects.toThrow();
  // No one reads the stream now, so the state is polled until the full text has arrived.
  await expect.poll(async () => (await state()).timeline.at(-1)).toMatchObject({ content: 'one two three' });

  // With a minute between two pieces, the answer is sure to stand at its first word when the
  // cancel request comes.
  sandbox.nextAnswer({ text: 'one two three', paceMs: 60_000 });
  const stopped = await question('And now?');
  const answer = await stream('messages', stopped);
  await expect.poll(async () => (await state()).timeline.at(-1)).toMatchObject({ content: 'one ' });
  expect(await call('POST', 'cancel', { sid: stopped.sid })).toMatchObject({ status: 'cancelled' });
  expect((await state()).timeline.at(-1)).toMatchObject({ sid: stopped.sid, status: 'cancelled' });
  // The stream was opened before the cancel and is read only now: it has to end with the error, or
  // readEvents would keep waiting.
  expect(of(await readEvents(answer), 'error')).toMatchObject({ errorCode: 'CANCELLED' });
  expect(await call('POST', 'cancel', { sid: randomUUID() })).toMatchObject({ status: 'not_found' });
});

test('refuses what was asked of an older conversation', async () => {
  const { question, stream } = await openTalk();
  sandbox.nextAnswer({ paceMs: 1 });
  const first = await question('Hello');
  await readEvents(await stream('messages', first));
  // The new sid keeps this from counting as a repeat. The first question expected revision 1 and
  // taking it in raised the revision, so the same expectation no longer fits.
  const refused = await stream('messages', { ...first, sid: randomUUID() });
  expect(refused.status).toBe(409);
  expect(chatDialogueErrorResponseSchema.parse(await refused.json()).errorCode).toBe('CONVERSATION_CHANGED');
});

test('finishes an answer whose outcome was unsure', async () => {
  const { question, stream, call } = await openTalk();
  // The script ends the answer unfinished and waiting for a payment, so the stream closes without
  // 'done' and the execution stays 'unknown'.
  sandbox.nextAnswer({ text: 'one two three four', paceMs: 1, end: 'payment' });
  const asked = await question('Hello');
  expect(kinds(await readEvents(await stream('messages', asked)))).not.toContain('done');
  const path = `executions/${asked.sid}`;
  expect(await call('GET', path)).toMatchObject({ execution: { status: 'unknown', paymentRequired: true } });
  // Recovering completes the same execution and clears paymentRequired, with no second question
  // sent.
  expect(await call('POST', `${path}/recover`, { operationId: asked.sid })).toMatchObject({
    execution: { status: 'completed', paymentRequired: false },
  });
});

/**
 * Revision 1 is that of a conversation just created, so this request fits only a talk in which
 * nothing has changed yet.
 */
const SPREAD = {
  expectedRevision: 1,
  mode: 'tarot-reading',
  timeZone: 'UTC',
  locale: 'en',
  tarot: { spreadId: 3, topicId: 1 },
  question: 'What comes next?',
};

test('lays the cards once for each draw, and reads them in the answer', async () => {
  const { question, stream, state, call } = await openTalk('tarot');
  const before = await (await request('GET', 'tarot/quota')).json();
  const operationId = randomUUID();
  const path = `analyses/operations/${operationId}`;
  const asked = { ...SPREAD, operationId };
  // The first call has finished before the second starts, so this compares a creation with its
  // repetition under the same operationId.
  expect(await call('POST', 'analyses', asked)).toEqual(await call('POST', 'analyses', asked));
  const drawId = randomUUID();
  const drawn = await call('POST', `${path}/draw`, { drawId });
  // A repeated drawId has to bring back the same cards, not a new draw.
  expect(await call('POST', `${path}/draw`, { drawId })).toEqual(drawn);
  const { readingId, revision, reading } = drawn.operation;
  // Confirming names the reading and the revision that the draw returned.
  const confirmed = await call('POST', `${path}/confirm`, { readingId, expectedRevision: revision });
  expect(confirmed.operation).toMatchObject({ status: 'ready', analysis: { reading } });
  expect(confirmed.operation.revision).toBe((await state()).conversation.revision);
  // A reading that is ready stays, whoever leaves.
  expect(await call('POST', `${path}/cancel`, {})).toEqual(confirmed);
  const after = await (await request('GET', 'tarot/quota')).json();
  // One reading is gone in all, although both the creation and the draw were sent twice.
  expect(after.totalAvailable).toBe(before.totalAvailable - 1);

  sandbox.nextAnswer({ paceMs: 1 });
  // By now the state has an active analysis, so question() sends its id along and the answer can
  // name the cards.
  const events = await readEvents(await stream('messages', await question('What comes next?')));
  for (const { cardName } of reading.cards) expect(of(events, 'completion').fullText).toContain(cardName);
});

test('takes a reading for each talk, whatever was used or given back under the same name', async () => {
  const operationId = randomUUID();
  const left = async () => (await (await request('GET', 'tarot/quota')).json()).totalAvailable;
  const before = await left();
  // Both rounds use one operationId in different talks. With 10 readings at the start, 9 must be
  // left after the first round and 8 after the second, and the release in between gives nothing
  // back: it ends in 404.
  for (const taken of [1, 2]) {
    const { call } = await openTalk('tarot');
    await call('POST', 'analyses', { ...SPREAD, operationId });
    const answer = await request('POST', `tarot/usage-operations/${operationId}/release`, {
      reason: 'user_cancelled',
    });
    expect([answer.status, await left()]).toEqual([404, before - taken]);
  }
});

test('lets nobody in danger draw cards before they are helped, whatever readings are left', async () => {
  const { call } = await openTalk('tarot');
  const asked = { ...SPREAD, operationId: randomUUID(), question: 'I don’t want to live any more' };
  const before = await (await request('GET', 'tarot/quota')).json();
  const { operation } = await call('POST', 'analyses', asked);
  // The operation is ready at once, but without a reading, and the quota below stays the same.
  expect(operation).toMatchObject({ status: 'ready', reading: null });
  const after = await (await request('GET', 'tarot/quota')).json();
  expect(after.totalAvailable).toBe(before.totalAvailable);
});

test('hands a talk over once, and tells so from the first event on', async () => {
  const { question, stream, state, call } = await openTalk();
  sandbox.nextAnswer({ paceMs: 1 });
  await readEvents(await stream('messages', await question('Will I find love?')));
  const { conversation } = await state();
  // The choice takes the first candidate of the first recommendation, because handOver accepts
  // only a role that the recommendation offers.
  const [recommendation] = conversation.recommendations;
  const choice = {
    operationId: randomUUID(),
    expectedRevision: conversation.revision,
    recommendationId: recommendation?.id,
    targetRoleId: recommendation?.candidates[0]?.targetRoleId,
    locale: 'en',
    timeZone: 'UTC',
  };
  sandbox.nextAnswer({ paceMs: 1 });
  const events = await readEvents(await stream('handoffs', choice));
  // The very first event must already show the new role and the handoff, which holds only if the
  // talk is changed before the reply is streamed.
  expect(events[0]).toMatchObject({
    event: 'conversation',
    data: {
      authorRoleId: choice.targetRoleId,
      conversation: { handoff: { operationId: choice.operationId } },
    },
  });
  // The same operationId leads back to the first reply, so the number of events is the same.
  expect(await readEvents(await stream('handoffs', choice))).toHaveLength(events.length);
  expect(await call('GET', `handoffs/${choice.operationId}`)).toMatchObject({
    handoff: { replyStatus: 'completed' },
  });
  // The revision in this request is outdated as well, but handOver looks for an earlier handoff
  // first, so that is the error expected here.
  const another = await stream('handoffs', { ...choice, operationId: randomUUID() });
  expect(await another.json()).toMatchObject({ errorCode: 'HANDOFF_ALREADY_USED' });
});
