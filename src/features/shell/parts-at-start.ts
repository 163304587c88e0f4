// What stands beside the pages of a signed-in user from the start.

export { AppleIapRecoveryCoordinator } from '@/features/billing/coordinators/AppleIapRecoveryCoordinator';
export { BillingBootstrapCoordinator } from '@/features/billing/coordinators/BillingBootstrapCoordinator';
export { TencentGiftResultReportCoordinator } from '@/features/live-gifts/coordinators/TencentGiftResultReportCoordinator';
export { TencentBusinessHost } from '@/features/live-streaming/coordinators/TencentBusinessHost';
export { BehaviorLifecycleCoordinator } from '@/features/telemetry/coordinators/BehaviorLifecycleCoordinator';
export { VoiceRoomInviteCoordinator } from '@/features/voice-live/coordinators/VoiceRoomInviteCoordinator';
export { VoiceRoomMiniWindow } from '@/features/voice-live/coordinators/VoiceRoomMiniWindow';
export { VoiceRoomRuntimeCoordinator } from '@/features/voice-live/coordinators/VoiceRoomRuntimeCoordinator';
export { ActionSheetHost } from '@/ui/overlays/ActionSheetHost';
export { ConsentedStartup } from './ConsentedStartup';
