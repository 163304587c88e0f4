const { isReleaseProfile } = require('./tools/phone/release-settings.cjs');

// Their stores take a single file, and no bundle that is split for each phone.
const SOLD_AS_ONE_FILE = ['production', 'production-hw'];

// app.json, and what a release adds to it from its settings. The build service first asks with the profile alone, to
// learn whose app it is; whether all settings are there is asked when the bundle is made (metro.config.js).
module.exports = ({ config }) => {
  const { env } = process;
  const profile = env.EXPO_PUBLIC_BUILD_PROFILE;
  if (!isReleaseProfile(profile)) return config;

  // Invitations are links into these sites.
  const sites = [env.EXPO_PUBLIC_WEB_BASE_URL, env.EXPO_PUBLIC_REPORT_WEB_BASE_URL].filter(Boolean);
  const links = [...new Set(sites.map((site) => `${site.replace(/\/+$/, '')}/deeplink`))].map(
    (link) => new URL(link),
  );
  // Google's sheet on iPhones leads back by its client id, turned around.
  const [googleId] = env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.split('.apps.googleusercontent.com') ?? [];
  const googleScheme = googleId && `com.googleusercontent.apps.${googleId}`;
  // Features tell the stores' builds apart by their ids. A preview keeps those of app.json.
  const androidId = {
    production: 'com.tirel58.app',
    'production-gp': env.EXPO_PUBLIC_GOOGLE_PLAY_APPLICATION_ID,
    'production-hw': env.EXPO_PUBLIC_HUAWEI_APPLICATION_ID,
  }[profile];
  return {
    ...config,
    locales: require('./tools/phone/permission-texts.json'),
    plugins: [
      ...config.plugins,
      ...(SOLD_AS_ONE_FILE.includes(profile) ? ['./tools/phone/one-file-for-phones.cjs'] : []),
      ...(googleScheme
        ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }]]
        : []),
    ],
    android: {
      ...config.android,
      package: androidId ?? config.android.package,
      intentFilters: links.map(({ hostname, pathname }) => ({
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: hostname, pathPrefix: pathname }],
      })),
    },
    ios: {
      ...config.ios,
      ...(profile === 'production' && { bundleIdentifier: 'cn.tirel58.app' }),
      associatedDomains: links.map(({ hostname }) => `applinks:${hostname}`),
    },
  };
};
