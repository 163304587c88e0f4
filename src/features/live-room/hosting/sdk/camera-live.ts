/*
 * Opens, re-enters and ends a host's video room through the SDK kit. Opening creates the room with
 * the host on a seat and turns SDK errors into a `LiveStartFailure`; entering leaves the work to
 * `recoverVideoHost`, which also brings up camera and microphone. Before the end, pending
 * invitations to other hosts are withdrawn within a short limit, so that ending isn't held up by
 * them.
 */
import type { Clock } from '@/core/time/clock';
import { isNativeTimeoutError } from '@/features/live-kit/calls/state-result';
import type { HostKit } from '@/features/live-kit/session/host-kit';
import { hostedLive } from '@/features/live-kit/session/hosted-live';
import { getLiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import { say } from '@/features/live-kit/toasts';
import { appI18n } from '@/i18n';
import { sayLiveEnded } from '../../screen/farewell';
import { answered, type HostedRoom, LiveStartFailure } from './hosted-room';
import { recoverVideoHost } from './recover-video-host';

const VIDEO_TEMPLATE = 600;
const WITHDRAWAL_WAIT_MS = 1500;
const NOTICE_MS = 3000;

export function createCameraLive(kit: HostKit, clock: Clock): HostedRoom {
  return {
    async open({ providerRoomId: liveID, ownerUserId, isPublicVisible }, { title, coverUrl }) {
      if (ownerUserId !== getLiveSessionSnapshot().userID) throw new LiveStartFailure('unknown');
      hostedLive.currentLiveID = liveID;
      const liveInfo = {
        liveID,
        liveName: title,
        ...(coverUrl && { coverURL: coverUrl }),
        isPublicVisible,
        isSeatEnabled: true,
        seatMode: 'APPLY',
        seatLayoutTemplateID: VIDEO_TEMPLATE,
        keepOwnerOnSeat: true,
      } as const;
      await answered((callbacks) => kit.createLive({ liveInfo, ...callbacks })).catch((error) => {
        // After a timeout the room may exist all the same, so the outcome stays open; any other
        // error counts as a plain refusal.
        throw new LiveStartFailure(isNativeTimeoutError(error) ? 'unknown' : 'failed', error);
      });
    },

    enter: (binding, isWanted) =>
      new Promise((onJoined, onFailed) => {
        // The promise settles at `onJoined`, before camera and microphone are tried. A later
        // rejection, such as a cancelled recovery, then changes nothing.
        const { providerRoomId: liveID } = binding;
        recoverVideoHost({
          clock,
          binding,
          snapshot: getLiveSessionSnapshot,
          isCurrent: isWanted,
          join: (callbacks) => kit.joinLive({ liveID, ...callbacks }),
          openCamera: (callbacks) =>
            kit.openLocalCamera({ isFront: kit.isFrontCamera(), isActive: isWanted, ...callbacks }),
          openMicrophone: (callbacks) => kit.openLocalMicrophone({ isActive: isWanted, ...callbacks }),
          onJoined,
          onMediaError: () => say('beforeLive.deviceUnavailable'),
        }).catch(onFailed);
      }),

    /** Hosts who are still thinking about it aren't left with an invitation into a room that is gone. */
    async beforeEnd({ providerRoomId: liveID }) {
      // With own room 'a', the list ['b', 'b', '', 'a'] leaves just 'b': one withdrawal per
      // invited room, none to the room itself.
      const invited = new Set(kit.getInvitedRooms(liveID).filter((id) => id && id !== liveID));
      if (invited.size === 0) return;
      const withdrawals = [...invited].map((toHostLiveID) =>
        answered((callbacks) => kit.cancelHostConnection({ liveID, toHostLiveID, ...callbacks })),
      );
      const waiting = new AbortController();
      // `allSettled` lets a refused withdrawal pass, and the clock gives up on a silent one after
      // 1500 ms.
      await Promise.race([
        Promise.allSettled(withdrawals),
        clock.wait(WITHDRAWAL_WAIT_MS, waiting.signal).catch(() => {}),
      ]);
      waiting.abort();
    },

    async end() {
      await answered((callbacks) => kit.endLive(callbacks));
      kit.resetEffects();
    },

    tell(notice) {
      if (notice === 'exitFailed') say('anchor.endLiveFailed', NOTICE_MS);
      else sayLiveEnded(appI18n.t('tencentLive:business.ended'));
    },
  };
}
