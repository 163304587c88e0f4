import { type ComponentType, lazy } from 'react';
import { withBoundary } from '@/ui/Boundary';

const Nothing = () => null;

// The app does without a part whose code can't be loaded, and without one that throws.
function lazyPart<Name extends string, Props extends object>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<Props>>>,
) {
  return lazy<ComponentType<Props>>(() =>
    load().then(
      (part) => ({ default: withBoundary(part[name]) }),
      (error) => {
        console.warn(`[shell] ${name} could not be loaded`, error);
        return { default: Nothing };
      },
    ),
  );
}

export const TimPushLiveReminderCoordinator = lazyPart(
  'TimPushLiveReminderCoordinator',
  () => import('@/features/notifications/coordinators/TimPushLiveReminderCoordinator'),
);
export const PushNotificationCoordinator = lazyPart(
  'PushNotificationCoordinator',
  () => import('@/features/notifications/coordinators/PushNotificationCoordinator'),
);
export const TencentGiftResultReportCoordinator = lazyPart(
  'TencentGiftResultReportCoordinator',
  () => import('@/features/live-gifts/coordinators/TencentGiftResultReportCoordinator'),
);
export const MarketingCoordinator = lazyPart(
  'MarketingCoordinator',
  () => import('@/features/marketing/coordinators/MarketingCoordinator'),
);
export const MasterChatConnectionCoordinator = lazyPart(
  'MasterChatConnectionCoordinator',
  () => import('@/features/master-chat/coordinators/MasterChatConnectionCoordinator'),
);
export const PendingTextConsultationBannerCoordinator = lazyPart(
  'PendingTextConsultationBannerCoordinator',
  () => import('@/features/master-chat/coordinators/PendingTextConsultationBannerCoordinator'),
);
export const RealtimeCallInvitationCoordinator = lazyPart(
  'RealtimeCallInvitationCoordinator',
  () => import('@/features/realtime-call/coordinators/RealtimeCallInvitationCoordinator'),
);
export const TodayFortuneWidgetCoordinator = lazyPart(
  'TodayFortuneWidgetCoordinator',
  () => import('@/features/home/coordinators/TodayFortuneWidgetCoordinator'),
);
export const VoiceRoomInviteCoordinator = lazyPart(
  'VoiceRoomInviteCoordinator',
  () => import('@/features/voice-live/coordinators/VoiceRoomInviteCoordinator'),
);
export const VoiceRoomManagementInviteCoordinator = lazyPart(
  'VoiceRoomManagementInviteCoordinator',
  () => import('@/features/voice-live/coordinators/VoiceRoomManagementInviteCoordinator'),
);
export const VoiceRoomRuntimeCoordinator = lazyPart(
  'VoiceRoomRuntimeCoordinator',
  () => import('@/features/voice-live/coordinators/VoiceRoomRuntimeCoordinator'),
);
export const VoiceRoomAccessCoordinator = lazyPart(
  'VoiceRoomAccessCoordinator',
  () => import('@/features/voice-live/coordinators/VoiceRoomAccessCoordinator'),
);
export const VoiceRoomMiniWindow = lazyPart(
  'VoiceRoomMiniWindow',
  () => import('@/features/voice-live/coordinators/VoiceRoomMiniWindow'),
);
export const TencentBusinessHost = lazyPart(
  'TencentBusinessHost',
  () => import('@/features/live-streaming/coordinators/TencentBusinessHost'),
);
export const LiveGiftPresentationHost = lazyPart(
  'LiveGiftPresentationHost',
  () => import('@/features/live-gifts/coordinators/LiveGiftPresentationHost'),
);
export const BillingBootstrapCoordinator = lazyPart(
  'BillingBootstrapCoordinator',
  () => import('@/features/billing/coordinators/BillingBootstrapCoordinator'),
);
export const AppleIapRecoveryCoordinator = lazyPart(
  'AppleIapRecoveryCoordinator',
  () => import('@/features/billing/coordinators/AppleIapRecoveryCoordinator'),
);
export const OnboardingGate = lazyPart(
  'OnboardingGate',
  () => import('@/features/onboarding/components/OnboardingGate'),
);
export const ConsentedStartup = lazyPart('ConsentedStartup', () => import('./ConsentedStartup'));
export const BehaviorLifecycleCoordinator = lazyPart(
  'BehaviorLifecycleCoordinator',
  () => import('@/features/telemetry/coordinators/BehaviorLifecycleCoordinator'),
);
export const ActionSheetHost = lazyPart('ActionSheetHost', () => import('@/ui/ActionSheetHost'));
