export { UserProfileAvatar } from '../components/UserProfileAvatar';
