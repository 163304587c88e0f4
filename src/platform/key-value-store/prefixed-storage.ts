const memory = new Map<string, string>();

const memoryStorage = {
  getItem: (key: string) => memory.get(key) ?? null,
  setItem: (key: string, value: string) => void memory.set(key, value),
  removeItem: (key: string) => void memory.delete(key),
};

function findLocalStorage() {
  try {
    return globalThis.localStorage;
  } catch {
    return null;
  }
}

// A browser that keeps no site data still runs the app, for as long as the page is open.
const openStorage = () => findLocalStorage() ?? memoryStorage;

// Local storage under a prefix, so that two stores of one page can be cleared apart.
export function createPrefixedStorage(prefix: string) {
  return {
    get: (key: string): string | null => openStorage().getItem(prefix + key),
    set: (key: string, value: string): void => openStorage().setItem(prefix + key, value),
    remove: (key: string): void => openStorage().removeItem(prefix + key),
    keys(): string[] {
      const storage = openStorage();
      const keys = storage === memoryStorage ? [...memory.keys()] : Object.keys(storage);
      return keys.filter((key) => key.startsWith(prefix)).map((key) => key.slice(prefix.length));
    },
    isForgetful: () => findLocalStorage() === null,
    // Names each key that another window has changed.
    subscribe(listener: (key: string) => void): () => void {
      const tell = ({ key }: StorageEvent) => key?.startsWith(prefix) && listener(key.slice(prefix.length));
      globalThis.addEventListener?.('storage', tell);
      return () => globalThis.removeEventListener?.('storage', tell);
    },
  };
}
