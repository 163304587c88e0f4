type TextStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

function createMemoryStorage(): TextStorage {
  const values = new Map<string, string>();
  return {
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => {
      values.set(key, value);
    },
    removeItem: (key) => {
      values.delete(key);
    },
  };
}

const memory = createMemoryStorage();

// A browser that keeps no site data still runs the app, for as long as the page is open.
function openStorage(): TextStorage {
  try {
    return globalThis.localStorage ?? memory;
  } catch {
    return memory;
  }
}

// Local storage under a prefix, so that two stores of one page can be cleared apart.
export function createPrefixedStorage(prefix: string) {
  return {
    get: (key: string): string | null => openStorage().getItem(prefix + key),
    set: (key: string, value: string): void => openStorage().setItem(prefix + key, value),
    remove: (key: string): void => openStorage().removeItem(prefix + key),
  };
}
