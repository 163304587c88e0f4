import { getErrorStatus, isFinalRefusal } from '@/core/failure';
import { ApiError } from '@/services/api';

// A change that breaks the contract is refused before it is sent.
export class InvalidChangeError extends Error {}

export const toSyncError = (error: unknown): Error =>
  error instanceof Error ? error : new Error('Failed to sync user profiles');

export function isRefusal(error: unknown): boolean {
  const status = getErrorStatus(error) ?? 0;
  return status >= 400 && status < 500;
}

export const isRefusedForGood = (error: unknown): boolean =>
  error instanceof InvalidChangeError || isFinalRefusal(error);

/** A firewall, say, has answered with a page of its own. */
export const isStoppedByGateway = (error: unknown): boolean =>
  error instanceof ApiError && (error.gatewayStatus ?? 0) >= 400;
