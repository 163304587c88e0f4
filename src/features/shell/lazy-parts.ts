import { type ComponentType, lazy } from 'react';
import { withBoundary } from '@/ui/states/Boundary';
import { loadAfterLaunch } from './load-after-launch';

const Nothing = () => null;

// The app does without a part whose code can't be loaded, and without one that throws.
function lazyPart<Name extends string, Parts extends Record<Name, ComponentType<never>>>(
  name: Name,
  load: (name: Name) => Promise<Parts>,
) {
  type Part = ComponentType<Parts[Name] extends ComponentType<infer Props extends object> ? Props : never>;
  return lazy<Part>(() =>
    load(name).then(
      (parts) => ({ default: withBoundary(parts[name] as Part) }),
      (error) => {
        console.warn(`[shell] ${name} could not be loaded`, error);
        return { default: Nothing };
      },
    ),
  );
}

const loadAtStart = () => import('./parts-at-start');

export const TencentGiftResultReportCoordinator = lazyPart('TencentGiftResultReportCoordinator', loadAtStart);
export const VoiceRoomInviteCoordinator = lazyPart('VoiceRoomInviteCoordinator', loadAtStart);
export const VoiceRoomMiniWindow = lazyPart('VoiceRoomMiniWindow', loadAtStart);
export const VoiceRoomRuntimeCoordinator = lazyPart('VoiceRoomRuntimeCoordinator', loadAtStart);
export const TencentBusinessHost = lazyPart('TencentBusinessHost', loadAtStart);
export const BillingBootstrapCoordinator = lazyPart('BillingBootstrapCoordinator', loadAtStart);
export const AppleIapRecoveryCoordinator = lazyPart('AppleIapRecoveryCoordinator', loadAtStart);
export const ConsentedStartup = lazyPart('ConsentedStartup', loadAtStart);
export const BehaviorLifecycleCoordinator = lazyPart('BehaviorLifecycleCoordinator', loadAtStart);
export const ActionSheetHost = lazyPart('ActionSheetHost', loadAtStart);

export const TimPushLiveReminderCoordinator = lazyPart('TimPushLiveReminderCoordinator', loadAfterLaunch);
export const PushNotificationCoordinator = lazyPart('PushNotificationCoordinator', loadAfterLaunch);
export const MarketingCoordinator = lazyPart('MarketingCoordinator', loadAfterLaunch);
export const MasterChatConnectionCoordinator = lazyPart('MasterChatConnectionCoordinator', loadAfterLaunch);
export const PendingTextConsultationBannerCoordinator = lazyPart(
  'PendingTextConsultationBannerCoordinator',
  loadAfterLaunch,
);
export const RealtimeCallInvitationCoordinator = lazyPart(
  'RealtimeCallInvitationCoordinator',
  loadAfterLaunch,
);
export const ReportDeliveryCoordinator = lazyPart('ReportDeliveryCoordinator', loadAfterLaunch);
export const TodayFortuneWidgetCoordinator = lazyPart('TodayFortuneWidgetCoordinator', loadAfterLaunch);
export const VoiceRoomManagementInviteCoordinator = lazyPart(
  'VoiceRoomManagementInviteCoordinator',
  loadAfterLaunch,
);
export const VoiceRoomAccessCoordinator = lazyPart('VoiceRoomAccessCoordinator', loadAfterLaunch);

export const OnboardingGate = lazyPart(
  'OnboardingGate',
  () => import('@/features/onboarding/gate/OnboardingGate'),
);
