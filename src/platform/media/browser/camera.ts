import type { CameraLook } from '../camera-look';
import type { Beauty, Facing, VideoSize } from '../types';
import { applyBeauty } from './beauty-filter';
import { createDeviceSlot, openDevice } from './open-device';
import { FRAMES_PER_SECOND, type PaintedTrack } from './painted-track';

const SIZES = { full: { width: 360, height: 640 }, guest: { width: 180, height: 320 } };
const NO_BEAUTY: Beauty = { smooth: 0, whiten: 0, ruddy: 0 };

/** A computer's cameras don't say where they face: its last one counts as the back. */
async function chooseCamera(facing: Facing): Promise<MediaTrackConstraints> {
  if (facing === 'front') return { facingMode: 'user' };
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
  const cameras = devices.filter(({ kind }) => kind === 'videoinput') as InputDeviceInfo[];
  const back =
    cameras.find((one) => one.getCapabilities?.().facingMode?.includes('environment')) ?? cameras.at(-1);
  return back?.deviceId ? { deviceId: { exact: back.deviceId } } : { facingMode: 'environment' };
}

export function createCamera(onChange: () => void, onLost: () => void) {
  const slot = createDeviceSlot(refilter, onLost);
  let size: VideoSize = 'full';
  let beauty = NO_BEAUTY;
  let look: CameraLook | null = null;
  let filtered: PaintedTrack | null = null;
  const format = () => ({ ...SIZES[size], frameRate: FRAMES_PER_SECOND });
  const isPainted = () => look !== null || Object.values(beauty).some((strength) => strength > 0);
  const applySize = () =>
    slot
      .get()
      ?.applyConstraints(format())
      .catch(() => {});

  function refilter() {
    const track = slot.get();
    filtered?.stop();
    filtered = track && isPainted() ? applyBeauty(track, () => ({ beauty, look })) : null;
    onChange();
  }

  function change(apply: () => void) {
    const wasPainted = isPainted();
    apply();
    if (isPainted() !== wasPainted) refilter();
  }

  return {
    getTrack: () => filtered?.track ?? slot.get(),
    close: slot.close,
    async open(facing: Facing = 'front') {
      const askedSize = size;
      await slot.open(async () => openDevice('camera', { ...(await chooseCamera(facing)), ...format() }));
      if (size !== askedSize) await applySize();
    },
    setSize(next: VideoSize) {
      size = next;
      void applySize();
    },
    setBeauty: (next: Beauty | null) =>
      change(() => {
        beauty = next ?? NO_BEAUTY;
      }),
    setLook: (next: CameraLook | null) =>
      change(() => {
        look = next;
      }),
  };
}
