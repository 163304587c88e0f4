/*
 * Drives a draft through writing, sending and the answers to it. The fake `send` only records each
 * request, so a test decides when, how often and in which order the answers come, by calling the
 * recorded callbacks itself. What the draft does is read from the event mocks, which all tests
 * share and which are therefore cleared before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createMessageDraft } from './message-draft';

interface Sent {
  text: string;
  onSuccess(): void;
  onError(error: Error): void;
}

let sent: Sent[];
const events = { onText: vi.fn(), onSent: vi.fn(), onRefused: vi.fn() };

beforeEach(() => {
  sent = [];
  vi.clearAllMocks();
});

function openDraft(text = '') {
  const draft = createMessageDraft('live', async (request) => void sent.push(request as Sent), events);
  if (text) draft.write(text);
  return draft;
}
/**
 * The draft has no getter for its text, so the last one it reported stands for the field.
 */
const shown = () => events.onText.mock.lastCall?.[0];

test('sends without the spaces around, once, and empties the field', () => {
  const draft = openDraft(' Hello ');
  draft.submit();
  draft.submit();
  expect(sent.map(({ text }) => text)).toEqual(['Hello']);
  expect(shown()).toBe(' Hello ');
  sent[0]?.onSuccess();
  expect(shown()).toBe('');
  expect(events.onSent).toHaveBeenCalledOnce();
  // No message is on its way any more, so only the blank text stops this one.
  draft.submit('   ');
  expect(sent).toHaveLength(1);
});

test('counts letters, and sends what the field knows better', () => {
  // Each of these is two units long in a JavaScript string, so a cut by `length` would leave 150
  // of them.
  const draft = openDraft('🥳'.repeat(301));
  expect(shown()).toBe('🥳'.repeat(300));
  draft.submit('x'.repeat(301));
  expect(sent[0]?.text).toHaveLength(300);
});

// Writing again raises the edit count from 1 to 2, so the success no longer matches what was sent
// and leaves the field alone.
test('keeps what is written while a message is on its way', () => {
  const draft = openDraft('Hello');
  draft.submit();
  draft.write('And');
  sent[0]?.onSuccess();
  expect(shown()).toBe('And');
  expect(events.onSent).toHaveBeenCalledOnce();
});

test.each([
  [10017, 'toast.messageSendMuted'],
  [7015, 'toast.messageContentRejected'],
  [80001, 'toast.messageContentRejected'],
  [undefined, 'toast.operationFailed'],
])('a refusal with %s says %s, once, and keeps the text', (code, reason) => {
  openDraft('Hello').submit();
  const error = Object.assign(new Error('Refused'), { code });
  sent[0]?.onError(error);
  // The first answer has already ended the attempt, so this one is ignored.
  sent[0]?.onError(error);
  expect(events.onRefused.mock.calls).toEqual([[reason]]);
  expect(shown()).toBe('Hello');
});

test('an answer for a room that was left does nothing', () => {
  const draft = openDraft('Hello');
  draft.submit();
  draft.end();
  sent[0]?.onError(new Error('Late'));
  sent[0]?.onSuccess();
  expect(events.onRefused).not.toHaveBeenCalled();
  expect(events.onSent).not.toHaveBeenCalled();
});
