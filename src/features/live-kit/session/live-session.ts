/*
 * Tells which room, owner and user are current, and keeps those facts fresh from native pushes
 * when no component does. Observing writes pushed values into the login and live list stores; the
 * snapshot is computed from these two stores on request. Code that waits can therefore compare
 * snapshots by identity to learn whether the session has changed meanwhile.
 */
import { isRecord } from '@/core/is-record';
import type { ListenerHandle } from '@/platform/live-bridge';
import { decode } from '../bridge/decode';
import { addListener, supportsLiveLoginEvents } from '../bridge/HybridBridge';
import { stateListenerKey } from '../bridge/listener-key';
import { type LiveInfo, liveListStore } from '../live-list/live-list-store';
import { merge } from '../stores/snapshots';
import { loginStore, readLoginStatus } from './login-store';

export type LiveSessionSnapshot = Readonly<Record<'liveID' | 'ownerUserID' | 'userID', string | null>>;

export type LiveLoginEvent = 'loginExpired' | 'kickedOffline';

/**
 * Shared by all callers, which is what makes comparing by identity possible.
 */
let kept: LiveSessionSnapshot = Object.freeze({ liveID: null, ownerUserID: null, userID: null });

/** The same object until the room, its owner or the user changes: take it before a wait, and compare afterwards. */
export function getLiveSessionSnapshot(): LiveSessionSnapshot {
  const { currentLive } = liveListStore.getState();
  // `merge` hands back `kept` itself when the three values are equal. A new live name alone thus
  // yields the same object. Missing and empty IDs both become null.
  kept = Object.freeze(
    merge(kept, {
      liveID: currentLive?.liveID || null,
      ownerUserID: currentLive?.liveOwner?.userID || null,
      userID: loginStore.getState().loginUserInfo?.userID || null,
    }),
  );
  return kept;
}

export function subscribeLiveLoginEvents(callback: (event: LiveLoginEvent) => void): ListenerHandle {
  // Events may come as objects or as JSON text. A bare string such as 'loginExpired' isn't a
  // record and is ignored.
  function read(pushed: unknown) {
    const event = decode(pushed);
    if (isRecord(event) && (event.type === 'loginExpired' || event.type === 'kickedOffline'))
      callback(event.type);
  }
  // Without native support, or without a handle, the caller still gets something with a `remove`
  // to call.
  return (supportsLiveLoginEvents() && addListener('live.login.events', read)) || { remove() {} };
}

/**
 * A push without the field changes nothing, which differs from a push that has it as null.
 * Decoding happens twice because the field can itself be JSON text inside the decoded record.
 */
const observeField = (store: string, field: string, take: (value: unknown) => void) =>
  addListener(stateListenerKey(store, field), (pushed) => {
    const record = decode(pushed);
    if (isRecord(record) && Object.hasOwn(record, field)) take(decode(record[field]));
  });

/** Keeps the login and the current live up to date while no screen does. */
export function observeLiveSession(onLoginEvent?: (event: LiveLoginEvent) => void): ListenerHandle {
  const handles = [
    observeField(loginStore.name, 'loginUserInfo', (user) => {
      // Null clears the user. Anything else that isn't a record, such as broken text, leaves the
      // stored user alone.
      if (user == null || isRecord(user)) loginStore.setState({ loginUserInfo: user ?? undefined });
    }),
    observeField(loginStore.name, 'loginStatus', (status) =>
      loginStore.setState(readLoginStatus(status) ?? {}),
    ),
    observeField(liveListStore.name, 'currentLive', (live) => {
      // An explicit null means there is no current live; undefined is passed over.
      if (live === null || isRecord(live)) liveListStore.setState({ currentLive: live as LiveInfo | null });
    }),
    onLoginEvent && subscribeLiveLoginEvents(onLoginEvent),
  ];
  // Stops the listening but leaves the stores as they are. Without `onLoginEvent` the last entry
  // is undefined, hence the optional call.
  return {
    remove() {
      for (const handle of handles) handle?.remove();
    },
  };
}
