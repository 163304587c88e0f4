/*
 * Gives components the login state together with the operations that change it. State comes from
 * the app-wide login store, which pushes update through the field readers; the operations don't
 * write to the store here. The operations live outside the hook, so their identity stays the same
 * between renders.
 */
import { useMemo } from 'react';
import { callNativeAPI } from '../calls/call-native-api';
import { assertRequired, assertSuccess, nativeOperation, operation } from '../calls/operation';
import { eventListenersOf } from '../stores/event-listeners';
import { type FieldReaders, readRecord } from '../stores/pushed-fields';
import { useAppWideState } from '../stores/use-store-state';
import { type LoginState, type LoginUserInfo, loginStore, readLoginStatus } from './login-store';

const FIELDS: FieldReaders<LoginState> = {
  // A user with an ID also sets the status to 'LOGINED', without waiting for a status push. A push
  // without an ID yields no change, so it can't log the user out.
  loginUserInfo(pushed) {
    const loginUserInfo = readRecord<LoginUserInfo>(pushed, {});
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
    // The required ID sits one level down, in the profile, so it is checked by hand before the
    // native call.
    if (!params.userProfile?.userID) throw new Error('Missing required parameter: userProfile.userID');
    // A refusal comes back as a result, and `assertSuccess` turns it into an error.
    assertSuccess(await callNativeAPI('setSelfInfo', params), 'Set self info failed');
  }),
  addLoginListener: events.add,
  removeLoginListener: events.removeAll,
};

export function useLoginState() {
  const state = useAppWideState(loginStore, FIELDS);
  // `getLoginUserInfo` returns the user of the state it was made with. A copy kept from an earlier
  // render goes on returning the earlier user.
  return useMemo(() => ({ ...state, ...operations, getLoginUserInfo: () => state.loginUserInfo }), [state]);
}
