export { EditMyInfoScreen as default } from '@/features/profile/edit-info/EditMyInfoScreen';
