import { isInCallInAnotherWindow } from '@/features/microphone/public/call-claim';
import { isBusinessLiveMediaOwned, isLiveInAnotherWindow } from '@/features/microphone/public/live-claim';
import { captureAuthGeneration } from '@/services/auth';
import { getUserId, useAuthStore } from '@/store/auth.store';
import { loginTencentLive, stopTencentLive } from '../kit/kit-login';
import { releaseTencentLiveRoom, releaseTencentLiveSessionRoom } from '../kit/room-release';
import type { SdkCredentials } from './credentials';
import { LiveStreamingSessionCoordinator } from './LiveStreamingSessionCoordinator';
import { createLiveStreamingSession, getLiveStreamingCapabilities } from './live-streaming-session.service';

/** The user wants their messages here, whatever another window is doing. */
let isWantedHere = false;

export const liveStreamingSession = new LiveStreamingSessionCoordinator({
  getCapabilities: getLiveStreamingCapabilities,
  getCredentials: createLiveStreamingSession,
  login: loginTencentLive,
  stop: stopTencentLive,
  releaseRoom: releaseTencentLiveRoom,
  releaseSessionRoom: releaseTencentLiveSessionRoom,
  now: () => Date.now(),
});

let knownUserId = getUserId();
useAuthStore.subscribe(() => {
  if (knownUserId === getUserId()) return;
  knownUserId = getUserId();
  isWantedHere = false;
  liveStreamingSession.disconnect('AUTH_REQUIRED').catch(() => {});
});

/**
 * Makes the one login serve the chat with these credentials. It is left to a live room in another window, which would
 * end without it, and to a call, whose chat would fall silent.
 */
export async function ensureTencentCommunicationSession(accountId: string, credentials: SdkCredentials) {
  if (getUserId() !== accountId) throw new Error('TENCENT_ACCOUNT_CHANGED');
  // Not the token itself, which the connect's own requests may refresh.
  const signIn = captureAuthGeneration();
  const isNeededElsewhere = async () => (await isLiveInAnotherWindow()) || (await isInCallInAnotherWindow());
  if (!isWantedHere && !isBusinessLiveMediaOwned() && (await isNeededElsewhere()))
    throw new Error('TENCENT_LOGIN_ELSEWHERE');
  if (!signIn.isCurrent()) throw new Error('TENCENT_ACCOUNT_CHANGED');
  await liveStreamingSession.connect(accountId, { credentials });
  if (!signIn.isCurrent()) throw new Error('TENCENT_ACCOUNT_CHANGED');
  if (!liveStreamingSession.isReadyFor(accountId, credentials)) throw new Error('TENCENT_SESSION_NOT_READY');
}

export const isTencentCommunicationSessionReady = (accountId: string, credentials: SdkCredentials) =>
  getUserId() === accountId && liveStreamingSession.isReadyFor(accountId, credentials);

export function invalidateTencentCommunicationSession(
  accountId: string,
  credentials: SdkCredentials,
  reason?: 'expired' | 'kickedOffline',
) {
  if (getUserId() === accountId)
    liveStreamingSession.invalidateCommunicationSession(accountId, credentials, reason);
}

/** Lets this device log in again after another has taken the login over. */
export async function forgetKickedLogin() {
  isWantedHere = true;
  const isBack = isBusinessLiveMediaOwned() && !liveStreamingSession.isRevoked(getUserId() ?? '');
  // A live room has taken it back already, and would end without it.
  if (!isBack) await liveStreamingSession.disconnect('AUTH_REQUIRED');
}
