/*
 * Runs a table of failures through getAuthOutcomeCode: a listed code, a status, message texts in
 * mixed case and a thrown string. The ECONNABORTED row shows that a code outside the list doesn't
 * count by itself.
 */
import { expect, it } from 'vitest';
import { ApiError } from '@/services/api';
import { getAuthOutcomeCode } from './auth-observability';

it.each([
  [new ApiError('Wrong', { code: 'OTP_INVALID', status: 400 }), 'OTP_INVALID'],
  [new ApiError('Slow', { code: 'GATEWAY', status: 408 }), 'AUTH_REQUEST_TIMEOUT'],
  [new ApiError('timeout of 15000ms exceeded', { code: 'ECONNABORTED' }), 'UNKNOWN_AUTH_FAILURE'],
  [new Error('The user Aborted a request'), 'AUTH_REQUEST_ABORTED'],
  [new Error('Missing Google ID token.'), 'PROVIDER_RESPONSE_INCOMPLETE'],
  ['no error at all', 'UNKNOWN_AUTH_FAILURE'],
])('names the outcome of %s', (error, outcome) => {
  expect(getAuthOutcomeCode(error)).toBe(outcome);
});
