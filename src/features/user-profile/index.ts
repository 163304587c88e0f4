export { SelectionBadge } from './components/SelectionBadge';
export { UserProfileAvatar } from './components/UserProfileAvatar';
export {
  getCurrentPersonalProfileCapability,
  hasCurrentPersonalProfileCapabilityForOwner,
  hasOwnedDefaultSelfProfile,
  type PersonalProfileCapability,
  requireCurrentPersonalProfile,
  useRequirePersonalProfile,
} from './services/personal-profile-requirement';
export { useProfileRequirementStore } from './store/profile-requirement.store';
export { clearUserProfileState, replaceUserProfiles, useUserProfileStore } from './store/user-profile.store';
export { getUserProfileInitials, translateProfileRelationship } from './utils/profile-labels';
export {
  getNullableLocationCoordinates,
  getOptionalLocationCoordinates,
  getUserProfileDisplayName,
  getUserProfileLocationDisplayAddress,
} from './utils/user-profile-display';
export { compareUserProfiles, sortUserProfiles } from './utils/user-profile-list';
