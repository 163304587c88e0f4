const SYNC_FAILED = 'Failed to sync user profiles';
export const messageOf = (error: unknown): string => (error instanceof Error && error.message) || SYNC_FAILED;

export const statusOf = (error: unknown): number | undefined => {
  const status = (error as { status?: unknown } | null)?.status;
  return typeof status === 'number' ? status : undefined;
};
// These answers may turn out otherwise another time; every other 4xx won't.
const PASSING_REFUSALS = [401, 408, 429];
export const isRefusal = (error: unknown): boolean => {
  const status = statusOf(error);
  return status !== undefined && status >= 400 && status < 500;
};
export const isFinalRefusal = (error: unknown): boolean =>
  error instanceof InvalidChangeError ||
  (isRefusal(error) && !PASSING_REFUSALS.includes(statusOf(error) ?? 0));

// A change that breaks the contract is refused before it is sent.
export class InvalidChangeError extends Error {}
