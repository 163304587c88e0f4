/*
 * Makes the live push requests: what the app can receive, which device gets it, the user's
 * presence and the notices of started streams. Each call takes its access token from the caller
 * and goes through one helper, which turns off token refresh and the global error message, so
 * callers deal with failures themselves. Replies are checked against their schemas, and one that
 * doesn't fit rejects although the server has answered.
 */
import {
  type LivePushDeviceRegistrationRequest,
  livePushCapabilitiesResponseSchema,
  livePushDeviceRegistrationRequestSchema,
  livePushDeviceRegistrationResponseSchema,
  livePushDeviceUnregistrationRequestSchema,
  livePushDeviceUnregistrationResponseSchema,
  livePushPresenceResponseSchema,
  liveStartNoticesResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { type ApiRequestOptions, apiRequest, buildApiUrl } from '@/services/api';

// These run while the app is being left.
const PARTING_TIMEOUT_MS = 2000;

// The token is the caller's: its session may have ended already.
const send = (method: string, path: string, accessToken: string, options: ApiRequestOptions = {}) =>
  apiRequest({
    ...options,
    method,
    url: buildApiUrl(`/live-streaming/${path}`),
    headers: { ...options.headers, Authorization: `Bearer ${accessToken}` },
    skipAuthRefresh: true,
    skipGlobalErrorToast: true,
  });

export const registerLivePushCapabilities = async (accessToken: string) =>
  livePushCapabilitiesResponseSchema.parse(
    await send('PUT', 'push-capabilities', accessToken, { data: { businessNotifications: true } }),
  );

/**
 * The registration is checked before it is sent. The language travels as a header rather than in
 * the body, and without a locale that header isn't set here.
 */
export const registerLivePushDevice = async (
  registration: LivePushDeviceRegistrationRequest,
  accessToken: string,
  locale?: string,
) =>
  livePushDeviceRegistrationResponseSchema.parse(
    await send('PUT', 'push-devices', accessToken, {
      data: livePushDeviceRegistrationRequestSchema.parse(registration),
      headers: locale ? { 'Accept-Language': locale } : {},
    }),
  );

/**
 * Needs just the registration id and a token, which may be that of a user who has already signed
 * out. The short timeout keeps a slow server from holding up the exit.
 */
export const unregisterLivePushDevice = async (device: { registrationId: string }, accessToken: string) =>
  livePushDeviceUnregistrationResponseSchema.parse(
    await send('DELETE', 'push-devices', accessToken, {
      data: livePushDeviceUnregistrationRequestSchema.parse(device),
      timeout: PARTING_TIMEOUT_MS,
    }),
  );

export const markLivePushPresence = async (accessToken: string) =>
  livePushPresenceResponseSchema.parse(await send('PUT', 'push-presence', accessToken));

/**
 * Same path as marking presence, told apart by the method, and held to the short timeout.
 */
export const clearLivePushPresence = async (accessToken: string) =>
  livePushPresenceResponseSchema.parse(
    await send('DELETE', 'push-presence', accessToken, { timeout: PARTING_TIMEOUT_MS }),
  );

/** The server hands each notice out once. */
export const takeLiveStartNotices = async (accessToken: string) =>
  liveStartNoticesResponseSchema.parse(await send('GET', 'live-start-notices', accessToken));
