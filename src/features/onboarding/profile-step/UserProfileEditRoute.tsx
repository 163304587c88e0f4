import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { firstParam } from '@/core/route-params';
import { EditUserProfileScreen } from '@/features/user-profile/public/editor';
import { OnboardingProfileScreen } from './OnboardingProfileScreen';

// The page on which a birth profile is filled in, which is a newcomer's second step too.
export function UserProfileEditRoute() {
  const { flow } = useLocalSearchParams();
  const [isNewcomers] = useState(firstParam(flow) === 'onboarding');
  return isNewcomers ? <OnboardingProfileScreen /> : <EditUserProfileScreen />;
}
