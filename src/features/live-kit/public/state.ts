export { hostedLive } from '../state/hosted-live';
export { isVoiceRoomLive } from '../state/live-list/is-voice-room-live';
export type { LiveInfo } from '../state/live-list/store';
export { useLiveListState } from '../state/live-list/use-live-list-state';
export type { LiveUser } from '../state/live-user';
export type { LoginStatus, LoginUserInfo } from '../state/login/store';
export { useLoginState } from '../state/login/use-login-state';
