import type { UserProfile } from '@orlavo/shared-types/profile';

/** Tasks raise only the user's own fortune, not a relative's. */
export const isOwnFortuneTaskProfile = (
  profile: Partial<Pick<UserProfile, 'defaultUserProfile' | 'userId'>> | null | undefined,
  userId: string | null | undefined,
): boolean => Boolean(profile?.defaultUserProfile && userId && profile.userId === userId);
