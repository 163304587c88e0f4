import { expect, test } from 'vitest';
import { requireReleaseSettings } from './release-settings.cjs';

const RELEASE = {
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_BUILD_PROFILE: 'production',
  EXPO_PUBLIC_API_BASE_URL: 'https://api.example',
  EXPO_PUBLIC_WEB_BASE_URL: 'https://www.example',
  EXPO_PUBLIC_REPORT_WEB_BASE_URL: 'https://reports.example',
};

test('builds a release with settings of its own', () => {
  expect(() => requireReleaseSettings(RELEASE)).not.toThrow();
});

test.each([
  ['EXPO_PUBLIC_DEVELOPER_PAGES', '1'],
  ['EXPO_PUBLIC_DEBUG_PASSPHRASE', 'mirth'],
  ['EXPO_PUBLIC_API_BASE_URL', 'http://localhost:8080/api'],
])('refuses one whose %s is %s', (name, value) => {
  expect(() => requireReleaseSettings({ ...RELEASE, [name]: value })).toThrow(name);
});
