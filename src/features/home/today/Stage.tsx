import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { luckyScoreHalo } from '../pictures';

export const useIsNarrow = () => useWindowDimensions().width < 360;

/** The hare in its lit window. Without a figure the window stays empty. */
export const Stage = memo(function Stage({ figure }: { figure: ImageSourcePropType | null }) {
  const size = useIsNarrow() ? 124 : 150;
  const halo = size * 1.5;
  return (
    <View style={[styles.stage, { width: size, height: size }]}>
      <Image source={luckyScoreHalo} style={[styles.halo, { width: halo, height: halo }]} />
      {figure && <Image source={figure} resizeMode="contain" style={{ width: size, height: size }} />}
    </View>
  );
});

const styles = StyleSheet.create({
  stage: { zIndex: -1, alignItems: 'center', justifyContent: 'center', marginTop: 12, pointerEvents: 'none' },
  halo: { position: 'absolute' },
});
