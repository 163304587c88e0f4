/*
 * Switches a microphone or camera, either one's own or that of a guest. The device's status in the
 * seat decides the direction: what is on gets closed or muted, the rest gets opened. One's own
 * microphone is muted and unmuted through the seat operations, whereas one's own camera is really
 * opened and closed. Guests' devices go through the remote operations, with a toast for success as
 * well as failure.
 */
import type { LiveTextKey } from '@/i18n';
import { deviceStore } from '../devices/device-store';
import { DeviceStatus } from '../devices/device-types';
import { closeDevice, openDevice } from '../devices/open-device';
import { say, sayFailed } from '../toasts';
import { isOn } from './list-seat-actions';
import { type SeatUser, seats } from './seat-state';

const { operations } = seats;
const openCamera = openDevice('camera');
const closeCamera = closeDevice('camera');
const openMicrophone = openDevice('microphone');
/**
 * Used for one's own devices: failure shows a toast, success passes silently.
 */
const report = { onError: () => say('toast.operationFailed') };

type Device = 'microphone' | 'camera';

/** The microphone may not have opened with the room, or have been lost since: then unmuting it isn't enough. */
async function speak(liveID: string) {
  // Taken from the device store, not from the seat: a seat status of off doesn't tell a muted
  // microphone from a closed one.
  let isOpen = deviceStore.getState().microphoneStatus === DeviceStatus.ON;
  // The outcome of opening arrives through `onSuccess`. If opening fails, `isOpen` stays false, so
  // no unmute follows and the user sees one failure toast rather than two.
  if (!isOpen) {
    const onSuccess = () => {
      isOpen = true;
    };
    await openMicrophone({ onSuccess, ...report });
  }
  if (isOpen) await operations.unmuteMicrophone({ liveID, ...report });
}

/** Whoever believes to be off air must be. */
export async function switchOwnDevice(
  liveID: string,
  device: Device,
  user: SeatUser | undefined,
  isFront: boolean | undefined,
) {
  // An undefined user counts as off, so the switch then tries to turn the device on.
  if (device === 'microphone') {
    if (isOn(user?.microphoneStatus)) await operations.muteMicrophone({ liveID, ...report });
    else await speak(liveID);
  } else if (isOn(user?.cameraStatus)) await closeCamera({ throwOnError: true }).catch(report.onError);
  else await openCamera({ isFront, ...report });
}

/** A guest whose device is closed may open it again once the host lets them. */
export async function switchGuestDevice(liveID: string, device: Device, user: SeatUser, name: string) {
  const { userID, microphoneStatus, cameraStatus } = user;
  // Builds the parameters shared by the four remote calls. They differ in the toast text, which
  // names the guest, and in the policy added when opening.
  const request = (done: LiveTextKey) => ({
    liveID,
    userID,
    onSuccess: () => say(done, undefined, { name }),
    onError: sayFailed,
  });
  const policy = 'UNLOCK_ONLY';
  if (device === 'microphone')
    await (isOn(microphoneStatus)
      ? operations.closeRemoteMicrophone(request('toast.userMuted'))
      : operations.openRemoteMicrophone({ ...request('toast.userUnmuted'), policy }));
  else
    await (isOn(cameraStatus)
      ? operations.closeRemoteCamera(request('toast.userCameraClosed'))
      : operations.openRemoteCamera({ ...request('toast.userCameraOpened'), policy }));
}
