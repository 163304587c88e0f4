/*
 * Holds the inbox of one user and the connection state last told to the chat, and turns relay
 * states and login events into pushes. A login opens an inbox, or keeps the one already open for
 * the same user, and then lets it catch up, as does a later reconnect. Logout and a kick drop the
 * inbox and the remembered field values.
 */
import { COMMUNICATION_EVENTS, type ImConnectionState } from '@orlavo/shared-types/im';
import { relayLoginSchema } from '@orlavo/shared-types/relay';
import type { Relay } from '../../relay';
import { type Inbox, openInbox } from './inbox';
import { type DeviceStorage, openLocalMessages } from './local-messages';
import { isSuccess, type Operations } from './operation';
import type { Pushes } from './pushes';

const LOGGED_IN = 1;
const LOGGED_OUT = 3;

const ENDINGS = {
  sigExpired: { forRooms: 'loginExpired', forChat: 'tokenDidExpire' },
  kicked: { forRooms: 'kickedOffline', forChat: 'kickedOffline' },
} as const;

/** The login, and what the rooms and the chat hear of it, each in their own words. */
export function createSession(relay: Relay, pushes: Pushes, storage: DeviceStorage) {
  /** Outlasts an expired signature, so that the renewal brings what was missed. */
  let inbox: Inbox | undefined;
  // Undefined once the user is forgotten, so the next login's 'connected' counts as a change and
  // is told.
  let connectionState: ImConnectionState | undefined;

  const publishField = (name: string, value: unknown) =>
    pushes.publish({ store: 'LoginStore', name }, { [name]: value });

  function enter(state: ImConnectionState) {
    if (state !== connectionState) pushes.publish(COMMUNICATION_EVENTS, { type: 'connection', state });
    connectionState = state;
  }

  function forgetUser() {
    inbox?.close();
    inbox = undefined;
    connectionState = undefined;
    pushes.forgetValues();
  }

  relay.onState((state) => {
    if (!inbox || !relay.getUserId()) return;
    if (state === 'reconnecting') enter('disconnected');
    // Only a connection lost after login counts as regained. After 'tokenDidExpire' a new socket
    // changes nothing here, and the chat waits for the next login.
    if (state !== 'connected' || connectionState !== 'disconnected') return;
    enter('connected');
    void inbox.catchUp();
  });

  relay.onLoginEvent((event) => {
    if (event === 'sigWillExpire') return enter('tokenWillExpire');
    pushes.publish('live.login.events', { type: ENDINGS[event].forRooms });
    enter(ENDINGS[event].forChat);
    // Must come before the status is published. Both take effect in queued microtasks, in order,
    // so the clearing would otherwise wipe the new loginStatus for later listeners.
    if (event === 'kicked') forgetUser();
    publishField('loginStatus', LOGGED_OUT);
  });

  const operations = {
    async login(params: unknown) {
      const credentials = relayLoginSchema.parse(params);
      const { userID } = credentials;
      const answer = await relay.login(credentials);
      // The user may have changed while the answer was on its way. Nothing is then opened or told
      // for this one.
      if (!isSuccess(answer) || relay.getUserId() !== userID) return answer;
      if (inbox?.local.userId !== userID) {
        forgetUser();
        inbox = openInbox(relay, pushes, openLocalMessages(storage, userID));
        publishField('loginUserInfo', { userID });
      }
      publishField('loginStatus', LOGGED_IN);
      enter('connected');
      await inbox?.catchUp();
      return answer;
    },

    logout() {
      forgetUser();
      publishField('loginUserInfo', null);
      publishField('loginStatus', LOGGED_OUT);
      return relay.logout();
    },
  } satisfies Operations;

  return { operations, getInbox: () => inbox };
}
