export { UserProfileAvatar } from '../avatar/UserProfileAvatar';
