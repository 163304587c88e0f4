import { isRecord } from './is-record';

// These answers may turn out otherwise another time; every other 4xx won't.
const PASSING_REFUSALS = [401, 408, 429];

/** Empty where a failure has no message. */
export const getErrorMessage = (error: unknown): string => (error instanceof Error ? error.message : '');

/** What the server itself says of a failure. Empty where it sent no words: `message` then holds technical ones. */
export function getServerMessage(error: unknown): string {
  const answer = isRecord(error) ? error.data : null;
  return isRecord(answer) && typeof answer.message === 'string' ? answer.message.trim() : '';
}

/** The business code of a failure, whoever raised it. */
export const getErrorCode = (error: unknown): string | undefined =>
  isRecord(error) && typeof error.code === 'string' ? error.code : undefined;

/** The HTTP status of a failure. Without one, no answer of the server's own arrived. */
export const getErrorStatus = (error: unknown): number | undefined =>
  isRecord(error) && typeof error.status === 'number' ? error.status : undefined;

/** The server has said no, and would say so again. */
export function isFinalRefusal(error: unknown): boolean {
  const status = getErrorStatus(error) ?? 0;
  return status >= 400 && status < 500 && !PASSING_REFUSALS.includes(status);
}

/** True for every failure but the server's own "no". */
export function mayPassLater(error: unknown): boolean {
  const status = getErrorStatus(error);
  return status === undefined || status === 429 || status >= 500;
}
