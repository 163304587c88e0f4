/*
 * Turns chat messages into checked copies and delivers them in batches. Reading adds new messages
 * to a pending map and starts a delivery unless one is running. The delivery empties the map batch
 * by batch, and a message leaves it once the server has taken it. Stopping ends the waits and lets
 * no further batch go out.
 */
import {
  LIVE_ROOM_MESSAGE_BATCH_LIMIT,
  type LiveRoomCapturedMessage,
  liveRoomCapturedMessageSchema,
} from '@orlavo/shared-types/live-streaming';
import { isRecord } from '@/core/is-record';
import type { Clock } from '@/core/time/clock';
import {
  type BarrageMessage,
  barrageMessageId,
  barrageTextOf,
  isBarrageTextMessage,
  isLocalBarrageTip,
} from '@/features/live-kit/chat/barrage-message';
import { MessageWindow } from '../captions/message-window';

const MOST_PENDING = 1000;
const GATHERS_FOR_MS = 300;
const RETRY_AFTER_MS = 2000;

/**
 * A safe integer can still lie beyond what a Date holds: 9e12 seconds are 9e15 ms, above the limit
 * of 8.64e15. toISOString would throw there, so the time is left out instead.
 */
function sentAtOf({ timestampInSecond: seconds }: BarrageMessage) {
  const date = Number.isSafeInteger(seconds) ? new Date(Number(seconds) * 1000) : undefined;
  return date && !Number.isNaN(date.getTime()) ? date.toISOString() : undefined;
}

/**
 * Whatever the schema refuses comes out as undefined and is skipped, so one malformed message
 * doesn't hold up the others.
 */
function toCapturedMessage(message: BarrageMessage): LiveRoomCapturedMessage | undefined {
  if (!isBarrageTextMessage(message)) return;
  // Some versions of the native side name the sender on the message itself.
  const { sender, userID, nickname } = message as Record<string, unknown>;
  const person = isRecord(sender) ? sender : {};
  const sentAt = sentAtOf(message);
  return liveRoomCapturedMessageSchema.safeParse({
    messageId: barrageMessageId(message),
    senderProviderUserId: userID ?? person.userID ?? sender,
    senderName: nickname ?? person.userName ?? person.nickname,
    text: barrageTextOf(message),
    ...(sentAt && { sentAt }),
  }).data;
}

interface MessageCapturePorts {
  clock: Clock;
  /** Rejects when the server hasn't taken them. */
  send: (messages: LiveRoomCapturedMessage[]) => Promise<unknown>;
}

/** The chat runs through the SDK. This gives the server its copy, by which it is moderated. */
export function createMessageCapture({ clock, send }: MessageCapturePorts) {
  const window = new MessageWindow();
  const pending = new Map<string, LiveRoomCapturedMessage>();
  let onTheirWay = new Set<string>();
  let isDelivering = false;
  const end = new AbortController();

  function add(message: LiveRoomCapturedMessage) {
    if (pending.size >= MOST_PENDING) {
      // At the limit the oldest message gives way, but not one in the batch under way, whose
      // outcome is still open.
      const oldest = [...pending.keys()].find((id) => !onTheirWay.has(id));
      if (oldest) pending.delete(oldest);
    }
    pending.set(message.messageId, message);
  }

  async function deliver() {
    await clock.wait(GATHERS_FOR_MS, end.signal);
    while (pending.size > 0) {
      const batch = [...pending.values()].slice(0, LIVE_ROOM_MESSAGE_BATCH_LIMIT);
      onTheirWay = new Set(batch.map(({ messageId }) => messageId));
      // A rejection becomes false here, so a failed send leads to another try and doesn't end the
      // loop.
      const isTaken = await send(batch).then(
        () => true,
        () => false,
      );
      if (end.signal.aborted) return;
      // Removes by id, since messages may have been added during the send. The loop picks those up
      // without a new gathering time.
      if (isTaken) for (const id of onTheirWay) pending.delete(id);
      onTheirWay = new Set();
      if (!isTaken) await clock.wait(RETRY_AFTER_MS, end.signal);
    }
  }

  return {
    read(messages: readonly BarrageMessage[]) {
      const arrived = window.takeNew(messages, (message) =>
        isLocalBarrageTip(message) ? null : barrageMessageId(message),
      );
      for (const message of arrived.flatMap((each) => toCapturedMessage(each) ?? [])) add(message);
      if (isDelivering || pending.size === 0 || end.signal.aborted) return;
      isDelivering = true;
      // Only its end rejects.
      void deliver()
        .catch(() => {})
        .finally(() => {
          isDelivering = false;
        });
    },

    stop: () => end.abort(),
  };
}
