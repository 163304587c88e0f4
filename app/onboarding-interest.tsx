export { OnboardingInterestRoute as default } from '@/features/onboarding/interest/OnboardingInterestRoute';
