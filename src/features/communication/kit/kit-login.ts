/*
 * Logs the device in to and out of the live SDK. A login first settles the profile writes, then
 * loads the kit, observes it and calls the native login; a stop settles the writes, releases the
 * room, logs out and resets the state. Without a loaded kit a stop has nothing to do.
 */
import { createListeners } from '@/core/listeners';
import type { LiveLoginEvent } from '@/features/live-kit/session/live-session';
import type { SdkCredentials } from '../login/credentials';
import { loadedKit, loadKit } from './kit';
import { dropProfile, keepProfileOf, syncTencentLiveProfile } from './profile-sync';
import { callForCleanup, releaseTencentLiveSessionRoom } from './room-release';

const listeners = createListeners<[event: LiveLoginEvent]>();
let observer: { remove(): void } | undefined;

/** Loads nothing. Events come from the first login until the logout. */
export const subscribeTencentLiveLoginEvents = listeners.add;

export async function loginTencentLive(credentials: SdkCredentials, options?: { renewal?: boolean }) {
  const { sdkAppId, userId, userSig, profile } = credentials;
  // Waits for running writes, so that none of an earlier identity lands in the new login.
  await dropProfile(credentials);
  const kit = await loadKit();
  // Later logins and renewals keep the first observer, so events aren't told twice.
  observer ??= kit.observeLiveSession(listeners.tell);

  const result = await kit.callNativeAPI(
    'login',
    { sdkAppID: sdkAppId, userID: userId, userSig },
    { loginMode: options?.renewal ? 'renew' : 'replace' },
  );
  if (!result.success) throw new Error('TENCENT_LOGIN_FAILED');
  if (!profile) return;
  if (profile.providerUserId !== userId) throw new Error('TENCENT_PROFILE_IDENTITY_MISMATCH');
  keepProfileOf(profile.userId, credentials);
  // A failed profile doesn't fail the login; its retries run by themselves.
  syncTencentLiveProfile(profile.userId, profile.displayName, profile.avatarUrl).catch(() => {});
}

/** A failed release doesn't prevent the logout, and is reported after it. */
export async function stopTencentLive() {
  await dropProfile();
  const kit = loadedKit();
  if (!kit) return;
  const [release] = await Promise.allSettled([releaseTencentLiveSessionRoom()]);
  // Throwing here leaves the observer and the session state in place.
  if (!(await callForCleanup(kit, 'logout')).success) throw new Error('TENCENT_LOGOUT_FAILED');
  kit.resetLiveSessionState();
  observer?.remove();
  observer = undefined;
  if (release.status === 'rejected') throw release.reason;
}
