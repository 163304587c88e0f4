/*
 * Leads a user into a live room from the banner or from a kept tap. Both ways first look for the
 * entrance and then check the user again, because the lookup takes time. Its result has three
 * forms: a function that enters the room, null when the session is over or the lookup failed, and
 * undefined when the user stopped waiting.
 */
import { isAppActive } from '@/core/foreground';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { resumeTimPushBusinessOpen } from '../im-push/marketing-pushes';
import { claimPushNotificationOpen, releasePushNotificationOpen } from '../opens/open-claims';
import { openVisibly } from '../opens/opening';
import { isKept, type LiveStartTap, readLiveStartTap, removeLiveStartTap } from './live-start-push';

/** The way into the room while it still has this session, and null once it has another or none. */
async function askForEntrance({ roomId, sessionId }: Omit<LiveStartTap, 'ownerUserId'>) {
  const [{ resolveLiveRoomRoute }, { openLiveRoom }] = await Promise.all([
    import('@/features/live-room/public/rooms'),
    import('@/features/live-room/public/open-room'),
  ]);
  const room = await resolveLiveRoomRoute(roomId);
  if (room.businessDomain !== 'live_streaming' || room.roomId !== roomId || room.sessionId !== sessionId)
    return null;
  // Handed back uncalled, so that the caller can check once more before it navigates.
  return () => openLiveRoom(room);
}

/** Undefined once the user has stopped waiting. */
const findEntrance = (room: Omit<LiveStartTap, 'ownerUserId'>) =>
  openVisibly(() => askForEntrance(room)).catch(() => null);

const tellOfFailure = () => showErrorToast(appI18n.t('party:voiceRoom.status.feedError'));

export async function openLiveStartNotice({ ownerUserId, ...room }: LiveStartTap): Promise<void> {
  const enter = await findEntrance(room);
  if (getUserId() !== ownerUserId) return;
  await enter?.();
  // Null only: undefined means that the user gave up, and that calls for no error.
  if (enter === null) tellOfFailure();
}

/** Opens the taps that were kept, one at a time, for as long as this user can be led anywhere. */
export function createKeptTapOpener(userId: string) {
  let isStopped = false;
  let isOpening = false;
  const canOpen = () => !isStopped && getUserId() === userId && isAppActive();

  async function open(tap: LiveStartTap) {
    const enter = await findEntrance(tap);
    // If the app was left meanwhile, the tap stays in storage for a later replay. If a newer tap
    // has taken its place, that one is left for the next round.
    if (!canOpen() || !isKept(tap)) return;
    // Removed before anything can fail, or `replay` would find the same tap again and again.
    removeLiveStartTap();
    const identity = `tim-live:${tap.sessionId}`;
    if (!claimPushNotificationOpen(identity, userId)) return;
    if (enter === null) tellOfFailure();
    // Gives the claim back when no room was entered, so a later tap for the same session can try
    // again.
    if (!(await enter?.())) releasePushNotificationOpen(identity, userId);
  }

  async function replay(): Promise<void> {
    if (!canOpen()) return;
    resumeTimPushBusinessOpen();
    const tap = readLiveStartTap();
    if (tap && tap.ownerUserId !== userId) return removeLiveStartTap();
    if (!tap || isOpening) return;
    isOpening = true;
    await open(tap).finally(() => {
      isOpening = false;
    });
    // Looks for a tap that came during the opening, when `isOpening` turned other replays away. It
    // ends when none is kept or this user can't be led on.
    await replay();
  }

  return {
    replay,
    stop() {
      isStopped = true;
    },
  };
}
