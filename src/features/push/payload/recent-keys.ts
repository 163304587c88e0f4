const CAPACITY = 64;

/** Remembers the last keys, so that what comes twice counts once. */
export function createRecentKeys() {
  const keys = new Set<string>();
  return {
    /** False for a key that is remembered already. */
    claim(key: string): boolean {
      if (keys.has(key)) return false;
      keys.add(key);
      if (keys.size > CAPACITY) keys.delete([...keys][0] ?? key);
      return true;
    },
    release: (key: string): void => void keys.delete(key),
  };
}
