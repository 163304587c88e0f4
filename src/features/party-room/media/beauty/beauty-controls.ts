/*
 * Holds the table of beauty controls and the pure functions that turn one beauty state into the
 * next. The table gives each control its tab, range, label and icon, and two lookups are built
 * from it when the module loads. Setting a value limits it to the control's range, switches its
 * group on and then writes the number. No function alters the state it is given, and a change
 * without effect returns the same object, so callers may compare with `===`.
 */
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import type { TextKey } from '@/i18n';
import type { partyBeautyIcons } from '@/ui/pictures/images/party-beauty-icons';
import {
  type BasicControl,
  type BeautyTab,
  type ShapeControl,
  VIDEO_ROOM_DEFAULT_BEAUTY_STATE,
  type VideoRoomBeautyControlKey,
  type VideoRoomBeautyState,
} from './beauty-state';

/**
 * Used for limiting a value and, spread into the control, as props of the slider.
 */
interface Range {
  minimumValue: number;
  maximumValue: number;
  step: number;
}

const SHARE: Range = { minimumValue: 0, maximumValue: 1, step: 0.01 };
const STRENGTH: Range = { minimumValue: 0, maximumValue: 100, step: 1 };
/**
 * Zero is the neutral middle here, and the sign gives the direction.
 */
const BOTH_WAYS: Range = { minimumValue: -100, maximumValue: 100, step: 1 };

export interface VideoRoomBeautyControl extends Range {
  key: VideoRoomBeautyControlKey;
  tab: BeautyTab;
  labelKey: TextKey<'party'>;
  icon: keyof typeof partyBeautyIcons.icons;
  defaultValue: number;
}

/**
 * Tests the keys of the default state, so `basicOptions` there must hold the basic controls and
 * nothing else. `sharpnessLevel` isn't among them.
 */
const isBasic = (key: VideoRoomBeautyControlKey): key is BasicControl =>
  key in VIDEO_ROOM_DEFAULT_BEAUTY_STATE.basicOptions;

export const BEAUTY_TABS: BeautyTab[] = ['beauty', 'shape', 'adjust'];

/**
 * The order counts: options appear in it, and the first row of a tab is what the editor selects
 * when that tab opens. The default values are read while the module loads, through
 * `getVideoRoomBeautyControlValue` and thus `isBasic`, which therefore has to be defined above
 * this table.
 */
export const VIDEO_ROOM_BEAUTY_CONTROLS: VideoRoomBeautyControl[] = (
  [
    ['beauty', 'smoothnessLevel', 'videoRoom.beauty.smooth', 'smoothness', SHARE],
    ['beauty', 'lighteningLevel', 'videoRoom.beauty.brighten', 'lightening', SHARE],
    ['beauty', 'rednessLevel', 'videoRoom.beauty.redness', 'redness', SHARE],
    ['shape', 'eyeScale', 'videoRoom.beauty.bigEyes', 'eyeScale', STRENGTH],
    ['shape', 'chin', 'videoRoom.beauty.chin', 'chin', BOTH_WAYS],
    ['shape', 'faceContour', 'videoRoom.beauty.slimFace', 'faceContour', STRENGTH],
    ['shape', 'cheekbone', 'videoRoom.beauty.cheekbone', 'cheekbone', STRENGTH],
    ['shape', 'noseLength', 'videoRoom.beauty.noseLength', 'noseLength', BOTH_WAYS],
    ['shape', 'noseWidth', 'videoRoom.beauty.slimNose', 'noseWidth', STRENGTH],
    ['shape', 'mouthScale', 'videoRoom.beauty.mouth', 'mouthScale', BOTH_WAYS],
    ['shape', 'mandible', 'videoRoom.beauty.jaw', 'mandible', STRENGTH],
    ['shape', 'forehead', 'videoRoom.beauty.hairline', 'forehead', STRENGTH],
    ['shape', 'male', 'videoRoom.beauty.gentleman', 'male', STRENGTH],
    ['shape', 'female', 'videoRoom.beauty.lady', 'female', STRENGTH],
    ['adjust', 'sharpnessLevel', 'videoRoom.beauty.sharpen', 'sharpness', SHARE],
  ] as const
).map(([tab, key, labelKey, icon, range]) => ({
  tab,
  key,
  labelKey,
  icon,
  ...range,
  defaultValue: getVideoRoomBeautyControlValue(VIDEO_ROOM_DEFAULT_BEAUTY_STATE, key),
}));

/**
 * `Object.fromEntries` forgets which keys it was given, so the cast puts them back.
 */
const groupBy = <Key extends string, Group>(keys: Key[], group: (key: Key) => Group) =>
  Object.fromEntries(keys.map((key) => [key, group(key)])) as Record<Key, Group>;

export const VIDEO_ROOM_BEAUTY_CONTROLS_BY_TAB = groupBy(BEAUTY_TABS, (tab) =>
  VIDEO_ROOM_BEAUTY_CONTROLS.filter((control) => control.tab === tab),
);

/**
 * The cast promises an entry for every key. A new control key without a row in the table would
 * compile and then fail where its range or tab is read.
 */
export const VIDEO_ROOM_BEAUTY_CONTROL_BY_KEY = Object.fromEntries(
  VIDEO_ROOM_BEAUTY_CONTROLS.map((control) => [control.key, control]),
) as Record<VideoRoomBeautyControlKey, VideoRoomBeautyControl>;

/**
 * The field of the state that switches each tab's group on or off.
 */
const SWITCHES = { beauty: 'basicEnabled', shape: 'shapeEnabled', adjust: 'sharpnessEnabled' } as const;

/**
 * Compares by content, which lets a copied or freshly parsed state count as equal.
 */
export const isVideoRoomBeautyStateEqual: (
  one: VideoRoomBeautyState,
  other: VideoRoomBeautyState,
) => boolean = areSemanticValuesEqual;

/** Gives the very same state where nothing changes. */
function change(state: VideoRoomBeautyState, fields: Partial<VideoRoomBeautyState>): VideoRoomBeautyState {
  const next = { ...state, ...fields };
  return isVideoRoomBeautyStateEqual(state, next) ? state : next;
}

export function getVideoRoomBeautyControlValue(
  state: VideoRoomBeautyState,
  key: VideoRoomBeautyControlKey,
): number {
  // Sharpness is a field of its own, outside both option records, so it has to be handled before
  // the choice between them.
  if (key === 'sharpnessLevel') return state.sharpnessLevel;
  return isBasic(key) ? state.basicOptions[key] : state.shapeOptions[key];
}

export const isBeautyGroupEnabled = (state: VideoRoomBeautyState, tab: BeautyTab): boolean =>
  state[SWITCHES[tab]];

/** With the "beauty" group, its three effects go off too. None of them comes on with it. */
export const setVideoRoomBeautyGroupEnabled = (
  state: VideoRoomBeautyState,
  tab: BeautyTab,
  isEnabled: boolean,
): VideoRoomBeautyState =>
  change(state, {
    [SWITCHES[tab]]: isEnabled,
    ...(tab === 'beauty' &&
      !isEnabled && { basicActiveControls: VIDEO_ROOM_DEFAULT_BEAUTY_STATE.basicActiveControls }),
  });

/**
 * Switches on without touching a number. A basic control needs both its group and its own flag;
 * for the others the group is enough. Choosing `female` while shaping is on thus changes nothing,
 * as the style is only set along with a value.
 */
export const activateVideoRoomBeautyControl = (
  state: VideoRoomBeautyState,
  key: VideoRoomBeautyControlKey,
): VideoRoomBeautyState =>
  change(state, {
    [SWITCHES[VIDEO_ROOM_BEAUTY_CONTROL_BY_KEY[key].tab]]: true,
    ...(isBasic(key) && { basicActiveControls: { ...state.basicActiveControls, [key]: true } }),
  });

function withValue(
  state: VideoRoomBeautyState,
  key: VideoRoomBeautyControlKey,
  value: number,
): Partial<VideoRoomBeautyState> {
  if (key === 'sharpnessLevel') return { sharpnessLevel: value };
  if (isBasic(key)) return { basicOptions: { ...state.basicOptions, [key]: value } };
  // Only the two styles are remembered as active. Moving `chin` leaves the style as it was.
  return {
    shapeOptions: { ...state.shapeOptions, [key satisfies ShapeControl]: value },
    ...((key === 'female' || key === 'male') && { activeShapeStyle: key }),
  };
}

export function updateVideoRoomBeautyControl(
  state: VideoRoomBeautyState,
  key: VideoRoomBeautyControlKey,
  value: number,
): VideoRoomBeautyState {
  const { minimumValue, maximumValue } = VIDEO_ROOM_BEAUTY_CONTROL_BY_KEY[key];
  // A chin of -150 becomes -100, a smoothness of 1.2 becomes 1.
  const limited = Math.min(maximumValue, Math.max(minimumValue, value));
  // The value is laid over the activated state. Starting from `state` again would lose the
  // switches just set.
  const active = activateVideoRoomBeautyControl(state, key);
  return change(active, withValue(active, key, limited));
}
