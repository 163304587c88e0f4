/** The kit's operations. They never reject. */
export type KitCall = (
  api: string,
  params?: object,
  options?: { timeout: number },
) => Promise<{ success: boolean }>;

export interface GuestDevicesPorts {
  liveID: string;
  call: KitCall;
  /** Opens the microphone, and before it the camera. */
  openDevices(withCamera: boolean, isWanted: () => boolean): { cancel: () => void; done: Promise<unknown> };
}

/**
 * A guest's camera and microphone, which go with the seat. One release waits for the one before. What `mayRelease`
 * forbids isn't closed: it may belong to another room by now.
 */
export function createGuestDevices(
  { liveID, call, openDevices }: GuestDevicesPorts,
  mayRelease: () => boolean,
) {
  let opening: ReturnType<GuestDevicesPorts['openDevices']> | null = null;
  let mayBeOpen = false;
  let released = Promise.resolve(true);

  async function close() {
    if (!mayRelease()) return false;
    const results = await Promise.all([call('closeLocalCamera'), call('closeLocalMicrophone')]);
    return results.every(({ success }) => success);
  }

  return {
    /** Answers whether the latest release has worked. */
    areReleased: () => released,

    open(withCamera: boolean, isWanted: () => boolean) {
      mayBeOpen = true;
      opening = openDevices(withCamera, isWanted);
    },

    /** With the seat, if there may be one. Answers whether all was given back. */
    release(withSeat: boolean): Promise<boolean> {
      const before = released;
      const opened = opening;
      opening = null;
      opened?.cancel();
      const standingUp = withSeat && mayRelease() ? call('disconnect', { liveID }) : null;
      const closing = mayBeOpen ? close() : Promise.resolve(true);

      async function finish() {
        await before;
        let areClosed = await closing;
        if (opened) {
          // What was just opening is closed once it is open.
          await opened.done.catch(() => {});
          areClosed = await close();
        }
        if (released === own) mayBeOpen = !areClosed;
        return ((await standingUp)?.success ?? true) && areClosed;
      }
      const own = finish();
      released = own;
      return own;
    },
  };
}
