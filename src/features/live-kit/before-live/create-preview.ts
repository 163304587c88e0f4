import { closeDevice, openDevice } from '../devices/open-device';
import { startLocalDeviceInitialization } from '../devices/open-guard';
import { getLiveSessionSnapshot } from '../session/live-session';

const MICROPHONE_DELAY_MS = 300;

const openCamera = openDevice('camera');
const openMicrophone = openDevice('microphone');
const closeCamera = closeDevice('camera');
const closeMicrophone = closeDevice('microphone');

const userID = () => getLiveSessionSnapshot().userID;

/**
 * The host's camera and microphone before a live. They stay open when the page goes, for the live itself: whoever
 * leaves otherwise releases them first.
 */
export function createPreview(onUnavailable: () => void) {
  let opening: ReturnType<typeof startLocalDeviceInitialization> | undefined;
  let releasing: Promise<void> | undefined;

  async function close() {
    const owner = userID();
    opening?.cancel();
    await opening?.done.catch(() => {});
    if (userID() !== owner) throw new Error('PREVIEW_OWNER_CHANGED');
    const closings = [closeCamera({ throwOnError: true }), closeMicrophone({ throwOnError: true })];
    for (const closing of await Promise.allSettled(closings))
      if (closing.status === 'rejected') throw closing.reason;
  }

  return {
    open(isFront: boolean) {
      const owner = userID();
      const request = { onError: onUnavailable };
      const started = startLocalDeviceInitialization({
        openCamera: (isActive) => openCamera({ ...request, isActive, isFront }),
        openMicrophone: (isActive) => openMicrophone({ ...request, isActive }),
        delayMs: MICROPHONE_DELAY_MS,
        isCurrent: () => userID() === owner,
      });
      started.done.catch(() => started.isActive() && onUnavailable());
      opening = started;
      return started.cancel;
    },

    /** Resolves when the devices have opened, or have not. */
    opened: async () => opening?.done.catch(() => {}),

    /** Closes both devices. Rejects when one of them may still be open. */
    release(): Promise<void> {
      releasing ??= close().finally(() => {
        releasing = undefined;
      });
      return releasing;
    },
  };
}
