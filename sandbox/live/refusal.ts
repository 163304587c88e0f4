/*
 * Builds a Refusal for the caller to throw; its last argument repeats the status and carries
 * reasonCode only if given.
 */
import type { LiveRoomAccessDeniedReasonCode, LiveRoomErrorCode } from '@orlavo/shared-types/live-streaming';
import { Refusal } from '../refusal';

export const refuseLive = (
  status: 400 | 403 | 404 | 409 | 429,
  code: LiveRoomErrorCode,
  message: string,
  reasonCode?: LiveRoomAccessDeniedReasonCode,
) => new Refusal(status, code, message, { statusCode: status, ...(reasonCode && { reasonCode }) });
