/*
 * Calls the profile endpoints and checks the data in both directions against the shared schemas.
 * Input is parsed before the request, so a bad change rejects without reaching the server. The
 * answer is parsed before its content is unwrapped, so a malformed one rejects too, even though
 * the server may already have carried out the change.
 */
import {
  type CreateUserProfileRequest,
  createUserProfileRequestSchema,
  deleteUserProfileResponseSchema,
  type UpdateUserProfileRequest,
  type UserProfile,
  updateUserProfileRequestSchema,
  userProfileListResponseSchema,
  userProfileLocationSearchQuerySchema,
  userProfileLocationSearchResponseSchema,
  userProfileResponseSchema,
} from '@orlavo/shared-types/profile';
import {
  type ApiRequestOptions,
  apiDelete,
  apiGet,
  apiPatch,
  apiPath,
  apiPost,
  buildApiUrl,
} from '@/services/api';

const PROFILES_URL = '/user-profiles';

export async function loadUserProfiles(options?: ApiRequestOptions): Promise<UserProfile[]> {
  return userProfileListResponseSchema.parse(await apiGet(buildApiUrl(PROFILES_URL), options)).items;
}

export async function createUserProfile(
  input: CreateUserProfileRequest,
  options?: ApiRequestOptions,
): Promise<UserProfile> {
  // The parsed body is sent, not the raw input, so the schema decides what goes out.
  const body = createUserProfileRequestSchema.parse(input);
  return userProfileResponseSchema.parse(await apiPost(buildApiUrl(PROFILES_URL), body, options)).profile;
}

export async function updateUserProfile(
  profileId: string,
  input: UpdateUserProfileRequest,
  options?: ApiRequestOptions,
): Promise<UserProfile> {
  const body = updateUserProfileRequestSchema.parse(input);
  const url = buildApiUrl(apiPath`/user-profiles/${profileId}`);
  return userProfileResponseSchema.parse(await apiPatch(url, body, options)).profile;
}

export async function deleteUserProfile(profileId: string) {
  const url = buildApiUrl(apiPath`/user-profiles/${profileId}`);
  return deleteUserProfileResponseSchema.parse(await apiDelete(url));
}

export async function searchUserProfileLocations(text: string, count?: number) {
  const query = userProfileLocationSearchQuerySchema.parse({ q: text, count });
  // Built from the parsed query, not the arguments. Encoding keeps the text in one parameter:
  // "a&b" becomes "a%26b".
  const url = buildApiUrl(
    `${PROFILES_URL}/location-search?q=${encodeURIComponent(query.q)}&count=${query.count}`,
  );
  return userProfileLocationSearchResponseSchema.parse(await apiGet(url)).items;
}
