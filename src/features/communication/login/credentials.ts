/*
 * Describes whom an SDK login belongs to and what a login needs, and compares two identities.
 */
import type { LiveStreamingUserProfile } from '@orlavo/shared-types/live-streaming';

export interface SdkIdentity {
  sdkAppId: number;
  userId: string;
}

export interface SdkCredentials extends SdkIdentity {
  userSig: string;
  /** Unix time in seconds. */
  expiresAt: number;
  profile?: Pick<LiveStreamingUserProfile, 'userId' | 'providerUserId' | 'displayName' | 'avatarUrl'>;
}

/**
 * Both fields must match, and a null identity matches nothing.
 */
export const isSameIdentity = (held: SdkIdentity | null, other: SdkIdentity) =>
  held?.sdkAppId === other.sdkAppId && held.userId === other.userId;
