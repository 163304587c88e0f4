export { subscribeTencentLiveLoginEvents } from '../session/kit-login';
export { liveStreamingSession, setTencentMediaConflict } from '../session/live-streaming-session';
export { syncTencentLiveProfile } from '../session/profile-sync';
export { LiveStreamingSessionError, type LiveStreamingSessionErrorCode } from '../session/session-error';
