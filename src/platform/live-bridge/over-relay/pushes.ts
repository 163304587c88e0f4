import type { RelayPushKey } from '@orlavo/shared-types/relay';
import { isRecord } from '@/core/is-record';
import { createListeners } from '@/core/listeners';
import type { ListenerHandle, PushListener } from '../types';

/** A listener id only tells listeners apart. It has no part in what they hear. */
const addressOf = (key: RelayPushKey) =>
  typeof key === 'string' ? key : JSON.stringify([key.store, key.name, key.roomID ?? null]);

function readKey(text: string): RelayPushKey | undefined {
  if (!text.startsWith('{')) return text;
  try {
    const key: unknown = JSON.parse(text);
    return isRecord(key) && key.store && key.name ? (key as RelayPushKey) : undefined;
  } catch {
    return undefined;
  }
}

const isField = (key: RelayPushKey) => typeof key !== 'string' && !/^on[A-Z]/.test(key.name);

export type Pushes = ReturnType<typeof createPushes>;

/** Hands values to the listeners of their key, on a later turn. A new listener gets a field's last value, and no past event. */
export function createPushes() {
  const listeners = createListeners<[string, unknown]>();
  const lastValues = new Map<string, unknown>();

  return {
    publish(key: RelayPushKey, value: unknown) {
      const address = addressOf(key);
      queueMicrotask(() => {
        if (isField(key)) lastValues.set(address, value);
        listeners.tell(address, value);
      });
    },

    addListener(text: string, listener: PushListener): ListenerHandle | undefined {
      const key = readKey(text);
      if (!key) return undefined;
      const address = addressOf(key);
      let lacksValue = true;
      const end = listeners.add((told, value) => {
        if (told !== address) return;
        lacksValue = false;
        listener(value);
      });
      queueMicrotask(() => lacksValue && lastValues.has(address) && listener(lastValues.get(address)));
      return {
        remove() {
          lacksValue = false;
          end();
        },
      };
    },

    /** What was told of a room that has been left is no longer true. */
    forgetRoom(roomID: string) {
      const ending = `,${JSON.stringify(roomID)}]`;
      queueMicrotask(() => {
        for (const address of lastValues.keys()) if (address.endsWith(ending)) lastValues.delete(address);
      });
    },

    forgetValues: () => queueMicrotask(() => lastValues.clear()),
  };
}
