/*
 * Exports the app for Android with a fixed set of example settings. EXPO_NO_DOTENV keeps Expo from
 * reading .env files, so a developer's local values don't mix with these. The settings reach the
 * export as its environment.
 */
import { join } from 'node:path';
import { exportApp, ROOT } from './expo';

/** The settings of a release, with made-up servers. */
export const EXAMPLE_RELEASE = {
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_BUILD_PROFILE: 'production',
  EXPO_PUBLIC_API_BASE_URL: 'https://api.orlavo.example',
  EXPO_PUBLIC_WEB_BASE_URL: 'https://www.orlavo.example',
  EXPO_PUBLIC_REPORT_WEB_BASE_URL: 'https://www.orlavo.example',
  EXPO_PUBLIC_SUPPORT_EMAIL: 'support@orlavo.example',
  EXPO_PUBLIC_IMAGE_BASE_URL: 'https://media.orlavo.example',
  EXPO_PUBLIC_MEDIA_HOSTS: 'media.orlavo.example',
  EXPO_PUBLIC_WEB_LOGIN_HOSTS: 'www.orlavo.example',
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: '1-web.apps.googleusercontent.com',
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: '1-ios.apps.googleusercontent.com',
  EXPO_PUBLIC_ICP_FILING_NUMBER: 'ICP备00000000号-1A',
  EXPO_PUBLIC_ICP_FILING_SITE: 'https://beian.miit.gov.cn/',
  EXPO_PUBLIC_AI_MODEL_NAME: 'ORLAVO大模型',
  EXPO_PUBLIC_AI_MODEL_FILING_NUMBER: '000000000000000000',
};

/** The bundle of a release for Android phones. Gives its folder. */
export async function buildForAndroid(): Promise<string> {
  // The same folder each time, so two builds must not run at once.
  const build = join(ROOT, '.cache/android');
  // Awaited, so the path is given out after the export is done; a failed export rejects instead.
  await exportApp('android', build, { env: EXAMPLE_RELEASE });
  return build;
}
