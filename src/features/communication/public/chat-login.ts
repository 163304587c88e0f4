export type { SdkCredentials } from '../login/credentials';
export {
  ensureTencentCommunicationSession,
  forgetKickedLogin,
  invalidateTencentCommunicationSession,
  isTencentCommunicationSessionReady,
} from '../login/live-streaming-session';
