/*
 * Lets Node tests open relays over `ws`, each with its own window number and a network that never
 * changes.
 */
import { RELAY_PATH } from '@orlavo/shared-types/relay';
import { WebSocket } from 'ws';
import { systemClock } from '@/core/time/clock';
import { createRelay } from '../create-relay';
import type { Socket } from '../line';

let windows = 0;

/** The relay of one more window, in Node, on a running sandbox. */
export function openWindow(sandboxUrl: string) {
  const address = `${sandboxUrl.replace('http', 'ws')}/api${RELAY_PATH}?window=window-${++windows}`;
  return createRelay({
    // At most one message event per tick, so promise callbacks run between frames.
    openSocket: () => new WebSocket(address, { allowSynchronousEvents: false }) as unknown as Socket,
    clock: systemClock,
    isOnline: () => true,
    onNetworkChange() {},
  });
}
