export { ProfileEditor } from '../components/ProfileEditor';
export { EditUserProfileScreen } from '../screens/EditUserProfileScreen';
