import type { ChatDialogueErrorCode } from '@orlavo/shared-types/chat';
import { tarotBillingErrorResponseSchema } from '@orlavo/shared-types/tarot';

export class ChatDialogueError extends Error {
  override name = 'ChatDialogueError';

  constructor(
    readonly errorCode: ChatDialogueErrorCode,
    /** The same request may be tried again. */
    readonly retryable = false,
    /** The server refused the request before it accepted the turn. */
    readonly rejected = false,
  ) {
    super(errorCode);
  }
}

type FailureFields = { errorCode?: unknown; data?: unknown; rejected?: unknown };

const fieldsOf = (failure: unknown): FailureFields =>
  typeof failure === 'object' && failure !== null ? failure : {};

/** The code under which a failure is shown. Without one, nobody knows what the server did. */
export function getFailureCode(failure: unknown): string {
  const { errorCode, data } = fieldsOf(failure);
  if (errorCode !== undefined) return String(errorCode);
  const body = fieldsOf(data);
  if (body.errorCode !== undefined) return String(body.errorCode);
  const billing = tarotBillingErrorResponseSchema.safeParse(data);
  return billing.success ? billing.data.code : 'EXECUTION_UNKNOWN';
}

export const isDefiniteRejection = (failure: unknown): boolean => fieldsOf(failure).rejected === true;

/** Nobody knows whether the request has reached the server. */
export const isLostCall = (errorCode: string): boolean =>
  errorCode === 'EXECUTION_UNKNOWN' || errorCode === 'TIMEOUT';
