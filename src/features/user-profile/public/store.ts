export { clearUserProfileState, replaceUserProfiles, useUserProfileStore } from '../store/user-profile.store';
export { getListState } from '../store/user-profile-state';
