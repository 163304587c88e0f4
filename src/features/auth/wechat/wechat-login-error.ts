/**
 * Names the ways a WeChat sign-in can fail and carries that name as the error's code. WeChat's own
 * text, where there is some, joins the message, as in "WECHAT_AUTH_FAILED: no code".
 */
export type WechatLoginErrorCode =
  | 'WECHAT_AUTH_IN_PROGRESS'
  | 'WECHAT_REGISTRATION_FAILED'
  | 'WECHAT_NOT_INSTALLED'
  | 'WECHAT_AUTH_LAUNCH_FAILED'
  | 'WECHAT_AUTH_CANCELLED'
  | 'WECHAT_AUTH_DENIED'
  | 'WECHAT_AUTH_FAILED'
  | 'WECHAT_AUTH_TIMEOUT'
  | 'WECHAT_AUTH_INTERRUPTED';

export class WechatLoginClientError extends Error {
  override name = 'WechatLoginClientError';

  constructor(
    readonly code: WechatLoginErrorCode,
    readonly nativeErrCode: number | null = null,
    readonly nativeErrStr: string | null = null,
  ) {
    super(nativeErrStr ? `${code}: ${nativeErrStr}` : code);
  }
}
