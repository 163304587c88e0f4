/*
 * Shows either a live camera that reads codes or a page that says why there is none. The camera
 * needs a granted permission and no failure so far; otherwise the permission picks the text and,
 * where asking or the settings can help, a button. Codes go from the camera to the handler of
 * useScannedCode, and only while the screen is focused and the app is in front. Header and status
 * bar are shared by both branches and switch to light colours over the camera.
 */
import { Stack, useIsFocused } from 'expo-router';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useAppActive } from '@/core/foreground';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { openPermissionSettings } from '@/platform/media/permissions';
import { QrCamera } from '@/platform/qr-camera';
import { showInfoToast } from '@/store/toast.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { ScanFrame } from './ScanFrame';
import { useCameraPermission } from './use-camera-permission';
import { useScannedCode } from './use-scanned-code';

export function ScannerScreen() {
  const { t } = useTranslation('profile');
  const isFocused = useIsFocused();
  const isAppActive = useAppActive();
  // Both are needed: a screen can stay mounted beneath another one, and the app can go to the
  // background with this screen still focused. Its return to true also makes useCameraPermission
  // read the permission again.
  const isActive = isFocused && isAppActive;
  const { permission, ask } = useCameraPermission(isActive);
  const [hasFailed, setFailed] = useState(false);
  const onCode = useScannedCode();

  // A failure outweighs the permission and is remembered while the screen stays mounted. With
  // permission still 'granted', the page below then shows the text for an unavailable camera.
  const hasCamera = permission === 'granted' && !hasFailed;
  const header = (
    <InsetPageHeader
      title={t('scanner.title')}
      onDark={hasCamera}
      accessibilityLabel={t('scanner.accessibility.back')}
      backButtonAnalytics="profile.scanner.back"
      onBackPress={() => goBackOr('/(tabs)')}
    />
  );
  // Without focus this is false, which renders nothing, so a screen left mounted in the background
  // doesn't impose its bar style on the one in front.
  const bar = isFocused && <StatusBar barStyle={hasCamera ? 'light-content' : 'dark-content'} />;

  if (hasCamera) {
    return (
      <View style={styles.camera}>
        <Stack.Screen options={{ title: t('scanner.title') }} />
        {bar}
        <QrCamera
          isActive={isActive}
          onCode={isActive ? onCode : undefined}
          onFailure={() => setFailed(true)}
        />
        <ScanFrame accessibilityLabel={t('scanner.accessibility.scanFrame')} />
        <Gradient colors={SHADE} start={TOP} end={BOTTOM}>
          {header}
        </Gradient>
      </View>
    );
  }

  // Where the settings have changed meanwhile, asking is enough. A browser's can't be opened from here.
  async function openSettings() {
    // ask() has already stored its answer, so 'granted' brings up the camera without a visit to
    // the settings. The toast appears only when the answer is still 'blocked' and the settings
    // didn't open.
    if ((await ask()) !== 'blocked' || (await openPermissionSettings())) return;
    showInfoToast(t('scanner.permission.byHand'));
  }
  const button = {
    denied: {
      label: t('scanner.actions.allowCamera'),
      analytics: 'profile.scanner.request_camera_permission',
      onPress: ask,
    },
    blocked: {
      label: t('scanner.actions.openSettings'),
      analytics: 'profile.scanner.open_settings',
      onPress: openSettings,
    },
  };

  // The button is keyed by permission, so going from 'denied' to 'blocked' mounts a new one
  // instead of carrying over the old one's inner state.
  return (
    <AppBackground>
      <Stack.Screen options={{ title: t('scanner.title') }} />
      {bar}
      {header}
      <View style={styles.state}>
        {permission === 'undetermined' && <ActivityIndicator color={PALETTE.brand} />}
        <Text role={hasFailed ? 'alert' : undefined} style={styles.text}>
          {t(STATE_TEXTS[permission])}
        </Text>
        {(permission === 'denied' || permission === 'blocked') && (
          <GradientActionButton key={permission} {...button[permission]} style={styles.button} />
        )}
      </View>
    </AppBackground>
  );
}

const STATE_TEXTS = {
  undetermined: 'scanner.permission.loading',
  denied: 'scanner.permission.denied',
  blocked: 'scanner.permission.denied',
  // Allowed, and yet there is no picture.
  granted: 'scanner.errors.cameraUnavailable',
} as const;

/**
 * Dark at the top and clear at the bottom, so that the light header stays readable over a bright
 * picture.
 */
const SHADE = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)'];
const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

const styles = StyleSheet.create({
  camera: { flex: 1, overflow: 'hidden', backgroundColor: PALETTE.black },
  state: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32, paddingBottom: 96 },
  text: { color: PALETTE.ink, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { alignSelf: 'stretch', maxWidth: 320 },
});
