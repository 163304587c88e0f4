export { OnboardingInterestRoute as default } from '@/features/onboarding/routes/OnboardingInterestRoute';
