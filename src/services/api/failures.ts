import { REQUEST_ID_HEADER } from '@orlavo/shared-types/auth-constants';
import { getErrorMessage } from '@/core/failure';
import { isRecord } from '@/core/is-record';
import { toDeviceClock } from '@/core/time/server-time';
import { ApiError } from './api-error';
import { type TransportAnswer, TransportFailure } from './transport';

const filledText = (value: unknown): string | undefined =>
  typeof value === 'string' && value.trim() ? value : undefined;

/** A gateway's own page says nothing of what the server did. From 500 on, and with 408 and 429, nobody expects it to. */
const isRefusalByGateway = ({ status, body }: TransportAnswer) =>
  status < 500 && status !== 408 && status !== 429 && !isRecord(body);

/** Behind the login page of a hotel's network, everything is answered with that page, and with 200. */
export const isWebPage = ({ body }: TransportAnswer) =>
  typeof body === 'string' && body.trimStart().startsWith('<');

export function errorFromAnswer(answer: TransportAnswer, now: number): ApiError {
  const { status, headers, body } = answer;
  const technical = `Request failed with status code ${status}`;
  // As if nothing had come back.
  if (isRefusalByGateway(answer)) {
    return new ApiError(technical, { code: 'ERR_NETWORK', gatewayStatus: status });
  }
  const fields = isRecord(body) ? body : {};
  return new ApiError(filledText(fields.message) ?? technical, {
    status,
    code: filledText(fields.code),
    requestId: headers.get(REQUEST_ID_HEADER) ?? undefined,
    data: status === 429 ? withRetryAfter(body, headers.get('Retry-After'), now) : body,
  });
}

export function errorFromFailure(failure: unknown): ApiError {
  if (failure instanceof ApiError) return failure;
  const code = failure instanceof TransportFailure ? failure.code : undefined;
  return new ApiError(getErrorMessage(failure) || 'Request failed', { code });
}

function withRetryAfter(body: unknown, retryAfter: string | null, now: number): unknown {
  const value = retryAfter?.trim();
  if (!isRecord(body) || !value) return body;
  const seconds = /^\d+$/.test(value) ? Number(value) : Math.max(0, toDeviceClock(value) - now) / 1000;
  return Number.isFinite(seconds) ? { ...body, retryAfterSeconds: seconds } : body;
}
