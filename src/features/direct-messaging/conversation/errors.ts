/*
 * Turns failures of a direct chat into copy for the user and into plain objects for the debug log,
 * and writes that log with shortened ids.
 */
import type { TextKey, Translate } from '@/i18n';
import { ApiError } from '@/services/api/api-error';
import { STRANGER_LIMIT } from '../timeline/local-messages';

const SEND_ERRORS = new Map<string | undefined, TextKey<'chat'>>([
  [STRANGER_LIMIT, 'directMessaging.errors.waitForReply'],
  ['CHAT_DAILY_STRANGER_LIMIT_REACHED', 'directMessaging.errors.dailyLimit'],
  ['CHAT_INTERACTION_NOT_ALLOWED', 'directMessaging.errors.unavailable'],
  ['CHAT_MESSAGE_TOO_LONG', 'directMessaging.errors.tooLong'],
]);

/**
 * A code that isn't in the map, or no code at all, gets the general text.
 */
export const getSendErrorCopy = (code: string | undefined, t: Translate<'chat'>) =>
  t(SEND_ERRORS.get(code) ?? 'directMessaging.errors.sendFailed');

export function toDirectConversationErrorLog(error: unknown) {
  if (error instanceof ApiError) {
    // Null and not undefined, because JSON.stringify drops undefined properties from the line.
    const { name, message, status = null, code = null, requestId = null } = error;
    return { name, message, status, code, requestId };
  }
  if (error instanceof Error) return { name: error.name, message: error.message };
  return { name: typeof error, message: String(error) };
}

/**
 * Runs for nested values too. Under a name ending in 'Id', 'abcdefghij' becomes 'abcd…ghij', while
 * eight characters or fewer stay whole.
 */
const shortened = (name: string, value: unknown) =>
  name.endsWith('Id') && typeof value === 'string' && value.length > 8
    ? `${value.slice(0, 4)}…${value.slice(-4)}`
    : value;

export const logStep = (step: string, details: object) =>
  console.debug('[direct-messaging]', step, JSON.stringify(details, shortened));
