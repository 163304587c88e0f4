/*
 * Keeps the audience of each live and offers the operations on it. Pushed fields enter through
 * follow, where a list is first cleared of viewers the host has just removed. A successful kick
 * records the removal and shortens the stored list at once, without waiting for the next push.
 * Components read through useLiveAudienceState, which replaces the raw count with the one to show.
 */
import { useMemo } from 'react';
import { callNativeAPI } from '../calls/call-native-api';
import { assertGiven, assertSuccess, type InRoom, nativeOperation, operation } from '../calls/operation';
import type { LiveUser } from '../session/live-user';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, followFields, readList, readNumber } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

/** Below this, the list is whole and its length is the truth. */
const COUNTED_FROM = 100;

interface LiveAudienceState {
  audienceList: LiveUser[];
  audienceCount: number;
}

type OfUser = InRoom & { userID: string };

const ONE_USER = { filled: ['userID'] } as const;

/**
 * Keeps out whom the host has removed: a list that was taken before may still name them. Once a list has come
 * without them, they are gone, and whoever comes back is shown.
 */
class LiveAudienceStore extends PerLiveStore<LiveAudienceState> {
  /**
   * User IDs by live ID. They are stored and compared as strings, so an ID that arrives as a
   * number still matches.
   */
  readonly #removed = new Map<string, Set<string>>();

  protected override follow = (liveID: string) =>
    followFields(
      this.name,
      liveID,
      fieldReaders<LiveAudienceState>({
        audienceList: (pushed) => this.#takeList(liveID, readList(pushed)),
        audienceCount: readNumber,
      }),
      (change) => this.setState(liveID, change),
    );

  /**
   * Someone who isn't in the present list is not recorded. Otherwise the entry would hide them if
   * the next list named them.
   */
  rememberRemoval(liveID: string, userID: string) {
    const { audienceList } = this.getState(liveID);
    if (!audienceList.some((user) => String(user.userID) === String(userID))) return;
    this.#removed.set(liveID, (this.#removed.get(liveID) ?? new Set()).add(String(userID)));
    this.setState(liveID, { audienceList: this.#withoutRemoved(liveID, audienceList) });
  }

  /**
   * With "a" removed, the list [a, b] is shown as [b] and "a" stays recorded. A following [b]
   * drops the record, and a later [a, b] is shown in full.
   */
  #takeList(liveID: string, list: LiveUser[]): LiveUser[] {
    const remaining = this.#withoutRemoved(liveID, list);
    const listed = new Set(list.map(({ userID }) => String(userID)));
    const removed = this.#removed.get(liveID);
    for (const userID of removed ?? []) if (!listed.has(userID)) removed?.delete(userID);
    return remaining;
  }

  /** The same list when nobody is left out. */
  #withoutRemoved(liveID: string, list: LiveUser[]): LiveUser[] {
    const removed = this.#removed.get(liveID);
    const remaining = list.filter(({ userID }) => !removed?.has(String(userID)));
    return remaining.length === list.length ? list : remaining;
  }

  /**
   * The removals go with the state, or they would filter the first list when the same live is
   * entered again.
   */
  override clearState(liveID: string) {
    super.clearState(liveID);
    this.#removed.delete(liveID);
  }

  override clearAll() {
    super.clearAll();
    this.#removed.clear();
  }
}

export const liveAudienceStore = new LiveAudienceStore('LiveAudienceStore', {
  audienceList: [],
  audienceCount: 0,
});

/**
 * The removal is recorded only after assertSuccess has passed, so a failed kick leaves the viewer
 * in the list. A live ID in the params takes precedence over the accessor's own.
 */
const kickUserOutOfRoomFrom = (ownLiveID: string | undefined) =>
  operation<OfUser>(async (params) => {
    assertGiven(params, ['userID']);
    assertSuccess(await callNativeAPI('kickUserOutOfRoom', params), 'Kick user out of room failed');
    const liveID = params.liveID || ownLiveID;
    if (liveID) liveAudienceStore.rememberRemoval(liveID, params.userID);
  });

export const audience = perLiveAccessor({
  store: liveAudienceStore,
  fields: {},
  operations: {
    fetchAudienceList: nativeOperation('fetchAudienceList', 'Fetch audience list failed'),
    setAdministrator: nativeOperation<OfUser>('setAdministrator', 'Set administrator failed', ONE_USER),
    revokeAdministrator: nativeOperation<OfUser>(
      'revokeAdministrator',
      'Revoke administrator failed',
      ONE_USER,
    ),
    disableSendMessage: nativeOperation<OfUser & { isDisable: boolean }>(
      'disableSendMessage',
      'Disable send message failed',
      { ...ONE_USER, given: ['isDisable'] },
    ),
  },
  forRoom: ({ add, removeAll }, liveID) => ({
    kickUserOutOfRoom: kickUserOutOfRoomFrom(liveID),
    addAudienceListener: add,
    removeAudienceListener: removeAll,
  }),
});

/**
 * With a count of 57 and 56 viewers listed it gives 56, so a removal shows at once although the
 * stored count hasn't changed. From 100 on, the pushed count is used.
 */
export const shownAudienceCount = ({ audienceList, audienceCount }: LiveAudienceState) =>
  audienceCount >= COUNTED_FROM ? audienceCount : audienceList.length;

/**
 * Gives the accessor's state with audienceCount replaced. The memo keeps the same object until
 * that state changes.
 */
export function useLiveAudienceState(liveID: string | undefined) {
  const state = usePerLiveAccessor(audience, liveID);
  return useMemo(() => ({ ...state, audienceCount: shownAudienceCount(state) }), [state]);
}
