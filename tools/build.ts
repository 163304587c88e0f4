import { buildForAndroid } from './android-build';
import { generateNativeProjects } from './native-projects';
import { buildForWeb } from './web-build';

async function report(what: string, build: Promise<string>) {
  try {
    console.log(`${what}: ${await build}`);
  } catch (error) {
    console.error(`${what} failed:`, error);
    process.exitCode = 1;
  }
}

/**
 * npm run build: the app for the browser, as the flows use it, and proof that a release for phones bundles and that
 * its native projects generate.
 */
await Promise.all([
  report('Browser', buildForWeb()),
  report('Android bundle', buildForAndroid()),
  report('Native projects', generateNativeProjects()),
]);
