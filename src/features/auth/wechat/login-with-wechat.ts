/*
 * Signs a user in through WeChat in three steps: the server names the app id, the client gets a
 * code from WeChat, and the server answers that code with a login response. One client serves the
 * whole module, so its registration and its guard against parallel attempts hold across calls. A
 * failure at any step reaches the same catch, which leaves a diagnostic, turns giving up into null
 * and throws everything else on.
 */
import type { SocialLoginResponse } from '@orlavo/shared-types/auth';
import { getErrorCode } from '@/core/failure';
import { subscribeAppActivity } from '@/platform/app-state';
import { newUuid } from '@/platform/ids';
import {
  addWechatAuthResponseListener,
  isWechatInstalledAsync,
  registerWechatAppAsync,
  requestWechatAuthAsync,
} from '@/platform/wechat';
import { ApiError } from '@/services/api';
import { recordAuthBreadcrumb } from '../session/auth-observability';
import { isPendingAuthLoginResponse } from '../session/login-session';
import {
  fetchWechatAuthCapability,
  isSocialPhoneBindingRequiredResponse,
  loginWithWechatCode,
} from '../social/social-login.service';
import { getWechatLoginApplicationId } from './wechat-build';
import { createWechatLoginClient } from './wechat-login-client';
import { WechatLoginClientError } from './wechat-login-error';

const wechatLoginClient = createWechatLoginClient({
  registerApp: registerWechatAppAsync,
  isInstalled: isWechatInstalledAsync,
  requestAuth: requestWechatAuthAsync,
  addAuthResponseListener: addWechatAuthResponseListener,
  subscribeAppActivity,
  createState: newUuid,
});

// Answers null when the user comes back from WeChat without having signed in.
export async function loginWithWechat(authFlowId: string): Promise<SocialLoginResponse | null> {
  try {
    // The app id is awaited before authorize runs, so a second call made meanwhile also asks the
    // server before the client refuses it.
    const code = await wechatLoginClient.authorize(await findWechatAppId());
    const answer = await loginWithWechatCode(code, authFlowId);
    if (!isSocialPhoneBindingRequiredResponse(answer)) {
      const responseType = isPendingAuthLoginResponse(answer) ? 'pending-auth' : 'session';
      recordAuthBreadcrumb('wechat_api_response_received', { authFlowId, responseType });
    }
    return answer;
  } catch (error) {
    // Runs before the check for a cancel, so a cancelled attempt leaves this diagnostic as well as
    // its own breadcrumb.
    recordDiagnostic(error, authFlowId);
    if (!isWechatLoginCancelled(error)) throw error;
    recordAuthBreadcrumb('provider_signin_cancelled', { provider: 'wechat', authFlowId });
    return null;
  }
}

// The id under which WeChat knows this app. The server has it, and may have switched the sign-in off.
async function findWechatAppId(): Promise<string> {
  const applicationId = getWechatLoginApplicationId();
  if (applicationId === null) {
    throw new ApiError('WeChat login is not supported by this application', {
      status: 400,
      code: 'WECHAT_CLIENT_UNSUPPORTED',
    });
  }
  const { effectiveEnabled, appId } = await fetchWechatAuthCapability(applicationId);
  // Enabled without an id counts as not configured, since WeChat can't be asked without one.
  if (effectiveEnabled && appId) return appId;
  throw new ApiError('WeChat login is not configured', { status: 503, code: 'WECHAT_LOGIN_NOT_CONFIGURED' });
}

/**
 * Coming back without an answer counts as a cancel. A timeout doesn't, so it reaches the caller as
 * an error.
 */
const isWechatLoginCancelled = (error: unknown) =>
  ['WECHAT_AUTH_CANCELLED', 'WECHAT_AUTH_INTERRUPTED'].includes(getErrorCode(error) ?? '');

function recordDiagnostic(error: unknown, authFlowId: string) {
  // Only the client's own errors have fields for WeChat's native code and text; for others both
  // are recorded as null.
  const native = error instanceof WechatLoginClientError ? error : null;
  recordAuthBreadcrumb(
    'wechat_login_failed_diagnostic',
    {
      authFlowId,
      errorName: error instanceof Error ? error.name : 'UnknownError',
      errorMessage: error instanceof Error ? error.message : String(error),
      nativeErrCode: native?.nativeErrCode ?? null,
      nativeErrStr: native?.nativeErrStr ?? null,
    },
    'error',
  );
}
