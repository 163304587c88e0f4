/*
 * Tests the path of a beauty change from the pure state functions over the stored preference and
 * the engine to the panel's editor. The engine is a test double that records its calls and can be
 * told to refuse one. Most cases start from the default state or from `shaped`, which differs from
 * it in a single control.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { wipeDevice } from '@/store/testing/device';
import { createTestEngines } from '../../testing/engine';
import { checkedCalls } from '../engine-calls';
import { useVideoRoomMediaStore } from '../video-room-media.store';
import {
  activateVideoRoomBeautyControl,
  setVideoRoomBeautyGroupEnabled,
  updateVideoRoomBeautyControl,
} from './beauty-controls';
import { readVideoRoomBeautyPreference, writeVideoRoomBeautyPreference } from './beauty-preference';
import { VIDEO_ROOM_DEFAULT_BEAUTY_STATE as NONE, type VideoRoomBeautyControlKey } from './beauty-state';
import { createBeautyEditor } from './create-beauty-editor';
import { createEngineBeauty } from './engine-beauty';

const KEY = 'party.video-room.beauty.v1';
/**
 * Writes past the schema, so that a test can also store what the app itself would refuse.
 */
const store = (record: unknown) => keyValueStore.set(KEY, JSON.stringify(record));
/**
 * Builds the update a slide would send: the control moved, and the state that results from it.
 */
const having = (key: VideoRoomBeautyControlKey, value: number, state = NONE) => ({
  changedControl: key,
  state: updateVideoRoomBeautyControl(state, key, value),
});
/**
 * Face shaping is on and the chin at 10, while all else is as in the default state.
 */
const shaped = having('chin', 10).state;

// The preference lives on the device and would otherwise reach the next test.
beforeEach(() => {
  wipeDevice();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a value switches its effect on and stays within its range', () => {
  expect(having('chin', -150).state).toMatchObject({ shapeEnabled: true, shapeOptions: { chin: -100 } });
  expect(having('male', 60).state).toMatchObject({ activeShapeStyle: 'male', shapeOptions: { male: 60 } });
  // Only the moved effect gets its flag. Redness stays off although the group is now on.
  expect(having('smoothnessLevel', 1.2).state).toMatchObject({
    basicEnabled: true,
    basicActiveControls: { smoothnessLevel: true, rednessLevel: false },
    basicOptions: { smoothnessLevel: 1 },
  });
});

test('what changes nothing gives the same state', () => {
  expect(setVideoRoomBeautyGroupEnabled(NONE, 'beauty', false)).toBe(NONE);
  // `toBe` checks identity. Shaping is on already, and activating a style doesn't make it the
  // active one, so nothing differs.
  expect(activateVideoRoomBeautyControl(shaped, 'female')).toBe(shaped);
  expect(having('chin', 10, shaped).state).toBe(shaped);
});

test.each([
  ['a field too many', { ...shaped, extra: 1 }],
  ['a value out of its range', { ...shaped, sharpnessLevel: 2 }],
  ['no object', 7],
])('a stored preference with %s is removed', (_what, record) => {
  store(record);
  expect(readVideoRoomBeautyPreference()).toEqual(NONE);
  // Reading alone must have removed the record, not just passed over it.
  expect(keyValueStore.get(KEY)).toBeNull();
});

test('stores what is new, and reads what an earlier version has stored', () => {
  // Nothing is stored yet, but the default state equals what a read would give.
  expect(writeVideoRoomBeautyPreference(NONE)).toBe(false);
  expect(writeVideoRoomBeautyPreference(shaped)).toBe(true);
  // A copy is a new object with equal content, and so isn't stored a second time.
  expect(writeVideoRoomBeautyPreference({ ...shaped })).toBe(false);
  // Leaves out the flags and turns the basic group on, so that all three have to be read as true.
  const { basicActiveControls: _, ...earlier } = { ...shaped, basicEnabled: true };
  store(earlier);
  const all = { lighteningLevel: true, rednessLevel: true, smoothnessLevel: true };
  expect(readVideoRoomBeautyPreference().basicActiveControls).toEqual(all);
});

function beautyOnEngine() {
  const engines = createTestEngines();
  const beauty = createEngineBeauty(checkedCalls(engines.create(), 'Engine'), () => ({}));
  // Drops the calls recorded so far, so that a test sees only those of the beauty code.
  engines.forget();
  return { ...engines, beauty };
}

test('the engine hears only of what has changed', () => {
  const { beauty, calls, namesOf, forget } = beautyOnEngine();
  beauty.update({ changedControl: null, state: shaped });
  forget();
  beauty.update(having('chin', 20, shaped));
  // Effect and style are the same as last time and eight areas too, which leaves the chin alone.
  expect(calls).toEqual([['setFaceShapeAreaOptions', { shapeArea: 'chin', shapeIntensity: 20 }]]);
  forget();
  beauty.update(having('female', 70, shaped));
  // A new style may bring its own shapes, so all nine areas follow it although none of their
  // numbers changed.
  expect(namesOf()).toEqual(['setFaceShapeBeautyOptions', ...Array(9).fill('setFaceShapeAreaOptions')]);
});

test('a change during a comparison shows when it ends', () => {
  const { beauty, detailsOf, forget, calls } = beautyOnEngine();
  beauty.compare(true);
  forget();
  expect(beauty.update(having('sharpnessLevel', 0.5))).toBe(true);
  // The update is accepted, but the engine hears nothing until the comparison ends.
  expect(calls).toEqual([]);
  beauty.compare(false);
  expect(detailsOf('setBeautyEffectOptions')).toMatchObject([[true, { sharpnessLevel: 0.5 }]]);
});

test('a refused change puts back what was there', () => {
  const { beauty, answers, detailsOf, forget } = beautyOnEngine();
  beauty.update(having('sharpnessLevel', 0.5));
  forget();
  // Lets the engine refuse the face areas only. Effect and style have been sent by then, so there
  // is something to put back.
  answers.setFaceShapeAreaOptions = -1;
  expect(beauty.update({ changedControl: null, state: shaped })).toBe(false);
  // The rollback sends the effect again with the sharpness of 0.5. It needs no area calls, as
  // shaping was off before, and so isn't refused itself.
  expect(detailsOf('setBeautyEffectOptions').at(-1)).toMatchObject([true, { sharpnessLevel: 0.5 }]);
});

test('each engine begins with the stored preference, once', () => {
  store(shaped);
  const { beauty, calls, forget } = beautyOnEngine();
  beauty.restorePreference();
  // One call for the effect, one for the style and nine for the areas.
  expect(calls).toHaveLength(11);
  expect(useVideoRoomMediaStore.getState().beautyState).toEqual(shaped);
  forget();
  beauty.restorePreference();
  expect(calls).toEqual([]);
});

test('the panel runs ahead during a slide, and comes back when the change is refused', () => {
  const callbacks = {
    onCompareChange: vi.fn(() => true),
    onValueChange: vi.fn(),
    onSlidingComplete: vi.fn(),
  };
  const editor = createBeautyEditor(() => callbacks, NONE);
  const smoothness = () => editor.store.getState().state.basicOptions.smoothnessLevel;
  editor.startSlide();
  editor.slide(0.8);
  // A new committed state in the middle of a slide must not move the thumb from 0.8.
  editor.follow({ ...NONE });
  expect([smoothness(), callbacks.onValueChange.mock.calls.length]).toEqual([0.8, 1]);
  callbacks.onSlidingComplete.mockReturnValue(false);
  editor.finishSlide(0.9);
  // Refused at 0.9, it returns to the committed 0.45, not to the 0.8 last shown.
  expect(smoothness()).toBe(0.45);

  editor.chooseControl('smoothnessLevel');
  editor.compare(true);
  // Hiding the panel has to end the comparison that is still running.
  editor.rest();
  expect(callbacks.onCompareChange.mock.calls).toEqual([[true], [false]]);
});
