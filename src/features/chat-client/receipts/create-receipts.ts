/*
 * Turns received text messages into receipts and keeps each one until the server takes it, refuses
 * it for good, or its user leaves. A message is checked and given a key, then submit joins or
 * starts an attempt, which ends in removal, a timed retry or a place among the acknowledged keys.
 * Pending keys hold the user alone, while acknowledged keys also hold the token.
 */
import {
  type AcknowledgeDirectMessageReceiptRequest,
  tencentDirectMessageAttributesSchema,
} from '@orlavo/shared-types/direct-message';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import type { Clock } from '@/core/time/clock';

/**
 * The wait after the first, second and third failure. A fourth failure finds no delay, so the
 * receipt rests in the pending map until a retry is asked for.
 */
const RETRY_DELAYS_MS = [1000, 3000, 10_000];
const REMEMBERED = 1000;

export interface DirectMessageReceiptOwner {
  appUserId: string;
  /** The access token under which the message arrived. It is only compared. */
  appSessionKey: string;
}

interface ReceivedMessage {
  id: string;
  type: string;
  direction: string;
  text: string;
  attributes: unknown;
}

/**
 * The object's identity matters: after a clearing, another receipt may hold the same key. The
 * operation is set only while an attempt runs, and the attempts count starts again at a reconnect.
 */
interface PendingDirectMessageReceipt {
  key: string;
  appUserId: string;
  request: AcknowledgeDirectMessageReceiptRequest;
  attempts: number;
  cancelRetry?: () => void;
  operation?: Promise<boolean>;
}

interface Dependencies {
  send(request: AcknowledgeDirectMessageReceiptRequest): Promise<unknown>;
  /** Null unless that user is signed in. */
  getSessionKey(appUserId: string): string | null;
  onAcknowledged(appUserId: string): void;
  clock: Clock;
}

/**
 * A 404 is final, while a 408, a 429, a 500 or an error without a status is worth another attempt.
 */
function isRefusedForGood(error: unknown) {
  const status = getErrorStatus(error) ?? 0;
  const isRefusal = status >= 400 && status < 500 && status !== 408 && status !== 429;
  return isRefusal && getErrorCode(error) !== 'CHAT_SEND_RESULT_UNKNOWN';
}

/**
 * The user id has to come first, because clearing matches on it as a prefix. A pending key looks
 * like lin:tencent:1:operation, and an acknowledged one like lin:token:tencent:1:operation.
 */
const keyOf = (owner: string[], { attributes }: AcknowledgeDirectMessageReceiptRequest) =>
  [...owner, 'tencent', attributes.generation, attributes.sendOperationId].join(':');

/**
 * Tells the server of each direct message that has reached this device. Nothing here fails its caller.
 * A pending receipt is its user's and outlives a token: the server knows of a delivery by nothing else.
 */
export function createReceipts({ send, getSessionKey, onAcknowledged, clock }: Dependencies) {
  const pending = new Map<string, PendingDirectMessageReceipt>();
  const acknowledged = new Set<string>();
  const isCurrent = (owner: DirectMessageReceiptOwner) =>
    getSessionKey(owner.appUserId) === owner.appSessionKey;

  function remove(receipt: PendingDirectMessageReceipt) {
    receipt.cancelRetry?.();
    // An attempt that ends after a clearing must not delete a newer receipt under the same key.
    if (pending.get(receipt.key) === receipt) pending.delete(receipt.key);
    return false;
  }

  async function attempt(receipt: PendingDirectMessageReceipt) {
    const { key, appUserId } = receipt;
    if (!getSessionKey(appUserId)) return remove(receipt);
    // A reconnect can come before the timer does, which would otherwise send the receipt once
    // more.
    receipt.cancelRetry?.();
    receipt.attempts += 1;
    try {
      await send(receipt.request);
    } catch (error) {
      // The state is read again because a sign-out or a clearing may have happened during the
      // send. Such a receipt must not set a new timer.
      if (!getSessionKey(appUserId) || isRefusedForGood(error) || pending.get(key) !== receipt)
        return remove(receipt);
      const delayMs = RETRY_DELAYS_MS[receipt.attempts - 1];
      if (delayMs) receipt.cancelRetry = clock.at(clock.now() + delayMs, () => submit(receipt));
      return false;
    }
    remove(receipt);
    // The token may have been renewed during the send, so the receipt is remembered under the
    // present one.
    const sessionKey = getSessionKey(appUserId);
    if (!sessionKey) return false;
    acknowledged.add(keyOf([appUserId, sessionKey], receipt.request));
    // A Set keeps the order of insertion, so its first key is the oldest and goes once there are
    // 1001.
    const [oldest = ''] = acknowledged;
    if (acknowledged.size > REMEMBERED) acknowledged.delete(oldest);
    onAcknowledged(appUserId);
    return true;
  }

  function submit(receipt: PendingDirectMessageReceipt) {
    // Callers during a running attempt get its promise, so one receipt is never in two sends at
    // once.
    receipt.operation ??= attempt(receipt).finally(() => {
      receipt.operation = undefined;
    });
    return receipt.operation;
  }

  async function acknowledge(
    { id, type, direction, text, ...message }: ReceivedMessage,
    owner: DirectMessageReceiptOwner,
  ) {
    const attributes = tencentDirectMessageAttributesSchema.safeParse(message.attributes).data;
    if (!attributes || direction !== 'receive' || type !== 'text') return false;
    const request = { provider: 'tencent' as const, providerMessageId: id, text, attributes };
    const { appUserId, appSessionKey } = owner;
    if (acknowledged.has(keyOf([appUserId, appSessionKey], request))) return false;
    const key = keyOf([appUserId], request);
    // A message that arrives again takes up the waiting receipt with its attempts count, and so
    // does not begin a new round of retries.
    const receipt = pending.get(key) ?? { key, appUserId, request, attempts: 0 };
    pending.set(key, receipt);
    return submit(receipt);
  }

  return {
    /** Gives the number of receipts that the server took. */
    async acknowledgeReceivedDirectMessages(messages: ReceivedMessage[], owner: DirectMessageReceiptOwner) {
      if (!isCurrent(owner)) return 0;
      const taken = await Promise.all(messages.map((message) => acknowledge(message, owner)));
      return taken.filter(Boolean).length;
    },

    async retryPendingDirectMessageReceipts(owner: DirectMessageReceiptOwner) {
      if (!isCurrent(owner)) return;
      const own = [...pending.values()].filter((receipt) => receipt.appUserId === owner.appUserId);
      for (const receipt of own) receipt.attempts = 0;
      await Promise.all(own.map(submit));
    },

    /** Without a user, everybody's. */
    clearDirectMessageReceipts(appUserId?: string) {
      // The colon keeps the user lin from also clearing the keys of linda.
      const isCleared = (key: string) => !appUserId || key.startsWith(`${appUserId}:`);
      for (const [key, receipt] of pending) if (isCleared(key)) remove(receipt);
      for (const key of acknowledged) if (isCleared(key)) acknowledged.delete(key);
    },
  };
}
