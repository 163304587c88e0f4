/*
 * Stacks the locked card from back to front: dummy rows and a mascot under a blur, a white veil
 * over them, then the words and the button. The back layers are absolute, so they take no room and
 * only the words and the button share out the card's height. They also ignore touches, which
 * leaves the button as the one thing to press. The order of the siblings matters, because later
 * ones are painted over earlier ones.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { BlurScene } from '@/platform/blur-target';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { homeAssets } from '@/ui/pictures/images/home';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { FittedText } from '../FittedText';
import type { HomeFortuneMetric } from '../home-fortune-data';
import { HeroSurface, LockedMetricRow, MetricGrid } from './hero-parts';

/**
 * Renamed with a capital, because JSX takes a lower-case tag for a built-in element and not for a
 * variable.
 */
const { lock: Lock, mascot, buttonBackground } = homeAssets.profileRequired;
/**
 * The white thickens from stop to stop, from 54% to 72%, so the rows still show faintly through
 * it.
 */
const VEIL = [0.54, 0.66, 0.72].map((alpha) => `rgba(255, 255, 255, ${alpha})`);

const ROWS_BLUR = 10;

export function ProfileRequiredFace({
  metrics,
  onPress,
}: {
  /**
   * Only the keys, labels and colours reach the screen. LockedMetricRow writes dashes for the
   * scores, so placeholder values may be passed.
   */
  metrics: HomeFortuneMetric[];
  /**
   * Without it the button is drawn but disabled.
   */
  onPress?: () => void;
}) {
  const { t } = useTranslation('home');
  // Serves as both the button's text and its accessibility label, so what is read aloud matches
  // what is seen.
  const action = t('hero.profileRequired.action');
  // The backdrop is hidden from screen readers, which would otherwise read out rows that are
  // blurred for everyone else.
  return (
    <HeroSurface style={styles.card} testID="home-fortune-profile-required-card">
      <BlurScene
        backdrop={
          <View aria-hidden style={styles.layer} testID="home-fortune-profile-blurred-content">
            <View style={styles.more}>
              <Text variant="caption1">{t('hero.profileRequired.more')}</Text>
              <commonIcons.chevronRight width={12} height={12} />
            </View>
            <Image source={mascot} resizeMode="contain" style={styles.mascot} />
            <MetricGrid style={styles.metrics}>
              {metrics.map((metric) => (
                <LockedMetricRow key={metric.key} metric={metric} />
              ))}
            </MetricGrid>
          </View>
        }
      >
        <Blur isUnderWords intensity={ROWS_BLUR} style={styles.layer} />
      </BlurScene>
      <Gradient
        {...DOWNWARDS}
        colors={VEIL}
        style={styles.layer}
        testID="home-fortune-profile-lock-overlay"
      />
      <View style={styles.words}>
        <FittedText leastScale={0.68} variant="title1" weight="semiBold" style={styles.lead}>
          {t('hero.profileRequired.titleLead')}
        </FittedText>
        <FittedText leastScale={0.68} variant="title1" weight="semiBold" style={styles.accent}>
          {t('hero.profileRequired.titleAccent')}
        </FittedText>
        <Text variant="footnote" weight="regular" numberOfLines={3} style={styles.description}>
          {t('hero.profileRequired.description')}
        </Text>
        <View style={styles.chip}>
          <Lock width={12} height={12} />
          <Text variant="caption2" weight="medium" style={styles.light}>
            {t('hero.profileRequired.locked')}
          </Text>
        </View>
      </View>
      <Pressable
        analytics="home.fortune_hero_card.require_profile"
        accessibilityRole="button"
        accessibilityLabel={action}
        disabled={!onPress}
        onPress={onPress}
        style={styles.button}
        testID="home-fortune-profile-cta"
      >
        <View style={styles.layer}>
          <Image source={buttonBackground} resizeMode="stretch" style={styles.buttonPicture} />
        </View>
        <FittedText isCentred leastScale={0.72} variant="callout" weight="medium" style={styles.light}>
          {action}
        </FittedText>
      </Pressable>
    </HeroSurface>
  );
}

/**
 * The height of the card is fixed because its absolute layers can't stretch it; longer words have
 * to fit within 345. Inside the backdrop the link and the rows bring their own inset of 20. The
 * mascot ends at 50 + 150 = 200, and the rows start at 199, just under it, so moving one means
 * moving the other. The button's radius of 24 is half its height, and its hidden overflow cuts the
 * stretched picture to that rounded shape.
 */
const styles = StyleSheet.create({
  card: { height: 345, justifyContent: 'space-between' },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  more: { position: 'absolute', top: 20, right: 20, flexDirection: 'row', alignItems: 'center' },
  mascot: { position: 'absolute', top: 50, right: 8, width: 135, height: 150 },
  metrics: { marginTop: 199, marginHorizontal: 20 },
  words: { width: 236, marginTop: 4 },
  lead: { color: PALETTE.ink },
  accent: { color: PALETTE.brand },
  description: { marginVertical: 8, color: PALETTE.inkSoft },
  chip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: PALETTE.inkMuted,
  },
  light: { color: PALETTE.white },
  button: {
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: PALETTE.brand,
    overflow: 'hidden',
  },
  buttonPicture: { width: '100%', height: '100%' },
});
