/*
 * Turns the error of a failed web login step into a text key, with several codes sharing one text.
 */
import type { WebApiErrorCode } from '@orlavo/shared-types/web-login';
import { getErrorCode } from '@/core/failure';

const REASONS = {
  WEB_LOGIN_TICKET_EXPIRED: 'expired',
  WEB_LOGIN_TICKET_NOT_FOUND: 'expired',
  WEB_LOGIN_TICKET_STATE_CONFLICT: 'conflict',
  WEB_LOGIN_TICKET_OWNER_MISMATCH: 'owner',
  WEB_LOGIN_ACCOUNT_UNAVAILABLE: 'account',
  WEB_RECHARGE_DISABLED: 'unavailable',
  WEB_RECHARGE_USER_NOT_ALLOWED: 'unavailable',
} as const satisfies Partial<Record<WebApiErrorCode, string>>;

/**
 * Looks at own keys only, or a code like "toString" would be found on the prototype.
 */
const isKnown = (code: string): code is keyof typeof REASONS => Object.hasOwn(REASONS, code);

/** What a failed step of a web login is called in the "profile" texts. */
export function webLoginErrorKey(error: unknown) {
  // An error without a code becomes '', which isn't in the table and so ends as "network".
  const code = getErrorCode(error) ?? '';
  return `webLogin.errors.${isKnown(code) ? REASONS[code] : 'network'}` as const;
}
