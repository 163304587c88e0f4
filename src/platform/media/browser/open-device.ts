/*
 * Opens a microphone or camera through the browser and keeps its single track in a slot.
 * `openDevice` turns a refusal or failure into a `DeviceError`; the slot stops the track it
 * replaces and tells its owner of changes and losses.
 */
import { DeviceError } from '../device-error';
import type { DeviceKind } from '../types';

export async function openDevice(kind: DeviceKind, wishes: MediaTrackConstraints): Promise<MediaStreamTrack> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({
      [kind === 'camera' ? 'video' : 'audio']: wishes,
    });
    return stream.getTracks()[0] as MediaStreamTrack;
  } catch (error) {
    throw new DeviceError(kind, (error as Error).name === 'NotAllowedError' ? 'denied' : 'unavailable');
  }
}

/** Holds one device's track. Of opens and closes that overlap, the last one wins. */
export function createDeviceSlot(onChange: () => void, onLost: () => void) {
  let track: MediaStreamTrack | null = null;
  let turn = 0;

  function hold(next: MediaStreamTrack | null) {
    if (next === track) return;
    track?.stop();
    track = next;
    // A track's own `stop()` fires no `ended`, so this runs only when the device ends by itself.
    next?.addEventListener('ended', () => {
      if (track !== next) return;
      hold(null);
      onLost();
    });
    onChange();
  }

  return {
    get: () => track,
    async open(openTrack: () => Promise<MediaStreamTrack>) {
      // An open that takes turn 1 and is overtaken by a close finds turn 2, and stops its late
      // track.
      const ownTurn = ++turn;
      const opened = await openTrack();
      if (ownTurn === turn) hold(opened);
      else opened.stop();
    },
    close() {
      turn += 1;
      hold(null);
    },
  };
}
