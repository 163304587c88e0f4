/*
 * Calls the server's auth endpoints for sign-in, terms, profile, linked accounts, token refresh
 * and logout. A call loads its schemas on demand, sends the request and parses the answer, so an
 * answer of the wrong shape rejects instead of reaching the caller. Sign-in calls and the refresh
 * carry the id of the open flow in a header, and the device's description goes along in the body
 * where the server gets or renews a session or links an account. No session is kept here: callers
 * receive it and have to store it.
 */
import type {
  AcceptTermsResponse,
  AuthLoginResponse,
  AuthLogoutResponse,
  AuthProfileResponse,
  AuthSession,
  DeactivateAccountResponse,
  LinkedAccounts,
  PhoneSendOtpResponse,
  SocialLoginResponse,
  UpdateAuthProfileRequest,
} from '@orlavo/shared-types/auth';
import { AUTH_FLOW_ID_HEADER, CURRENT_TERMS_VERSION } from '@orlavo/shared-types/auth-constants';
import { type ApiRequestOptions, apiGet, apiPatch, apiPost, buildApiUrl } from '@/services/api';
import type { AppleCredential } from './apple-sign-in';
import { getCurrentAuthFlowId } from './auth-flow';
import { getAuthDeviceContext } from './device-context';

/**
 * Leaving out authFlowId, or passing null, means the flow that is open at the time of the call.
 */
export interface AuthCallOptions {
  authFlowId?: string | null;
}

/**
 * The two extra fields travel in the request body, while authFlowId becomes a header.
 */
export interface PhoneVerificationOptions extends AuthCallOptions {
  invitationCode?: string;
  phoneCountry?: string;
}

// The contracts bring the schema library and the phone numbering tables; the first page needs neither.
const contracts = () => import('@orlavo/shared-types/auth');
/**
 * Kept apart from `contracts` so that calls without a phone number, such as the Google login,
 * don't load the numbering tables.
 */
const phoneContracts = () => import('@orlavo/shared-types/auth-phone');

/**
 * Starts both imports without waiting, so that a later sendPhoneOtp or verifyPhoneOtp finds them
 * loaded or on their way.
 */
export function loadPhoneSignInAhead(): void {
  // A failed preload is of no interest here: the real call imports the modules itself and rejects
  // if they can't be had.
  Promise.all([contracts(), phoneContracts()]).catch(() => {});
}

function withAuthFlow(options?: AuthCallOptions): ApiRequestOptions {
  // `??` lets an empty text through as a given id. It then counts as no id on the next line, so
  // the header is left out even while a flow is open.
  const authFlowId = options?.authFlowId ?? getCurrentAuthFlowId();
  return authFlowId ? { headers: { [AUTH_FLOW_ID_HEADER]: authFlowId } } : {};
}

/**
 * The answer comes back unchecked, so the callers parse it before they use it.
 */
const post = (path: string, body?: unknown, options?: ApiRequestOptions) =>
  apiPost(buildApiUrl(path), body, options);

export async function loginWithGoogle(
  idToken: string,
  options?: AuthCallOptions,
): Promise<SocialLoginResponse> {
  const { googleLoginRequestSchema, googleLoginResponseSchema } = await contracts();
  // Read anew for each call, since the locale and the push token can change while the app runs.
  const device = await getAuthDeviceContext();
  const body = googleLoginRequestSchema.parse({ idToken, device, phoneBindingSupported: true });
  return googleLoginResponseSchema.parse(await post('/auth/google/login', body, withAuthFlow(options)));
}

/**
 * A credential without a name puts null, not undefined, into the request.
 */
export async function loginWithApple(
  { identityToken, fullName = null }: AppleCredential,
  options?: AuthCallOptions,
): Promise<SocialLoginResponse> {
  const { appleLoginRequestSchema, appleLoginResponseSchema } = await contracts();
  const device = await getAuthDeviceContext();
  const body = appleLoginRequestSchema.parse({
    identityToken,
    fullName,
    device,
    phoneBindingSupported: true,
  });
  return appleLoginResponseSchema.parse(await post('/auth/apple/login', body, withAuthFlow(options)));
}

export async function sendPhoneOtp(
  phoneNumber: string,
  options?: AuthCallOptions,
): Promise<PhoneSendOtpResponse> {
  const [{ phoneSendOtpResponseSchema }, { phoneSendOtpRequestSchema }] = await Promise.all([
    contracts(),
    phoneContracts(),
  ]);
  // Parsing comes first, so a number that the schema refuses is never sent.
  const body = phoneSendOtpRequestSchema.parse({ phoneNumber });
  return phoneSendOtpResponseSchema.parse(await post('/auth/phone/send-otp', body, withAuthFlow(options)));
}

/**
 * Signs in with the code and hands the login on only after its user's phone number was compared
 * with the one asked for.
 */
export async function verifyPhoneOtp(
  phoneNumber: string,
  otpCode: string,
  { invitationCode, phoneCountry, ...options }: PhoneVerificationOptions = {},
): Promise<AuthLoginResponse> {
  const [{ phoneVerifyOtpResponseSchema }, { phoneVerifyOtpRequestSchema }] = await Promise.all([
    contracts(),
    phoneContracts(),
  ]);
  const device = await getAuthDeviceContext();
  const body = phoneVerifyOtpRequestSchema.parse({
    phoneNumber,
    otpCode,
    device,
    invitationCode,
    phoneCountry,
  });
  const login = phoneVerifyOtpResponseSchema.parse(
    await post('/auth/phone/verify-otp', body, withAuthFlow(options)),
  );
  // Compares with the parsed number, which is what the server was sent, and not with the raw
  // argument. The wait matters: without it the caller could store a session of another user before
  // the check ends.
  await assertPhoneLoginIdentity(login, body.phoneNumber);
  return login;
}

/**
 * Makes numbers comparable whatever their punctuation: "+60 12 345 6789" and "+60123456789" both
 * give "60123456789". Null gives an empty text.
 */
const digitsOf = (phoneNumber: string | null) => (phoneNumber ?? '').replace(/\D/g, '');

async function assertPhoneLoginIdentity(login: AuthLoginResponse, phoneNumber: string): Promise<void> {
  const requested = digitsOf(phoneNumber);
  const { provider, phoneNumber: answered } = login.user;
  // The middle test is needed because two numbers without digits would both be empty and so count
  // as equal.
  if (provider === 'phone' && requested && requested === digitsOf(answered)) return;
  // The login type also covers answers without tokens, which leave no session to end. A failed
  // logout is swallowed so that the caller still gets the mismatch error below.
  if ('refreshToken' in login) await logoutAuthSession(login.refreshToken).catch(() => {});
  throw new Error('Phone login response does not match requested phone number');
}

/**
 * Trades the pending token for a full session and names the current terms version in the same
 * request.
 */
export async function completePendingAuthLogin(
  pendingAuthToken: string,
  options?: AuthCallOptions,
): Promise<AuthSession> {
  const { completePendingAuthLoginRequestSchema, completePendingAuthLoginResponseSchema } = await contracts();
  const device = await getAuthDeviceContext();
  const body = completePendingAuthLoginRequestSchema.parse({
    version: CURRENT_TERMS_VERSION,
    pendingAuthToken,
    device,
  });
  return completePendingAuthLoginResponseSchema.parse(
    await post('/auth/terms/complete-login', body, withAuthFlow(options)),
  );
}

export async function acceptTerms(): Promise<AcceptTermsResponse> {
  const { acceptTermsResponseSchema } = await contracts();
  // The body holds nothing but a constant, so only the answer is parsed.
  return acceptTermsResponseSchema.parse(
    await post('/auth/terms/accept', { version: CURRENT_TERMS_VERSION }, { showGlobalErrorToast: true }),
  );
}

export async function fetchAuthProfile(): Promise<AuthProfileResponse> {
  const { authProfileResponseSchema } = await contracts();
  return authProfileResponseSchema.parse(await apiGet(buildApiUrl('/auth/profile')));
}

export async function updateAuthProfile(profile: UpdateAuthProfileRequest): Promise<AuthProfileResponse> {
  const { updateAuthProfileRequestSchema, updateAuthProfileResponseSchema } = await contracts();
  // The parsed body is sent, not the argument, because the schema also changes values: a bio of "
  // " becomes null.
  const body = updateAuthProfileRequestSchema.parse(profile);
  return updateAuthProfileResponseSchema.parse(await apiPatch(buildApiUrl('/auth/profile'), body));
}

export async function fetchLinkedAccounts(): Promise<LinkedAccounts> {
  const { linkedAccountsResponseSchema } = await contracts();
  // A GET has no body, so the flag goes into the query here. The Google and Apple link calls send
  // it in the body.
  const url = buildApiUrl('/auth/linked-accounts?linkedAccountEmailSupported=true');
  return linkedAccountsResponseSchema.parse(await apiGet(url));
}

// Answers null when the user leaves the provider's page.
export async function linkGoogleAccount(): Promise<LinkedAccounts | null> {
  // Loaded only when somebody links an account, so that the other calls don't bring in the sign-in
  // code.
  const { signInWithGoogle } = await import('./google-sign-in');
  const idToken = await signInWithGoogle();
  // Leaves before the schemas, the device or the server are touched. Failures don't come this way,
  // as signInWithGoogle throws on them.
  if (idToken === null) return null;
  const { linkGoogleAccountRequestSchema, linkedAccountsResponseSchema } = await contracts();
  const device = await getAuthDeviceContext();
  const body = linkGoogleAccountRequestSchema.parse({ idToken, device, linkedAccountEmailSupported: true });
  // Sent without withAuthFlow, so the id of an open sign-in flow doesn't go along with a link
  // request.
  return linkedAccountsResponseSchema.parse(await post('/auth/account/link-google', body));
}

export async function linkAppleAccount(): Promise<LinkedAccounts | null> {
  const { signInWithApple } = await import('./apple-sign-in');
  const credential = await signInWithApple();
  if (credential === null) return null;
  const { linkAppleAccountRequestSchema, linkedAccountsResponseSchema } = await contracts();
  const device = await getAuthDeviceContext();
  const body = linkAppleAccountRequestSchema.parse({
    ...credential,
    device,
    linkedAccountEmailSupported: true,
  });
  return linkedAccountsResponseSchema.parse(await post('/auth/account/link-apple', body));
}

/**
 * Takes the code together with the number it was sent to. The answer lists the linked accounts and
 * holds no new session.
 */
export async function linkPhoneAccount(phoneNumber: string, otpCode: string): Promise<LinkedAccounts> {
  const [{ linkedAccountsResponseSchema }, { linkPhoneAccountRequestSchema }] = await Promise.all([
    contracts(),
    phoneContracts(),
  ]);
  const device = await getAuthDeviceContext();
  const body = linkPhoneAccountRequestSchema.parse({ phoneNumber, otpCode, device });
  return linkedAccountsResponseSchema.parse(await post('/auth/account/link-phone', body));
}

export async function deactivateAuthAccount(): Promise<DeactivateAccountResponse> {
  const { deactivateAccountResponseSchema } = await contracts();
  // The undefined keeps the body's place, so that the options land in the third argument.
  return deactivateAccountResponseSchema.parse(
    await post('/auth/account/deactivate', undefined, { showGlobalErrorToast: true }),
  );
}

export async function refreshAuthSession(refreshToken: string): Promise<AuthSession> {
  const { authRefreshRequestSchema, authRefreshResponseSchema } = await contracts();
  const body = authRefreshRequestSchema.parse({ refreshToken, device: await getAuthDeviceContext() });
  return authRefreshResponseSchema.parse(
    await post('/auth/refresh', body, { ...withAuthFlow(), skipAuthRefresh: true }),
  );
}

/**
 * Takes the token as an argument instead of reading the held session, so it can also end a session
 * that was never stored, as assertPhoneLoginIdentity does.
 */
export async function logoutAuthSession(refreshToken: string): Promise<AuthLogoutResponse> {
  const { authLogoutRequestSchema, authLogoutResponseSchema } = await contracts();
  const body = authLogoutRequestSchema.parse({ refreshToken });
  return authLogoutResponseSchema.parse(
    await post('/auth/logout', body, { skipAuthRefresh: true, skipGlobalErrorToast: true }),
  );
}
