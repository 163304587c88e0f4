// Every setting that a build fixes, read in one place. Expo replaces each name below
// with its value while bundling, so they must be written out in full. The bundler caches the result:
// after a change to .env alone, export with --clear.
function text(value: string | undefined): string | null {
  const trimmed = value?.trim();
  return trimmed ? trimmed : null;
}

export const buildSettings = {
  apiBaseUrl: text(process.env.EXPO_PUBLIC_API_BASE_URL) ?? '/api',
  webBaseUrl: text(process.env.EXPO_PUBLIC_WEB_BASE_URL) ?? '/site',
  reportWebBaseUrl: text(process.env.EXPO_PUBLIC_REPORT_WEB_BASE_URL) ?? '/site',
  // "1": the server has a relay, which a phone without the SDKs for chats and rooms then uses. A browser always does.
  relaySwitch: text(process.env.EXPO_PUBLIC_RELAY_SWITCH),
  // Whose codes and pages are our own: the web site with and without "www", and the test site.
  webLoginHosts:
    text(process.env.EXPO_PUBLIC_WEB_LOGIN_HOSTS) ??
    'www.orlavo.example,orlavo.example,www.uat.orlavo.example',
  // Where the pictures lie that people choose: the storage of uploads, and that of the chats.
  mediaHosts: text(process.env.EXPO_PUBLIC_MEDIA_HOSTS) ?? 'media.orlavo.example',
  // Where the pictures of lucky foods and accessories lie.
  imageBaseUrl: text(process.env.EXPO_PUBLIC_IMAGE_BASE_URL) ?? 'https://media.orlavo.example',
  // The servers that the address page for developers offers.
  uatApiBaseUrl: text(process.env.EXPO_PUBLIC_UAT_API_BASE_URL),
  uatReportWebBaseUrl: text(process.env.EXPO_PUBLIC_UAT_REPORT_WEB_BASE_URL),
  productionApiBaseUrl: text(process.env.EXPO_PUBLIC_PRODUCTION_API_BASE_URL),
  productionReportWebBaseUrl: text(process.env.EXPO_PUBLIC_PRODUCTION_REPORT_WEB_BASE_URL),
  buildProfile: text(process.env.EXPO_PUBLIC_BUILD_PROFILE),
  distributionChannel: text(process.env.EXPO_PUBLIC_DISTRIBUTION_CHANNEL),
  debugPassphrase: text(process.env.EXPO_PUBLIC_DEBUG_PASSPHRASE),
  googleWebClientId: text(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID),
  googleIosClientId: text(process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID),
  // The page that plays Google in development.
  googleAuthorizationUrl: text(process.env.EXPO_PUBLIC_GOOGLE_AUTHORIZATION_URL),
  // The application id of the Android build that WeChat admits for signing in.
  wechatSignInApplicationId: text(process.env.EXPO_PUBLIC_WECHAT_SIGN_IN_APPLICATION_ID),
  // The application id under which the app is published on Google Play.
  googlePlayApplicationId: text(process.env.EXPO_PUBLIC_GOOGLE_PLAY_APPLICATION_ID),
  // The application id under which the app is published in Huawei's store.
  huaweiApplicationId: text(process.env.EXPO_PUBLIC_HUAWEI_APPLICATION_ID),
  // What mainland China's regulator has on file, for the page about the app.
  icpFilingNumber: text(process.env.EXPO_PUBLIC_ICP_FILING_NUMBER),
  icpFilingSite: text(process.env.EXPO_PUBLIC_ICP_FILING_SITE),
  aiModelName: text(process.env.EXPO_PUBLIC_AI_MODEL_NAME),
  aiModelFilingNumber: text(process.env.EXPO_PUBLIC_AI_MODEL_FILING_NUMBER),
  analyticsEnvironment: text(process.env.EXPO_PUBLIC_ANALYTICS_ENVIRONMENT),
  adjustSwitch: text(process.env.EXPO_PUBLIC_ADJUST_SWITCH),
  adjustAppToken: text(process.env.EXPO_PUBLIC_ADJUST_APP_TOKEN),
  adjustEnvironment: text(process.env.EXPO_PUBLIC_ADJUST_ENVIRONMENT),
  // Names and tokens: "appActivated:abc123,homeViewed:def456".
  adjustEventTokens: text(process.env.EXPO_PUBLIC_ADJUST_EVENT_TOKENS),
  sentryDsn: text(process.env.EXPO_PUBLIC_SENTRY_DSN),
  sentryEnvironment: text(process.env.EXPO_PUBLIC_SENTRY_ENVIRONMENT),
  appEnvironment: text(process.env.EXPO_PUBLIC_APP_ENVIRONMENT),
  appVariant: text(process.env.EXPO_PUBLIC_APP_VARIANT),
  sentryRelease: text(process.env.EXPO_PUBLIC_SENTRY_RELEASE),
  sentryDist: text(process.env.EXPO_PUBLIC_SENTRY_DIST),
  sentrySmokeTest: text(process.env.EXPO_PUBLIC_SENTRY_SMOKE_TEST),
  supportEmail: text(process.env.EXPO_PUBLIC_SUPPORT_EMAIL) ?? 'support@orlavo.example',
};

// An address that starts with a slash belongs to the server that served the page.
export function resolveServerAddress(address: string): string {
  if (!address.startsWith('/')) return address;
  const origin = typeof window === 'undefined' ? undefined : window.location?.origin;
  return `${origin ?? 'http://localhost'}${address}`;
}
