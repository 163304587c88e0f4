import { expect, it } from 'vitest';
import { getRouteFiles } from './route-files';

const FILES = [
  './+not-found.tsx',
  './_layout.tsx',
  './login.tsx',
  './(tabs)/_layout.tsx',
  './(tabs)/index.tsx',
  './(tabs)/party.tsx',
  './zodiac/index.tsx',
  './tencent-voice/_layout.tsx',
  './tencent-voice/index.tsx',
];

it.each([
  ['/login?mode=account-link-phone', ['./_layout.tsx', './login.tsx']],
  ['/', ['./_layout.tsx', './(tabs)/_layout.tsx', './(tabs)/index.tsx']],
  ['/party', ['./_layout.tsx', './(tabs)/_layout.tsx', './(tabs)/party.tsx']],
  ['/zodiac', ['./_layout.tsx', './zodiac/index.tsx']],
  ['/tencent-voice', ['./_layout.tsx', './tencent-voice/_layout.tsx', './tencent-voice/index.tsx']],
  ['/no-such-page', ['./_layout.tsx']],
])('%s needs %j', (path, files) => {
  expect(getRouteFiles(path, FILES)).toEqual(files);
});
