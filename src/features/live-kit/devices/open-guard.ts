/*
 * Decides whether an open that takes time is still wanted when it ends, and closes devices that
 * opened too late. Each device has a counter of invalidations, and a guard stays true only while
 * the counters it watches stand where they were at its start. Initialisations use such a guard
 * between their steps. Tracked opens use it on settling, where stale ones may leave their close to
 * a newer open.
 */
import { systemClock } from '@/core/time/clock';

export type DeviceKind = 'camera' | 'microphone';

/** Answers whether the open that it protects is still wanted. */
export type DeviceOpenGuard = () => boolean;

interface Device {
  /**
   * Only ever grows, so a guard that was overtaken cannot become valid again.
   */
  invalidations: number;
  /**
   * The opens that have not settled yet.
   */
  pending: Set<DeviceOpenGuard>;
  /**
   * The guard of the last open that succeeded while wanted; it answers false once that open has
   * been invalidated.
   */
  opener?: DeviceOpenGuard;
  /**
   * A close still owed for a stale open, kept while a newer open is undecided.
   */
  staleClose?: () => unknown;
}

const devices: Record<DeviceKind, Device> = {
  camera: { invalidations: 0, pending: new Set() },
  microphone: { invalidations: 0, pending: new Set() },
};
const initializations = new Set<() => void>();

/** Without a kind, the guard is overtaken by either device. */
export function createDeviceOpenGuard(isCallerActive?: () => boolean, kind?: DeviceKind): DeviceOpenGuard {
  const watched = kind ? [devices[kind]] : Object.values(devices);
  const count = () => watched.reduce((sum, device) => sum + device.invalidations, 0);
  // With camera at 2 and microphone at 1, a guard without a kind starts at 3. Invalidating the
  // camera makes it 4 and ends that guard, while one for the microphone still sees 1.
  const atStart = count();
  return () => count() === atStart && (isCallerActive?.() ?? true);
}

/** Without a kind: both devices, and every initialisation that is running. */
export function invalidatePendingDeviceOpens(kind?: DeviceKind) {
  for (const device of kind ? [devices[kind]] : Object.values(devices)) device.invalidations++;
  if (!kind) for (const cancel of initializations) cancel();
}

interface DeviceInitialization {
  openCamera?: (isActive: DeviceOpenGuard) => unknown;
  openMicrophone: (isActive: DeviceOpenGuard) => unknown;
  /** Between the two. */
  delayMs?: number;
  isCurrent?: () => boolean;
}

/**
 * Opens the camera, waits, then opens the microphone, asking before each step whether it is still
 * wanted. The first step begins before this function returns.
 */
export function startLocalDeviceInitialization(setup: DeviceInitialization) {
  const { openCamera, openMicrophone, delayMs = 0, isCurrent } = setup;
  const cancelled = new AbortController();
  const isActive = createDeviceOpenGuard(() => !cancelled.signal.aborted && (isCurrent?.() ?? true));

  function cancel() {
    cancelled.abort();
    initializations.delete(cancel);
  }

  async function openInTurn() {
    if (openCamera && isActive()) await openCamera(isActive);
    // An aborted wait rejects; that is swallowed here because the check on the next line ends the
    // run.
    if (delayMs > 0 && isActive()) await systemClock.wait(delayMs, cancelled.signal).catch(() => {});
    if (isActive()) await openMicrophone(isActive);
  }

  initializations.add(cancel);
  return { cancel, isActive, done: openInTurn().finally(() => initializations.delete(cancel)) };
}

/** A device that opens after its open was overtaken is closed again, unless a newer open is still wanted. */
export function trackDeviceOpen(kind: DeviceKind, close: () => unknown): (opened: boolean) => Promise<void> {
  const device = devices[kind];
  const guard = createDeviceOpenGuard(undefined, kind);
  device.pending.add(guard);

  return async (opened) => {
    device.pending.delete(guard);
    if (opened && guard()) device.opener = guard;
    else if (opened) device.staleClose = close;

    const isRightlyOpen = device.opener?.();
    // A newer open is still wanted and undecided, so the owed close stays for its settling.
    // Closing now could shut the device under it.
    if (!isRightlyOpen && [...device.pending].some((isWanted) => isWanted())) return;
    const { staleClose } = device;
    // Cleared before the close is awaited, so that another open settling meanwhile does not close
    // a second time.
    device.staleClose = undefined;
    if (!isRightlyOpen) await staleClose?.();
  };
}
