/*
 * Tests who may write, how many strangers can be reached in a day, and how one letter goes from
 * grant to receipt. Each test builds its own store, so follows, blocks and letters don't carry
 * over.
 */
import { randomUUID } from 'node:crypto';
import { expect, test } from 'vitest';
import { Clock } from '../clock';
import { follow } from '../follows/follows';
import { sendMessage } from '../im/messages';
import { PUTRI } from '../people/friends';
import { join, newcomerByPhone } from '../people/people';
import { CHEN, LIN, SOMCHAI } from '../people/seed';
import { block } from '../safety/blocks';
import { Store } from '../store';
import { conversationWith } from './conversations';
import { draftOf, grant, superviseLetters, takeReceipt, write } from './letters';
import { listOf } from './records';

function setUp() {
  const store = new Store(new Clock(undefined, () => {}));
  // Without this nothing would mark a letter as sent, and the limits, which count sent letters
  // only, would not apply.
  superviseLetters(store);
  function tryWrite(from: { id: string }, to: { id: string }) {
    try {
      write(store, from.id, to.id, 'Hello');
      return 'sent';
    } catch (error) {
      return (error as { code: string }).code;
    }
  }
  return { store, tryWrite };
}

test('who may write', () => {
  const { store, tryWrite } = setUp();
  expect(tryWrite(LIN, LIN)).toBe('CHAT_SELF_MESSAGE_FORBIDDEN');
  expect(tryWrite(LIN, SOMCHAI)).toBe('CHAT_INTERACTION_NOT_ALLOWED');
  // The sender's being a master is asked before anything about the other person.
  expect(tryWrite(CHEN, LIN)).toBe('CHAT_MASTER_SENDER_FORBIDDEN');
  expect(tryWrite(LIN, PUTRI)).toBe('sent');
  expect(tryWrite(LIN, PUTRI)).toBe('CHAT_STRANGER_MESSAGE_LIMIT_REACHED');
  // The order matters from here on: the follow lifts the limit that the first letter brought
  // about, and the block then outweighs the follow, because blocks are checked before stranger
  // limits.
  follow(store, PUTRI.id, LIN.id);
  expect(tryWrite(LIN, PUTRI)).toBe('sent');
  block(store, PUTRI.id, LIN.id);
  expect(tryWrite(LIN, PUTRI)).toBe('CHAT_INTERACTION_NOT_ALLOWED');
});

test('twenty new contacts a day', () => {
  const { store, tryWrite } = setUp();
  const results = Array.from({ length: 21 }, (_, index) =>
    tryWrite(PUTRI, join(store, newcomerByPhone(`+60 1770000${index}`))),
  );
  // The 20th try finds 19 contacts begun and passes, the 21st finds 20 and is refused.
  expect(results.slice(19)).toEqual(['sent', 'CHAT_DAILY_STRANGER_LIMIT_REACHED']);
});

test('a letter passes once and as granted, and counts from its receipt on', () => {
  const { store } = setUp();
  const conversation = conversationWith(store, LIN.id, PUTRI.id);
  const draft = draftOf(
    conversation,
    grant(store, conversation, LIN.id, { clientMessageId: randomUUID(), text: 'Hello' }),
  );
  // A refused message leaves the letter unsent, so the true draft can still pass after it.
  expect(() => sendMessage(store, LIN.id, { ...draft, text: 'Other' })).toThrow('not granted');
  const { id } = sendMessage(store, LIN.id, draft);
  expect(() => sendMessage(store, LIN.id, draft)).toThrow('not granted');

  const receipt = { ...draft, provider: 'tencent' as const, providerMessageId: id };
  // Lin wrote the letter, and a receipt counts only from its reader.
  expect(() => takeReceipt(store, LIN.id, receipt)).toThrow('No such message');
  // Until the receipt the letter doesn't count for Putri, who hasn't opened the conversation
  // either, so her list is empty.
  expect(listOf(store, PUTRI.id)).toEqual([]);
  takeReceipt(store, PUTRI.id, receipt);
  expect(listOf(store, PUTRI.id)).toMatchObject([{ unreadCount: 1, lastMessagePreview: 'Hello' }]);
});
