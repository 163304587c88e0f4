// Local storage under a prefix, so that two stores of one page can be cleared apart.
export function createPrefixedStorage(prefix: string) {
  return {
    get: (key: string): string | null => globalThis.localStorage.getItem(prefix + key),
    set: (key: string, value: string): void => globalThis.localStorage.setItem(prefix + key, value),
    remove: (key: string): void => globalThis.localStorage.removeItem(prefix + key),
  };
}
