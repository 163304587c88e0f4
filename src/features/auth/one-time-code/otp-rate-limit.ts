// Null when the failure is no refusal for too many codes. The wait is null when the server names none.
export async function readOtpRateLimit(error: unknown): Promise<{ retryAfterSeconds: number | null } | null> {
  if (typeof error !== 'object' || error === null || !('status' in error) || error.status !== 429)
    return null;
  const body = 'data' in error && typeof error.data === 'object' ? error.data : null;
  const wait = body && 'retryAfterSeconds' in body ? Number(body.retryAfterSeconds) : Number.NaN;
  const { phoneOtpRateLimitErrorResponseSchema } = await import('@orlavo/shared-types/auth');
  // A wait that came as a point in time has a fraction of a second.
  const refusal = phoneOtpRateLimitErrorResponseSchema.safeParse({
    ...body,
    retryAfterSeconds: Math.ceil(wait),
  });
  return { retryAfterSeconds: refusal.success ? refusal.data.retryAfterSeconds : null };
}
