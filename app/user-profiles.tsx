export { UserProfilesScreen as default } from '@/features/user-profile/profile-list/UserProfilesScreen';
