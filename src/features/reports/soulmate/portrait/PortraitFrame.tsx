import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { soulmateAssets } from '../soulmate-assets';

export const FRAME = { width: 287, height: 266 };

interface PortraitPictureProps {
  source: ImageSourcePropType;
  blurRadius?: number;
  accessibilityLabel?: string;
  onError?: () => void;
  testID?: string;
}

interface PortraitFrameProps extends PortraitPictureProps {
  scale?: number;
  /** Lies on the picture. */
  children?: ReactNode;
}

/** The placeholder, the reveal and the result all stand in this frame. */
export function PortraitFrame({ scale = 1, children, ...picture }: PortraitFrameProps) {
  const opening = {
    left: 10 * scale,
    top: 8 * scale,
    width: 267 * scale,
    height: 249 * scale,
    borderRadius: 25 * scale,
  };
  return (
    <View style={{ width: FRAME.width * scale, height: FRAME.height * scale }}>
      <Ornament source={soulmateAssets.revealUnderlay} />
      <View style={[styles.opening, opening]}>
        <PortraitPicture {...picture} />
        {children}
      </View>
      <Ornament source={soulmateAssets.revealOutline} />
    </View>
  );
}

export const PortraitPicture = (picture: PortraitPictureProps) => (
  <Image
    {...picture}
    accessible={Boolean(picture.accessibilityLabel)}
    accessibilityIgnoresInvertColors
    resizeMode="cover"
    fadeDuration={0}
    style={styles.fill}
  />
);

/** A picture that only adorns, stretched over its parent. */
export const Ornament = ({ source }: { source: ImageSourcePropType }) => (
  <Image aria-hidden source={source} resizeMode="stretch" fadeDuration={0} style={styles.fill} />
);

const styles = StyleSheet.create({
  opening: { position: 'absolute', overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
