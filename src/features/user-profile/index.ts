// The gate of every signed-in page loads this door, so the pages aren't exported here. The date wheels load
// themselves when a page offers them.
export { BirthDateTimePickerModal } from './birth-picker/BirthDateTimePickerModal';
export { formatLunarDayCn, formatLunarMonthCn } from './birth-picker/lunar-labels';
export { AvatarCameraBadge } from './components/AvatarCameraBadge';
export { BirthDateTimeField } from './components/BirthDateTimeField';
export { ProfileFormFieldLabel, ProfileFormGlassField } from './components/ProfileFormField';
export { ProfileGenderOption } from './components/ProfileGenderOption';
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
export { forgetReadings, forgetReadingsOfSavedProfiles } from './services/readings';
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
export { computeZodiacSignFromBirthDate } from './utils/zodiac-sign';
