import { bridgeOverRelay } from './over-relay/bridge';
import type { HybridBridgeProxy } from './types';

export type * from './types';

export const hybridBridgeProxy: HybridBridgeProxy = bridgeOverRelay;
