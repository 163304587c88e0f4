/**
 * Checks the environment of a release and throws one error that lists all it finds wrong. Some
 * settings are needed by all releases, others by the exact name of the build profile, and those
 * for development have to be absent or empty.
 */
const ADDRESSES = [
  'EXPO_PUBLIC_API_BASE_URL',
  'EXPO_PUBLIC_WEB_BASE_URL',
  'EXPO_PUBLIC_REPORT_WEB_BASE_URL',
  'EXPO_PUBLIC_IMAGE_BASE_URL',
];

// Without them a build would name addresses that don't exist.
const FOR_ALL = [
  'EXPO_PUBLIC_SUPPORT_EMAIL',
  'EXPO_PUBLIC_MEDIA_HOSTS',
  'EXPO_PUBLIC_WEB_LOGIN_HOSTS',
  'EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID',
];

const AI_FILINGS = ['EXPO_PUBLIC_AI_MODEL_NAME', 'EXPO_PUBLIC_AI_MODEL_FILING_NUMBER'];

// Mainland China's builds show what the regulator has on file.
const OF_PROFILE = {
  production: [
    ...AI_FILINGS,
    'EXPO_PUBLIC_ICP_FILING_NUMBER',
    'EXPO_PUBLIC_ICP_FILING_SITE',
    'EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID',
  ],
  'production-gp': ['EXPO_PUBLIC_GOOGLE_PLAY_APPLICATION_ID'],
  'production-hw': [...AI_FILINGS, 'EXPO_PUBLIC_HUAWEI_APPLICATION_ID'],
};

/**
 * Takes 'preview' and 'production-gp', but neither 'productions' nor a profile that isn't set.
 */
const isReleaseProfile = (profile = '') => /^(production|preview)(-|$)/.test(profile);

/**
 * canParse goes first because new URL throws on text that is no address.
 */
const isSecureAddress = (address = '') => URL.canParse(address) && new URL(address).protocol === 'https:';

const FOR_DEVELOPERS = [
  'EXPO_PUBLIC_DEVELOPER_PAGES',
  'EXPO_PUBLIC_DEBUG_PASSPHRASE',
  'EXPO_PUBLIC_GOOGLE_AUTHORIZATION_URL',
];

/** Refuses a release whose settings are missing, or are those for development. */
function requireReleaseSettings(env) {
  // A profile without an entry of its own, such as preview, needs the common names alone.
  const named = [...FOR_ALL, ...(OF_PROFILE[env.EXPO_PUBLIC_BUILD_PROFILE] ?? [])];
  // A check that passes leaves a falsy value, and one that fails leaves its message, so the filter
  // keeps just the complaints.
  const needs = [
    env.EXPO_NO_DOTENV !== '1' && 'EXPO_NO_DOTENV=1, which keeps the values in .env out',
    !isReleaseProfile(env.EXPO_PUBLIC_BUILD_PROFILE) &&
      'EXPO_PUBLIC_BUILD_PROFILE, a production or preview profile',
    ...ADDRESSES.map((name) => !isSecureAddress(env[name]) && `${name}, an https address`),
    ...named.filter((name) => !env[name]?.trim()),
    ...FOR_DEVELOPERS.map((name) => env[name] && `no ${name}, which is for development alone`),
  ].filter(Boolean);
  if (needs.length === 0) return;
  throw new Error(`A release needs settings of its own (docs/phones.md):\n- ${needs.join('\n- ')}`);
}

module.exports = { isReleaseProfile, requireReleaseSettings };
