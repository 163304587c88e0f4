/*
 * Creates the bridge once, on import, so its importers share one session.
 */
import { keyValueStore } from '../../key-value-store';
import { relay } from '../../relay';
import { createBridgeOverRelay } from './create-bridge';

export const bridgeOverRelay = createBridgeOverRelay(relay, keyValueStore);
