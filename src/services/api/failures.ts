import { REQUEST_ID_HEADER } from '@orlavo/shared-types/auth-constants';
import { ApiError } from './api-error';
import { type TransportAnswer, TransportFailure } from './transport';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const filledText = (value: unknown): string | undefined =>
  typeof value === 'string' && value.trim() ? value : undefined;

export function errorFromAnswer({ status, headers, body }: TransportAnswer, now: number): ApiError {
  const fields = isRecord(body) ? body : {};
  return new ApiError(filledText(fields.message) ?? `Request failed with status code ${status}`, {
    status,
    code: filledText(fields.code),
    requestId: headers.get(REQUEST_ID_HEADER) ?? undefined,
    data: status === 429 ? withRetryAfter(body, headers.get('Retry-After'), now) : body,
  });
}

export function errorFromFailure(failure: unknown): ApiError {
  if (failure instanceof ApiError) return failure;
  const message = failure instanceof Error ? failure.message : '';
  const code = failure instanceof TransportFailure ? failure.code : undefined;
  return new ApiError(message || 'Request failed', { code });
}

function withRetryAfter(body: unknown, retryAfter: string | null, now: number): unknown {
  const value = retryAfter?.trim();
  if (!isRecord(body) || !value) return body;
  const seconds = /^\d+$/.test(value) ? Number(value) : Math.max(0, Date.parse(value) - now) / 1000;
  return Number.isFinite(seconds) ? { ...body, retryAfterSeconds: seconds } : body;
}
