export { sortUserProfiles } from '../store/user-profile-list';
