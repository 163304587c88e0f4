export { loadedKit } from '../kit/kit';
export { subscribeTencentLiveLoginEvents } from '../kit/kit-login';
export { syncTencentLiveProfile } from '../kit/profile-sync';
export { LiveStreamingSessionCoordinator } from '../login/LiveStreamingSessionCoordinator';
export { liveStreamingSession } from '../login/live-streaming-session';
export {
  LIVE_STREAMING_LOGIN_EVENT_WAIT_MS,
  LIVE_STREAMING_LOGIN_RECOVERY_MS,
  LIVE_STREAMING_LOGIN_SETTLE_MS,
} from '../login/session-snapshot';
