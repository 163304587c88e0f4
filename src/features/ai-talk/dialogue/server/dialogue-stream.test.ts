/*
 * Sends one message through the real stream code, with `fetch`, the session and the tokens
 * replaced, and looks at the events and the failure that come out. The helpers write the
 * server-sent events as text and cut it into pieces, so parser, order check and token refresh are
 * tested together.
 */
import type { ChatDialogueSseEvent } from '@orlavo/shared-types/chat';
import { afterEach, expect, it, vi } from 'vitest';
import { postForStream } from '@/platform/streaming';
import { aConversation, CONVERSATION_ID, uuid } from '../testing/records';
import { createDialogueStream } from './create-dialogue-stream';

const SID = uuid(2);
const request = {
  sid: SID,
  expectedRevision: 1,
  message: 'Hi',
  locale: 'en',
  timeZone: 'UTC',
  analysisId: null,
} as const;

/**
 * The extra fields come last, so a case can replace the conversation or turn id.
 */
const event = (name: string, fields: object = {}) =>
  `event: ${name}\ndata: ${JSON.stringify({ conversationId: CONVERSATION_ID, sid: SID, ...fields })}\n\n`;
const accepted = (fields: object = {}) =>
  event('conversation', {
    conversation: aConversation(),
    messageId: 'm1',
    analysisId: null,
    authorRoleId: 'bazi',
    turnSequence: 1,
    ...fields,
  });
const text = event('text', { content: '好' });
const completion = event('completion', { fullText: '好', status: 'completed', finishReason: 'stop' });
const done = event('done');
const heartbeat = event('heartbeat', { at: '2026-01-01T00:00:00Z' });
const refusal = { errorCode: 'RATE_LIMITED', errorMessage: '', retryable: true, requestId: 'r1' };

/**
 * Cuts bytes, not characters: '好' has three bytes in UTF-8, so pieces of two always split it.
 */
const inPieces = (body: string, size: number) => {
  const bytes = new TextEncoder().encode(body);
  return new ReadableStream({
    start(controller) {
      for (let at = 0; at < bytes.length; at += size) controller.enqueue(bytes.slice(at, at + size));
      controller.close();
    },
  });
};

function createServer(...answers: Response[]) {
  // Each request takes the next answer; one request too many gets undefined.
  const fetch = vi.fn<typeof globalThis.fetch>(async () => answers.shift() as Response);
  vi.stubGlobal('fetch', fetch);
  return fetch;
}
afterEach(() => vi.unstubAllGlobals());

/**
 * Gives a failure back as a value, so that a case can look at it together with the events before
 * it.
 */
async function read(refreshedToken?: string) {
  const { streamChatDialogue } = createDialogueStream({
    post: postForStream,
    captureAuthGeneration: () => ({ isCurrent: () => true }),
    getAccessToken: () => 'old',
    refreshAccessToken: async () => refreshedToken,
  });
  const events: ChatDialogueSseEvent[] = [];
  const failure = await streamChatDialogue(CONVERSATION_ID, request, {
    signal: new AbortController().signal,
    onEvent: (received) => events.push(received),
  }).then(
    () => null,
    (error: unknown) => error,
  );
  return { events, failure };
}

// The comment line and the `status` event without data must leave no trace. Trimming takes the
// last blank line away, so "done" arrives there only through `finish`.
it.each([
  ['whole', `${accepted()}${text}${completion}${done}`, 1e6],
  [
    'cut inside a character, with other line ends',
    `${accepted()}${text}${completion}${done}`.replaceAll('\n', '\r\n'),
    2,
  ],
  [
    'without a last blank line',
    `: hello\n${accepted()}event: status\n\n${text}${completion}${done}`.trimEnd(),
    7,
  ],
])('reads an answer %s', async (_, body, size) => {
  createServer(new Response(inPieces(body, size)));
  const { events, failure } = await read();
  expect(failure).toBeNull();
  expect(events.map((received) => received.event)).toEqual(['conversation', 'text', 'completion', 'done']);
  expect(events[1]?.data).toMatchObject({ content: '好' });
});

// A heartbeat may come before the accepted turn, so it is the text that fails there. After a
// completion only "done" may follow, so in that case the heartbeat fails.
it.each([
  ['ends early', [accepted(), text, completion], 'EXECUTION_UNKNOWN'],
  ['speaks before the turn is accepted', [heartbeat, text], 'PROTOCOL_ERROR'],
  ['goes on after its end', [accepted(), completion, heartbeat], 'PROTOCOL_ERROR'],
  [
    'has nothing to say',
    [accepted(), event('completion', { fullText: ' ', status: 'completed', finishReason: 'stop' })],
    'PROTOCOL_ERROR',
  ],
  ['becomes another answer', [accepted(), accepted({ messageId: 'm2' })], 'PROTOCOL_ERROR'],
  ['uses another analysis', [accepted({ analysisId: uuid(3) })], 'PROTOCOL_ERROR'],
  ['belongs to another turn', [event('status', { sid: uuid(4), stage: 'fetching_chart' })], 'PROTOCOL_ERROR'],
])('refuses an answer that %s', async (_, body, errorCode) => {
  createServer(new Response(inPieces(body.join(''), 1e6)));
  // `rejected` stays false, as the server had begun to answer and didn't refuse the message.
  expect((await read()).failure).toMatchObject({ errorCode, rejected: false });
});

it('refreshes an expired session once and sends the message again', async () => {
  const fetch = createServer(
    new Response('{}', { status: 401 }),
    new Response(inPieces(`${accepted()}${completion}${done}`, 99)),
  );
  expect((await read('new')).failure).toBeNull();
  const tokens = fetch.mock.calls.map(([, init]) => new Headers(init?.headers).get('Authorization'));
  expect(tokens).toEqual(['Bearer old', 'Bearer new']);
});

// One unknown field is enough to make the error body unreadable, and then nothing from it is used:
// code, retry hint and refusal mark all fall back.
it.each([
  [refusal, { errorCode: 'RATE_LIMITED', retryable: true, rejected: true }],
  [
    { ...refusal, more: 1 },
    { errorCode: 'PROTOCOL_ERROR', retryable: false, rejected: false },
  ],
])('tells a refusal from an unreadable answer', async (body, expected) => {
  createServer(Response.json(body, { status: 500 }));
  expect((await read()).failure).toMatchObject(expected);
});
