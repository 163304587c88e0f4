/*
 * Tests the check of release settings, and the build and submit profiles in eas.json. The first
 * tests take a complete environment and spoil one value at a time. The later ones read the
 * profiles with Expo's own library, put a profile's variables into the environment and evaluate
 * app.config.js, to see which app comes out.
 */
import { createRequire } from 'node:module';
import { EasJsonAccessor, EasJsonUtils } from '@expo/eas-json';
import { afterEach, expect, test, vi } from 'vitest';
import appJson from '../../app.json';
import { ROOT } from '../expo';
import { requireReleaseSettings } from './release-settings.cjs';

/**
 * Holds all that the production profile asks for. A setting newly required there has to be added
 * here too, or the first test fails.
 */
const RELEASE = {
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_BUILD_PROFILE: 'production',
  EXPO_PUBLIC_API_BASE_URL: 'https://api.example',
  EXPO_PUBLIC_WEB_BASE_URL: 'https://www.example',
  EXPO_PUBLIC_REPORT_WEB_BASE_URL: 'https://reports.example',
  EXPO_PUBLIC_SUPPORT_EMAIL: 'help@example',
  EXPO_PUBLIC_IMAGE_BASE_URL: 'https://media.example',
  EXPO_PUBLIC_MEDIA_HOSTS: 'uploads.example',
  EXPO_PUBLIC_WEB_LOGIN_HOSTS: 'www.example',
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: '1-web.apps.googleusercontent.com',
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: '1-ios.apps.googleusercontent.com',
  EXPO_PUBLIC_ICP_FILING_NUMBER: 'ICP 1',
  EXPO_PUBLIC_ICP_FILING_SITE: 'https://filings.example',
  EXPO_PUBLIC_AI_MODEL_NAME: 'Model',
  EXPO_PUBLIC_AI_MODEL_FILING_NUMBER: '1',
};

test('builds a release with settings of its own', () => {
  expect(() => requireReleaseSettings(RELEASE)).not.toThrow();
});

test.each([
  ['EXPO_PUBLIC_DEVELOPER_PAGES', '1'],
  ['EXPO_PUBLIC_DEBUG_PASSPHRASE', 'mirth'],
  ['EXPO_PUBLIC_API_BASE_URL', 'http://localhost:8080/api'],
  ['EXPO_PUBLIC_IMAGE_BASE_URL', 'http://media.example'],
  ['EXPO_PUBLIC_SUPPORT_EMAIL', ''],
  ['EXPO_PUBLIC_AI_MODEL_FILING_NUMBER', ''],
])('refuses one whose %s is %s', (name, value) => {
  // The error has to contain the setting's name, so a refusal for some other reason doesn't pass.
  expect(() => requireReleaseSettings({ ...RELEASE, [name]: value })).toThrow(name);
});

const makeConfig = createRequire(import.meta.url)('../../app.config.js');
/**
 * Borrowed from the function's own parameter, so that the two plain strings below can be cast to
 * it.
 */
type System = Parameters<typeof EasJsonUtils.getBuildProfileAsync>[1];
const ANDROID = 'android' as System;
const IOS = 'ios' as System;

const profiles = EasJsonAccessor.fromProjectPath(ROOT);
// Otherwise one profile's variables would still be set when the next row runs.
afterEach(() => vi.unstubAllEnvs());

test.each([
  ['preview', 'tech.orlavo.app', 'tech.orlavo.app'],
  ['preview-production-android', 'tech.orlavo.app', 'tech.orlavo.app'],
  ['production', 'com.tirel58.app', 'cn.tirel58.app'],
  ['production-gp', 'tech.orlavo', 'tech.orlavo.app'],
  ['production-hw', 'tech.orlavo.app', 'tech.orlavo.app'],
])('tells the build service whose app %s is before it has the other settings', async (name, android, ios) => {
  const profile = await EasJsonUtils.getBuildProfileAsync(profiles, ANDROID, name);
  for (const [setting, value] of Object.entries(profile.env ?? {})) vi.stubEnv(setting, value);
  // Removes the addresses even if the profile or the machine sets them, as the config has to name
  // its app without them.
  for (const setting of ['API', 'WEB', 'REPORT_WEB'])
    vi.stubEnv(`EXPO_PUBLIC_${setting}_BASE_URL`, undefined);

  const config = makeConfig({ config: appJson.expo });
  expect([config.android.package, config.ios.bundleIdentifier]).toEqual([android, ios]);
  const isOneFile = config.plugins.includes('./tools/phone/one-file-for-phones.cjs');
  // A profile that builds an apk has to have the single-file plugin, and any other must not.
  expect(isOneFile).toBe('buildType' in profile && profile.buildType === 'apk');
  // The stores refuse a second upload with the first one's number.
  expect(profile.autoIncrement).toBe(true);
});

test('sends a build to the app that it is', async () => {
  const cli = await EasJsonUtils.getCliConfigAsync(profiles);
  // With 'remote', the build service keeps the version numbers that autoIncrement counts up.
  expect(cli?.appVersionSource).toBe('remote');
  const submit = (system: System, name: string) => EasJsonUtils.getSubmitProfileAsync(profiles, system, name);
  expect(await submit(IOS, 'production')).toMatchObject({ bundleIdentifier: 'cn.tirel58.app' });
  expect(await submit(ANDROID, 'production-gp')).toMatchObject({ applicationId: 'tech.orlavo' });
});
