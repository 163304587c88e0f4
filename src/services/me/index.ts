/*
 * Loads the user's own profile and gives it to components through one shared query, with null for
 * the listed fields that the response lacks.
 */
import type { UserMe } from '@orlavo/shared-types/profile';
import { useQuery } from '@tanstack/react-query';
import { apiGet, buildApiUrl } from '@/services/api';

// The server may leave these out; readers always find a value or null.
const ALWAYS_PRESENT = {
  birthDate: null,
  birthTime: null,
  gender: null,
  nationality: null,
  zodiacSign: null,
  language: null,
  expertise: null,
};

/**
 * Takes undefined out of these fields' types, which the defaults in `loadMe` make good.
 */
export type Me = Omit<UserMe, keyof typeof ALWAYS_PRESENT> & {
  [Field in keyof typeof ALWAYS_PRESENT]: Exclude<UserMe[Field], undefined>;
};

export const ME_QUERY_KEY = ['profile', 'me'] as const;

export async function loadMe(): Promise<Me> {
  const { userMeResponseSchema } = await import('@orlavo/shared-types/profile');
  // Throws when the response breaks the schema, so the query fails instead of holding a malformed
  // profile.
  const { user } = userMeResponseSchema.parse(await apiGet(buildApiUrl('/users/me')));
  return { ...ALWAYS_PRESENT, ...user };
}

export const useMe = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useQuery({ queryKey: ME_QUERY_KEY, queryFn: loadMe, enabled });
