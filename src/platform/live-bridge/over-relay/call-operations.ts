/*
 * Routes the "communication." operations to a call that is created on first use. Operations that
 * arrive while it loads wait for the same promise, so they all act on one call state.
 */
import { COMMUNICATION_EVENTS } from '@orlavo/shared-types/im';
import type { Relay } from '../../relay';
import type { createCall } from './call';
import type { Operations } from './operation';
import type { Pushes } from './pushes';

const NAMES = ['join', 'leave', 'suspendAudio', 'speaker'] as const;

/** The media are loaded with the first call, so that a chat doesn't pay for them. */
export function createCallOperations(relay: Relay, pushes: Pushes): Operations {
  let loading: Promise<ReturnType<typeof createCall>> | undefined;

  function load() {
    loading ??= import('./call').then(
      ({ createCall }) => createCall(relay, (event) => pushes.publish(COMMUNICATION_EVENTS, event)),
      (error) => {
        // A failed import would otherwise stay cached, and no later call could load it.
        loading = undefined;
        throw error;
      },
    );
    return loading;
  }

  return Object.fromEntries(
    NAMES.map((name) => [`communication.${name}`, async (params: unknown) => (await load())[name](params)]),
  );
}
