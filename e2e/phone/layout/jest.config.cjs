const harness = require('../harness/jest.config.cjs');

const transform = Object.entries(harness.transform).map(([files, by]) => [
  files,
  String(by).includes('assetFileTransformer') ? `${__dirname}/picture-file.cjs` : by,
]);

/** The run as a phone, in one that lays out. Each case leaves what is last on the screen. */
module.exports = {
  ...harness,
  testEnvironment: `${__dirname}/environment.cjs`,
  setupFilesAfterEnv: [
    `${__dirname}/app-pictures.ts`,
    ...harness.setupFilesAfterEnv,
    `${__dirname}/device.ts`,
  ],
  transform: Object.fromEntries(transform),
};
