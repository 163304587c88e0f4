import { systemClock } from '@/core/clock';
import { buildApiWebSocketUrl } from '@/core/server-address';
import { newUuid } from '../ids';
import { subscribeNetworkState } from '../network-state';
import { createRelay } from './create-relay';
import { isOnline, relayPath } from './environment';

export type { Relay, RelayState } from './create-relay';

const windowId = newUuid();
const path = relayPath;

/** For the doors that stand on it. Features never touch it. */
export const relay = createRelay({
  openSocket: path ? () => new WebSocket(buildApiWebSocketUrl(path, { window: windowId })) : undefined,
  clock: systemClock,
  isOnline,
  onNetworkChange: subscribeNetworkState,
});
