export { UserProfilesPanel } from '../profile-list/UserProfilesPanel';
