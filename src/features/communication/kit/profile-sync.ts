/*
 * Keeps the SDK's own profile in step with the account's name and avatar. Writes run one after
 * another through a shared chain, and each request carries a number, so only the newest one for
 * the current identity is tried again.
 */
import { isSameIdentity, type SdkIdentity } from '../login/credentials';
import { loadedKit } from './kit';

const RETRY_DELAYS_MS = [2000, 5000, 15_000, 30_000];

let identity: (SdkIdentity & { accountId: string }) | null = null;
let lastSynced: string | null = null;
let writes: Promise<unknown> = Promise.resolve();
let latestRequest = 0;
let retryTimer: ReturnType<typeof setTimeout> | undefined;

/** Stops keeping a profile in step, unless it is this identity's. Settles when no write runs any more. */
export async function dropProfile(unless?: SdkIdentity) {
  // Clearing lastSynced matters: after another login, even an equal profile has to be written
  // again.
  if (!unless || !isSameIdentity(identity, unless)) {
    identity = null;
    lastSynced = null;
    clearTimeout(retryTimer);
  }
  await writes;
}

export function keepProfileOf(accountId: string, { sdkAppId, userId }: SdkIdentity) {
  identity = { accountId, sdkAppId, userId };
}

/** Writes name and avatar into the SDK's profile. Settles with the first attempt; the others run in the background. */
export async function syncTencentLiveProfile(accountId: string, name: string, avatarUrl: string | null) {
  const owner = identity;
  const nickname = name.trim();
  if (owner?.accountId !== accountId || !nickname) return;
  const userProfile = { userID: owner.userId, nickname, avatarURL: avatarUrl ?? '' };
  const key = JSON.stringify(userProfile);
  const request = ++latestRequest;
  // Compares the object, not its fields, so every keepProfileOf also ends the retries of earlier
  // requests.
  const isCurrent = () => identity === owner && latestRequest === request;
  clearTimeout(retryTimer);

  async function write() {
    const kit = loadedKit();
    // Checked when the write's turn comes, as the identity may have changed while it waited.
    if (identity !== owner || !kit || key === lastSynced) return;
    const result = await kit.callNativeAPI('setSelfInfo', { userProfile });
    if (!result.success) throw new Error('TENCENT_PROFILE_SYNC_FAILED');
    if (identity === owner) lastSynced = key;
  }

  function retryAfter(attempts: number) {
    // After attempt 1 it waits 2 seconds, after attempt 4 30 seconds; attempt 5 finds no delay and
    // gives up.
    const delayMs = RETRY_DELAYS_MS[attempts - 1];
    if (!isCurrent()) return;
    if (!delayMs) return console.warn('[TencentLiveProfileSync]', { reason: 'retries_exhausted', attempts });
    retryTimer = setTimeout(() => isCurrent() && attempt(attempts + 1), delayMs);
  }

  function attempt(number: number) {
    const written = writes.then(write);
    // The chain swallows the failure, or one refused write would block those behind it. The caller
    // still gets the rejection through written.
    writes = written.catch(() => retryAfter(number));
    return written;
  }

  return attempt(1);
}
