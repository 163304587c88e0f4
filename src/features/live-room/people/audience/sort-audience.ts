/*
 * Sorts a room's viewers by score and then by first arrival, treating those without a contribution
 * as having 0 and no arrival.
 */
import type { LiveUser } from '@/features/live-kit/session/live-user';
import type { LiveContributions } from './use-live-room-contributions';

/**
 * Compares after any date string, so viewers without an arrival follow those with one.
 */
const NEVER = '\uffff';

/** The most generous first; of equals, whoever came first. */
export function sortAudienceByContribution<Viewer extends Pick<LiveUser, 'userID'>>(
  audiences: readonly Viewer[],
  contributions?: LiveContributions,
): Viewer[] {
  const scoreOf = ({ userID }: Viewer) => contributions?.get(userID)?.score ?? 0;
  const arrivalOf = ({ userID }: Viewer) => contributions?.get(userID)?.firstJoinedAt ?? NEVER;
  // Copied first, because sort changes its array in place and audiences belongs to the caller.
  return [...audiences].sort((one, other) => {
    const [arrival, otherArrival] = [arrivalOf(one), arrivalOf(other)];
    return scoreOf(other) - scoreOf(one) || Number(arrival > otherArrival) - Number(arrival < otherArrival);
  });
}
