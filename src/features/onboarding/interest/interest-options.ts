import { ONBOARDING_INTERESTS, type OnboardingInterest } from '@orlavo/shared-types/onboarding';
import type { ImageSourcePropType } from 'react-native';
import career from '@/assets/onboarding/interest-career.webp';
import comprehensive from '@/assets/onboarding/interest-comprehensive.webp';
import currentStatus from '@/assets/onboarding/interest-current-status.webp';
import love from '@/assets/onboarding/interest-love.webp';
import personalGrowth from '@/assets/onboarding/interest-personal-growth.webp';
import wealth from '@/assets/onboarding/interest-wealth.webp';
import { filterOnboardingInterestsForDevice } from '@/services/report-restriction';
import { PALETTE } from '@/ui/look/colors';

interface Point {
  x: number;
  y: number;
}

export interface InterestOption {
  interest: OnboardingInterest;
  // Its texts are in the "onboarding" namespace under "interest.options".
  textKey: 'love' | 'career' | 'wealth' | 'personalGrowth' | 'currentStatus' | 'comprehensive';
  testName: string;
  picture: ImageSourcePropType;
  colors: readonly [string, string];
  gradientStart?: Point;
  gradientEnd?: Point;
}

const INTEREST_OPTIONS: readonly InterestOption[] = [
  {
    interest: 'relationship',
    textKey: 'love',
    testName: 'love',
    picture: love,
    colors: ['rgba(255, 212, 239, 0.8)', PALETTE.white],
  },
  {
    interest: 'career',
    textKey: 'career',
    testName: 'career',
    picture: career,
    colors: [PALETTE.white, '#BFD4FF'],
  },
  {
    interest: 'wealth',
    textKey: 'wealth',
    testName: 'wealth',
    picture: wealth,
    colors: ['#FFF4BA', PALETTE.white],
  },
  {
    interest: 'personal_growth',
    textKey: 'personalGrowth',
    testName: 'personal-growth',
    picture: personalGrowth,
    colors: ['rgba(210, 255, 201, 0.8)', PALETTE.white],
    gradientStart: { x: 1, y: 0 },
    gradientEnd: { x: 0, y: 1 },
  },
  {
    interest: 'recent_state',
    textKey: 'currentStatus',
    testName: 'current-status',
    picture: currentStatus,
    colors: ['#FFEED1', PALETTE.white],
  },
  {
    interest: 'comprehensive',
    textKey: 'comprehensive',
    testName: 'comprehensive',
    picture: comprehensive,
    colors: ['#EDD0FF', PALETTE.white],
  },
];

// A device that may offer reports about careers only asks for no other interest.
export function offeredInterestOptions(isRestricted: boolean): readonly InterestOption[] {
  const offered = filterOnboardingInterestsForDevice(ONBOARDING_INTERESTS, isRestricted);
  return INTEREST_OPTIONS.filter(({ interest }) => offered.includes(interest));
}
