export {
  getCurrentPersonalProfileCapability,
  hasCurrentPersonalProfileCapabilityForOwner,
  hasOwnedDefaultSelfProfile,
  requireCurrentPersonalProfile,
  useRequirePersonalProfile,
} from '../requirement/personal-profile-requirement';
