/*
 * Defines the shape of the beauty state, the update that carries a change of it, and the state a
 * host starts with. Switches and numbers are kept apart, so a group that is switched off keeps its
 * values for the next time.
 */
import type { FaceShapeArea } from '@/platform/rtc-engine/types';

export type BeautyTab = 'beauty' | 'shape' | 'adjust';
export type BasicControl = 'lighteningLevel' | 'rednessLevel' | 'smoothnessLevel';
type ShapeStyle = 'female' | 'male';
export type ShapeControl = FaceShapeArea | ShapeStyle;
export type VideoRoomBeautyControlKey = BasicControl | ShapeControl | 'sharpnessLevel';

export interface VideoRoomBeautyState {
  basicEnabled: boolean;
  /**
   * An effect shows only if both its flag here and `basicEnabled` are true.
   */
  basicActiveControls: Record<BasicControl, boolean>;
  /** 0 to 1. */
  basicOptions: Record<BasicControl, number>;
  sharpnessEnabled: boolean;
  /** 0 to 1. */
  sharpnessLevel: number;
  shapeEnabled: boolean;
  /** The style whose strength was set last. */
  activeShapeStyle: ShapeStyle | null;
  /**
   * Face areas and the two styles share this record. The strengths of both styles are kept, though
   * only one is active.
   */
  shapeOptions: Record<ShapeControl, number>;
}

export interface VideoRoomBeautyUpdate {
  /** Whose value has changed. Null where something was switched on or off. */
  changedControl: VideoRoomBeautyControlKey | null;
  state: VideoRoomBeautyState;
}

export const VIDEO_ROOM_NATURAL_BEAUTY = {
  lighteningLevel: 0.35,
  rednessLevel: 0.15,
  sharpnessLevel: 0.1,
  smoothnessLevel: 0.45,
};

/**
 * Takes sharpness out, so that `basicOptions` holds just the three basic keys. `isBasic` relies on
 * that.
 */
const { sharpnessLevel, ...basicOptions } = VIDEO_ROOM_NATURAL_BEAUTY;

/**
 * Everything is off, yet the numbers are filled in: an effect that is switched on begins at a
 * visible strength, not at zero.
 */
export const VIDEO_ROOM_DEFAULT_BEAUTY_STATE: VideoRoomBeautyState = {
  activeShapeStyle: null,
  basicActiveControls: { lighteningLevel: false, rednessLevel: false, smoothnessLevel: false },
  basicEnabled: false,
  basicOptions,
  sharpnessEnabled: false,
  sharpnessLevel,
  shapeEnabled: false,
  shapeOptions: {
    cheekbone: 43,
    chin: -20,
    eyeScale: 53,
    faceContour: 10,
    female: 80,
    forehead: 50,
    male: 50,
    mandible: 50,
    mouthScale: 20,
    noseLength: -10,
    noseWidth: 72,
  },
};
