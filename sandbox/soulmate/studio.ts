/*
 * Holds what the switches have arranged for the next portrait, and turns an error code into the
 * refusal that the route throws. The switches set the fields and the route resets them, both on
 * the object that `store.get(studio)` gives.
 */
import type { SoulmateErrorCode } from '@orlavo/shared-types/soulmate';
import { Refusal } from '../refusal';
import { shelf } from '../store';

export const studio = shelf(() => ({
  nextRefusal: undefined as SoulmateErrorCode | undefined,
  spoilsNextPicture: false,
}));

/**
 * For each code, the HTTP status and the `businessStatus` sent along with it. `as const` keeps the
 * statuses as literal numbers instead of widening them to `number`.
 */
const REFUSALS = {
  SOULMATE_PROFILE_INVALID: [400, 'invalid_profile'],
  SOULMATE_PROVIDER_UNAVAILABLE: [503, 'unavailable'],
  SOULMATE_GENERATION_FAILED: [502, 'failed'],
  SOULMATE_TRANSLATION_UNAVAILABLE: [503, 'unavailable'],
  SOULMATE_BUSY: [429, 'busy'],
} as const;

/**
 * Returns the refusal without throwing it; the caller throws. The code also serves as the message,
 * so SOULMATE_BUSY gives a 429 with that text and the `businessStatus` 'busy'.
 */
export function refusePortrait(code: SoulmateErrorCode) {
  const [status, businessStatus] = REFUSALS[code];
  return new Refusal(status, code, code, { businessStatus });
}
