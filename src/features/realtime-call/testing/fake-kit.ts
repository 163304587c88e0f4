/*
 * Gives tests a kit whose calls go to a mock that resolves to undefined, and whose events are
 * played by hand through `emit`. `deferred` adds a promise that is settled from outside, for
 * holding a step open.
 */
import type { CommunicationEvent, RtcEvent } from '@orlavo/shared-types/im';
import { vi } from 'vitest';
import type { RtcKit } from '../media/types';

/** A bridge that agrees to everything, until `answer` is told otherwise. */
export function createFakeKit() {
  const listeners = new Set<(event: CommunicationEvent) => void>();
  const answer = vi.fn<RtcKit['callCommunicationAPI']>(async () => undefined);
  const kit: RtcKit = {
    callCommunicationAPI: answer,
    subscribeCommunication(listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
  return {
    load: async () => kit,
    answer,
    sent: () => answer.mock.calls.map(([name]) => name),
    emit(event: { name: RtcEvent['name'] } & Record<string, unknown>) {
      // The set is copied first, so listeners added or removed during an event don't change who
      // gets it.
      for (const listener of [...listeners]) listener({ type: 'rtc', ...event } as RtcEvent);
    },
  };
}

export function deferred<Value = void>() {
  // The executor of a promise runs at once, so these placeholders are replaced before the return
  // copies them.
  let settle = { resolve(_value: Value) {}, reject(_error: unknown) {} };
  const promise = new Promise<Value>((resolve, reject) => {
    settle = { resolve, reject };
  });
  return { promise, ...settle };
}
