/*
 * Draws two frosted backgrounds the same way: a blur pinned over its parent, with a white gradient
 * and a thin white rim on top. Both take their layer from the shared styles at the end, which
 * ignore touches, so the frost never swallows a press meant for the content around it.
 */
import { StyleSheet } from 'react-native';
import { Blur, type BlurProps } from '@/platform/blur';
import { DOWNWARDS, Gradient } from '@/platform/gradient';

interface HomeGlassBackgroundProps extends Pick<BlurProps, 'blurTarget'> {
  borderRadius: number;
  width?: number;
  height?: number;
}

/** The frosted layer behind a card. Without a size it fills its parent; without a target it blurs the page's background. */
export const HomeGlassBackground = ({
  borderRadius,
  width,
  height,
  blurTarget,
}: HomeGlassBackgroundProps) => (
  <Blur
    blurTarget={blurTarget}
    isOnPlainGround
    intensity={12}
    tint="light"
    style={[styles.layer, { borderRadius, width, height }]}
  >
    <Gradient
      {...DOWNWARDS}
      colors={['#FFFFFF52', '#FFFFFFCC', '#FFFFFFCC']}
      locations={[0, 0.6, 1]}
      style={[styles.layer, styles.rim, { borderRadius }]}
    />
  </Blur>
);

export const HomeHeaderButtonBackground = () => (
  <Blur intensity={2} tint="light" style={[styles.layer, styles.round]} testID="new-home-header-glass">
    <Gradient
      {...DOWNWARDS}
      colors={['#FFFFFFB3', '#FFFFFF80']}
      style={[styles.layer, styles.rim, styles.round]}
    />
  </Blur>
);

/**
 * With inset 0 the layer fills its parent unless a width or height is set. Hidden overflow cuts
 * the blur to the rounded corners.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  rim: { borderWidth: 1, borderColor: '#FFFFFF' },
  round: { borderRadius: 20 },
});
