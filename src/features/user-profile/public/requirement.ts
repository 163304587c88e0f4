export {
  getCurrentPersonalProfileCapability,
  hasCurrentPersonalProfileCapabilityForOwner,
  hasOwnedDefaultSelfProfile,
  type PersonalProfileCapability,
  requireCurrentPersonalProfile,
  useRequirePersonalProfile,
} from '../services/personal-profile-requirement';
