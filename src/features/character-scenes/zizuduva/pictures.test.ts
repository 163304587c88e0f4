/*
 * Feeds choosePictures four sets of sources and checks whether the character is layered and which
 * jade picture is taken, as an atlas or as a plain one.
 */
import { expect, it } from 'vitest';
import { choosePictures, zizuduvaMagicSceneAssets as own } from './pictures';

it.each([
  ['its own pictures', {}, { isLayered: true, jade: own.jadeSlipsAtlas, isJadeAtlas: true }],
  [
    'another character',
    { characterSource: 'a' },
    { isLayered: false, jade: own.jadeSlipsAtlas, isJadeAtlas: true },
  ],
  ['other slips', { jadeSlipsSource: 'b' }, { isLayered: true, jade: 'b', isJadeAtlas: false }],
  [
    'other slips and their atlas',
    { jadeSlipsSource: 'b', jadeSlipsAtlasSource: 'c' },
    { isLayered: true, jade: 'c', isJadeAtlas: true, plainJade: 'b' },
  ],
])('draws %s', (_, sources, chosen) => {
  // toMatchObject compares just the fields a case names, so the boxes and the background play no
  // part here.
  expect(choosePictures(sources)).toMatchObject(chosen);
});
