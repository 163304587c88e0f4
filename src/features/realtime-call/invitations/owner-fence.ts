import {
  getCurrentPersonalProfileCapability,
  hasCurrentPersonalProfileCapabilityForOwner,
} from '@/features/user-profile/public/requirement';
import { captureAuthGeneration } from '@/services/auth';

/** Who may call: it holds until they sign out or lose their own birth profile. */
export function captureRealtimeCallInvitationOwnerFence() {
  const { isQualified, ownerUserId } = getCurrentPersonalProfileCapability();
  if (!isQualified || !ownerUserId) return null;
  const signIn = captureAuthGeneration();
  return { isCurrent: () => signIn.isCurrent() && hasCurrentPersonalProfileCapabilityForOwner(ownerUserId) };
}
