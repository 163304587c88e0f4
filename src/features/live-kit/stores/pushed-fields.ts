import { isRecord } from '@/core/is-record';
import { decode } from '../bridge/decode';
import { addListener } from '../bridge/HybridBridge';
import { stateListenerKey } from '../bridge/listener-key';
import { logTrouble } from '../log';

/** For each field that the native side pushes: what its value changes in the store, if anything. One that throws changes nothing. */
export type FieldReaders<State> = Record<string, (pushed: unknown) => Partial<State> | undefined>;

/** For a store whose fields are called as the native side calls them. */
export const fieldReaders = <State extends object>(
  readers: {
    [Field in keyof State]?: (pushed: unknown) => State[Field];
  },
): FieldReaders<State> =>
  Object.fromEntries(
    Object.entries(readers as Record<string, (pushed: unknown) => unknown>).map(([field, read]) => [
      field,
      (pushed) => ({ [field]: read(pushed) }) as Partial<State>,
    ]),
  );

function readAs<Value>(isOfKind: (value: unknown) => boolean, pushed: unknown, fallback: Value): Value {
  const value = decode(pushed);
  if (isOfKind(value)) return value as Value;
  if (value && value === pushed) logTrouble('stores/pushed-fields');
  return fallback;
}

export const readList = <Item>(pushed: unknown): Item[] => readAs<Item[]>(Array.isArray, pushed, []);

export const readRecord = <Value>(pushed: unknown, fallback: Value): Value =>
  readAs(isRecord, pushed, fallback);

/** Whatever it is. A text that is no JSON gives the fallback. */
export const readJson = <Value>(pushed: unknown, fallback: Value): Value =>
  readAs((value) => value !== pushed || typeof value !== 'string', pushed, fallback);

export const readNumber = (pushed: unknown): number =>
  typeof pushed === 'number' ? pushed : Number(pushed) || 0;

/** From a record of numbers, or a list of pairs. What isn't a number is left out. */
export function readNumbersByUser(pushed: unknown): ReadonlyMap<string, number> | null {
  const value = decode(pushed);
  const pairs = isRecord(value) ? Object.entries(value) : value;
  if (!Array.isArray(pairs) || !pairs.every(Array.isArray)) return null;
  return new Map(
    pairs.filter(
      (pair): pair is [string, number] => typeof pair[0] === 'string' && typeof pair[1] === 'number',
    ),
  );
}

/** Keeps one native listener for each field. A push under any of them may carry several. Gives back its own end. */
export function followFields<State>(
  store: string,
  roomID: string | null,
  readers: FieldReaders<State>,
  apply: (change: Partial<State>) => void,
): () => void {
  function readField(field: string, value: unknown) {
    try {
      return Object.hasOwn(readers, field) ? readers[field]?.(value) : undefined;
    } catch {
      logTrouble('stores/pushed-fields');
    }
  }

  function read(pushed: unknown) {
    const record = decode(pushed);
    if (!isRecord(record)) return typeof record === 'string' && logTrouble('stores/pushed-fields');
    apply(Object.assign({}, ...Object.entries(record).map(([field, value]) => readField(field, value))));
  }

  const handles = Object.keys(readers).map((field) =>
    addListener(stateListenerKey(store, field, roomID), read),
  );
  return () => {
    for (const handle of handles) handle?.remove();
  };
}
