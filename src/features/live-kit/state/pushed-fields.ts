import { isRecord } from '@/core/is-record';
import { decode } from '../bridge/decode';
import { addListener } from '../bridge/HybridBridge';
import { stateListenerKey } from '../bridge/listener-key';
import { logTrouble } from '../log';

/** For each field that the native side pushes: what its value changes in the store, if anything. */
export type FieldReaders<State> = Record<string, (pushed: unknown) => Partial<State> | undefined>;

function readAs<Value>(isOfKind: (value: unknown) => boolean, pushed: unknown, fallback: Value): Value {
  const value = decode(pushed);
  if (isOfKind(value)) return value as Value;
  if (value && value === pushed) logTrouble('state/pushed-fields');
  return fallback;
}

export const readList = <Item>(pushed: unknown): Item[] => readAs<Item[]>(Array.isArray, pushed, []);

export const readRecord = <Value>(pushed: unknown, fallback: Value): Value =>
  readAs(isRecord, pushed, fallback);

/** Keeps one native listener for each field. A push under any of them may carry several. Gives back its own end. */
export function followFields<State>(
  store: string,
  roomID: string | null,
  readers: FieldReaders<State>,
  apply: (change: Partial<State>) => void,
): () => void {
  function read(pushed: unknown) {
    try {
      const record = typeof pushed === 'string' ? JSON.parse(pushed) : pushed;
      if (!isRecord(record)) return;
      for (const [field, value] of Object.entries(record)) {
        const change = Object.hasOwn(readers, field) && readers[field]?.(value);
        if (change) apply(change);
      }
    } catch {
      logTrouble('state/pushed-fields');
    }
  }

  const handles = Object.keys(readers).map((field) =>
    addListener(stateListenerKey(store, field, roomID), read),
  );
  return () => {
    for (const handle of handles) handle?.remove();
  };
}
