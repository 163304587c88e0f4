import type { SoulmateTargetGender } from '@orlavo/shared-types/soulmate';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { soulmateAssets } from '../soulmate-assets';
import { useSoulmateFonts } from '../soulmate-fonts';
import type { IntroFades } from '../use-intro-fades';
import { Ornament, PortraitFrame } from './PortraitFrame';

const PLACEHOLDERS = {
  male: soulmateAssets.male,
  female: soulmateAssets.female,
  any: soulmateAssets.unlimited,
};
const SHADE = ['rgba(43, 12, 85, 0)', 'rgba(43, 12, 85, 0.85)'];

interface PortraitStageProps {
  gender: SoulmateTargetGender;
  scale: number;
  caption: string;
  fades: IntroFades;
  /** The reveal, while there is one. */
  overlay: ReactNode;
}

export function PortraitStage({ gender, scale, caption, fades, overlay }: PortraitStageProps) {
  const { t } = useTranslation('reports');
  const fonts = useSoulmateFonts();
  const label = `${t('soulmate.previewAccessibility')}. ${caption}`;
  return (
    <View
      style={styles.stage}
      {...(!overlay && { accessible: true, role: 'img', accessibilityLabel: label })}
    >
      <Animated.View aria-hidden style={fades.placeholder}>
        <View style={styles.glow}>
          <Ornament source={soulmateAssets.portraitGlow} />
        </View>
        <PortraitFrame source={PLACEHOLDERS[gender]} scale={scale} testID={`soulmate-placeholder-${gender}`}>
          <Animated.View style={[styles.foot, fades.caption]}>
            <Gradient colors={SHADE} {...DOWNWARDS} style={styles.caption}>
              <Text variant="callout" style={[fonts.caption, styles.line]}>
                {caption}
              </Text>
              <Text variant="caption2" weight="medium" style={styles.line}>
                {t('soulmate.portraitEyebrow')}
              </Text>
            </Gradient>
          </Animated.View>
        </PortraitFrame>
      </Animated.View>
      {overlay}
      <Animated.View style={[styles.mascot, fades.intro]}>
        <Ornament source={soulmateAssets.mascot} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignSelf: 'center' },
  glow: { position: 'absolute', top: -40, right: -40, bottom: -40, left: -40 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  caption: { paddingTop: 28, paddingBottom: 10, paddingHorizontal: 30 },
  line: { color: PALETTE.white, textAlign: 'center' },
  mascot: { position: 'absolute', left: -42, bottom: -12, width: 100, height: 100 },
});
