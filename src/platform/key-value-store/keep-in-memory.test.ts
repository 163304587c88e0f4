/*
 * Tests what the store does when the device refuses to write. One map, disk, stands behind both
 * the fake local storage and the fake MMKV, so a test can see what really got stored. Browser
 * writes fail while isFull is set; the phone's fail regardless.
 */
import { beforeEach, expect, test, vi } from 'vitest';

const disk = new Map<string, string>();
let isFull = false;

vi.stubGlobal('localStorage', {
  getItem: (key: string) => disk.get(key) ?? null,
  setItem(key: string, value: string) {
    if (isFull) throw new DOMException('Full', 'QuotaExceededError');
    disk.set(key, value);
  },
  removeItem: (key: string) => void disk.delete(key),
});

vi.mock('react-native-mmkv', () => ({
  createMMKV: () => ({
    getString: (key: string) => disk.get(key),
    set() {
      throw new Error('Failed to set value');
    },
    getAllKeys: () => [...disk.keys()],
  }),
}));

beforeEach(() => {
  // Values held in memory and the note that the device is full live as long as their modules, so
  // each test must import the store anew.
  vi.resetModules();
  disk.clear();
  isFull = true;
});

test('starts on a full device, and keeps there what is chosen until the app closes', async () => {
  const { getInitialLocale, setStoredLocale, getStoredLocale } = await import('@/i18n/stored-locale');
  const { whenStorageFull } = await import('.');
  const tell = vi.fn();
  whenStorageFull(tell);
  expect(getInitialLocale()).toBe('en');
  setStoredLocale('th');
  expect(getStoredLocale()).toBe('th');
  expect(tell).toHaveBeenCalledTimes(1);
  expect(disk.size).toBe(0);
});

test('a value that fits again replaces the one in memory, and removing ends both', async () => {
  const { keyValueStore } = await import('.');
  keyValueStore.set('a', 'kept');
  expect(keyValueStore.get('a')).toBe('kept');
  isFull = false;
  keyValueStore.set('a', 'stored');
  expect([keyValueStore.get('a'), ...disk.values()]).toEqual(['stored', 'stored']);
  isFull = true;
  // Memory now holds "newer" in front of "stored" on the disk. Were only the first removed, the
  // older value would come back.
  keyValueStore.set('a', 'newer');
  keyValueStore.remove('a');
  expect(keyValueStore.get('a')).toBeNull();
});

test.each([
  ['a browser', () => import('.')],
  ['a phone', () => import('./index.ts')],
])('%s that is full takes nothing that has to outlive the app', async (_, open) => {
  const { keyValueStore, NotStoredError } = await open();
  keyValueStore.set('a', 'in memory');
  expect(() => keyValueStore.setForSure('a', 'paid')).toThrow(NotStoredError);
  expect([keyValueStore.get('a'), disk.size]).toEqual(['in memory', 0]);
});

test('a browser that keeps no site data takes nothing that has to outlive the page', async () => {
  const blocked = vi.spyOn(globalThis, 'localStorage', 'get').mockImplementation(() => {
    throw new DOMException('Denied', 'SecurityError');
  });
  const { keyValueStore, NotStoredError } = await import('.');
  // This write succeeds, into the page's own memory. So it is isForgetful that makes setForSure
  // refuse below, not a write that throws.
  keyValueStore.set('a', 'in memory');
  expect(keyValueStore.get('a')).toBe('in memory');
  expect(() => keyValueStore.setForSure('a', 'paid')).toThrow(NotStoredError);
  blocked.mockRestore();
});
