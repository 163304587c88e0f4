const { resolve } = require('node:path');
/** android or ios */
const system = process.env.PHONE_SYSTEM ?? 'android';
const { watchPlugins: _, ...preset } =
  system === 'ios' ? require('jest-expo/ios/jest-preset') : require('jest-expo/android/jest-preset');

const rootDir = resolve(__dirname, '../../..');
const SCRIPTS = '\\.[jt]sx?$';
const [, { caller }] = preset.transform[SCRIPTS];
// On a phone a picture's file is a number. Expo's transformer keeps to that; React Native's would come first.
const transforms = Object.entries(preset.transform).filter(
  ([, path]) => !String(path).includes('jest-preset'),
);

module.exports = {
  ...preset,
  id: system,
  rootDir,
  roots: ['<rootDir>/e2e/phone'],
  testMatch: ['<rootDir>/e2e/phone/app.test.tsx'],
  testEnvironment: `${__dirname}/environment.cjs`,
  setupFilesAfterEnv: ['device', system === 'ios' && 'iphone', 'rules']
    .filter(Boolean)
    .map((name) => `${__dirname}/${name}.ts`),
  resolver: 'react-native-reanimated/jest/resolver.js',
  moduleNameMapper: {
    '^@orlavo/phone$': '<rootDir>/e2e/phone/cases.tsx',
    ...preset.moduleNameMapper,
  },
  transform: {
    ...Object.fromEntries(transforms),
    [SCRIPTS]: [
      `${__dirname}/compile.cjs`,
      // For any other engine a spread is compiled so that it freezes getters.
      { caller: { ...caller, engine: 'hermes' }, plugins: [`${__dirname}/import-on-demand.cjs`] },
    ],
  },
  // Packages that come as modules only, or as they were written.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', '(@gorhom|@shopify|marked|'),
  ),
  cacheDirectory: `<rootDir>/.cache/${system}`,
  // What a case has called is of no use to the next, and would fill the memory.
  clearMocks: true,
  reporters: [`${__dirname}/reporter.cjs`],
  watchman: false,
  // For one file, Jest would start helpers on all cores.
  maxWorkers: 1,
  // The first case of a first run compiles React Native and the app.
  testTimeout: 10 * 60_000,
};
