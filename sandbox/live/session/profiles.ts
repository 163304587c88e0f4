/*
 * Builds a person's live profile from the server's own data, and keeps apart from it what apps
 * have told the SDK, which liveProfileOf doesn't read.
 */
import type { LiveStreamingUserProfile } from '@orlavo/shared-types/live-streaming';
import { followStatsOf } from '../../follows/follows';
import { masterOfPerson } from '../../masters/masters';
import type { Person } from '../../people/person';
import { type Store, shelf } from '../../store';

interface SdkProfile {
  userID: string;
  nickname: string;
  avatarURL: string;
}

/** What people's apps have told the SDK about them. */
export const sdkProfiles = shelf(() => new Map<string, SdkProfile>());

/**
 * A missing bio and any gender but the two named become null. masterId needs both an approved
 * status and an existing master, otherwise it is null too.
 */
export function liveProfileOf(store: Store, person: Person): LiveStreamingUserProfile {
  const { id, name, avatarUrl, userIdDisplay, bio, gender } = person;
  const { followerCount, followingCount } = followStatsOf(store, id);
  return {
    userId: id,
    providerUserId: id,
    displayName: name,
    avatarUrl,
    userIdDisplay,
    bio: bio ?? null,
    gender: gender === 'male' || gender === 'female' ? gender : null,
    followerCount,
    followingCount,
    masterId: (person.masterStatus === 'approved' && masterOfPerson(store, id)?.id) || null,
  };
}
