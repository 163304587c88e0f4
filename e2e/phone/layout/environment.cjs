const { resolve } = require('node:path');
const { pathToFileURL } = require('node:url');
const PhoneEnvironment = require('../harness/environment.cjs');

/** Hands in the engine, which is no part of the app's world either. */
module.exports = class LayoutEnvironment extends PhoneEnvironment {
  async setup() {
    await super.setup();
    this.global.layout = await import(pathToFileURL(resolve(__dirname, 'engine.ts')).href);
  }
};
