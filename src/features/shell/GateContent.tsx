/*
 * Lays the route stack among the coordinators that run beside it, and decides from consent,
 * splash, sign-in and live state which of them are mounted. Control also runs back up: the
 * onboarding gate reports whose pages are in view, `useOnboardingContent` holds the report, and
 * the consented start-up and the behaviour coordinator are switched by it. Loading boundaries are
 * kept apart, so one group that is still loading doesn't hold back the others or the pages.
 */
import { usePathname } from 'expo-router';
import { type ReactNode, Suspense, useCallback, useState } from 'react';
import { AnalyticsRouteTracker, AnalyticsUserIdTracker } from '@/core/analytics';
import { AuthGate, AuthSessionHealthCoordinator, ProfileRequirementGate } from '@/features/auth/public/gates';
import { useAuthStore } from '@/store/auth.store';
import { useConsentedPersonalInformationAuthSession } from '@/store/personal-information-consent';
import { BusyLayer, CoveredPages } from '@/ui/overlays/BusyLayer';
import { Boundary } from '@/ui/states/Boundary';
import { useHasBeenSignedIn } from './has-been-signed-in';
import {
  AppleIapRecoveryCoordinator,
  BehaviorLifecycleCoordinator,
  BillingBootstrapCoordinator,
  ConsentedStartup,
  MarketingCoordinator,
  MasterChatConnectionCoordinator,
  OnboardingGate,
  PendingTextConsultationBannerCoordinator,
  PushNotificationCoordinator,
  RealtimeCallInvitationCoordinator,
  ReportDeliveryCoordinator,
  TencentBusinessHost,
  TencentGiftResultReportCoordinator,
  TimPushLiveReminderCoordinator,
  TodayFortuneWidgetCoordinator,
  VoiceRoomAccessCoordinator,
  VoiceRoomInviteCoordinator,
  VoiceRoomManagementInviteCoordinator,
  VoiceRoomMiniWindow,
  VoiceRoomRuntimeCoordinator,
} from './lazy-parts';
import { LinkReceiver } from './links/LinkReceiver';

interface GateContentProps {
  /**
   * Part of whether content counts as in view; mounting depends on `isPostSplash` instead.
   */
  isSplashFinished: boolean;
  isPostSplash: boolean;
  /**
   * While true, the last consented group is unmounted: chat, calls, room coordinators and the mini
   * window.
   */
  isLive: boolean;
  // The route stack.
  children: ReactNode;
}

// Everything that lives beside the pages, in its order. Each loading boundary shows nothing meanwhile.
export function GateContent({ isSplashFinished, isPostSplash, isLive, children }: GateContentProps) {
  // Undefined stands for no consented session, and the ID itself goes to the analytics tracker.
  const consentedUserId = useConsentedPersonalInformationAuthSession()?.user.id;
  const isConsented = consentedUserId !== undefined;
  const isStarted = isConsented && isPostSplash;
  // Independent of consent: what is mounted by it has to look at consent for itself, as
  // `ConsentedStartup` does, or be told through a prop.
  const hasBeenSignedIn = useHasBeenSignedIn();
  const [onboarding, followOnboarding] = useOnboardingContent();
  // False until the onboarding gate has first reported, since the held state begins as not
  // visible.
  const isContentInView = isSplashFinished && onboarding.isVisible;

  // The pages stand outside every condition and keep their position among the siblings, so a
  // change of consent or sign-in doesn't mount them anew.
  return (
    <>
      {isConsented && (
        <Boundary>
          <AnalyticsRouteTracker />
          <AnalyticsUserIdTracker userId={consentedUserId} />
        </Boundary>
      )}
      <Boundary>
        <LinkReceiver />
      </Boundary>
      <AuthGate />
      <Boundary>
        <AuthSessionHealthCoordinator />
      </Boundary>
      {isStarted && (
        <Suspense>
          <TimPushLiveReminderCoordinator />
          <PushNotificationCoordinator />
        </Suspense>
      )}
      <CoveredPages>{children}</CoveredPages>
      {hasBeenSignedIn && (
        <>
          <Suspense>
            <BehaviorLifecycleCoordinator enabled={isConsented && isContentInView} />
            <ConsentedStartup visibleOwnerUserId={isContentInView ? onboarding.ownerUserId : null} />
          </Suspense>
          <ProfileRequirementGate pending={<OnboardingAhead />}>
            <Suspense fallback={<OnboardingAhead />}>
              <OnboardingGate onContentVisibilityChange={followOnboarding} />
            </Suspense>
          </ProfileRequirementGate>
          <Suspense>
            <BillingBootstrapCoordinator />
            <AppleIapRecoveryCoordinator />
          </Suspense>
          <Suspense>
            <TencentGiftResultReportCoordinator />
          </Suspense>
        </>
      )}
      {isStarted && (
        <Suspense>
          <MarketingCoordinator />
        </Suspense>
      )}
      {isConsented && !isLive && (
        <Suspense>
          {isPostSplash && (
            <>
              <MasterChatConnectionCoordinator />
              <PendingTextConsultationBannerCoordinator />
              <RealtimeCallInvitationCoordinator />
              <ReportDeliveryCoordinator />
              <TodayFortuneWidgetCoordinator />
              <VoiceRoomInviteCoordinator />
              <VoiceRoomManagementInviteCoordinator />
              <VoiceRoomRuntimeCoordinator />
              <VoiceRoomAccessCoordinator />
            </>
          )}
          <VoiceRoomMiniWindow />
        </Suspense>
      )}
      {hasBeenSignedIn && (
        <Suspense>
          <TencentBusinessHost />
        </Suspense>
      )}
    </>
  );
}

/**
 * Compared with the whole path, so a page below one of these, such as `/login/x`, is not included.
 */
const PAGES_BEFORE_ONBOARDING = ['/login', '/onboarding-interest'];

// Whoever may still be led into the onboarding is shown no page that would be taken away again.
function OnboardingAhead() {
  // Serves twice, while the profile check is pending and while the onboarding gate loads, so the
  // cover stays the same from one to the other.
  const pathname = usePathname();
  const isHomeEntry = useAuthStore((state) => state.authSession?.onboardingEntry === 'home');
  // A session marked for home won't be led away, and the listed pages come before the onboarding,
  // so neither is covered. Without a session, any other path is.
  if (isHomeEntry || PAGES_BEFORE_ONBOARDING.includes(pathname)) return null;
  // Not transparent, since the page beneath must not be seen.
  return <BusyLayer isTransparent={false} />;
}

// Whose pages are in view, and whether no step of the onboarding covers them.
function useOnboardingContent() {
  // Owner and visibility share one state, so no render sees a new owner with the old visibility.
  const [content, setContent] = useState({ ownerUserId: null as string | null, isVisible: false });
  // Keeps one identity across renders, so the gate isn't handed a changed prop each time.
  const follow = useCallback((ownerUserId: string | null, isVisible: boolean) => {
    // For a repeated report the held object itself is returned, and React then has no change to
    // pass on to the coordinators.
    setContent((held) =>
      held.ownerUserId === ownerUserId && held.isVisible === isVisible ? held : { ownerUserId, isVisible },
    );
  }, []);
  return [content, follow] as const;
}
