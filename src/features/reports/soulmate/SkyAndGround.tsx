import { StyleSheet, View } from 'react-native';
import { Ornament } from './portrait/PortraitFrame';
import { soulmateAssets } from './soulmate-assets';

/** The night behind the portrait, which scrolls with it. */
export const NightSky = ({ scale, showsResult }: { scale: number; showsResult: boolean }) => (
  <View style={[styles.across, { top: 0, height: 500 * scale }]}>
    <Ornament source={showsResult ? soulmateAssets.resultBackground : soulmateAssets.backgroundTop} />
    {showsResult && (
      <View style={styles.moon}>
        <Ornament source={soulmateAssets.resultMoon} />
      </View>
    )}
  </View>
);

export const Ground = ({ scale }: { scale: number }) => (
  <View style={[styles.across, { bottom: 0, height: 210 * scale }]}>
    <Ornament source={soulmateAssets.backgroundBottom} />
  </View>
);

const styles = StyleSheet.create({
  across: { position: 'absolute', left: 0, right: 0 },
  moon: { position: 'absolute', left: '3%', top: '19%', width: 48, height: 48 },
});
