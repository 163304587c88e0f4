import { ApiError } from './api-error';

const TIMEOUT_CODES = ['ECONNABORTED', 'ETIMEDOUT'];

// What a failure comes down to for somebody who can only try again. "network" is all that remains, the server's
// refusals too: whether the device is offline, `useIsOffline` knows (`@/platform/network-state`).
export function describeApiFailure(error: unknown): 'server' | 'timeout' | 'network' {
  if (!(error instanceof ApiError)) return 'network';
  const { status = 0, code = '', message } = error;
  if (status >= 500) return 'server';
  return TIMEOUT_CODES.includes(code) || /timeout/i.test(message) ? 'timeout' : 'network';
}
