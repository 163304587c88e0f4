/*
 * Builds the app's shared relay from the real clock, the network state and the server's address.
 * Without `hasRelay` it gets no way to open a socket, and its logins and calls answer
 * `unavailable`.
 */
import { RELAY_PATH } from '@orlavo/shared-types/relay';
import { buildApiWebSocketUrl } from '@/core/addresses/server-address';
import { systemClock } from '@/core/time/clock';
import { newUuid } from '../ids';
import { subscribeNetworkState } from '../network-state';
import { createRelay } from './create-relay';
import { hasRelay, isOnline } from './environment';

export type { Relay, RelayState } from './create-relay';

/**
 * Made once per load, so every reconnect carries the same id.
 */
const windowId = newUuid();

/** For the doors that stand on it. Features never touch it. */
export const relay = createRelay({
  openSocket: hasRelay
    ? () => new WebSocket(buildApiWebSocketUrl(RELAY_PATH, { window: windowId }))
    : undefined,
  clock: systemClock,
  isOnline,
  onNetworkChange: subscribeNetworkState,
});
