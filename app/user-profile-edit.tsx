export { EditUserProfileScreen as default } from '@/features/user-profile/screens/EditUserProfileScreen';
