export { UserProfileEditRoute as default } from '@/features/onboarding/routes/UserProfileEditRoute';
