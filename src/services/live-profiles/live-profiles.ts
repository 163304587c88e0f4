/*
 * Fetches live-streaming profiles, singly or many at once, checks the answers against the shared
 * schemas and builds the query keys for them.
 */
import {
  liveProviderUserIdSchema,
  liveStreamingProfileResponseSchema,
  liveStreamingProfilesLookupRequestSchema,
  liveStreamingProfilesLookupResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { type ApiRequestOptions, apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';

const OPTIONS: ApiRequestOptions = { timeout: 8000, skipGlobalErrorToast: true };

export const liveProfilesKey = (accountId: string) => ['live-streaming', 'profile', accountId] as const;

/**
 * Begins with `liveProfilesKey`, so a match by prefix on the account's key covers each of its
 * people.
 */
export const liveProfileKey = (accountId: string, providerUserId: string) =>
  [...liveProfilesKey(accountId), providerUserId] as const;

/** Whoever has another kind of id is no user of the app. */
export const isProviderUserId = (id: unknown): id is string => liveProviderUserIdSchema.safeParse(id).success;

export const getLiveUserProfile = async (providerUserId: string) =>
  isProviderUserId(providerUserId)
    ? liveStreamingProfileResponseSchema.parse(
        await apiGet(buildApiUrl(apiPath`/live-streaming/profiles/${providerUserId}`), OPTIONS),
      )
    : { profile: null };

/**
 * The single read answers null for an id of another kind, without a request. This one throws
 * before it posts when the list breaks the request schema.
 */
export const getLiveUserProfiles = async (providerUserIds: string[]) =>
  liveStreamingProfilesLookupResponseSchema.parse(
    await apiPost(
      buildApiUrl('/live-streaming/profiles/lookup'),
      liveStreamingProfilesLookupRequestSchema.parse({ providerUserIds }),
      OPTIONS,
    ),
  );
