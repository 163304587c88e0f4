import { getInitialLocale } from '@/i18n';

export interface EndedSession {
  userId?: string;
  accessToken?: string;
  // False once somebody has signed in again.
  isCurrent(): boolean;
}

type CleanUp = (ended: EndedSession) => Promise<void>;

// Loads what holds the data, then clears it, unless it would be cleared from under the next user.
function cleanUp<Owner>(
  load: () => Promise<Owner>,
  clear: (owner: Owner, ended: EndedSession) => unknown,
): CleanUp {
  return async (ended) => {
    const owner = await load();
    if (ended.isCurrent()) await clear(owner, ended);
  };
}

const clearUserProfiles = cleanUp(
  () => import('@/features/user-profile/public/store'),
  ({ clearUserProfileState }) => clearUserProfileState(),
);

const clearOnboarding = cleanUp(
  () => import('@/features/onboarding/public/runtime'),
  ({ clearOnboardingRuntimeState }, { userId }) => clearOnboardingRuntimeState(userId),
);

// What a sign-out takes off the device. The steps run side by side, and each may fail alone.
export const SIGN_OUT_CLEAN_UPS: readonly CleanUp[] = [
  cleanUp(
    () => import('@/core/query-client'),
    ({ queryClient }) => queryClient.clear(),
  ),
  cleanUp(
    () => import('@/services/auth'),
    ({ clearGoogleSignInSession }) => clearGoogleSignInSession(),
  ),
  cleanUp(
    () => import('@/services/today-fortune-widget'),
    ({ clearTodayFortuneWidgetSnapshot }) => clearTodayFortuneWidgetSnapshot(getInitialLocale()),
  ),
  cleanUp(
    () => import('@/features/ai-talk/public/sign-out'),
    ({ clearAiTalkState }, { userId }) => clearAiTalkState(userId),
  ),
  async (ended) => {
    await clearUserProfiles(ended).catch(() => {});
    await clearOnboarding(ended);
  },
];
