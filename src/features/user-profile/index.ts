// The gate of every signed-in page loads this door, so the editor and its date wheels aren't exported here.
export { SelectionBadge } from './components/SelectionBadge';
export { UserProfileAvatar } from './components/UserProfileAvatar';
export {
  buildBaziScreenRouteParams,
  parseBaziRoutePairProfiles,
  type RouteProfile,
  serializeBaziRoutePairProfiles,
} from './pair-picker/route-pair';
export { UserProfilePickerPanel } from './pair-picker/UserProfilePickerPanel';
export { UserProfilesPanel } from './profile-list/UserProfilesPanel';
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
