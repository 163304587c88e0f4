/*
 * Gives the login code one kind of error, identified by its code. Known failures are thrown
 * through fail, and caught values go through safeFailure, which keeps a coded error as it is.
 * Renewals also ask isTransientRequestFailure whether a failed request deserves another try.
 */
import {
  type LiveStreamingErrorCode,
  liveStreamingErrorCodeSchema,
} from '@orlavo/shared-types/live-streaming';
import { getErrorCode, getErrorStatus } from '@/core/failure';

export type LiveStreamingSessionErrorCode =
  LiveStreamingErrorCode | 'AUTH_REQUIRED' | 'SESSION_EXPIRED' | 'DESKTOP_ACTIVE' | 'CLEANUP_FAILED';

export class LiveStreamingSessionError extends Error {
  override readonly name = 'LiveStreamingSessionError';

  constructor(readonly code: LiveStreamingSessionErrorCode) {
    super(code);
  }
}

/** Marks an attempt at a renewal as worth another. */
export class TransientRenewalError extends Error {
  constructor(readonly failure: LiveStreamingSessionError) {
    super(failure.code);
  }
}

/**
 * Returning never lets it stand in an expression such as `value ?? fail(code)`.
 */
export function fail(code: LiveStreamingSessionErrorCode): never {
  throw new LiveStreamingSessionError(code);
}

export function safeFailure(error: unknown): LiveStreamingSessionError {
  if (error instanceof LiveStreamingSessionError) return error;
  // A code the schema doesn't know leaves this undefined, and the general code is used.
  const serverCode = liveStreamingErrorCodeSchema.safeParse(getErrorCode(error)).data;
  return new LiveStreamingSessionError(serverCode ?? 'LIVE_STREAMING_UNAVAILABLE');
}

export function isTransientRequestFailure(error: unknown): boolean {
  if (error instanceof LiveStreamingSessionError) return false;
  const status = getErrorStatus(error);
  // An error without a status counts as passing, as do 408, 429 and 5xx; a 403 doesn't.
  return status === undefined || status === 408 || status === 429 || status >= 500;
}
