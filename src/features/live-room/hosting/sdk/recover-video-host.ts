/*
 * Returns a host to their room in a strict order: check, join if needed, wait until the SDK names
 * the right owner, report the entry, then open camera and microphone in turn. `check` runs between
 * the steps because the account, the room or the host's wish may change during an await. Failures
 * up to the entry reject; a device that fails is passed to `onMediaError`.
 */
import type { Clock } from '@/core/time/clock';
import type { LiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import type { LivePageBinding } from '../live-page-business';

const STEP_LIMIT_MS = 15_000;
const ROOM_LIMIT_MS = 5000;
const LOOK_EVERY_MS = 100;

type RecoveryCode =
  'HOST_RECOVERY_CANCELLED' | 'HOST_OWNER_MISMATCH' | 'OTHER_ROOM_ACTIVE' | 'HOST_RECOVERY_TIMEOUT';

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

type KitStep = (callbacks: Callbacks) => unknown;

interface HostRecovery {
  clock: Clock;
  binding: Pick<LivePageBinding, 'providerRoomId' | 'ownerUserId'>;
  /** What the SDK is in now. */
  snapshot(): LiveSessionSnapshot;
  isCurrent(): boolean;
  join: KitStep;
  openCamera: KitStep;
  openMicrophone: KitStep;
  /** "reused" when the SDK was still in the room. */
  onJoined(entry: 'reentry' | 'reused'): void;
  onMediaError(device: 'camera' | 'microphone', error: unknown): void;
}

const fail = (code: RecoveryCode): never => {
  throw Object.assign(new Error(code), { code });
};

/** Brings the host back into their own room, with camera and microphone. One that can't be opened is only reported. */
export async function recoverVideoHost(recovery: HostRecovery): Promise<void> {
  const { clock, binding, snapshot, isCurrent, onMediaError } = recovery;
  const { providerRoomId, ownerUserId } = binding;

  function check() {
    if (!isCurrent()) fail('HOST_RECOVERY_CANCELLED');
    const now = snapshot();
    if (now.userID !== ownerUserId) fail('HOST_OWNER_MISMATCH');
    // No room at all passes, since that is the state before joining.
    if (now.liveID && now.liveID !== providerRoomId) fail('OTHER_ROOM_ACTIVE');
    return now;
  }

  /** An answer that comes later is ignored. */
  async function acknowledged(run: KitStep) {
    let disarm = () => {};
    const timeout = new Promise<never>((_, reject) => {
      disarm = clock.at(clock.now() + STEP_LIMIT_MS, () => {
        reject(Object.assign(new Error('HOST_RECOVERY_TIMEOUT'), { code: 'HOST_RECOVERY_TIMEOUT' }));
      });
    });
    const answer = new Promise<void>((onSuccess, onError) => {
      // Starting inside `then` turns a synchronous throw of `run` into a rejection of the answer.
      Promise.resolve()
        .then(() => run({ onSuccess, onError }))
        .catch(onError);
    });
    await Promise.race([answer, timeout]).finally(disarm);
  }

  async function waitForRoom() {
    // Joining may be acknowledged before the snapshot holds the owner, so it is read every 100 ms
    // for up to 5000 ms. A wrong owner fails at once, a missing one only at the deadline.
    const deadline = clock.now() + ROOM_LIMIT_MS;
    for (;;) {
      const { liveID, ownerUserID } = check();
      if (liveID && ownerUserID) {
        if (ownerUserID === ownerUserId) return;
        fail('HOST_OWNER_MISMATCH');
      }
      if (clock.now() >= deadline) fail('HOST_RECOVERY_TIMEOUT');
      await clock.wait(LOOK_EVERY_MS);
    }
  }

  const mustJoin = !check().liveID;
  if (mustJoin) await acknowledged(recovery.join);
  await waitForRoom();
  recovery.onJoined(mustJoin ? 'reentry' : 'reused');

  for (const [device, open] of [
    ['camera', recovery.openCamera],
    ['microphone', recovery.openMicrophone],
  ] as const) {
    check();
    try {
      await acknowledged(open);
    } catch (error) {
      // If the host has left meanwhile, this throws first and the device error isn't reported.
      check();
      onMediaError(device, error);
    }
    check();
  }
}
