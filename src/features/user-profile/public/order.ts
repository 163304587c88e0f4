export { compareUserProfiles, sortUserProfiles } from '../utils/user-profile-list';
