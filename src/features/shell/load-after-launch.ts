import { firstPageFilled } from '@/core/first-page-in-view';
import { whenIdle } from '@/platform/idle';

type Parts = typeof import('./parts-after-launch');

const files: Record<keyof Parts, () => Promise<Partial<Parts>>> = {
  MasterChatConnectionCoordinator: () =>
    import('@/features/chat-client/coordinators/MasterChatConnectionCoordinator'),
  TodayFortuneWidgetCoordinator: () => import('@/features/home/coordinators/TodayFortuneWidgetCoordinator'),
  MarketingCoordinator: () => import('@/features/marketing/coordinators/MarketingCoordinator'),
  PendingTextConsultationBannerCoordinator: () =>
    import('@/features/master-chat/coordinators/PendingTextConsultationBannerCoordinator'),
  PushNotificationCoordinator: () =>
    import('@/features/notifications/coordinators/PushNotificationCoordinator'),
  TimPushLiveReminderCoordinator: () =>
    import('@/features/notifications/coordinators/TimPushLiveReminderCoordinator'),
  RealtimeCallInvitationCoordinator: () =>
    import('@/features/realtime-call/coordinators/RealtimeCallInvitationCoordinator'),
  ReportDeliveryCoordinator: () => import('@/features/reports/coordinators/ReportDeliveryCoordinator'),
  VoiceRoomAccessCoordinator: () => import('@/features/party-room/coordinators/VoiceRoomAccessCoordinator'),
  VoiceRoomManagementInviteCoordinator: () =>
    import('@/features/party-room/coordinators/VoiceRoomManagementInviteCoordinator'),
};

let lastTurn: Promise<unknown> = firstPageFilled;

const quietMoment = () => new Promise<void>((resolve) => void whenIdle(resolve));

// A phone has the code already, but to evaluate all of it in one go would hold up whoever begins to scroll.
export function loadAfterLaunch(name: keyof Parts): Promise<Parts> {
  const turn = lastTurn.then(quietMoment).then(files[name]);
  lastTurn = turn.catch(() => {});
  return turn as Promise<Parts>;
}
