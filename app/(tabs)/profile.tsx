export { ProfileTabEntry as default } from '@/features/profile/routes/ProfileTabEntry';
