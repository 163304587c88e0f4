import type { UserProfile } from '@orlavo/shared-types/profile';
import { jsonParam } from '@/core/route-params';

// What a chart page needs to know of each person, in its "selectedProfiles" parameter.
export type RouteProfile = Pick<
  UserProfile,
  'id' | 'name' | 'localizedName' | 'gender' | 'birthTime' | 'birthPlace'
>;

export function serializeBaziRoutePairProfiles(profiles: readonly RouteProfile[]): string | undefined {
  if (profiles.length < 2) return undefined;
  const pair = profiles.map(({ id, name, localizedName, gender, birthTime, birthPlace }) => ({
    id,
    name,
    ...(localizedName && { localizedName }),
    gender,
    birthTime,
    birthPlace,
  }));
  return encodeURIComponent(JSON.stringify(pair));
}

// The entries come from a link. Each has an id; whoever computes with them checks the rest first.
export function parseBaziRoutePairProfiles(value: string | string[] | undefined): RouteProfile[] {
  const profiles = jsonParam(value);
  return Array.isArray(profiles) ? profiles.filter((entry) => typeof entry?.id === 'string' && entry.id) : [];
}

export function buildBaziScreenRouteParams(tab: string, profiles: readonly RouteProfile[]) {
  const selectedProfiles = serializeBaziRoutePairProfiles(profiles);
  return { tab, ...(selectedProfiles && { selectedProfiles }) };
}
