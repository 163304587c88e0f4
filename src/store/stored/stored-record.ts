import { isRecord } from '@/core/is-record';
import { keyValueStore } from '@/platform/key-value-store';
import { getUserId, useAuthStore } from '../auth.store';
import { OWNER_MARK } from './session-records';

type Place =
  // The signed-in user's, and gone at sign-out.
  | { lifetime: 'session'; key: string | ((userId: string) => string) }
  // Waits for its user to come back, as an unsettled payment must.
  | { lifetime: 'user'; key: (userId: string) => string }
  // Whoever holds the device.
  | { lifetime: 'device'; key: string };

type StoredRecordSetup<Value> = Place & {
  /** Makes a value of whatever was found, which is undefined where there is nothing or no JSON. */
  read(stored: unknown, version: unknown): Value;
  /** With a version, the record is stored as `{ state, version }`. */
  version?: number;
};

export interface StoredRecord<Value> {
  get(): Value;
  /** Null removes the record. */
  set(value: Value | null): void;
  /** As `set`, for what guards money: throws `NotStoredError` where the device can't store it. */
  setForSure(value: Value): void;
  /** Changes what is stored at this moment, which may be newer than what this window has seen. */
  update(change: (stored: Value) => Value | null): void;
  /** Tells of the changes that this window didn't make: another window's, and another user. */
  subscribe(listener: () => void): () => void;
}

/** JSON on the device. While nobody is signed in, a user's record reads as empty and takes no writes. */
export function storedRecord<Value>(setup: StoredRecordSetup<Value>): StoredRecord<Value> {
  const { lifetime, read, version } = setup;

  function locate() {
    if (setup.lifetime === 'device') return { key: setup.key, owner: null };
    const userId = getUserId();
    if (!userId) return null;
    const key = typeof setup.key === 'string' ? setup.key : setup.key(userId);
    return { key, owner: lifetime === 'session' ? userId : null };
  }

  function load(): unknown {
    const place = locate();
    const text = place && keyValueStore.get(place.key);
    if (!place || !text) return undefined;
    if (place.owner) {
      const marked = keyValueStore.get(OWNER_MARK + place.key);
      // Earlier versions set no mark.
      if (marked === null) keyValueStore.set(OWNER_MARK + place.key, place.owner);
      else if (marked !== place.owner) return undefined;
    }
    return JSON.parse(text);
  }

  function get(): Value {
    let stored: unknown;
    try {
      stored = load();
    } catch {
      stored = undefined;
    }
    if (version === undefined) return read(stored, undefined);
    const envelope = isRecord(stored) ? stored : {};
    return read(envelope.state, envelope.version);
  }

  function write(value: Value | null, store: (key: string, text: string) => void) {
    const place = locate();
    if (!place) return;
    const { key, owner } = place;
    if (owner && keyValueStore.get(OWNER_MARK + key) !== owner) {
      // In this order, a write that fails leaves nobody's record under another's name.
      keyValueStore.remove(key);
      keyValueStore.set(OWNER_MARK + key, owner);
    }
    if (value === null) keyValueStore.remove(key);
    else store(key, JSON.stringify(version === undefined ? value : { state: value, version }));
  }
  const set = (value: Value | null) => write(value, keyValueStore.set);

  function subscribe(listener: () => void) {
    let userId = getUserId();
    const leaveWindows = keyValueStore.subscribe((key) => {
      if (key === locate()?.key) listener();
    });
    const leaveUsers = useAuthStore.subscribe(() => {
      if (lifetime === 'device' || userId === getUserId()) return;
      userId = getUserId();
      listener();
    });
    return () => {
      leaveWindows();
      leaveUsers();
    };
  }

  return {
    get,
    set,
    setForSure: (value) => write(value, keyValueStore.setForSure),
    update: (change) => set(change(get())),
    subscribe,
  };
}
