/*
 * Masks a blur so that it fades in from the top. The caller's style goes to the outer view, where
 * `untouchable` follows it so that touches still reach what lies behind.
 */
import { StyleSheet, View } from 'react-native';
import { Blur, type BlurProps } from '@/platform/blur';
import { FadeInFromTop } from '@/platform/mask';

const FADE_HEIGHT = 0.25;

// Lies behind content that scrolls over a picture.
export const ProgressiveBlurBackdrop = ({ intensity = 15, style, testID, ...props }: BlurProps) => (
  <View style={[style, styles.untouchable]} testID={testID}>
    <FadeInFromTop fadeHeight={FADE_HEIGHT} style={StyleSheet.absoluteFill}>
      <Blur {...props} intensity={intensity} style={StyleSheet.absoluteFill} />
    </FadeInFromTop>
  </View>
);

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
