/*
 * Turns the profiles carried by a route parameter into cleaned records bound to one user. The hook
 * notes who was signed in when the parameter appeared, and parses and cleans the profiles only
 * while that user remains. The cleaning step also serves profiles that come from elsewhere, such
 * as a host's resume data.
 */
import { useMemo, useState } from 'react';
import { isolateText } from '@/core/text/isolate-text';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { parseBaziRoutePairProfiles, type RouteProfile } from '@/features/user-profile/public/route-pair';
import { useUserId } from '@/store/auth.store';

const isText = (value: unknown) => typeof value === 'string' && value.trim() !== '';

/** A link may hold anything. */
export const readProfiles = (profiles: readonly RouteProfile[]): RouteProfile[] =>
  profiles
    .filter(({ name }) => typeof name === 'string' && name)
    .map(({ localizedName, birthPlace, ...profile }) => ({
      ...profile,
      ...(isText(localizedName) && { localizedName }),
      birthPlace: birthPlace && {
        ...birthPlace,
        address: isText(birthPlace.address) ? birthPlace.address : '',
      },
    }));

/** The profiles of a link are those of the user who was signed in when it arrived. */
export function useRouteProfiles(parameter: string | undefined): RouteProfile[] {
  const owner = useUserId();
  // With a link opened by A, a later sign-in by B leaves the owner at A, so B gets an empty list.
  // A new parameter is recorded during render, before effects can see the old pairing.
  const [arrival, setArrival] = useState({ parameter, owner });
  if (arrival.parameter !== parameter) setArrival({ parameter, owner });
  const isValid = arrival.owner === owner;
  return useMemo(
    () => (isValid ? readProfiles(parseBaziRoutePairProfiles(parameter)) : []),
    [isValid, parameter],
  );
}

export const joinNames = (profiles: readonly RouteProfile[]) =>
  profiles.map((profile) => isolateText(getUserProfileDisplayName(profile))).join(' 与 ');
