import { beforeEach, expect, it, vi } from 'vitest';
import {
  clearChatHistoryMemoryCache,
  getCachedChatHistory,
  setCachedChatHistory,
} from './chat-history-cache';

const KEY = 'orlavo.kv.chat-conversation-pointer.store';
const ID = '6f1c2a52-4f0d-4a37-9d0e-2f8f7f1f0a11';
const pointer = { contextFingerprint: 'a', conversationId: ID };

const stored = new Map<string, string>();
vi.stubGlobal('localStorage', {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, value: string) => stored.set(key, value),
  removeItem: (key: string) => stored.delete(key),
});
const readStored = () => JSON.parse(stored.get(`${KEY}.v2`) ?? 'null');

async function openPointers() {
  vi.resetModules();
  (await import('@/store/testing/device')).signInAs('lin');
  const { useChatConversationPointerStore } = await import('../attic/conversation-pointer.store');
  return useChatConversationPointerStore.getState;
}

beforeEach(() => {
  stored.clear();
  clearChatHistoryMemoryCache();
});

it('keeps the twelve transcripts written last, and each user only their own', () => {
  const write = (contextFingerprint: string, ownerUserId = 'lin') =>
    setCachedChatHistory({ contextFingerprint, ownerUserId, messages: [], tarotReading: null });
  const has = (contextFingerprint: string, ownerUserId = 'lin') =>
    getCachedChatHistory({ contextFingerprint, ownerUserId }) !== null;

  for (let index = 0; index < 12; index += 1) write(`talk:${index}`);
  write('talk:1');
  expect(has('talk:0')).toBe(true);
  write('talk:0', 'chen');
  expect([has('talk:0'), has('talk:1'), has('talk:2'), has('talk:0', 'chen')]).toEqual([
    false,
    true,
    true,
    true,
  ]);
  clearChatHistoryMemoryCache('lin');
  expect([has('talk:1'), has('talk:0', 'chen')]).toEqual([false, true]);
});

it('takes over the pointer of an earlier version', async () => {
  stored.set(KEY, JSON.stringify({ state: { pointer }, version: 0 }));
  const pointers = await openPointers();
  expect(pointers().getPointer('a')).toEqual(pointer);
  expect(readStored()).toEqual({ state: { pointer, pointersByContext: { a: pointer } }, version: 1 });
  pointers().clearAllPointers();
  expect(stored.has(KEY)).toBe(false);
});

it('drops only the stored pointers that are broken', async () => {
  const other = { contextFingerprint: 'b', conversationId: ID };
  stored.set(
    `${KEY}.v2`,
    JSON.stringify({
      state: { pointer: 7, pointersByContext: { a: pointer, c: other, d: null } },
      version: 1,
    }),
  );
  const pointers = await openPointers();
  expect(pointers().pointersByContext).toEqual({ a: pointer });
  expect(pointers().pointer).toBeNull();
});

it('remembers which conversation goes on in a context', async () => {
  stored.set(KEY, '{broken');
  const pointers = await openPointers();
  const made = pointers().ensurePointer('x');
  expect(pointers().ensurePointer('x')).toBe(made);
  expect(readStored().state.pointer).toEqual(made);
  pointers().clearPointer();
  expect(readStored().state).toEqual({ pointer: null, pointersByContext: {} });
});
