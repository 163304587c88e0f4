import { getErrorStatus } from '@/core/failure';

/** For the `catch` of a sync, which answers 404 for a session that was never activated. */
export function noOrderAsNull(error: unknown): null {
  if (getErrorStatus(error) === 404) return null;
  throw error;
}
