const { isReleaseProfile, requireReleaseSettings } = require('./tools/phone/release-settings.cjs');

// app.json, and what a release adds to it from its settings.
module.exports = ({ config }) => {
  const { env } = process;
  const profile = env.EXPO_PUBLIC_BUILD_PROFILE;
  if (!isReleaseProfile(profile)) return config;
  requireReleaseSettings(env);

  // Invitations are links into these sites.
  const sites = [env.EXPO_PUBLIC_WEB_BASE_URL, env.EXPO_PUBLIC_REPORT_WEB_BASE_URL];
  const links = [...new Set(sites.map((site) => `${site.replace(/\/+$/, '')}/deeplink`))].map(
    (link) => new URL(link),
  );
  // Features tell the stores' builds apart by their ids. A preview keeps those of app.json.
  const androidId = {
    production: 'com.tirel58.app',
    'production-gp': env.EXPO_PUBLIC_GOOGLE_PLAY_APPLICATION_ID,
    'production-hw': env.EXPO_PUBLIC_HUAWEI_APPLICATION_ID,
  }[profile];
  return {
    ...config,
    locales: require('./tools/phone/permission-texts.json'),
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
