export { subscribeTencentLiveLoginEvents } from '../session/kit-login';
export { liveStreamingSession } from '../session/live-streaming-session';
export { syncTencentLiveProfile } from '../session/profile-sync';
export { LiveStreamingSessionError } from '../session/session-error';
