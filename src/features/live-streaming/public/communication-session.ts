export type { SdkCredentials } from '../session/credentials';
export {
  ensureTencentCommunicationSession,
  forgetKickedLogin,
  invalidateTencentCommunicationSession,
  isTencentCommunicationSessionReady,
} from '../session/live-streaming-session';
