import { join } from 'node:path';
import { exportApp, ROOT } from './expo';
import { buildForWeb } from './web-build';

const EXAMPLE_RELEASE = {
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_BUILD_PROFILE: 'preview',
  EXPO_PUBLIC_API_BASE_URL: 'https://api.orlavo.example',
  EXPO_PUBLIC_WEB_BASE_URL: 'https://www.orlavo.example',
  EXPO_PUBLIC_REPORT_WEB_BASE_URL: 'https://www.orlavo.example',
};

/** npm run build: the app for the browser, as the flows use it, and proof that a release for Android bundles. */
console.log(`Browser: ${await buildForWeb()}`);
const android = join(ROOT, '.cache/android');
console.log('Building the Android bundle...');
await exportApp('android', android, { env: EXAMPLE_RELEASE });
console.log(`Android: ${android}`);
