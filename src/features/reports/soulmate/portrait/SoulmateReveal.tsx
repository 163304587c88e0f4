/*
 * Draws the layers seen between asking for a portrait and showing its result: the picture at the
 * bottom, the orbit above it, and the status label on top. Two hooks do the work. One watches the
 * pictures and the waiting time and tells the parent when the reveal can start; the parent then
 * sets `revealing`, and the other hook plays the animation and ends with `onComplete`. The
 * opacities and the blur that it returns are bound to the layers here.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useAppActive } from '@/core/foreground';
import { useTranslation } from '@/i18n';
import { useReducedMotion } from '@/platform/reduced-motion';
import { SoftFocus } from '@/platform/soft-focus';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { SoulmateOrbit } from '../shop/SoulmateOrbit';
import { useSoulmateFonts } from '../soulmate-fonts';
import { FRAME, PortraitFrame, PortraitPicture } from './PortraitFrame';
import { usePictureReadiness } from './use-picture-readiness';
import { FULL_BLUR, useRevealMotion } from './use-reveal-motion';

interface SoulmateRevealProps {
  /**
   * Absent while the portrait is awaited; the picture layer is then not mounted at all.
   */
  imageDataUri?: string;
  /**
   * The width at which the frame is shown. Divided by `FRAME.width` it gives the scale, so a width
   * equal to that constant means a scale of 1.
   */
  width: number;
  statusLabel: string;
  revealing: boolean;
  active: boolean;
  onImageLoaded: () => void;
  onImageFailed: () => void;
  onComplete: () => void;
}

/** Lies over the frame: an orbit while the portrait is awaited, and then the portrait, out of a blur. */
export function SoulmateReveal({
  imageDataUri,
  width,
  statusLabel,
  revealing,
  active,
  onComplete,
  ...listeners
}: SoulmateRevealProps) {
  const { t } = useTranslation('reports');
  const fonts = useSoulmateFonts();
  const isReduced = useReducedMotion();
  // The hook stands on the left on purpose: behind `active &&` it would be skipped whenever
  // `active` is false, and React needs the same hooks on every render.
  const isInView = useAppActive() && active;
  // After the destructuring above, `listeners` holds just `onImageLoaded` and `onImageFailed`;
  // `onComplete` is taken out because it belongs to the motion.
  usePictureReadiness({ imageDataUri, revealing, isReduced, ...listeners });
  // What remains in `orbit` are the progress and the two opacities that drive the circling.
  const { pictureOpacity, blur, orbitOpacity, statusOpacity, ...orbit } = useRevealMotion({
    isInView,
    revealing,
    isReduced,
    onComplete,
  });

  return (
    <View style={styles.overlay} testID={revealing ? 'soulmate-revealing' : 'soulmate-waiting'}>
      {imageDataUri ? (
        <Animated.View style={[styles.picture, { opacity: pictureOpacity }]}>
          <SoftFocus
            blur={blur}
            fullBlur={FULL_BLUR}
            copy={(blurRadius) => <PortraitPicture source={{ uri: imageDataUri }} blurRadius={blurRadius} />}
          >
            {(copies) => (
              <PortraitFrame
                source={{ uri: imageDataUri }}
                scale={width / FRAME.width}
                accessibilityLabel={t('soulmate.resultTitle')}
              >
                {copies}
              </PortraitFrame>
            )}
          </SoftFocus>
        </Animated.View>
      ) : null}
      <Animated.View aria-hidden style={[styles.orbit, { opacity: orbitOpacity }]}>
        <SoulmateOrbit {...orbit} />
      </Animated.View>
      <Animated.View style={[styles.status, { opacity: statusOpacity }]}>
        <Text aria-live="polite" variant="callout" style={[fonts.status, styles.label]}>
          {statusLabel}
        </Text>
      </Animated.View>
    </View>
  );
}

/**
 * `pointerEvents: 'none'` lets touches pass through the overlay to whatever lies below it.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  picture: { position: 'absolute' },
  orbit: { position: 'absolute', top: 12, left: 0, right: 0, alignItems: 'center' },
  status: { position: 'absolute', top: 331, left: -25, right: -25, alignItems: 'center' },
  label: {
    paddingHorizontal: 16,
    borderRadius: 12,
    textAlign: 'center',
    color: PALETTE.brandDeep,
    backgroundColor: PALETTE.page,
  },
});
