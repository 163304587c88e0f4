/*
 * Gives tests a native side that they steer by hand. Calls are recorded and answered with OK
 * unless holdNextCall makes one wait, and push hands a value to the listeners of a key as the app
 * would get it from outside. The listeners and recorded calls belong to the module, so tests that
 * share it share them too.
 */
import { vi } from 'vitest';
import type { NativeRequest, NativeResponse, PushListener } from '@/platform/live-bridge';

const listeners = new Set<{ key: string; listener: PushListener }>();

export const OK: NativeResponse = { code: 0, message: '' };

/** Stands in for the door: `vi.mock('@/platform/live-bridge', () => import('…/testing/native'))`. */
export const hybridBridgeProxy = {
  supportsLiveLoginEvents: true,
  callAPI: vi.fn(async (_request: NativeRequest) => OK),
  addListener(key: string, listener: PushListener) {
    // A new object each time, so a listener added twice is called twice and each remove takes away
    // its own entry.
    const entry = { key, listener };
    listeners.add(entry);
    return { remove: () => void listeners.delete(entry) };
  },
  subscribeLiveMediaObservation: vi.fn<(scope: string) => Promise<string>>(),
  readLiveMediaObservation: vi.fn<() => Promise<string>>(),
  removeLiveMediaObservation: vi.fn(),
  getLiveMediaObservationCapabilities: vi.fn<() => Promise<string>>(),
};

export const nativeCalls = () => hybridBridgeProxy.callAPI.mock.calls.map(([{ api }]) => api);

/** The next call waits. Gives back what answers it. */
export function holdNextCall(): (answer?: NativeResponse) => void {
  let settle: (answer: NativeResponse) => void;
  hybridBridgeProxy.callAPI.mockReturnValueOnce(
    new Promise((resolve) => {
      // Runs while the promise is being made, so settle is set before the caller gets the function
      // below.
      settle = resolve;
    }),
  );
  return (answer = OK) => settle(answer);
}

export function push(key: string, value: unknown) {
  // Goes over a copy, so listeners may add or remove others meanwhile.
  for (const entry of [...listeners]) if (entry.key === key) entry.listener(value);
}

/**
 * Keys are compared as text, so the order of the members in this JSON matters.
 */
export const pushField = (store: string, name: string, value: unknown, roomID: string | null = null) =>
  push(JSON.stringify({ type: 'state', store, name, roomID, listenerID: null }), { [name]: value });
