export { SwitchIdentityScreen as default } from '@/features/profile/switch-identity/SwitchIdentityScreen';
