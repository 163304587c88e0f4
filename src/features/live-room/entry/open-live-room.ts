/*
 * Takes the user from a chosen room to its page. openLiveRoom keeps a single Opening for the whole
 * module and open runs it; findEntrance identifies the room, checks admission and returns a
 * function, and only calling that function enters the room. Until then the user sees at most a
 * waiting page. A failure ends in a toast, onEnded or the listeners, and the promise resolves to
 * false. giveUpOpening frees the slot at once, while the abandoned run still finishes without
 * effect on the user.
 */
import { router } from 'expo-router';
import { systemClock } from '@/core/time/clock';
import { isInAnyRoom, showActiveRoomBlocked } from '@/features/microphone/public/users';
import {
  openLegacyLiveRoom,
  type PartyRoomTarget,
  type RoomNavigation,
} from '@/features/party-room/public/open-room';
import { getVoiceRoomsByIds } from '@/features/party-room/public/rooms';
import { appI18n, loadLiveTexts } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { expandBusinessLive, useBusinessLivePresentation } from '../presentation/business-live.store';
import { liveRoomRoute } from '../presentation/live-routes';
import { requestLiveRoomAdmission, resolveLiveRoomRoute } from '../server/live-room.service';
import {
  isLiveRoomOver,
  LiveRoomRefusal,
  liveRoomBusinessErrorCode,
  resolveLiveRoomAdmissionToastKey,
} from '../server/live-room-errors';

/** Without a domain, the server is asked what kind of room it is. */
interface LiveRoomOpenTarget extends PartyRoomTarget {
  businessDomain?: 'live_streaming' | 'legacy_voice_room';
  sessionId?: string | null;
}

export type OpenFailure = 'ended' | 'unavailable';

interface OpenOptions extends RoomNavigation {
  /** Told in place of the user, whoever else has asked for the same room. */
  onFailure?: (reason: OpenFailure) => void;
  /** Told in place of the user when the room turns out to be over. */
  onEnded?: () => void;
}

/** After that the user waits on a page of its own, and not before a card that seems to do nothing. */
const PATIENCE_MS = 1000;

interface Opening {
  target: LiveRoomOpenTarget;
  /**
   * While this is empty, a general failure is shown as a toast.
   */
  failureListeners: Set<(reason: OpenFailure) => void>;
  result: Promise<boolean>;
  isGivenUp: boolean;
}

let opening: Opening | null = null;

/**
 * A session id of null and a missing one count as equal.
 */
const isSameTarget = (one: LiveRoomOpenTarget, other: LiveRoomOpenTarget) =>
  one.businessDomain === other.businessDomain &&
  one.roomId === other.roomId &&
  (one.sessionId ?? null) === (other.sessionId ?? null);

/** One opening at a time, which later taps share. Answers whether the user is on the way into the room. */
export function openLiveRoom(target: LiveRoomOpenTarget, options: OpenOptions = {}): Promise<boolean> {
  const { onFailure } = options;
  // The running opening wins even over a tap on a different room. The later call's options are
  // dropped, except for onFailure when the target is the same.
  if (opening) {
    if (onFailure && isSameTarget(opening.target, target)) opening.failureListeners.add(onFailure);
    return opening.result;
  }
  // The result is a placeholder, because open needs this object before its promise exists.
  const own: Opening = {
    target,
    failureListeners: new Set(onFailure && [onFailure]),
    result: Promise.resolve(false),
    isGivenUp: false,
  };
  opening = own;
  own.result = open(own, options).finally(() => {
    // After giveUpOpening a newer opening may hold the slot, and an older run must not clear that
    // one.
    if (opening === own) opening = null;
  });
  return own.result;
}

/** Whoever leaves the page on which they waited for this room doesn't end up in it. */
export function giveUpOpening(target: LiveRoomOpenTarget): void {
  if (!opening || !isSameTarget(opening.target, target)) return;
  opening.isGivenUp = true;
  opening = null;
}

/**
 * The options are copied, because replace is changed below and the caller's object should stay as
 * it was.
 */
async function open(own: Opening, { ...options }: OpenOptions): Promise<boolean> {
  const { target, failureListeners } = own;
  const owner = getUserId();
  // Signing out, changing accounts or giving up makes the outcome unwanted. It is asked again
  // after each wait, since any of these can happen meanwhile.
  const isWanted = () => getUserId() === owner && !own.isGivenUp;
  const stopWaiting = systemClock.at(systemClock.now() + PATIENCE_MS, () => {
    // A caller that wants its page replaced already has one to wait on.
    if (options.replace || !isWanted()) return;
    const { roomId, sessionId, businessDomain } = target;
    // From here on the room takes the waiting page's place. findEntrance holds this same object
    // and reads replace only on entering, so the change still reaches it.
    options.replace = true;
    router.navigate({
      pathname: '/live-room-entry',
      params: { roomId, ...(sessionId && { sessionId }), ...(businessDomain && { businessDomain }) },
    });
  });
  try {
    const enter = await findEntrance(target, options);
    return isWanted() && enter();
  } catch (error) {
    const deniedBecause = resolveLiveRoomAdmissionToastKey(error);
    // A failed load of the texts doesn't keep the refusal from being shown.
    if (deniedBecause) await loadLiveTexts().catch(() => {});
    if (!isWanted()) return false;
    // Returns before the listeners are told, which is how a caller knows that the user has had an
    // explanation.
    if (deniedBecause) {
      showErrorToast(appI18n.t(deniedBecause));
      return false;
    }
    const reason = isLiveRoomOver(error) ? 'ended' : 'unavailable';
    // The order matters: being busy has a message of its own, even where listeners exist. They are
    // told afterwards in every one of these cases.
    if (error instanceof MediaBusy) showActiveRoomBlocked();
    else if (reason === 'ended' && options.onEnded) options.onEnded();
    else if (failureListeners.size === 0) showErrorToast(appI18n.t('party:voiceRoom.status.feedError'));
    for (const onFailure of failureListeners) onFailure(reason);
    return false;
  } finally {
    // Without this, an opening that took 300 ms would still bring up the waiting page at 1000 ms,
    // over the room.
    stopWaiting();
  }
}

/**
 * Tells a user who is already in a room apart from a failure of the server.
 */
class MediaBusy extends Error {}

/** What kind of room it is. */
async function identify(target: LiveRoomOpenTarget): Promise<LiveRoomOpenTarget> {
  if (target.businessDomain) return target;
  const { roomId } = target;
  const route = await resolveLiveRoomRoute(roomId);
  // An answer about another room counts as not found.
  if (route.roomId !== roomId) throw new LiveRoomRefusal('LIVE_ROOM_NOT_FOUND');
  if (!route.joinable) throw new LiveRoomRefusal('LIVE_ROOM_NOT_JOINABLE');
  if (route.businessDomain === 'live_streaming') return route;
  // The route alone doesn't give a party room's state, media mode and category, so the room itself
  // is fetched, and it has to be open.
  const { rooms } = await getVoiceRoomsByIds([roomId]);
  const room = rooms.find((each) => each.room.roomId === roomId)?.room;
  if (room?.status !== 'open') throw new LiveRoomRefusal('LIVE_ROOM_NOT_JOINABLE');
  const { mediaMode, category } = room;
  return { roomId, businessDomain: 'legacy_voice_room', mediaMode, category };
}

/** Gives back how to go there. */
async function findEntrance(target: LiveRoomOpenTarget, options: OpenOptions): Promise<() => boolean> {
  const room = await identify(target);
  // Party rooms have no session here and skip the admission below.
  if (room.businessDomain === 'legacy_voice_room') return () => openLegacyLiveRoom(room, options);
  // A target that says nothing about joinable is taken as joinable, and the admission request
  // decides.
  const { roomId, sessionId, mediaMode, joinable = true } = room;
  if (!sessionId || !joinable) throw new LiveRoomRefusal('LIVE_ROOM_NOT_JOINABLE');

  function go(route: ReturnType<typeof liveRoomRoute>) {
    router[options.replace ? 'replace' : 'navigate'](route);
    return true;
  }
  const { session, phase, roomIdentity } = useBusinessLivePresentation.getState();
  // The store's roomIdentity goes before the ids in the session, which can be missing because a
  // host's request needs no room id. Another account's session doesn't count.
  const shown = session?.accountId === getUserId() ? (roomIdentity ?? session) : null;
  // A room that is being left can't be returned to and falls through to the check for a busy user.
  if (session && shown?.roomId === roomId && shown.sessionId === sessionId && phase !== 'exiting') {
    return () => {
      expandBusinessLive(session.key);
      return go(liveRoomRoute(session));
    };
  }
  // Has to follow the check for the user's own room, or coming back to a minimized room would be
  // refused as busy. It precedes the admission, so a blocked tap asks for none.
  if (isInAnyRoom()) throw new MediaBusy();

  await requestLiveRoomAdmission(roomId, sessionId).catch((error) => {
    // The room's page asks for it.
    if (liveRoomBusinessErrorCode(error) !== 'LIVE_ROOM_PASSWORD_REQUIRED') throw error;
  });
  return () => go(liveRoomRoute({ mediaMode, roomId, sessionId }));
}
