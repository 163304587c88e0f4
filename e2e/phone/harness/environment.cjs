const { resolve } = require('node:path');
const { pathToFileURL } = require('node:url');
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Hands in what must run outside the app's world, as plain Node: the sandbox and the network. See `outside.ts`. */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    require('tsx/cjs/api').register();
    (await import('tsx/esm/api')).register();
    const { handedIn } = await import(pathToFileURL(resolve(__dirname, 'outside.ts')).href);
    this.global.outside = handedIn;
    this.global.CanvasKit = await require('canvaskit-wasm/bin/full/canvaskit')();
  }
};
