export type { SdkCredentials } from '../session/credentials';
export {
  ensureTencentCommunicationSession,
  invalidateTencentCommunicationSession,
  isTencentCommunicationSessionReady,
} from '../session/live-streaming-session';
