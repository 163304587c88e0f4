import { buildForAndroid } from './android-build';
import { buildForWeb } from './web-build';

/** npm run build: the app for the browser, as the flows use it, and proof that a release for Android bundles. */
console.log(`Browser: ${await buildForWeb()}`);
console.log('Building the Android bundle...');
console.log(`Android: ${await buildForAndroid()}`);
