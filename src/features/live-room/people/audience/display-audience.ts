import type { LiveAudienceDisplayResponse } from '@orlavo/shared-types/live-streaming';
import type { LiveUser } from '@/features/live-kit/session/live-user';

interface MergedAudience {
  audiences: readonly LiveUser[];
  count: number;
  /** Those whom only the server shows. The SDK doesn't know them. */
  virtualIds: ReadonlySet<string>;
}

export const toLiveUsers = ({ audiences }: LiveAudienceDisplayResponse): LiveUser[] =>
  audiences.map(({ providerUserId, displayName, avatarUrl }) => ({
    userID: providerUserId,
    userName: displayName,
    ...(avatarUrl !== null && { avatarURL: avatarUrl }),
  }));

/** Those who are there, and after them whomever else the server shows. */
export function mergeDisplayAudiences(
  present: readonly LiveUser[],
  presentCount: number | undefined,
  shown: readonly LiveUser[],
): MergedAudience {
  const known = new Set(present.map(({ userID }) => userID));
  const added = new Map<string, LiveUser>();
  for (const one of shown) if (!known.has(one.userID) && !added.has(one.userID)) added.set(one.userID, one);
  return {
    audiences: added.size > 0 ? [...present, ...added.values()] : present,
    count: Math.max(presentCount ?? 0, present.length) + added.size,
    virtualIds: new Set(added.keys()),
  };
}
