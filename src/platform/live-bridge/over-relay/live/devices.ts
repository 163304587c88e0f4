/*
 * Carries out a live room's device operations on this window's media and publishes the outcome as
 * fields of stores. Opening or closing a device doesn't tell its status: follow does, which hears
 * of changed tracks, compares them with what it saw last and then calls onChange. Muting leaves
 * the microphone open and works through the gain. The side and the mirroring of the camera are
 * kept here, so they can be chosen while it is closed.
 */
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { isRecord } from '@/core/is-record';
import type { Beauty, DeviceKind, LocalMedia } from '../../../media';
import { watchCameraLook } from '../../../media/camera-look';
import type { DeviceError } from '../../../media/device-error';
import type { NativeResponse } from '../../types';
import { isSuccess, type Operations, succeed } from '../operation';
import type { Pushes } from '../pushes';
import type { Stage } from './stage';

const HIGHEST_LEVEL = 9;
const NO_ERROR = 0;
const NO_DEVICE = 1;
const NO_PERMISSION = 2;
const MIRRORS = { automatic: 0, always: 1 };
const NO_BEAUTY: Beauty = { smooth: 0, whiten: 0, ruddy: 0 };
const FULL_VOLUME = 100;

interface DeviceHooks {
  /** The microphone, unless it is muted, or the camera has opened or closed. */
  onChange(): void;
  /**
   * A volume of 1 is full: the operation's 50 arrives here as 0.5.
   */
  setOutputVolume(volume: number): void;
}

/** This window's microphone and camera, for the live rooms. */
export function createDevices(local: LocalMedia, pushes: Pushes, stage: Stage, hooks: DeviceHooks) {
  // What follow last saw, and only follow writes it. getSent and switchCamera read it, so they go
  // by real tracks and not by what was asked for.
  const open = { microphone: false, camera: false };
  // A copy, because the settings write into it and reset needs NO_BEAUTY unchanged.
  const beauty = { ...NO_BEAUTY };
  let isMuted = false;
  let isFront = true;
  let mirror = MIRRORS.automatic;
  let captureVolume = FULL_VOLUME;

  const tell = (store: string, field: string, value: unknown) =>
    pushes.publish({ store, name: field }, { [field]: value });
  const tellDevice = (field: string, value: unknown) => tell('DeviceStore', field, value);

  function follow() {
    const { audio, video } = local.getTracks();
    const now = { microphone: audio !== null, camera: video !== null };
    for (const kind of ['microphone', 'camera'] as const) {
      if (now[kind] !== open[kind]) tellDevice(`${kind}Status`, Number(now[kind]));
    }
    // Compared before open is overwritten. onChange comes after that, because its listener reads
    // the new state through getSent.
    const hasChanged = now.microphone !== open.microphone || now.camera !== open.camera;
    Object.assign(open, now);
    if (hasChanged) hooks.onChange();
  }

  function applyGain() {
    // The volume outlasts a mute: 40 gives a gain of 0.4, muting gives 0, and unmuting gives 0.4
    // again.
    local.setMicrophoneGain(isMuted ? 0 : captureVolume / 100);
  }

  function applyMirror() {
    // Under automatic only the front camera is mirrored. A type that is neither 0 nor 1 mirrors
    // nothing.
    stage.show({ isMirrored: mirror === MIRRORS.always || (mirror === MIRRORS.automatic && isFront) });
  }

  // The work has already begun when it is passed in. Its failure becomes an answer with a code
  // instead of a rejection, so a caller has to look at isSuccess.
  async function attempt(kind: DeviceKind, work: Promise<void>): Promise<NativeResponse> {
    try {
      await work;
      tellDevice(`${kind}LastError`, NO_ERROR);
      return succeed();
    } catch (error) {
      const { code = RELAY_CODE.deviceUnavailable, message } = error as DeviceError;
      tellDevice(`${kind}LastError`, code === RELAY_CODE.deviceDenied ? NO_PERMISSION : NO_DEVICE);
      return { code, message };
    }
  }

  function face(params: unknown) {
    // Anything but an explicit false means the front, and so do missing params.
    isFront = !isRecord(params) || params.isFront !== false;
    tellDevice('isFrontCamera', isFront);
    applyMirror();
  }

  // Reads isFront when it is called, so face has to come first.
  const openCamera = () => attempt('camera', local.openCamera(isFront ? 'front' : 'back'));

  function mute(next: boolean) {
    isMuted = next;
    applyGain();
    hooks.onChange();
    return succeed();
  }

  /** What is only set: the parameter's new value is the field's. */
  const setting =
    (store: string, param: string, field = param, apply?: (value: number) => void) =>
    (params: unknown) => {
      // The field gets the value as it came, while apply gets it as a number and runs before the
      // field is told.
      const value = isRecord(params) ? params[param] : undefined;
      apply?.(Number(value));
      tell(store, field, value);
      return succeed();
    };

  const beautySetting = (field: string, strength: keyof Beauty) =>
    setting('BaseBeautyStore', field, field, (level) => {
      // Level 3 becomes a third. The other two strengths go along as they were, since setBeauty
      // takes the whole set.
      beauty[strength] = level / HIGHEST_LEVEL;
      local.setBeauty({ ...beauty });
    });

  const operations: Operations = {
    openLocalMicrophone: () => attempt('microphone', local.openMicrophone()),
    openLocalCamera(params) {
      face(params);
      return openCamera();
    },
    async switchCamera(params) {
      const before = isFront;
      face(params);
      // With a closed camera the side is only noted for the next opening. If opening fails, the
      // old side is told again, so that field and mirror fit the picture that goes on.
      const answer = open.camera ? await openCamera() : succeed();
      // The other one goes on.
      if (!isSuccess(answer)) face({ isFront: before });
      return answer;
    },
    closeLocalMicrophone() {
      local.closeMicrophone();
      return succeed();
    },
    closeLocalCamera() {
      local.closeCamera();
      return succeed();
    },
    muteMicrophone: () => mute(true),
    unmuteMicrophone: () => mute(false),

    setCaptureVolume: setting('DeviceStore', 'volume', 'captureVolume', (volume) => {
      captureVolume = volume;
      applyGain();
    }),
    setOutputVolume: setting('DeviceStore', 'volume', 'outputVolume', (volume) =>
      hooks.setOutputVolume(volume / 100),
    ),
    setAudioRoute: setting('DeviceStore', 'audioRoute', 'currentAudioRoute'),
    updateVideoQuality: setting('DeviceStore', 'quality', 'localVideoQuality'),
    switchMirror: setting('DeviceStore', 'mirrorType', 'localMirrorType', (type) => {
      mirror = type;
      applyMirror();
    }),

    setSmoothLevel: beautySetting('smoothLevel', 'smooth'),
    setWhitenessLevel: beautySetting('whitenessLevel', 'whiten'),
    setRuddyLevel: beautySetting('ruddyLevel', 'ruddy'),

    // A browser changes no voices: the choice is kept, and heard by nobody.
    setAudioChangerType: setting('AudioEffectStore', 'changerType', 'audioChangerType'),
    setAudioReverbType: setting('AudioEffectStore', 'reverbType', 'audioReverbType'),
    setVoiceEarMonitorEnable: setting('AudioEffectStore', 'enable', 'isEarMonitorOpened'),
    setVoiceEarMonitorVolume: setting('AudioEffectStore', 'volume', 'earMonitorVolume'),
  };

  local.onTracksChange(follow);
  watchCameraLook(local.setLook);
  local.onDeviceLost((kind) => tellDevice(`${kind}LastError`, NO_DEVICE));
  stage.show({ own: local.video });
  applyMirror();

  return {
    operations,
    // A muted microphone counts as not sent, though it is open.
    getSent: () => ({ microphone: open.microphone && !isMuted, camera: open.camera }),
    close() {
      local.closeCamera();
      local.closeMicrophone();
      // A mute ends with the room, while the capture volume stays until reset.
      isMuted = false;
      applyGain();
    },
    /** For the next user. */
    reset() {
      local.setBeauty(Object.assign(beauty, NO_BEAUTY));
      isFront = true;
      mirror = MIRRORS.automatic;
      applyMirror();
      captureVolume = FULL_VOLUME;
      applyGain();
    },
  };
}
