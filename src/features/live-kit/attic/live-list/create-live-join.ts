/*
 * Takes a user into a live, as a viewer or as its host, and tells the list which card is busy
 * meanwhile. Both ways run inside enter, which holds the one slot for a running join and hands the
 * work a check to repeat after each wait. The host's way also opens camera and microphone before
 * it reports success. A reset frees the slot at once, so whatever the old work still brings is
 * ignored.
 */
import { systemClock } from '@/core/time/clock';
import { deviceStore } from '../../devices/device-store';
import { openDevice } from '../../devices/open-device';
import {
  createDeviceOpenGuard,
  type DeviceOpenGuard,
  startLocalDeviceInitialization,
} from '../../devices/open-guard';
import { joinLive } from '../../live-list/live-operations';
import { getLiveSessionSnapshot } from '../../session/live-session';
import { say } from '../../toasts';

/** The page behind the list takes a moment to appear. */
const SHOWN_LONGER_MS = 300;

const openCamera = openDevice('camera');
const openMicrophone = openDevice('microphone');

export interface LiveJoinEvents {
  onJoinSuccess?: (liveID: string) => void;
  /** The host is back in their own live, and on air. */
  onJoinAsAnchor?: (liveID: string) => void;
  /** False leaves the host out of it. */
  beforeJoinAsAnchor?: () => Promise<boolean> | boolean;
}

/**
 * Turns the callbacks into a yes or no, so a refused join is an ordinary answer and not an
 * exception.
 */
const join = (liveID: string) =>
  new Promise<boolean>((resolve) => {
    void joinLive({ liveID, onSuccess: () => resolve(true), onError: () => resolve(false) });
  });

/** Enters one live at a time. A result that comes after the user has gone elsewhere is dropped. */
export function createLiveJoin(events: () => LiveJoinEvents, showJoining: (liveID: string | null) => void) {
  let current: object | null = null;
  let devices: { cancel(): void } | undefined;

  async function enter(liveID: string, work: (isCurrent: DeviceOpenGuard) => Promise<void>) {
    if (current) return;
    // An empty object serves as the token of this attempt. Comparing identity tells two attempts
    // apart even when they are for the same live.
    const own = {};
    current = own;
    const { userID } = getLiveSessionSnapshot();
    const isCurrent = createDeviceOpenGuard(
      () => current === own && getLiveSessionSnapshot().userID === userID,
    );
    showJoining(liveID);
    try {
      await work(isCurrent);
    } catch {
      if (isCurrent()) say('toast.joinRoomFailed', 3000);
    }
    // Asks about the token alone, not the user: after a change of user the slot must still be
    // freed. If a reset or a newer attempt has taken over, its state is left as it is.
    if (current !== own) return;
    current = null;
    showJoining(null);
  }

  return {
    async asViewer(liveID: string, onGone: () => void) {
      await enter(liveID, async (isCurrent) => {
        const hasJoined = await join(liveID);
        if (!isCurrent()) return;
        if (hasJoined) events().onJoinSuccess?.(liveID);
        else {
          say('audience.liveEnded', 3000);
          onGone();
        }
        // The slot stays taken during this wait as well, so a second press can't start another
        // join.
        await systemClock.wait(SHOWN_LONGER_MS);
      });
    },

    async asHost(liveID: string) {
      await enter(liveID, async (isCurrent) => {
        const { beforeJoinAsAnchor } = events();
        // Without a callback the host goes straight on. A refusal ends quietly, while an exception
        // reaches the catch in enter.
        if (beforeJoinAsAnchor && !(await beforeJoinAsAnchor())) return;
        if (!isCurrent()) return;
        const hasJoined = await join(liveID);
        if (!isCurrent()) return;
        if (!hasJoined) return say('toast.joinRoomFailed', 3000);

        const { isFrontCamera } = deviceStore.getState();
        const opening = startLocalDeviceInitialization({
          openCamera: (isActive) => openCamera({ isFront: isFrontCamera, isActive }),
          openMicrophone: (isActive) => openMicrophone({ isActive }),
          isCurrent,
        });
        // Kept before the wait, so that a reset can cancel devices that are still opening.
        devices = opening;
        await opening.done;
        if (isCurrent()) events().onJoinAsAnchor?.(liveID);
      });
    },

    reset() {
      current = null;
      devices?.cancel();
      showJoining(null);
    },
  };
}
