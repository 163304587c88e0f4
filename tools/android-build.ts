import { join } from 'node:path';
import { exportApp, ROOT } from './expo';

/** The settings of a release, with made-up servers. */
export const EXAMPLE_RELEASE = {
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_BUILD_PROFILE: 'preview',
  EXPO_PUBLIC_API_BASE_URL: 'https://api.orlavo.example',
  EXPO_PUBLIC_WEB_BASE_URL: 'https://www.orlavo.example',
  EXPO_PUBLIC_REPORT_WEB_BASE_URL: 'https://www.orlavo.example',
};

/** The bundle of a release for Android phones. Gives its folder. */
export async function buildForAndroid(): Promise<string> {
  const build = join(ROOT, '.cache/android');
  await exportApp('android', build, { env: EXAMPLE_RELEASE });
  return build;
}
