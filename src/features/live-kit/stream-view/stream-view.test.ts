/*
 * Checks the logic behind the stage without mounting a component: places, cells, name tags, tap
 * routing, names and observed sizes. The layout and size tests make several calls on one instance,
 * and their order matters, because each result depends on what the earlier calls left in memory.
 */
import { expect, test, vi } from 'vitest';
import type { LiveSeat } from '../seats/seat-state';
import { enrichSeats } from './enrich-seats';
import { routeTap } from './route-tap';
import { cellOf, nameTagOf } from './seat-cells';
import { createStageLayout } from './stage-layout';
import { createVideoSize } from './video-size';

const seat = (index: number, userID: string, x: number, y: number, w: number, h: number): LiveSeat => ({
  index,
  userInfo: { userID },
  region: { x, y, w, h },
});

const VIEWER = {
  roomKey: 'a:host',
  screen: { width: 390, height: 844 },
  safeWidth: 390,
  canvas: { w: 720, h: 1280 },
  isFitted: true,
  observed: null,
  hasOtherHosts: false,
};
const ALONE = [seat(0, 'host', 0, 0, 720, 1280)];
/**
 * Together 720 by 200 on the canvas: wider than 0.8 of its width (576) and lower than 0.9 of its
 * height (1152), so the two count as a band.
 */
const PAIR = [seat(0, 'host', 0, 400, 360, 200), seat(1, 'guest', 360, 400, 360, 200)];
const WIDE = { width: 1280, height: 720 };

test('fits a wide picture, and shows guests in its place', () => {
  const layOut = createStageLayout();
  // 390 * 720 / 1280 gives the height of 219.375, and half of the remaining 624.625 gives the top.
  expect(layOut({ ...VIEWER, seats: ALONE, observed: WIDE }).picture).toEqual({
    width: 390,
    height: 219.375,
    top: 312.3125,
  });
  // No size is observed here, so the frame comes from the call before. The scale is 390 / 720, the
  // band 108.33 high, and the offset (219.375 - 108.33) / 2 = 55.52; the canvas thus begins at
  // 55.52 - 400 * 0.5417 = -161.15.
  const layout = layOut({ ...VIEWER, seats: PAIR });
  expect(layout.band?.content.y).toBeCloseTo(-161.15, 2);
  expect(layout.band?.content.height).toBeCloseTo(693.33, 2);
  const cell = cellOf(PAIR[1] as LiveSeat, layout, false);
  expect([cell?.x, cell?.y, cell?.width, cell?.height].map((side) => side?.toFixed(2))).toEqual([
    '195.00',
    '367.83',
    '195.00',
    '108.33',
  ]);
  // A tall size clears the remembered wide frame, and the picture fills the screen again.
  expect(layOut({ ...VIEWER, seats: ALONE, observed: { width: 360, height: 640 } }).picture.height).toBe(844);
});

test('holds its places while the canvas is missing for a moment, and in no other room', () => {
  const layOut = createStageLayout();
  const wide = { ...VIEWER, canvas: { w: 1280, h: 720 }, seats: PAIR };
  const before = layOut(wide);
  expect(before.picture.top).toBe(312.3125);
  // A canvas of zero size counts as missing, so scale, top and frame all come from memory. The
  // next call changes the room key, which drops the remembered frame.
  const held = layOut({ ...wide, canvas: { w: 0, h: 0 } });
  expect([held.picture, held.top, held.scale]).toEqual([before.picture, before.top, before.scale]);
  expect(layOut({ ...wide, canvas: null, roomKey: 'b:host' }).picture.height).toBe(844);
});

test.each([
  [undefined, 120],
  [0, 98],
])(
  'of two side by side only the right one is named; with its microphone at %s in %i points',
  (microphone, maxWidth) => {
    // At a scale of 1 the right seat is 170 wide: less 50 for the portrait leaves 120, and less 22
    // more for the mark of a silent microphone leaves 98.
    const seats = [seat(0, 'host', 0, 0, 170, 300), seat(1, 'guest', 170, 0, 170, 300)];
    Object.assign(seats[1]?.userInfo ?? {}, { microphoneStatus: microphone });
    const layout = createStageLayout()({ ...VIEWER, seats, canvas: { w: 390, h: 844 } });
    expect(seats.map((one) => nameTagOf(one, seats, layout, false)?.maxWidth)).toEqual([undefined, maxWidth]);
  },
);

const STAGE = {
  isLiving: true,
  isAnchor: true,
  seats: PAIR,
  loginUser: { userID: 'host' },
  selfID: 'host',
  ownerID: 'host',
  hasGuests: false,
  hasOtherHosts: false,
  isTakenByPage: false,
  hasPanel: true,
};
const AS_VIEWER = { isAnchor: false, loginUser: { userID: 'guest' }, selfID: 'guest' };

// Each expected pair is `opensPanel` and `isTold`; undefined stands for a tap without effect.
test.each([
  ['before the live', { isLiving: false, isTakenByPage: true }, 1, undefined],
  ['a host taps a guest', { hasGuests: true }, 1, [true, false]],
  ['a host taps a linked host', { hasOtherHosts: true }, 1, undefined],
  ['the page gets a linked host', { hasOtherHosts: true, isTakenByPage: true }, 1, [false, true]],
  ['the page gets the host', { hasOtherHosts: true, isTakenByPage: true }, 0, [true, true]],
  ['a viewer taps the host', AS_VIEWER, 0, undefined],
  ['a guest taps their own seat', AS_VIEWER, 1, [true, false]],
])('%s', (_case, change, index, outcome) => {
  const result = routeTap({ ...STAGE, ...change }, PAIR[index] as LiveSeat);
  expect(result ? [result.opensPanel, result.isTold] : undefined).toEqual(outcome);
});

test('names a seat by whoever knows the name, and keeps the list when nobody does', () => {
  const seats = [{ index: 0, userInfo: { userID: 'guest', userName: 'guest' } }];
  // `toBe` asks for the very same list: one name repeats the id and the other is blank, so neither
  // is used.
  expect(enrichSeats(seats, [{ userID: 'guest', userName: 'guest', nickname: ' ' }, null])).toBe(seats);
  expect(enrichSeats(seats, [undefined, { userID: 'guest', nickname: 'Ana' }])).toEqual([
    { index: 0, userInfo: { userID: 'guest', userName: 'Ana', nickname: 'Ana' } },
  ]);
});

test('takes sizes of the observed picture only, and of an old observation none', () => {
  const onChange = vi.fn();
  const { observe, take, getSize } = createVideoSize(onChange);
  const subject = { liveID: 'a', ownerID: 'host', isEnabled: true, isDesktop: true };
  const report = { liveId: 'a', userId: 'host', ...WIDE };
  const earlier = observe(subject);
  observe({ ...subject, isEnabled: false });
  const current = observe(subject);
  // Four reports are refused, each for its own reason: the key of an earlier observation, an
  // installed observation that is no longer current, another user's picture, and a cached tall mix
  // while a wide picture is remembered.
  take({ ...report, observationKey: earlier.key }, current, false);
  take(report, earlier, false);
  take({ ...report, userId: 'guest' }, current, false);
  take({ ...report, width: 360, source: 'room-mix', cached: true }, current, true);
  expect(getSize()).toBeNull();
  // Both reports are wanted, but the second repeats the stored size, so `onChange` runs once.
  take({ ...report, observationKey: current.key }, current, false);
  take(report, current, false);
  expect([getSize(), onChange.mock.calls.length]).toEqual([WIDE, 1]);
});
