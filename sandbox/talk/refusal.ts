/*
 * Turns the error codes of a talk into refusals with an HTTP status and a body. Code that refuses
 * throws a TalkRefusal with just the code; status, retryability and message follow from it.
 */
import type { ChatDialogueErrorCode } from '@orlavo/shared-types/chat';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { newId } from '../people/people';
import { Refusal } from '../refusal';

/**
 * A code that isn't listed gets 409: CONVERSATION_CHANGED, for one, is answered with 409 and
 * marked as retryable.
 */
const STATUSES: Partial<Record<ChatDialogueErrorCode, ContentfulStatusCode>> = {
  CONVERSATION_NOT_FOUND: 404,
  ANALYSIS_NOT_FOUND: 404,
  EXECUTION_NOT_FOUND: 404,
  CONVERSATION_DELETED: 410,
  INVALID_ANALYSIS_INPUT: 422,
  RATE_LIMITED: 429,
  TIMEOUT: 504,
};
const RETRYABLE: readonly ChatDialogueErrorCode[] = [
  'CONVERSATION_CHANGED',
  'CONVERSATION_BUSY',
  'EXECUTION_IN_PROGRESS',
  'RATE_LIMITED',
  'TIMEOUT',
];

export const describeError = (errorCode: ChatDialogueErrorCode, errorMessage: string = errorCode) => ({
  errorCode,
  errorMessage,
  retryable: RETRYABLE.includes(errorCode),
  requestId: newId(),
});

/** The talk has an error body of its own. */
export class TalkRefusal extends Refusal {
  constructor(readonly errorCode: ChatDialogueErrorCode) {
    super(STATUSES[errorCode] ?? 409, errorCode);
  }

  /**
   * Built anew on each read, with a requestId from a fresh newId call.
   */
  override get answer() {
    return describeError(this.errorCode);
  }
}
