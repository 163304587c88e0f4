export type { LoginStatus } from '../session/login-store';
export { useLoginState } from '../session/use-login-state';
