export { sortUserProfiles } from '../utils/user-profile-list';
