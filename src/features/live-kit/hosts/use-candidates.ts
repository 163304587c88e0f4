/*
 * Lists the hosts who can be invited to connect, taken from the caller's `inviteHosts` when given
 * and otherwise from the shared live list. Showing the panel loads a first page only if the SDK's
 * list is in use and still empty. `load` serves both that opening and `refresh`, and its true or
 * false answer picks the toast. Pages aren't returned by the fetch: they are read back from
 * `liveList`, and both sources pass through the same filter on each render.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { isVoiceRoomLive } from '../live-list/is-voice-room-live';
import type { LiveInfo } from '../live-list/live-list-store';
import { useLiveListState } from '../live-list/use-live-list-state';
import { say } from '../toasts';
import type { LiveHost } from './co-host-state';

const PAGE = 20;

/** What the panel needs to know of a room whose host can be invited. */
export type HostCandidate = Pick<LiveInfo, 'liveID' | 'liveOwner' | 'seatLayoutTemplateID'>;

export interface CandidateSource {
  /** Given, even if empty, it takes the place of the SDK's own list of lives. */
  inviteHosts?: readonly HostCandidate[];
  candidatesLoading?: boolean;
  /** Why there are none. */
  candidatesError?: unknown;
  /**
   * Awaited by `load`. A throw or rejection becomes the `error`, unless `candidatesError` is
   * given, and what it resolves to is ignored.
   */
  onRefreshInviteHosts?: () => unknown;
}

interface CandidateOptions extends CandidateSource {
  isShown: boolean;
  connected: readonly LiveHost[];
}

export function useCandidates({ isShown, connected, ...source }: CandidateOptions) {
  const { inviteHosts, onRefreshInviteHosts } = source;
  const { liveList, liveListCursor, currentLive, fetchLiveList } = useLiveListState();
  const [failure, setFailure] = useState<unknown>(null);

  // Turns the callbacks into a promise, so that `load` and `more` can await a page and catch its
  // failure.
  const fetchPage = (cursor: string) =>
    new Promise<void>((resolve, reject) => {
      void fetchLiveList({ cursor, count: PAGE, onSuccess: resolve, onError: reject });
    });

  // Catches its own errors, so `openList` can drop the promise without an unhandled rejection. An
  // earlier failure stays visible until a load succeeds. An empty `inviteHosts` is still truthy,
  // so it never leads to a fetch from the SDK.
  const load = useAsyncSingleFlight(async () => {
    try {
      await (inviteHosts ? onRefreshInviteHosts?.() : fetchPage(''));
      setFailure(null);
      return true;
    } catch (error) {
      setFailure(error);
      return false;
    }
  });

  // A next page that fails is passed over: the hosts already listed stay, and `failure` isn't
  // touched.
  const more = useAsyncSingleFlight(async () => fetchPage(liveListCursor).catch(() => {}));

  // An effect event reads the newest list without being a dependency, so a list that becomes empty
  // while the panel is shown doesn't start another load.
  const openList = useEffectEvent(() => {
    if (!inviteHosts && liveList.length === 0) void load.run();
  });
  useEffect(() => {
    if (isShown) openList();
  }, [isShown]);

  // Leaves out voice lives, lives of the current room's owner and hosts already connected. Owners
  // are compared even when missing: with no current live, a live without an owner is dropped, as
  // undefined equals undefined, while one owned by "lin" stays.
  const isCandidate = (live: HostCandidate) =>
    !isVoiceRoomLive(live) &&
    live.liveOwner?.userID !== currentLive?.liveOwner?.userID &&
    !connected.some(({ liveID }) => liveID === live.liveID);

  return {
    candidates: (inviteHosts ?? liveList).filter(isCandidate),
    isLoading: load.isRunning || source.candidatesLoading === true,
    error: source.candidatesError ?? failure,
    async refresh() {
      if (await load.run()) say('toast.refreshSuccess');
      else say('toast.refreshFailed', 3000);
    },
    isLoadingMore: more.isRunning,
    // An empty cursor means there is no next page. Passing it on would fetch the first page again,
    // as `load` does.
    loadMore() {
      if (!inviteHosts && liveListCursor) void more.run();
    },
  };
}
