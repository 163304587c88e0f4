const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;

// Otherwise Android starts the app anew when somebody changes them, and what was typed is gone.
const CHANGED_IN_PLACE = ['fontScale', 'fontWeightAdjustment'];

// Tablets and unfolded phones then show the app upright in a frame of its own, up to target SDK 36.
const KEEPS_UPRIGHT = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: activity } = getMainActivityOrThrow(mod.modResults);
    const application = getMainApplicationOrThrow(mod.modResults);
    const changes = new Set([...activity['android:configChanges'].split('|'), ...CHANGED_IN_PLACE]);
    activity['android:configChanges'] = [...changes].join('|');

    // What the icon starts shows the launch picture first, which would turn with the phone.
    for (const { $ } of application.activity)
      $['android:screenOrientation'] = activity['android:screenOrientation'];

    // Pages behind scanned codes may begin with http. A release's own servers may not (release-settings.cjs).
    application.$['android:usesCleartextTraffic'] = 'true';
    const others = (application.property ?? []).filter(({ $ }) => $['android:name'] !== KEEPS_UPRIGHT);
    application.property = [...others, { $: { 'android:name': KEEPS_UPRIGHT, 'android:value': 'true' } }];
    return mod;
  });
