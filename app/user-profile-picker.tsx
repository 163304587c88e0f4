export { UserProfilePickerScreen as default } from '@/features/user-profile/pair-picker/UserProfilePickerScreen';
