/*
 * Stores who is logged in for the whole app, and translates the native side's reports of the login
 * status into one set of names.
 */
import { decode } from '../bridge/decode';
import { AppWideStore } from '../stores/app-wide-store';

export type LoginStatus = 'LOGINED' | 'UNLOGIN' | 'LOGOUT';

export interface LoginUserInfo {
  userID?: string;
  userName?: string;
  nickname?: string;
  avatarURL?: string;
}

export interface LoginState {
  loginUserInfo: LoginUserInfo | undefined;
  loginStatus: LoginStatus;
}

export const loginStore = new AppWideStore<LoginState>('LoginStore', {
  loginUserInfo: undefined,
  loginStatus: 'UNLOGIN',
});

/**
 * Numbers and names are both accepted as reports. The keys are typed `unknown` so that any decoded
 * value can be looked up.
 */
const STATUS_BY_REPORT = new Map<unknown, LoginStatus>([
  [1, 'LOGINED'],
  ['LOGINED', 'LOGINED'],
  [3, 'UNLOGIN'],
  ['UNLOGIN', 'UNLOGIN'],
  ['LOGOUT', 'LOGOUT'],
]);

/**
 * Decoding comes first, so the text '1' is looked up as the number 1 and gives 'LOGINED'. A report
 * without an entry, such as 2, gives undefined.
 */
export const normalizeLoginStatus = (reported: unknown) => STATUS_BY_REPORT.get(decode(reported));

/**
 * Undefined for an unknown report lets the caller keep the status it has.
 */
export function readLoginStatus(pushed: unknown): Partial<LoginState> | undefined {
  const loginStatus = normalizeLoginStatus(pushed);
  return loginStatus && { loginStatus };
}
