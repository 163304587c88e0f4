export { clearUserProfileState, replaceUserProfiles, useUserProfileStore } from '../store/user-profile.store';
