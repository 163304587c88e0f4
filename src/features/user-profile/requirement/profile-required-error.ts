/*
 * Recognises a 409 ApiError that names the missing personal profile in its code, or its data's
 * code, and in its business status.
 */
import { isRecord } from '@/core/is-record';
import { ApiError } from '@/services/api';

export function isPersonalProfileRequiredError(error: unknown): boolean {
  if (!(error instanceof ApiError) || error.status !== 409 || !isRecord(error.data)) return false;
  const isNamed =
    error.code === 'PERSONAL_PROFILE_REQUIRED' || error.data.code === 'PERSONAL_PROFILE_REQUIRED';
  return isNamed && error.data.businessStatus === 'profile_required';
}
