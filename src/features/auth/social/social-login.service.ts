/*
 * Talks to the server for WeChat logins and for the phone step of any social sign-in. Each
 * function loads the schemas it needs, checks its request against them, sends it and checks the
 * answer before handing it on. The three ways to settle a binding differ in their bodies and share
 * one function for sending. Bad input therefore rejects before anything is sent, and a malformed
 * answer rejects like a failed request.
 */
import type {
  AuthLoginResponse,
  SocialLoginResponse,
  SocialPhoneBindingRequiredResponse,
  WechatAuthCapabilityResponse,
} from '@orlavo/shared-types/auth';
import { AUTH_FLOW_ID_HEADER } from '@orlavo/shared-types/auth-constants';
import { type ApiRequestOptions, apiGet, apiPost, buildApiUrl } from '@/services/api';
import { getAuthDeviceContext } from '@/services/auth';

/**
 * The schemas load with the first call that needs them; later imports get the same module again.
 */
const contracts = () => import('@orlavo/shared-types/auth');
const phoneContracts = () => import('@orlavo/shared-types/auth-phone');

// Whoever signs in holds no token to refresh, and the login page shows its own messages.
const SIGN_IN_CALL: ApiRequestOptions = { skipAuthRefresh: true, skipGlobalErrorToast: true };

/**
 * The flow id travels as a header, which is why the callers below keep it out of their bodies.
 */
const post = (path: string, body: unknown, authFlowId: string) =>
  apiPost(buildApiUrl(path), body, { ...SIGN_IN_CALL, headers: { [AUTH_FLOW_ID_HEADER]: authFlowId } });

export async function fetchWechatAuthCapability(
  applicationId: string,
): Promise<WechatAuthCapabilityResponse> {
  const { wechatAuthCapabilityRequestSchema, wechatAuthCapabilityResponseSchema } = await contracts();
  const params = wechatAuthCapabilityRequestSchema.parse({ appId: applicationId });
  const url = buildApiUrl('/auth/wechat/capability');
  return wechatAuthCapabilityResponseSchema.parse(await apiGet(url, { ...SIGN_IN_CALL, params }));
}

/**
 * The answer is either a login or a demand for a phone number;
 * isSocialPhoneBindingRequiredResponse tells them apart.
 */
export async function loginWithWechatCode(code: string, authFlowId: string): Promise<SocialLoginResponse> {
  const { wechatLoginRequestSchema, wechatLoginResponseSchema } = await contracts();
  const device = await getAuthDeviceContext();
  const body = wechatLoginRequestSchema.parse({ code, device, phoneBindingSupported: true });
  return wechatLoginResponseSchema.parse(await post('/auth/wechat/login', body, authFlowId));
}

/**
 * The mere presence of `status` decides, whatever its value. A login response that gained a field
 * of that name would be taken for a demand.
 */
export const isSocialPhoneBindingRequiredResponse = (
  answer: SocialLoginResponse,
): answer is SocialPhoneBindingRequiredResponse => 'status' in answer;

export interface PhoneBindingDetails {
  authFlowId: string;
  phoneCountry?: string;
  invitationCode?: string;
}

/**
 * Takes the flow id out of the details, so that only the country and the invitation code are
 * spread into the body.
 */
export async function verifySocialPhoneBinding(
  phoneBindingToken: string,
  phoneNumber: string,
  otpCode: string,
  { authFlowId, ...details }: PhoneBindingDetails,
): Promise<AuthLoginResponse> {
  const { socialPhoneBindingVerifyRequestSchema } = await phoneContracts();
  const device = await getAuthDeviceContext();
  const body = socialPhoneBindingVerifyRequestSchema.parse({
    phoneBindingToken,
    phoneNumber,
    otpCode,
    ...details,
    device,
  });
  return settleBinding('verify', body, authFlowId);
}

export async function skipSocialPhoneBinding(
  phoneBindingToken: string,
  { authFlowId }: { authFlowId: string },
): Promise<AuthLoginResponse> {
  const { socialPhoneBindingSkipRequestSchema } = await contracts();
  const device = await getAuthDeviceContext();
  const body = socialPhoneBindingSkipRequestSchema.parse({ phoneBindingToken, device });
  return settleBinding('skip', body, authFlowId);
}

/**
 * Number and code are optional here: an invitation code can come alone or along with a verified
 * phone.
 */
export async function completeSocialPhoneBinding(
  phoneBindingToken: string,
  { authFlowId, ...details }: PhoneBindingDetails & { phoneNumber?: string; otpCode?: string },
): Promise<AuthLoginResponse> {
  const { socialPhoneBindingCompleteRequestSchema } = await phoneContracts();
  const device = await getAuthDeviceContext();
  const body = socialPhoneBindingCompleteRequestSchema.parse({ phoneBindingToken, ...details, device });
  return settleBinding('complete', body, authFlowId);
}

/**
 * The way is the last part of the path, so 'skip' posts to /auth/social/link-phone/skip.
 */
async function settleBinding(
  way: 'verify' | 'skip' | 'complete',
  body: unknown,
  authFlowId: string,
): Promise<AuthLoginResponse> {
  const { authLoginResponseSchema } = await contracts();
  return authLoginResponseSchema.parse(await post(`/auth/social/link-phone/${way}`, body, authFlowId));
}
