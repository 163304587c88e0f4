export { UserProfileEditRoute as default } from '@/features/onboarding/profile-step/UserProfileEditRoute';
