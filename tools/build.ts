import { join } from 'node:path';
import { exportApp, ROOT } from './expo';
import { buildForWeb } from './web-build';

/** npm run build: the app for the browser, as the flows use it, and the bundle that ships to Android phones. */
console.log(`Browser: ${await buildForWeb()}`);
const android = join(ROOT, '.cache/android');
console.log('Building the Android bundle...');
await exportApp('android', android);
console.log(`Android: ${android}`);
