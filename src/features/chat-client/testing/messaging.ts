/*
 * Supplies sample credentials, sessions and messages for chat tests, and a messaging kit that
 * works in memory. The samples agree with each other: the same two users, the same app id and
 * generation 2 by default, so a test states only what it varies. The kit serves history from the
 * given thread and hands events to its subscribers at once.
 */
import type { CommunicationEvent, TencentNativeMessage } from '@orlavo/shared-types/im';
import type { MasterChatCredential, MasterChatSessionListItem } from '@orlavo/shared-types/master-chat';
import { vi } from 'vitest';

export const ME = 'me';
export const PEER = 'peer';

/**
 * Pads the number to twelve digits: 7 gives a last group of 000000000007. The same number gives
 * the same id everywhere, which ties sessions and messages together.
 */
export const uuid = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`;

export const credential = (changes?: Partial<MasterChatCredential>): MasterChatCredential => ({
  provider: 'tencent',
  sdkAppId: 7,
  userId: ME,
  userSig: 'signature',
  expiresAt: 1,
  ...changes,
});

export const listItem = (number: number, sdkAppId = 7): MasterChatSessionListItem => ({
  session: {
    sessionId: uuid(number),
    masterId: 'chen',
    customerUserId: PEER,
    status: 'active',
    createdAt: '2026-03-01T08:00:00Z',
    updatedAt: '2026-03-01T08:00:00Z',
    transport: {
      provider: 'tencent',
      sdkAppId,
      environment: 'dev',
      conversationId: 'c',
      peerUserId: PEER,
      generation: 2,
    },
  },
  counterpart: { userId: PEER, userIdDisplay: null, name: 'Lin', avatarUrl: null },
});

/**
 * Fits the session of listItem with the same number, as both take their id from uuid. Another
 * generation makes it differ from that session's transport.
 */
export const paid = (session: number, generation = 2) => ({
  masterChatBinding: { version: 1, sessionId: uuid(session), generation, clientMessageId: uuid(0) },
});

export const direct = (conversation: number) => ({
  directMessageVersion: 1,
  conversationId: uuid(conversation),
  clientMessageId: uuid(0),
  sendOperationId: uuid(0),
  serverSequence: 1,
  textHash: 'a'.repeat(64),
  provider: 'tencent',
  generation: 2,
});

/** From the peer and unread. Its text is its id. */
export const received = (
  id: string,
  attributes: TencentNativeMessage['attributes'],
  changes?: Partial<TencentNativeMessage>,
): TencentNativeMessage => ({
  id,
  sdkMessageId: id,
  conversationId: PEER,
  conversationType: 'chat',
  from: PEER,
  to: ME,
  text: id,
  attributes,
  timestamp: 1,
  direction: 'receive',
  status: 'sent',
  isRead: false,
  localRead: false,
  ...changes,
});

/**
 * Spread over a received message, it turns the direction round.
 */
export const SENT = { from: ME, to: PEER, direction: 'send' } as const;

/** A messaging kit with one conversation, the newest message first. What is sent comes back as it was given. */
export function fakeKit(thread: TencentNativeMessage[] = []) {
  const listeners = new Set<(event: CommunicationEvent) => void>();
  const emit = (event: CommunicationEvent) => {
    // Goes through a copy, so a listener that subscribes another during the event doesn't have it
    // called in the same round.
    for (const listener of [...listeners]) listener(event);
  };
  return {
    emit,
    deliver: (message: TencentNativeMessage) => emit({ type: 'message', message }),
    callCommunicationAPI: vi.fn(async (name: string, params: object = {}): Promise<unknown> => {
      // The id and text are the name of the call, unless the parameters bring their own.
      if (name !== 'history') return received(name, {}, { ...SENT, ...params });
      const { cursor, limit } = params as { cursor: string | null; limit: number };
      // The page starts behind the cursor: found at index 4, it starts at 5. A null or unknown
      // cursor gives -1 + 1, so the newest message.
      const start = thread.findIndex(({ sdkMessageId }) => sdkMessageId === cursor) + 1;
      return { cursor: null, messages: thread.slice(start, start + limit) };
    }),
    subscribeCommunication(listener: (event: CommunicationEvent) => void) {
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
  };
}
