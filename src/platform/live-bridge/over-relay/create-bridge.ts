/*
 * Puts the relay, session, rooms, messages and call together behind the native module's interface.
 * Calls go in through callAPI to an operation here or on to the relay; pushes come back through
 * one handler that shares them out among inbox, rooms and listeners.
 */
import { IM_DELIVERIES, type ImDelivery } from '@orlavo/shared-types/im';
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { getErrorMessage } from '@/core/failure';
import type { Relay } from '../../relay';
import type { HybridBridgeProxy } from '../types';
import { createCallOperations } from './call-operations';
import { createMediaObserver } from './live/media-observer';
import { liveStage } from './live/stage';
import type { DeviceStorage } from './local-messages';
import { createMessageOperations } from './messages';
import type { Operations } from './operation';
import { createPushes } from './pushes';
import { createRooms } from './rooms';
import { createSession } from './session';
import { createTranscriber } from './transcriber';

/** The native module's stand-in. What it has no operation of its own for goes over the relay under the same name. */
export function createBridgeOverRelay(relay: Relay, storage: DeviceStorage): HybridBridgeProxy {
  const pushes = createPushes();
  const session = createSession(relay, pushes, storage);
  const rooms = createRooms(relay, pushes, liveStage);
  const operations: Operations = {
    ...session.operations,
    // Stands after the spread, so it replaces the session's own login. The answer doesn't wait for
    // the rooms to come back.
    async login(params) {
      const answer = await session.operations.login(params);
      void rooms.comeBack();
      return answer;
    },
    logout() {
      rooms.close();
      return session.operations.logout();
    },
    ...createMessageOperations(relay, () => session.getInbox()?.local),
    ...createCallOperations(relay, pushes),
    ...rooms.operations,
  };

  relay.onPush((key, value) => {
    // Deliveries go to the inbox alone and are dropped while there is none. Other pushes reach the
    // listeners only if the rooms don't take them.
    if (key === IM_DELIVERIES) session.getInbox()?.receive(value as ImDelivery);
    else if (!rooms.take(key, value)) pushes.publish(key, value);
  });
  relay.onLoginEvent((event) => event === 'kicked' && rooms.close());

  return {
    ...createTranscriber(relay, pushes),
    ...createMediaObserver(pushes, liveStage),
    supportsLiveLoginEvents: true,
    addListener: pushes.addListener,
    async callAPI({ api, params }) {
      try {
        // The await has to stay inside the try: without it a rejected operation, such as one with
        // malformed params, would reach the caller as an exception instead of an answer.
        return await (operations[api]?.(params) ?? relay.call(api, params));
      } catch (error) {
        return { code: RELAY_CODE.invalid, message: getErrorMessage(error) };
      }
    },
  };
}
