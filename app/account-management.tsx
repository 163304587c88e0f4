export { AccountManagementScreen as default } from '@/features/auth/screens/AccountManagementScreen';
