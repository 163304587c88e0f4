import { StyleSheet, View } from 'react-native';
import { AppBackground } from '../look/AppBackground';
import { PALETTE } from '../look/colors';
import { ActivityIndicator } from '../states/ActivityIndicator';

// Takes every touch while the user is on the way to another page, and hides the page in view unless that is
// meant to stay visible.
export function BusyLayer({ isTransparent }: { isTransparent: boolean }) {
  const indicator = (
    <View style={styles.centre}>
      <ActivityIndicator size="large" color={PALETTE.brandBright} />
    </View>
  );
  return (
    <View
      accessible
      accessibilityViewIsModal
      role="progressbar"
      aria-busy
      aria-modal
      style={styles.layer}
      testID="onboarding-busy"
    >
      {isTransparent ? indicator : <AppBackground>{indicator}</AppBackground>}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
