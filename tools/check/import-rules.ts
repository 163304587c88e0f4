import { posix } from 'node:path';
import EMPTIED_MODULES from '../metro/emptied-modules.cjs';

// A room imports from its own floor and from those below it.
const FLOORS = [
  ['packages'],
  ['core', 'platform', 'i18n'],
  ['ui', 'services', 'store'],
  ['features'],
  ['app', 'start'],
];

// From the lowest to the highest: a feature imports only from those that stand before it, for types and on demand too.
export const FEATURES = [
  // What serves many
  'telemetry',
  'push',
  'web-browser',
  'message-translation',
  'safety',
  'character-scenes',
  'follow',
  'points',
  'viewing-history',
  'billing',
  'microphone',
  'captions',
  'live-kit',
  'communication',
  'chat-client',
  // A person
  'user-profile',
  'onboarding',
  'legal',
  'auth',
  // What the stars and the cards say
  'tarot',
  'charts',
  'bazi',
  'astrology',
  'articles',
  'ai-talk',
  'reports',
  // Their account
  'identity',
  'withdrawal',
  'user-earnings',
  'invitations',
  'wallet',
  'vip',
  // Masters, and talking to them
  'message-context',
  'master',
  'newcomer-consultation',
  'realtime-call',
  'master-chat',
  'direct-messaging',
  'orders',
  'master-page',
  // Rooms
  'rooms',
  'party-room',
  'live-room',
  'party-tab',
  'developer-pages',
  // What leads everywhere
  'moments',
  'marketing',
  'notifications',
  'message-center',
  'home',
  'profile',
  'community',
  'shell',
];

// Taken file by file, as the shared controls are: it is made of small parts, most of which have a single user, so
// public files would only repeat their names.
const TAKEN_FILE_BY_FILE = ['live-kit'];

// They work alike on phones and in a browser. Any other package stands behind a door in src/platform.
const PACKAGES_FOR_EVERYWHERE = [
  '@expo-google-fonts',
  '@orlavo/shared-types',
  '@tanstack/react-query',
  'expo-router',
  'fflate',
  'libphonenumber-js',
  'marked',
  'react',
  'react-native',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-worklets',
  'semver',
  'twrnc',
  'tyme4ts',
  'zod',
  'zustand',
];

const DEVICE_PARTS_OF_REACT_NATIVE =
  /\b(?:Platform|Alert|AppState|BackHandler|Clipboard|Linking|Modal|Share|Vibration|Native(?:Modules|EventEmitter)|TurboModuleRegistry|\w+(?:Android|IOS))\b/;
const PHONES_DIFFER = [
  {
    // The bare names are the linter's: it knows a global from a variable.
    use: /\bglobalThis\.(?:window|document|localStorage|sessionStorage|navigator|location)\b/,
    advice: 'Phones have none: use a door in src/platform.',
  },
  {
    use: /\.toLocale(?:Date|Time)?String\(|\bnew Intl\.\w+Format\(/,
    advice: 'Phones write it otherwise: use formatDate, formatNumber or formatCoins.',
  },
  { use: /\.(?:toSorted|throwIfAborted)\(/, advice: "Phones' script engine has none." },
];

const COIN_BY_HAND = /\bmasterImages\.orlavoCoin\b|\borlavo-coin\.webp\b/;

const COMMENT = String.raw`\/\/.*\n|\/\*(?:[^*]|\*(?!\/))*\*\/`;
const IMPORT = new RegExp(
  [
    String.raw`^(?:import|export) (?<names>(?:[\w\s{},*$]|${COMMENT})*?)(?:from )?'(?<path>[^']+)'`,
    String.raw`\b(?:import|require)\((?:\s|${COMMENT})*['\x60](?<loaded>[^'\x60]+)['\x60]`,
  ].join('|'),
  'gm',
);

interface Import {
  file: string;
  path: string;
  /** Missing where the module is loaded whole. */
  names?: string;
}

const LISTS_OF_COORDINATORS =
  /^src\/features\/shell\/(?:lazy-parts|parts-at-start|(?:parts|load)-after-launch)\.ts$/;
const isForTests = (file: string) => /\.test\.tsx?$|\/testing\/|\.d\.ts$/.test(file);
const mayUseDevice = (file: string) => /^src\/(?:platform|start)\//.test(file) || isForTests(file);
const roomOf = (file: string) => file.replace(/^src\//, '').split('/')[0] ?? '';
const floorOf = (file: string) => FLOORS.findIndex((rooms) => rooms.includes(roomOf(file)));
// A feature that isn't listed has no place yet: nobody can import it.
const placeOf = (feature: string) =>
  FEATURES.includes(feature) ? FEATURES.indexOf(feature) : FEATURES.length;
const featureOf = (file: string) => /^src\/features\/([^/]+)/.exec(file)?.[1];

function judgeOwnFile({ file, path }: Import): string | undefined {
  const target = path.startsWith('@/') ? `src/${path.slice(2)}` : posix.join(posix.dirname(file), path);
  if (roomOf(file) === 'packages' && roomOf(target) !== 'packages') return 'The contracts stand alone.';
  if (floorOf(target) > floorOf(file))
    return `${roomOf(file)} doesn't import ${roomOf(target)}: let the higher room register with the lower.`;

  const [from, to] = [featureOf(file), featureOf(target)];
  if (!from || !to || LISTS_OF_COORDINATORS.test(file)) return;
  if (placeOf(to) > placeOf(from))
    return `${from} stands below ${to}: let the higher feature register with the lower, or move what both use below them.`;
  const isPublic = /^src\/features\/[^/]+\/public\/[^/]+$/.test(target);
  if (from !== to && TAKEN_FILE_BY_FILE.includes(to) && path.startsWith('@/')) return;
  if (from !== to && !(isPublic && path.startsWith('@/')))
    return `Another feature is reached through @/features/${to}/public/<subject> only.`;
  if (from === to && (isPublic || path.startsWith('@/')))
    return 'Inside a feature, import the file itself, by a relative path.';
}

function judgePackage({ file, path, names }: Import): string | undefined {
  if (path === '@orlavo/shared-types')
    return 'Import one domain, such as @orlavo/shared-types/auth: the root brings all of them.';
  if (mayUseDevice(file)) return;
  if (/^(?:react-)?i18next/.test(path))
    return roomOf(file) === 'i18n' ? undefined : 'Take useTranslation from @/i18n, which checks its keys.';
  if (!PACKAGES_FOR_EVERYWHERE.some((name) => `${path}/`.startsWith(`${name}/`)))
    return 'What needs a device stands behind a door in src/platform. Name any other package in tools/check/import-rules.ts.';

  if (!`${path}/`.startsWith('react-native/')) return;
  if (path !== 'react-native' || !/^(?:type )?\{/.test(names ?? '')) return 'Import its parts by name.';
  const part = DEVICE_PARTS_OF_REACT_NATIVE.exec(names ?? '')?.[0];
  // The class library has to be told its platform.
  if (part && file !== 'src/ui/look/tw.ts') return `${part} stands behind a door in src/platform.`;
}

/** What a file of the app, named from the repository's root, does against the rules. */
export function findBrokenRules(file: string, source: string): string[] {
  const found: string[] = [];
  const report = (index: number, problem: string) =>
    found.push(`${file}:${source.slice(0, index).split('\n').length}: ${problem}`);

  for (const { index, groups = {} } of source.matchAll(IMPORT)) {
    const path = groups.path ?? groups.loaded ?? '';
    const judge = /^(?:\.|@\/)/.test(path) ? judgeOwnFile : judgePackage;
    const problem = judge({ file, path, names: groups.names });
    if (problem) report(index, `'${path}': ${problem}`);
  }
  for (const { what, use } of EMPTIED_MODULES) {
    const used = use.exec(source);
    if (used) report(used.index, `The build leaves out ${what} (tools/metro/emptied-modules.cjs).`);
  }
  for (const { use, advice } of mayUseDevice(file) ? [] : PHONES_DIFFER) {
    const used = use.exec(source);
    if (used) report(used.index, `${used[0]}: ${advice}`);
  }
  const coin = roomOf(file) === 'features' && COIN_BY_HAND.exec(source);
  if (coin) report(coin.index, 'A sum of coins is a CoinAmount, and their picture alone a Coin.');
  if (/^src\/features\/[^/]+\/index\.tsx?$/.test(file))
    report(0, 'A feature offers public/<subject>.ts instead.');
  return found;
}
