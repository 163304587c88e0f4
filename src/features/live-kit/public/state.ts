export { hostedLive } from '../state/hosted-live';
export type { LiveInfo } from '../state/live-list/store';
export { useLiveListState } from '../state/live-list/use-live-list-state';
export type { LiveUser } from '../state/live-user';
export type { LoginStatus } from '../state/login/store';
export { useLoginState } from '../state/login/use-login-state';
