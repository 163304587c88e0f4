/*
 * Takes the presentation store through opening, activating, minimising and leaving a room, and
 * then through calls with an outdated key. Both tests share the module's single store and depend
 * on their order: the second begins by clearing the room that the first leaves presented.
 */
import { expect, test } from 'vitest';
import {
  activateBusinessLive,
  bindBusinessLiveRoom,
  businessLiveExitFailed,
  clearBusinessLive,
  expandBusinessLive,
  minimizeBusinessLive,
  openBusinessLive,
  requestBusinessLiveExit,
  useBusinessLivePresentation,
} from './business-live.store';

const state = useBusinessLivePresentation.getState;
const viewer = { accountId: 'me', kind: 'audience', roomId: 'r', sessionId: 's' } as const;

test('presents one room at a time, and lets it go only once it is there', () => {
  expect(openBusinessLive(viewer)).toBe(true);
  const key = state().session?.key ?? 0;
  requestBusinessLiveExit(key);
  // The exit request above changed nothing, because only an "active" room can be asked to leave.
  expect([minimizeBusinessLive(key), state().phase]).toEqual([false, 'preparing']);

  activateBusinessLive(key);
  expect(minimizeBusinessLive(key)).toBe(true);
  expect(openBusinessLive({ ...viewer, mediaMode: 'voice' })).toBe(false);
  expect(state().presentation).toBe('minimized');
  // The viewer was opened without a media mode, which counts as video, so this is the same room
  // and it expands under its old key.
  expect(openBusinessLive({ ...viewer, mediaMode: 'video' })).toBe(true);
  expect(state()).toMatchObject({ session: { key }, presentation: 'expanded' });

  minimizeBusinessLive(key);
  requestBusinessLiveExit(key);
  // Finds the phase "exiting" already and isn't counted, so exitRequest stays at 1.
  requestBusinessLiveExit(key);
  expandBusinessLive(key);
  expect(openBusinessLive(viewer)).toBe(false);
  expect(state()).toMatchObject({ phase: 'exiting', exitRequest: 1, presentation: 'minimized' });
  businessLiveExitFailed(key);
  requestBusinessLiveExit(key);
  expect(state().exitRequest).toBe(2);
});

test('ignores whoever comes late with the key of an earlier room', () => {
  const earlier = state().session?.key ?? 0;
  clearBusinessLive(earlier);
  openBusinessLive(viewer);
  const before = state();
  activateBusinessLive(earlier);
  bindBusinessLiveRoom(earlier, 'r', 's');
  clearBusinessLive(earlier);
  // `toBe` compares identity: a late call mustn't set any state, not even equal values.
  expect(state()).toBe(before);
  expect(before).toMatchObject({ session: { key: earlier + 1 }, exitRequest: 0, roomIdentity: null });
});
