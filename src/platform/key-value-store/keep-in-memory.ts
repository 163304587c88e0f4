interface Storage {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): unknown;
  keys?(): string[];
  /** Where what is set is gone with the page anyway. */
  isForgetful?(): boolean;
}

/** What has to outlive the app couldn't be stored, and so what it was to guard must not be done. */
export class NotStoredError extends Error {
  override name = 'NotStoredError';
}

const waiting = new Set<() => void>();
let isFull = false;

/** Runs once, when the device has refused to store something: at once if it has already. */
export function whenStorageFull(run: () => void): () => void {
  if (isFull) run();
  else waiting.add(run);
  return () => void waiting.delete(run);
}

function tellFull() {
  isFull = true;
  for (const run of waiting) run();
  waiting.clear();
}

const refusals = new Set<() => void>();

/** Runs each time that something was left undone because it couldn't be noted. Gives back its own end. */
export function onNotStored(run: () => void): () => void {
  refusals.add(run);
  return () => void refusals.delete(run);
}

/** What the device refuses to store lasts for as long as the app runs. */
export function keepInMemory<Kind extends Storage>(
  storage: Kind,
): Kind & { setForSure(key: string, value: string): void } {
  const memory = new Map<string, string>();
  return {
    ...storage,
    /** For what guards money: throws `NotStoredError` where the device can't store it. */
    setForSure(key: string, value: string) {
      try {
        if (storage.isForgetful?.()) throw new Error('Nothing is kept here');
        storage.set(key, value);
      } catch (cause) {
        for (const run of refusals) run();
        throw new NotStoredError('The device is full', { cause });
      }
      memory.delete(key);
    },
    get: (key: string) => memory.get(key) ?? storage.get(key),
    set(key: string, value: string) {
      try {
        storage.set(key, value);
        memory.delete(key);
      } catch {
        memory.set(key, value);
        tellFull();
      }
    },
    remove(key: string) {
      memory.delete(key);
      return storage.remove(key);
    },
    ...(storage.keys && { keys: () => [...new Set([...(storage.keys?.() ?? []), ...memory.keys()])] }),
  };
}
