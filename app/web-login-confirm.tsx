export { WebLoginConfirmScreen as default } from '@/features/profile/web-login/WebLoginConfirmScreen';
