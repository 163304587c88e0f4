export { ProfileTabEntry as default } from '@/features/profile/ProfileTabEntry';
