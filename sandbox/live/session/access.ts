/*
 * Works out what a person may do in live streaming, from common defaults and their own exceptions,
 * and refuses whoever is kept from the SDK.
 */
import type {
  LiveStreamingCapabilitiesResponse,
  LiveStreamingErrorCode,
} from '@orlavo/shared-types/live-streaming';
import type { Person } from '../../people/person';
import { Refusal } from '../../refusal';
import { type Store, shelf } from '../../store';

/** Where a person's differ from everybody's. */
export const specialCapabilities = shelf(() => new Map<string, Partial<LiveStreamingCapabilitiesResponse>>());

export function capabilitiesOf(store: Store, person: Person): LiveStreamingCapabilitiesResponse {
  const {
    enabled = true,
    canBroadcast = true,
    sdkAccess = 'allowed',
  } = store.get(specialCapabilities).get(person.id) ?? {};
  // Nobody broadcasts while disabled: an exception of just enabled: false also gives canBroadcast:
  // false, although that defaults to true.
  return { enabled, canBroadcast: enabled && canBroadcast, sdkAccess };
}

export function checkSdkAccess(store: Store, person: Person) {
  const { enabled, sdkAccess } = capabilitiesOf(store, person);
  const refuse = (status: 403 | 503, code: LiveStreamingErrorCode) => new Refusal(status, code);
  // Comes first, so a disabled person gets this code whatever their sdkAccess is.
  if (!enabled) throw refuse(403, 'LIVE_STREAMING_DISABLED');
  if (sdkAccess === 'desktop_active') throw refuse(403, 'LIVE_STREAMING_ACCESS_DENIED');
  if (sdkAccess === 'unavailable') throw refuse(503, 'LIVE_STREAMING_UNAVAILABLE');
}
