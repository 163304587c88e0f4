/*
 * Answers whether the signed-in user has a personal profile that
 * findServerConfirmedPersonalProfile accepts, and requests a prompt where one is needed. The
 * stores are read at each call through getState, so the functions also work outside components,
 * but a component using them isn't redrawn when the answer changes.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { useAuthStore } from '@/store/auth.store';
import { findServerConfirmedPersonalProfile } from '../store/own-and-sorted';
import { useUserProfileStore } from '../store/user-profile.store';
import { useProfileRequirementStore } from './profile-requirement.store';

export interface PersonalProfileCapability {
  isQualified: boolean;
  ownerUserId: string | null;
}

export function hasOwnedDefaultSelfProfile(
  profiles: readonly UserProfile[],
  userId: string | null | undefined,
): boolean {
  const ownerUserId = userId?.trim();
  return Boolean(ownerUserId && findServerConfirmedPersonalProfile(profiles, ownerUserId));
}

export function getCurrentPersonalProfileCapability(): PersonalProfileCapability {
  const { isAuthenticated, authSession } = useAuthStore.getState();
  // Null when signed out, without a session or with a blank id; nobody qualifies then.
  const ownerUserId = (isAuthenticated && authSession?.user.id.trim()) || null;
  return {
    isQualified: hasOwnedDefaultSelfProfile(useUserProfileStore.getState().profiles, ownerUserId),
    ownerUserId,
  };
}

/**
 * For work begun for one user: false once another is signed in, even if that one qualifies.
 */
export function hasCurrentPersonalProfileCapabilityForOwner(ownerUserId: string): boolean {
  const capability = getCurrentPersonalProfileCapability();
  return capability.isQualified && capability.ownerUserId === ownerUserId;
}

// Asked by a feature before it works on the user's own chart. A refusal asks the user for the profile.
export function requireCurrentPersonalProfile(options?: { showDialog?: boolean }): boolean {
  const { isQualified, ownerUserId } = getCurrentPersonalProfileCapability();
  if (!ownerUserId) return false;
  const requirement = useProfileRequirementStore.getState();
  // Has to come before requestPrompt, which ignores an owner who isn't the active one.
  requirement.synchronizeOwner(ownerUserId);
  if (!isQualified) requirement.requestPrompt(ownerUserId, options);
  return isQualified;
}

export const useRequirePersonalProfile = (): typeof requireCurrentPersonalProfile =>
  requireCurrentPersonalProfile;
