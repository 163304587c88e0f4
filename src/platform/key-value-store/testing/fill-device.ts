import { onTestFinished, vi } from 'vitest';
import { keyValueStore } from '..';

/** For the rest of the test this browser keeps what it has, and has no room for more. */
export function fillDevice(): void {
  const items = new Map(
    keyValueStore.keys().map((key) => [`orlavo.kv.${key}`, keyValueStore.get(key) ?? '']),
  );
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => items.get(name) ?? null,
    setItem(name: string, text: string) {
      if (text.length > (items.get(name)?.length ?? 0)) throw new DOMException('Full', 'QuotaExceededError');
      items.set(name, text);
    },
    removeItem: (name: string) => void items.delete(name),
  });
  onTestFinished(() => void vi.unstubAllGlobals());
}
