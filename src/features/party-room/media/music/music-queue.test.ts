/*
 * Drives the music queue with a test engine that records its calls, and checks which calls a
 * change of volume, a change of track or the end of a track leads to.
 */
import { expect, test } from 'vitest';
import { createTestEngines } from '../../testing/engine';
import { createMusicQueue, toAudioMixingVolume } from './music-queue';

function playing(trackUrls: string[], loopEnabled = true) {
  const engines = createTestEngines();
  const music = createMusicQueue(engines.create());
  const play = (urls: string[], volume = 0.68) => music.play({ trackUrls: urls, loopEnabled, volume });
  play(trackUrls);
  // Drops the calls of the first `play`, so tests see only what follows.
  engines.forget();
  return { ...engines, music, play };
}

// 0.004 gives 0.4, which rounds to 0; 1.2 gives 120, which is cut to 100.
test.each([
  [0.68, 68],
  [0.004, 0],
  [1.2, 100],
])('volume %s is %i for the engine', (volume, expected) => {
  expect(toAudioMixingVolume(volume)).toBe(expected);
});

test('a new volume goes on with the track, and another track begins', () => {
  const { play, calls } = playing(['a']);
  play(['a'], 0.2);
  expect(calls).toEqual([['adjustAudioMixingVolume', 20]]);
  play(['b'], 0.2);
  expect(calls.slice(1)).toEqual([
    ['stopAudioMixing'],
    ['startAudioMixing', 'b', false, -1, 0],
    ['adjustAudioMixingVolume', 20],
  ]);
});

// Each of several tracks is started for one cycle, since the queue itself goes round. Without a
// loop the second `advance` starts nothing.
test('several tracks play in turn, from the start again only with a loop', () => {
  const looped = playing(['a', 'b']);
  looped.music.advance();
  looped.music.advance();
  expect(looped.detailsOf('startAudioMixing')).toEqual([
    ['b', false, 1, 0],
    ['a', false, 1, 0],
  ]);
  const once = playing(['a', 'b'], false);
  once.music.advance();
  once.music.advance();
  expect(once.detailsOf('startAudioMixing')).toEqual([['b', false, 1, 0]]);
  expect(once.music.isPlaying()).toBe(false);
});
