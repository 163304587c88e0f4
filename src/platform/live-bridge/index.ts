import { requireOptionalNativeModule } from 'expo';
import { bridgeOverRelay } from './over-relay/bridge';
import type { HybridBridgeProxy } from './types';

export type * from './types';

// Present in the builds that link the live and messaging SDKs.
export const hybridBridgeProxy: HybridBridgeProxy =
  requireOptionalNativeModule<HybridBridgeProxy>('HybridBridgeProxy') ?? bridgeOverRelay;
