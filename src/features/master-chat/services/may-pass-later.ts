import { getErrorStatus } from '@/core/failure';

/** True for every failure but the server's own "no". */
export function mayPassLater(error: unknown): boolean {
  const status = getErrorStatus(error);
  return status === undefined || status === 429 || status >= 500;
}
