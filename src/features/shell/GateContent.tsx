import { type ReactNode, Suspense } from 'react';
import { AuthGate, AuthSessionHealthCoordinator, ProfileRequirementGate } from '@/features/auth';
import { useHasBeenSignedIn } from './has-been-signed-in';
import {
  AppleIapRecoveryCoordinator,
  BillingBootstrapCoordinator,
  MarketingCoordinator,
  MasterChatConnectionCoordinator,
  PendingTextConsultationBannerCoordinator,
  PushNotificationCoordinator,
  RealtimeCallInvitationCoordinator,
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
import { CurrentPathRecorder } from './links/current-path';
import { LinkReceiver } from './links/LinkReceiver';

interface GateContentProps {
  isConsented: boolean;
  isPostSplash: boolean;
  isLive: boolean;
  // The route stack.
  children: ReactNode;
}

// Everything that lives beside the pages, in its order. Each loading boundary shows nothing meanwhile.
export function GateContent({ isConsented, isPostSplash, isLive, children }: GateContentProps) {
  const hasBeenSignedIn = useHasBeenSignedIn();
  const isStarted = isConsented && isPostSplash;

  return (
    <>
      <CurrentPathRecorder />
      <LinkReceiver />
      <AuthGate />
      <AuthSessionHealthCoordinator />
      {isStarted && (
        <Suspense>
          <TimPushLiveReminderCoordinator />
          <PushNotificationCoordinator />
        </Suspense>
      )}
      {children}
      {hasBeenSignedIn && (
        <>
          <ProfileRequirementGate>{null}</ProfileRequirementGate>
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
