/*
 * Brings the beauty state to one engine and keeps track of what that engine was told, so that an
 * update sends only the differences. When a call throws, the committed state is sent anew in full,
 * because some of the calls may already have taken effect. A comparison switches the effects off
 * without touching the committed state; updates made meanwhile are only noted and sent when it
 * ends. If a rollback fails as well, the engine counts as stale until a later call succeeds.
 */
import type { BeautyOptions, FaceShapeArea, FaceShapeOptions } from '@/platform/rtc-engine/types';
import { logVoiceRoomError } from '../../runtime/log';
import type { EngineCall } from '../engine-calls';
import { setVideoRoomBeautyState, setVideoRoomLastError } from '../video-room-media.store';
import { isVideoRoomBeautyStateEqual } from './beauty-controls';
import { readVideoRoomBeautyPreference } from './beauty-preference';
import {
  VIDEO_ROOM_DEFAULT_BEAUTY_STATE,
  type VideoRoomBeautyState,
  type VideoRoomBeautyUpdate,
} from './beauty-state';

/**
 * The shape controls without `female` and `male`, which go to the engine as a style.
 */
const AREAS: FaceShapeArea[] = [
  'cheekbone',
  'chin',
  'eyeScale',
  'faceContour',
  'forehead',
  'mandible',
  'mouthScale',
  'noseLength',
  'noseWidth',
];

/** What the engine was told last. */
interface Sent {
  /**
   * This and `style` hold the whole call as JSON, so that one string comparison tells whether any
   * argument differs.
   */
  effect?: string;
  style?: string;
  /** None while face shaping is off. */
  areas?: VideoRoomBeautyState['shapeOptions'];
}

/**
 * Compared with this, every call counts as new, which makes `apply` send everything.
 */
const NOTHING: Sent = {};

/**
 * The engine knows no flags for single effects, so one that is off is sent as 0. With smoothness
 * at 0.45 and its flag false, the engine gets 0 while the state keeps 0.45.
 */
const toBeautyOptions = (state: VideoRoomBeautyState): BeautyOptions => {
  const { basicEnabled, basicActiveControls: active, basicOptions: options } = state;
  return {
    lighteningLevel: basicEnabled && active.lighteningLevel ? options.lighteningLevel : 0,
    rednessLevel: basicEnabled && active.rednessLevel ? options.rednessLevel : 0,
    sharpnessLevel: state.sharpnessEnabled ? state.sharpnessLevel : 0,
    smoothnessLevel: basicEnabled && active.smoothnessLevel ? options.smoothnessLevel : 0,
  };
};

const toFaceShapeOptions = ({ activeShapeStyle, shapeOptions }: VideoRoomBeautyState): FaceShapeOptions =>
  activeShapeStyle
    ? { shapeStyle: activeShapeStyle, styleIntensity: shapeOptions[activeShapeStyle] }
    : { shapeStyle: 'natural', styleIntensity: 0 };

/** The host's beauty on one engine. What the engine refuses is put back, and answered with false. */
export function createEngineBeauty(call: EngineCall, describe: () => object) {
  // What a rollback and the end of a comparison return to. It changes only after a change was
  // accepted.
  let committed = VIDEO_ROOM_DEFAULT_BEAUTY_STATE;
  let sent = NOTHING;
  let isComparing = false;
  /** The engine may show something else than what is committed. */
  let isStale = false;
  let hasPreference = false;

  // The default for `known` is read at each call, so it is the latest `sent`.
  function apply({ changedControl, state }: VideoRoomBeautyUpdate, known = sent) {
    const effect: Parameters<typeof call<'setBeautyEffectOptions'>> = [
      'setBeautyEffectOptions',
      state.basicEnabled || state.sharpnessEnabled,
      toBeautyOptions(state),
    ];
    const style: Parameters<typeof call<'setFaceShapeBeautyOptions'>> = [
      'setFaceShapeBeautyOptions',
      state.shapeEnabled,
      toFaceShapeOptions(state),
    ];
    const next: Sent = { effect: JSON.stringify(effect), style: JSON.stringify(style) };
    if (next.effect !== known.effect) call(...effect);
    if (next.style !== known.style) call(...style);

    if (state.shapeEnabled) {
      // A style brings shapes of its own.
      const isNewStyle = changedControl === 'female' || changedControl === 'male';
      // After a new style or strength the known areas no longer hold, so `undefined` makes all
      // nine differ. Otherwise only changed areas are sent: chin from 10 to 20 is a single call.
      const areas = isNewStyle && next.style !== known.style ? undefined : known.areas;
      for (const shapeArea of AREAS) {
        const shapeIntensity = state.shapeOptions[shapeArea];
        if (areas?.[shapeArea] !== shapeIntensity)
          call('setFaceShapeAreaOptions', { shapeArea, shapeIntensity });
      }
      // Left out while shaping is off, so that all areas are sent when it comes on again.
      next.areas = state.shapeOptions;
    }
    // Reached only if no call has thrown. After a failure `sent` is out of date, which is why the
    // rollback starts from `NOTHING`.
    sent = next;
  }

  const applyAnew = (state: VideoRoomBeautyState) => apply({ changedControl: null, state }, NOTHING);

  function restoreCommitted(failureEvent: string) {
    try {
      applyAnew(committed);
      isStale = false;
    } catch (error) {
      // Nothing is known about the engine now, so the next update sends everything.
      sent = NOTHING;
      isStale = true;
      logVoiceRoomError(failureEvent, error, describe());
    }
  }

  function show(state: VideoRoomBeautyState) {
    committed = state;
    setVideoRoomBeautyState(state);
  }

  return {
    /** During a comparison it shows only afterwards. */
    update(update: VideoRoomBeautyUpdate): boolean {
      try {
        // Sending now would bring beauty back into the picture that is being compared.
        if (!isComparing) {
          apply(update);
          isStale = false;
        }
      } catch (error) {
        restoreCommitted('video-room.beauty-rollback-failed');
        logVoiceRoomError('video-room.beauty-failed', error, describe());
        return false;
      }
      committed = update.state;
      setVideoRoomLastError(null);
      return true;
    },

    /** Shows the camera's own picture, or ends that. */
    compare(isActive: boolean): boolean {
      // Already in the wanted state, so there is nothing to do. Ending is tried again even without
      // a comparison if the engine is stale.
      if (isActive ? isComparing : !isComparing && !isStale) return true;
      try {
        if (isActive) {
          // Only the two main switches go off. `sent` isn't updated here, which does no harm, as
          // ending the comparison sends everything anew.
          call('setBeautyEffectOptions', false, toBeautyOptions(committed));
          call('setFaceShapeBeautyOptions', false, toFaceShapeOptions(committed));
        } else applyAnew(committed);
        isComparing = isActive;
        isStale = false;
        return true;
      } catch (error) {
        isComparing = false;
        restoreCommitted('video-room.beauty-comparison-rollback-failed');
        logVoiceRoomError('video-room.beauty-comparison-failed', error, { ...describe(), active: isActive });
        // A comparison that couldn't start is a failure. One that couldn't end still counts as
        // ended if the rollback brought the beauty back.
        return !isActive && !isStale;
      }
    },

    /** Brings back what the host chose in an earlier room. Only once: a failure isn't repeated. */
    restorePreference(): void {
      if (hasPreference) return;
      // Set before the attempt, so that a failure uses it up as well.
      hasPreference = true;
      const preference = readVideoRoomBeautyPreference();
      try {
        // A preference equal to the default needs no calls, as `committed` starts there, but it is
        // still shown.
        if (!isVideoRoomBeautyStateEqual(preference, VIDEO_ROOM_DEFAULT_BEAUTY_STATE)) applyAnew(preference);
        show(preference);
      } catch (error) {
        sent = NOTHING;
        logVoiceRoomError('video-room.beauty-preference-restore-failed', error, describe());
      }
    },
  };
}

export type EngineBeauty = ReturnType<typeof createEngineBeauty>;
