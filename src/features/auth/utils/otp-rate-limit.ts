import { phoneOtpRateLimitErrorResponseSchema } from '@orlavo/shared-types/auth';

// Null when the failure is no refusal for too many codes. The wait is null when the server names none.
export function readOtpRateLimit(error: unknown): { retryAfterSeconds: number | null } | null {
  if (typeof error !== 'object' || error === null || !('status' in error) || error.status !== 429)
    return null;
  const body = 'data' in error && typeof error.data === 'object' ? error.data : null;
  const wait = body && 'retryAfterSeconds' in body ? Number(body.retryAfterSeconds) : Number.NaN;
  // A wait that came as a point in time has a fraction of a second.
  const refusal = phoneOtpRateLimitErrorResponseSchema.safeParse({
    ...body,
    retryAfterSeconds: Math.ceil(wait),
  });
  return { retryAfterSeconds: refusal.success ? refusal.data.retryAfterSeconds : null };
}
