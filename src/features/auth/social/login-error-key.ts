/*
 * Turns a failed social sign-in into the key of the message to show. A code from the table picks
 * its own text, and whatever else went wrong falls back to the provider's general one.
 */
import type { SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import { getErrorCode } from '@/core/failure';

const KEYS_BY_CODE = {
  ACCOUNT_DISABLED: 'loginScreen.accountDisabled',
  DEV_NEW_USER_RESET_FAILED: 'loginScreen.developmentResetFailed',
  WECHAT_NOT_INSTALLED: 'loginScreen.wechatNotInstalled',
  WECHAT_AUTH_DENIED: 'loginScreen.wechatDenied',
  WECHAT_IDENTITY_LINK_CONFLICT: 'loginScreen.wechatIdentityLinkConflict',
  WECHAT_LOGIN_NOT_CONFIGURED: 'loginScreen.wechatUnavailable',
  WECHAT_CLIENT_UNSUPPORTED: 'loginScreen.wechatUnavailable',
} as const;

// The text of the "auth" catalog that says why a provider's sign-in failed.
export function getSocialLoginErrorKey(provider: SocialPhoneBindingProvider, error: unknown) {
  const code = getErrorCode(error);
  // An own-property check keeps a code such as "toString" from matching an inherited member. An
  // unlisted code from Google gives 'loginScreen.googleError'.
  return code !== undefined && Object.hasOwn(KEYS_BY_CODE, code)
    ? KEYS_BY_CODE[code as keyof typeof KEYS_BY_CODE]
    : (`loginScreen.${provider}Error` as const);
}
