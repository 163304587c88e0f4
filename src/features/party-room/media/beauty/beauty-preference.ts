/*
 * Keeps the beauty state on the device between rooms and checks it both when reading and when
 * writing. Reading falls back to the default state, and a record that fails the check is erased on
 * the way. Writing skips what is invalid or already stored.
 */
import { z } from 'zod';
import { storedRecord } from '@/store/stored/stored-record';
import { isVideoRoomBeautyStateEqual } from './beauty-controls';
import { VIDEO_ROOM_DEFAULT_BEAUTY_STATE, type VideoRoomBeautyState } from './beauty-state';

const share = z.number().min(0).max(1);
const strength = z.number().min(0).max(100);
const bothWays = z.number().min(-100).max(100);
const basic = <Schema extends z.ZodType>(schema: Schema) =>
  z.strictObject({ lighteningLevel: schema, rednessLevel: schema, smoothnessLevel: schema });

/**
 * Strict objects refuse unknown fields. A field added to the state must be added here too, or
 * states with it are no longer stored.
 */
const beautySchema = z
  .strictObject({
    activeShapeStyle: z.enum(['female', 'male']).nullable(),
    /** Earlier versions stored none. */
    basicActiveControls: basic(z.boolean()).optional(),
    basicEnabled: z.boolean(),
    basicOptions: basic(share),
    sharpnessEnabled: z.boolean(),
    sharpnessLevel: share,
    shapeEnabled: z.boolean(),
    shapeOptions: z.strictObject({
      cheekbone: strength,
      chin: bothWays,
      eyeScale: strength,
      faceContour: strength,
      female: strength,
      forehead: strength,
      male: strength,
      mandible: strength,
      mouthScale: bothWays,
      noseLength: bothWays,
      noseWidth: strength,
    }),
  })
  .transform(({ basicActiveControls, ...state }): VideoRoomBeautyState => {
    // Without flags of their own, all three effects follow the switch of their group.
    const isOn = state.basicEnabled;
    const all = { lighteningLevel: isOn, rednessLevel: isOn, smoothnessLevel: isOn };
    return { ...state, basicActiveControls: basicActiveControls ?? all };
  });

const record = storedRecord<VideoRoomBeautyState | 'damaged' | null>({
  key: 'party.video-room.beauty.v1',
  lifetime: 'device',
  // Keeps two cases apart: null for nothing stored, 'damaged' for something that fails the schema
  // and has to be removed.
  read: (stored) => (stored === undefined ? null : (beautySchema.safeParse(stored).data ?? 'damaged')),
});

/** False where the device can't store it. */
function store(state: VideoRoomBeautyState | null) {
  try {
    record.set(state);
    return true;
  } catch {
    return false;
  }
}

function readStored() {
  const stored = record.get();
  if (stored !== 'damaged') return stored;
  // Erased at once, so that the next read finds nothing instead of the same damaged record.
  store(null);
  return null;
}

export const readVideoRoomBeautyPreference = (): VideoRoomBeautyState =>
  readStored() ?? VIDEO_ROOM_DEFAULT_BEAUTY_STATE;

/** Whether it was stored. What is stored already isn't stored again. */
export function writeVideoRoomBeautyPreference(state: VideoRoomBeautyState): boolean {
  const valid = beautySchema.safeParse(state).data;
  // With nothing stored, the default state counts as stored already, so writing it returns false.
  if (!valid || isVideoRoomBeautyStateEqual(valid, readVideoRoomBeautyPreference())) return false;
  return store(valid);
}
