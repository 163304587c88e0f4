interface Storage {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): unknown;
  keys?(): string[];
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

/** What the device refuses to store lasts for as long as the app runs. */
export function keepInMemory<Kind extends Storage>(storage: Kind): Kind {
  const memory = new Map<string, string>();
  return {
    ...storage,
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
