/*
 * Checks the rules for beauty settings and the session that brings them to the camera. The first
 * tests work on plain settings values: selecting, clearing, limiting and reading stored ones. The
 * later ones open a session on a fake camera that writes each call to a list, and move fake time
 * forward by hand, so they can compare the exact order of calls with the session's phase.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import type { BeautyEffect, CameraBeauty } from '@/platform/camera-beauty';
import { type BeautyItem, beautyItems, beautyLeaves } from './catalog';
import { createBeautySession } from './create-beauty-session';
import {
  type BeautySettings,
  clearBeautyCategory,
  defaultBeautySettings,
  isBeautyItemActive,
  listBeautyEffects,
  readBeautySettings,
  selectBeautyItem,
  setBeautyValue,
} from './settings';

/**
 * The cast hides a missing id: a misspelt one gives undefined and fails later, where the item is
 * used.
 */
const item = (id: string) => beautyItems.get(id) as BeautyItem;
const select = (settings: BeautySettings, id: string) => selectBeautyItem(settings, item(id));
/**
 * One text for each effect, in the order of the list, so the tests check order as well as values.
 */
const summary = (settings: BeautySettings) =>
  listBeautyEffects(settings).map(({ effectName, effectValue }) => `${effectName} ${effectValue}`);

// Pins the catalog's size and the default effects in their order. Adding or removing an item fails
// here first.
test('begins with eight effects, and keeps the ids that devices have stored', () => {
  expect([beautyItems.size, beautyLeaves.length]).toEqual([73, 64]);
  expect(summary(defaultBeautySettings())).toEqual([
    'beauty.lutFoundationAlpha0 40',
    'smooth.smooth 40',
    'beauty.lutClearAlpha 80',
    'smooth.sharpen 30',
    'basicV7.enlargeEye 20',
    'basicV7.natureFace 30',
    'basicV7.thinFace 5',
    'basicV7.thinNose 20',
  ]);
  expect(item('filter.5').label).toBe('items.natural');
  expect(item('motion.material.video_chuangketie').effect).toEqual({
    effectName: 'motion',
    effectValue: 0,
    resourcePath: 'MotionRes/2dMotionRes/video_chuangketie',
  });
});

// A second filter replaces the first, so only the new one follows the starting ids, and clearing
// the category gives back equal settings. Choosing shape.2.1 removes shape.2.0 but leaves the
// other shapes.
test('an item takes the place of those it excludes, and of no other', () => {
  const start = defaultBeautySettings();
  expect(summary(select(start, 'beauty.3.1')).at(-1)).toBe('smooth.smooth2 40');
  const goddess = select(start, 'shape.2.1');
  expect(goddess.activeIds).toEqual(expect.arrayContaining(['shape.1', 'shape.3', 'shape.7', 'shape.2.1']));
  expect(goddess.activeIds).not.toContain('shape.2.0');
  expect(isBeautyItemActive(goddess, item('shape.2'))).toBe(false);
  const filtered = select(select(start, 'filter.1'), 'filter.material.heibai_lf');
  expect(filtered.activeIds).toEqual([...start.activeIds, 'filter.material.heibai_lf']);
  expect(clearBeautyCategory(filtered, 'filter')).toEqual(start);
  // Checked with toBe: a choice that changes nothing must return the very same object, not an
  // equal copy.
  for (const same of ['beauty.1', 'beauty.1.0', 'filter.0']) expect(select(start, same)).toBe(start);
});

// Each case has an id, the value asked for and the one kept. A range may reach below zero, as for
// image.1, where -30 stays. The item becomes active even when its value is held at 0.
test.each([
  ['image.1', -30, -30],
  ['image.3', 150, 100],
  ['shape.1', -5, 0],
  ['motion.1', 50, 0],
])('holds %s at %d within its range', (id, asked, kept) => {
  const settings = setBeautyValue(defaultBeautySettings(), item(id), asked);
  expect(settings.values[id]).toBe(kept);
  expect(settings.activeIds).toContain(id);
});

test('makes settings of whatever a device has stored', () => {
  // None of these can be used: nothing, a text, another version, and a record without activeIds.
  // Each gives the defaults as a whole.
  for (const stored of [
    undefined,
    'text',
    { version: 2, values: {}, activeIds: [] },
    { version: 1, values: {} },
  ])
    expect(readBeautySettings(stored)).toEqual(defaultBeautySettings());
  // Of two filters the later one wins, so filter.2 stays. The number 5, beauty.1 and filter.0
  // leave no id behind.
  const activeIds = ['filter.1', 'beauty.1', 'filter.2', 5, 'filter.0'];
  const read = readBeautySettings({
    version: 1,
    values: { 'image.1': 12.5, 'image.2': 'x', gone: 1 },
    activeIds,
  });
  expect(read.activeIds).toEqual(['filter.2']);
  // Values are repaired one by one: 12.5 is rounded to 13, the text for image.2 falls back to its
  // default, and the unknown id is dropped.
  expect(read.values).toEqual({ ...defaultBeautySettings().values, 'image.1': 13 });
});

beforeEach(() => void vi.useFakeTimers());

/**
 * Opens a session on a camera that notes its calls in told. Only the first effect's value is
 * noted, 40 by default, so tests change beauty.1.0 to see it move. A test can replace single
 * camera methods through change.
 */
function openSession(change: Partial<CameraBeauty> = {}) {
  const told: string[] = [];
  const camera: CameraBeauty = {
    initialize: async () => void told.push('begin'),
    setEffects: async (_, effects: BeautyEffect[]) => void told.push(`effects ${effects[0]?.effectValue}`),
    setComparison: async (_, isOn) => void told.push(`compare ${isOn}`),
    dispose: async () => void told.push('end'),
    ...change,
  };
  const set = vi.fn();
  const session = createBeautySession({
    clock: systemClock,
    camera,
    record: { get: defaultBeautySettings, set },
  });
  return { session, told, set, status: () => session.store.getState().phase.name };
}

test('applies changes together, saves them once, and outlives a change of pages', async () => {
  const { session, told, set, status } = openSession();
  const release = session.hold();
  // Moving time by 0 lets the pending promises settle, so the camera has begun and has its first
  // effects.
  await vi.advanceTimersByTimeAsync(0);
  // Ten changes in a row must reach the camera as one call with the last value, 50, and be saved
  // once.
  for (let value = 41; value <= 50; value++) session.setValue('beauty.1.0', value);
  await vi.advanceTimersByTimeAsync(400);
  expect(told).toEqual(['begin', 'effects 40', 'effects 50']);
  expect(set).toHaveBeenCalledTimes(1);

  session.setComparison(true);
  release();
  // Held again right after the release, so a second later the session is still ready and the
  // camera was never ended.
  const releaseAgain = session.hold();
  await vi.advanceTimersByTimeAsync(1000);
  expect(status()).toBe('ready');
  // This release was already used. Calling it again must not upset the ending, which comes once,
  // within 300 ms of the last real release.
  release();
  releaseAgain();
  await vi.advanceTimersByTimeAsync(300);
  expect(status()).toBe('idle');
  expect(told.slice(3)).toEqual(['compare true', 'compare false', 'end']);
});

test('is ready only with the newest settings, and drops what an ended session still answers', async () => {
  // Holds the camera's answers back, so the test decides when each call finishes.
  const answers: (() => void)[] = [];
  const { session, told, status } = openSession({
    setEffects: (_, [first]) =>
      new Promise((resolve) => {
        told.push(`effects ${first?.effectValue}`);
        answers.push(resolve);
      }),
  });
  session.hold();
  await vi.advanceTimersByTimeAsync(0);
  // Changed while the first call is still unanswered. Its answer then isn't enough to be ready:
  // the session stays preparing until the call with 60 is answered too.
  session.setValue('beauty.1.0', 60);
  answers.shift()?.();
  await vi.advanceTimersByTimeAsync(20);
  expect([status(), ...told]).toEqual(['preparing', 'begin', 'effects 40', 'effects 60']);
  session.dispose();
  // The answer to 60 arrives after the session was disposed of, and must not make it ready again.
  answers.shift()?.();
  await vi.advanceTimersByTimeAsync(0);
  expect([status(), told.at(-1)]).toEqual(['idle', 'end']);
});

test('after a failure stays off until nobody holds it', async () => {
  // Fails the first time only, so a retry made too early would show up as ready.
  const setEffects = vi.fn().mockRejectedValueOnce(new Error('no camera')).mockResolvedValue(undefined);
  const { session, status } = openSession({ setEffects });
  const release = session.hold();
  await vi.advanceTimersByTimeAsync(0);
  expect(status()).toBe('failed');
  // Another holder doesn't start a new try. Only after both have let go and 300 ms have passed
  // does the next hold begin afresh.
  const releaseOther = session.hold();
  expect(status()).toBe('failed');
  release();
  releaseOther();
  await vi.advanceTimersByTimeAsync(300);
  session.hold();
  await vi.advanceTimersByTimeAsync(0);
  expect(status()).toBe('ready');
});
