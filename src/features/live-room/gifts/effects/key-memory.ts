/** Tells whether a key is new, as far back as so many keys. */
export function createKeyMemory(size: number) {
  const known = new Set<string>();
  return function isNew(key: string): boolean {
    if (known.has(key)) return false;
    known.add(key);
    const [oldest = ''] = known;
    if (known.size > size) known.delete(oldest);
    return true;
  };
}
