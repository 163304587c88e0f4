export { AccountManagementScreen as default } from '@/features/profile/account/AccountManagementScreen';
