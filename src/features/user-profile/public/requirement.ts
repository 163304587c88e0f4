export {
  getCurrentPersonalProfileCapability,
  hasCurrentPersonalProfileCapabilityForOwner,
  hasOwnedDefaultSelfProfile,
  requireCurrentPersonalProfile,
  useRequirePersonalProfile,
} from '../services/personal-profile-requirement';
