/*
 * Looks up the profiles behind provider user ids, singly or as a list, and builds their keys, in
 * which an account's key is the prefix of each of its profiles' keys.
 */
import {
  liveProviderUserIdSchema,
  liveStreamingProfileResponseSchema,
  liveStreamingProfilesLookupRequestSchema,
  liveStreamingProfilesLookupResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { apiPath } from '@/services/api';
import { getFromLive, postToLive } from '../rooms/live-request';

export const liveProfilesKey = (accountId: string) => ['live-streaming', 'profile', accountId] as const;

export const liveProfileKey = (accountId: string, providerUserId: string) =>
  [...liveProfilesKey(accountId), providerUserId] as const;

/** Whoever has another kind of id is no user of the app. */
export const isProviderUserId = (id: unknown): id is string => liveProviderUserIdSchema.safeParse(id).success;

/**
 * Any other id gets a null profile without a request.
 */
export const getLiveUserProfile = async (providerUserId: string) =>
  isProviderUserId(providerUserId)
    ? getFromLive(apiPath`/live-streaming/profiles/${providerUserId}`, liveStreamingProfileResponseSchema)
    : { profile: null };

/**
 * A list that the request schema refuses fails as a whole, before anything is sent.
 */
export const getLiveUserProfiles = async (providerUserIds: string[]) =>
  postToLive(
    '/live-streaming/profiles/lookup',
    liveStreamingProfilesLookupRequestSchema.parse({ providerUserIds }),
    liveStreamingProfilesLookupResponseSchema,
  );
