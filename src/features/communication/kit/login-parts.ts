// What the login needs of the kit, loaded with the first one.
export { callNativeAPI } from '@/features/live-kit/calls/call-native-api';
export { stopForegroundService } from '@/features/live-kit/devices/foreground-service';
export { invalidatePendingDeviceOpens } from '@/features/live-kit/devices/open-guard';
export { getLiveSessionSnapshot, observeLiveSession } from '@/features/live-kit/session/live-session';
export { resetLiveRoomState, resetLiveSessionState } from '@/features/live-kit/session/resets';
