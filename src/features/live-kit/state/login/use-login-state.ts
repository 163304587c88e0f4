/*
 * Gives screens the login state together with the operations that change it. Operations go to the
 * native side and report through their callbacks, while the new state comes back as pushed fields.
 */
import { useMemo } from 'react';
import { callNativeAPI } from '../../calls/call-native-api';
import { eventListenersOf } from '../event-listeners';
import { assertRequired, assertSuccess, nativeOperation, operation } from '../operation';
import { type FieldReaders, readRecord } from '../pushed-fields';
import { useAppWideState } from '../use-store-state';
import { type LoginState, type LoginUserInfo, loginStore, readLoginStatus } from './store';

const FIELDS: FieldReaders<LoginState> = {
  loginUserInfo(pushed) {
    const loginUserInfo = readRecord<LoginUserInfo>(pushed, {});
    // A user with an ID sets the status too, in the same change. One without an ID gives
    // undefined, so the store keeps the user it had.
    return loginUserInfo.userID ? { loginUserInfo, loginStatus: 'LOGINED' } : undefined;
  },
  loginStatus: readLoginStatus,
};

const events = eventListenersOf(loginStore.name);

const operations = {
  login: nativeOperation<{ userID: string; sdkAppID: number; userSig: string }>('login', 'Login failed', {
    check: (params) => assertRequired(params, ['userID', 'sdkAppID', 'userSig']),
  }),
  logout: nativeOperation('logout', 'Logout failed'),
  setSelfInfo: operation<{ userProfile: LoginUserInfo }>(async (params) => {
    // The ID lies one level down, so it is looked up here, before anything is sent.
    if (!params.userProfile?.userID) throw new Error('Missing required parameter: userProfile.userID');
    assertSuccess(await callNativeAPI('setSelfInfo', params), 'Set self info failed');
  }),
  addLoginListener: events.add,
  removeLoginListener: events.removeAll,
};

export function useLoginState() {
  const state = useAppWideState(loginStore, FIELDS);
  return useMemo(() => ({ ...state, ...operations, getLoginUserInfo: () => state.loginUserInfo }), [state]);
}
