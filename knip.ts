import type { KnipConfig } from 'knip';

// Modules that are offered whole, though not all of it has a user yet. Single names stand in tools/check/offered.ts.
const OFFERED = [
  // The doors to what every feature calls
  'src/{core,services}/*/index.ts',
  'src/i18n/index.ts',
  // What is complete and no route shows yet
  'src/**/attic/**',
  // The tables of pictures and of the live rooms' codes
  'src/ui/pictures/images/*.ts',
  'src/features/live-kit/{hosts/co-host-state,devices/device-types}.ts',
  // Pages on which keyboards are tried on a phone: each feature's has its place, and nothing to show
  'src/features/**/*{keyboard-audit,KeyboardAudit}*.{ts,tsx}',
];

const config: KnipConfig = {
  workspaces: {
    '.': {
      entry: [
        'app/**/*.tsx',
        'tools/**/*.{ts,tsx,mjs,cjs}',
        'e2e/{index,all,run,prepare}.ts',
        'e2e/**/*.flow.ts',
        'e2e/phone/{run.ts,cases.tsx,{features,rules}/**,{harness,layout}/*.{ts,cjs}}',
        'sandbox/*/**/*{routes,switches}.ts',
        'sandbox/main.ts',
        // The other side of a door: the check looks through Android's eyes
        'src/platform/{media/system-permission,fonts/app-fonts}.ts',
        ...OFFERED,
      ],
      project: ['{app,src,sandbox,e2e,tools}/**/*.{ts,tsx,cjs,mjs}'],
      ignoreDependencies: [
        // Read as files by tools/art, tools/icons and e2e/phone/layout
        '@expo-google-fonts/noto-sans-math',
        '@expo-google-fonts/noto-sans-symbols',
        '@expo-google-fonts/roboto',
        'ionicons',
        // They come with jest and expo, in the versions that those need
        '@jest/globals',
        'babel-jest',
        'expo-modules-core',
      ],
      ignoreUnresolved: ['./no-such-file'],
    },
    'packages/*': { entry: ['*/index.ts'], project: ['**/*.ts'] },
  },
  // Some contracts have a second name on purpose.
  exclude: ['duplicates'],
  ignoreExportsUsedInFile: true,
};

export default config;
