// What joins it once the first page has what its visitor came for.

export { MasterChatConnectionCoordinator } from '@/features/chat-client/coordinators/MasterChatConnectionCoordinator';
export { TodayFortuneWidgetCoordinator } from '@/features/home/coordinators/TodayFortuneWidgetCoordinator';
export { MarketingCoordinator } from '@/features/marketing/coordinators/MarketingCoordinator';
export { PendingTextConsultationBannerCoordinator } from '@/features/master-chat/coordinators/PendingTextConsultationBannerCoordinator';
export { PushNotificationCoordinator } from '@/features/notifications/coordinators/PushNotificationCoordinator';
export { TimPushLiveReminderCoordinator } from '@/features/notifications/coordinators/TimPushLiveReminderCoordinator';
export { VoiceRoomAccessCoordinator } from '@/features/party-room/coordinators/VoiceRoomAccessCoordinator';
export { VoiceRoomManagementInviteCoordinator } from '@/features/party-room/coordinators/VoiceRoomManagementInviteCoordinator';
export { RealtimeCallInvitationCoordinator } from '@/features/realtime-call/coordinators/RealtimeCallInvitationCoordinator';
export { ReportDeliveryCoordinator } from '@/features/reports/coordinators/ReportDeliveryCoordinator';
