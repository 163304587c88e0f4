export { EditUserProfileScreen } from '../editor/EditUserProfileScreen';
export { ProfileEditor } from '../editor/ProfileEditor';
