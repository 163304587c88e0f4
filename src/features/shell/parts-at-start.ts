// What stands beside the pages of a signed-in user from the start.

export { AppleIapRecoveryCoordinator } from '@/features/billing/coordinators/AppleIapRecoveryCoordinator';
export { BillingBootstrapCoordinator } from '@/features/billing/coordinators/BillingBootstrapCoordinator';
export { TencentBusinessHost } from '@/features/live-room/coordinators/TencentBusinessHost';
export { TencentGiftResultReportCoordinator } from '@/features/live-room/coordinators/TencentGiftResultReportCoordinator';
export { VoiceRoomInviteCoordinator } from '@/features/party-room/coordinators/VoiceRoomInviteCoordinator';
export { VoiceRoomMiniWindow } from '@/features/party-room/coordinators/VoiceRoomMiniWindow';
export { VoiceRoomRuntimeCoordinator } from '@/features/party-room/coordinators/VoiceRoomRuntimeCoordinator';
export { BehaviorLifecycleCoordinator } from '@/features/telemetry/coordinators/BehaviorLifecycleCoordinator';
export { ActionSheetHost } from '@/ui/overlays/ActionSheetHost';
export { ConsentedStartup } from './ConsentedStartup';
