import type { ImConversation, ImHistoryPage, TencentNativeMessage } from '@orlavo/shared-types/im';
import { isRecord } from '@/core/is-record';
import type { keyValueStore } from '../../key-value-store';

/** So many of the newest outlast the page. The others come back with the service's history. */
const STORED_COPIES = 500;
/** More arrivals than this, each on the heels of the last, are a burst. */
const BURST = { arrivals: 10, gapMs: 1500 };
const SAVE_AFTER_MS = 500;

export type DeviceStorage = Pick<typeof keyValueStore, 'get' | 'set'>;

const isMessage = (value: unknown): value is TencentNativeMessage =>
  isRecord(value) &&
  typeof value.sdkMessageId === 'string' &&
  typeof value.timestamp === 'number' &&
  isRecord(value.attributes);

const isUnsent = ({ status }: TencentNativeMessage) => status === 'failed';

function load(storage: DeviceStorage, key: string) {
  try {
    const { epoch, messages } = JSON.parse(storage.get(key) ?? '');
    return { epoch: epoch as unknown, messages: (messages as unknown[]).filter(isMessage) };
  } catch {
    return { epoch: undefined, messages: [] };
  }
}

export type LocalMessages = ReturnType<typeof openLocalMessages>;

/** One user's messages on this device: copies of those that have passed by, and those that were never sent. */
export function openLocalMessages(storage: DeviceStorage, userId: string) {
  const key = `im.messages.${userId}`;
  const stored = load(storage, key);
  const messages = new Map(stored.messages.map((message) => [message.sdkMessageId, message]));
  let epoch = stored.epoch;
  let run = { arrivals: 0, lastAt: 0 };
  let laterSave: ReturnType<typeof setTimeout> | undefined;

  const newestFirst = () => [...messages.values()].sort((one, other) => other.timestamp - one.timestamp);
  const of = ({ conversationId, conversationType }: ImConversation) =>
    newestFirst().filter(
      (message) => message.conversationId === conversationId && message.conversationType === conversationType,
    );

  function save(copies = STORED_COPIES) {
    clearTimeout(laterSave);
    laterSave = undefined;
    const kept = newestFirst().filter((message, index) => index < copies || isUnsent(message));
    try {
      storage.set(key, JSON.stringify({ epoch, messages: kept }));
    } catch {
      // On a full device they last as long as the page.
    }
  }

  return {
    userId,

    keep(arrived: TencentNativeMessage[]) {
      for (const message of arrived) {
        const localRead = messages.get(message.sdkMessageId)?.localRead ?? message.localRead;
        messages.set(message.sdkMessageId, { ...message, localRead });
      }
      if (arrived.length === 0) return;
      const now = Date.now();
      run = { arrivals: now - run.lastAt < BURST.gapMs ? run.arrivals + 1 : 1, lastAt: now };
      // Each save writes them all, so a burst of copies shares one. Anything less outlasts a reload at once.
      if (arrived.some(isUnsent) || run.arrivals <= BURST.arrivals) save();
      else laterSave ??= setTimeout(() => save(), SAVE_AFTER_MS);
    },

    page(conversation: ImConversation, cursor: string | null | undefined, limit: number): ImHistoryPage {
      const all = of(conversation);
      const start = all.findIndex(({ sdkMessageId }) => sdkMessageId === cursor) + 1;
      const rest = cursor && start === 0 ? [] : all.slice(start);
      return {
        messages: rest.slice(0, limit),
        cursor: rest.length > limit ? (rest[limit - 1]?.sdkMessageId ?? null) : null,
      };
    },

    /** Without ids, all that is there. */
    markRead(conversation: ImConversation, ids?: string[]) {
      for (const message of of(conversation)) {
        if (ids && !ids.includes(message.sdkMessageId)) continue;
        messages.set(message.sdkMessageId, { ...message, isRead: true, localRead: true });
      }
      save();
    },

    enterEpoch(current: string) {
      if (epoch === current) return;
      if (epoch) messages.clear();
      epoch = current;
      save();
    },

    /** Leaves on the device only what exists nowhere else. */
    close: () => save(0),
  };
}
