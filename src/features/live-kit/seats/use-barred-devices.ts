/*
 * Tracks which of their own devices a guest may not open at the moment. Two sources write to the
 * same state: the seat's permission fields set both devices at once, and the admin events change
 * one device as they arrive. The result is empty unless the seat is the guest's own.
 */
import { useEffect, useState } from 'react';
import type { SeatUser, useLiveSeatState } from './seat-state';

type Device = 'microphone' | 'camera';

/**
 * Each row gives an event, the device it concerns and the value it sets, so opening by the admin
 * lifts what closing imposed.
 */
const EVENTS: [event: string, device: Device, isBarred: boolean][] = [
  ['onLocalCameraClosedByAdmin', 'camera', true],
  ['onLocalCameraOpenedByAdmin', 'camera', false],
  ['onLocalMicrophoneClosedByAdmin', 'microphone', true],
  ['onLocalMicrophoneOpenedByAdmin', 'microphone', false],
];

interface Seated {
  seated: SeatUser | undefined;
  /** The seat is looked at. */
  isFollowed: boolean;
  /** Only guests are barred, and only from their own devices. */
  isOwnGuestSeat: boolean;
}

/** Which of a guest's own devices the host keeps closed. */
export function useBarredDevices(
  { addLiveSeatEventListener }: ReturnType<typeof useLiveSeatState>,
  { seated, isFollowed, isOwnGuestSeat }: Seated,
): ReadonlySet<string> {
  const [barred, setBarred] = useState<Record<Device, boolean>>({ microphone: false, camera: false });

  // With no seated user the last known values stay. A missing permission isn't `false`, so it
  // doesn't bar.
  useEffect(() => {
    if (isFollowed && seated)
      setBarred({
        microphone: seated.allowOpenMicrophone === false,
        camera: seated.allowOpenCamera === false,
      });
  }, [isFollowed, seated]);

  // The functional update keeps the other device's value even when two events arrive before a
  // render.
  useEffect(() => {
    if (!isOwnGuestSeat) return;
    const handles = EVENTS.map(([event, device, isBarred]) =>
      addLiveSeatEventListener(
        event,
        () => setBarred((before) => ({ ...before, [device]: isBarred })),
        `${event}_Listener`,
      ),
    );
    // Runs on unmount and before listening anew, so old and new listeners don't pile up. A handle
    // may be missing.
    return () => {
      for (const handle of handles) handle?.remove();
    };
  }, [isOwnGuestSeat, addLiveSeatEventListener]);

  // `{ microphone: true, camera: false }` becomes a set holding 'microphone'. It is a new set on
  // every render, so don't rely on its identity in effect dependencies.
  return new Set(isOwnGuestSeat ? Object.entries(barred).flatMap(([device, is]) => (is ? device : [])) : []);
}
