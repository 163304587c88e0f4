/*
 * Clears a live room out of the way before a voice call takes the microphone. The gate reads the
 * presentation session and the media role, refuses with a 409 error where it may not end the room,
 * and otherwise requests an exit and waits for session and claim to be gone. Callers for the same
 * session share one wait through a module variable.
 */
import { systemClock } from '@/core/time/clock';
import {
  getBusinessLiveMediaRole,
  isBusinessLiveMediaOwned,
  onBusinessLiveMediaReleased,
} from '@/features/microphone/public/live-claim';
import type { MicrophoneUser } from '@/features/microphone/public/users';
import { ApiError } from '@/services/api';
import { getUserId } from '@/store/auth.store';
import { requestBusinessLiveExit, useBusinessLivePresentation } from '../presentation/business-live.store';

const LONGEST_EXIT_MS = 30_000;

const hostIsBusy = () =>
  new ApiError('The host is broadcasting.', { code: 'MASTER_LIVE_HOST_BUSY', status: 409 });

const isStillThere = () =>
  new ApiError('Live room cleanup did not complete.', {
    code: 'MASTER_LIVE_PARTICIPATION_ACTIVE',
    status: 409,
  });

let running: { key: number; end: Promise<void> } | null = null;

/** Frees the microphone for a voice call: a viewer leaves the room, a host refuses. */
export async function prepareBusinessLiveForRealtimeCall(): Promise<void> {
  const { session, phase } = useBusinessLivePresentation.getState();
  const role = getBusinessLiveMediaRole();
  if (session?.kind === 'anchor' || role === 'host' || role === 'preparing') throw hostIsBusy();
  if (!session) {
    if (role) throw isStillThere();
    return;
  }
  if (session.accountId !== getUserId() || phase === 'preparing') throw isStillThere();

  const { key } = session;
  if (running?.key === key) return running.end;
  // The cleanup runs in a later microtask, after running is set below, even if leave settles at
  // once. The key test keeps a newer session's entry.
  const end = leave(key).finally(() => {
    if (running?.key === key) running = null;
  });
  running = { key, end };
  return end;
}

/** Asks the room's page to leave, and waits until the media are free. */
function leave(key: number): Promise<void> {
  const userId = getUserId();
  return new Promise((resolve, reject) => {
    function settle(done: () => void) {
      for (const stop of stops) stop();
      done();
    }
    function check() {
      const { session, phase } = useBusinessLivePresentation.getState();
      const isLeaving = session?.key === key && phase === 'exiting';
      // With the session gone but the media still owned, neither branch applies and the wait goes
      // on until the release or the time limit.
      if (getUserId() !== userId || (session && !isLeaving)) settle(() => reject(isStillThere()));
      else if (!session && !isBusinessLiveMediaOwned()) settle(resolve);
    }
    // The exit must be requested before the first check, since a session whose phase isn't exiting
    // counts as a refusal.
    requestBusinessLiveExit(key);
    const stops = [
      useBusinessLivePresentation.subscribe(check),
      onBusinessLiveMediaReleased(check),
      systemClock.at(systemClock.now() + LONGEST_EXIT_MS, () => settle(() => reject(isStillThere()))),
    ];
    // The exit may already be complete, with no event to follow. This comes after stops is
    // assigned, because settle reads it.
    check();
  });
}

export const liveRoomUser: MicrophoneUser = {
  isThere: () => isBusinessLiveMediaOwned() || useBusinessLivePresentation.getState().session !== null,
  isHosting: () =>
    useBusinessLivePresentation.getState().session?.kind === 'anchor' ||
    getBusinessLiveMediaRole() === 'host',
  letGo: prepareBusinessLiveForRealtimeCall,
};
