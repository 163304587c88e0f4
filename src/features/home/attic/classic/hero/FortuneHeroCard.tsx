/*
 * Draws the hero card in one of three states: a locked face when a profile is required, a plain
 * face with its figures blanked when there is no fortune, and otherwise that same face inside a
 * button. The locked state is tested first, so it wins when both flags are set. The blank and the
 * filled card share one layout, which keeps the room of the score, the link and the summary
 * whether or not they are drawn.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { homeFontStyles } from '@/ui/look/fonts';
import { homeAssets } from '@/ui/pictures/images/home';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { HomeFortuneMetric } from '../home-fortune-data';
import { FortuneHeroIllustration } from './FortuneHeroIllustration';
import { HeroSurface, MetricGrid, MetricRow } from './hero-parts';
import { ProfileRequiredFace } from './ProfileRequiredFace';

interface FortuneHeroCardProps {
  /**
   * Outranks isEmpty: with both set, the locked face is drawn.
   */
  isProfileRequired?: boolean;
  isEmpty?: boolean;
  greeting: string;
  userName: string;
  /**
   * Must be given in every state, but is drawn only on the filled card.
   */
  overallScore: number;
  summary: string;
  /** Picks the illustration. */
  fortuneScore?: number;
  /**
   * Shown when fortuneScore is missing or isn't a finite number.
   */
  illustrationFallbackSource: ImageSourcePropType;
  /**
   * Used by all three faces; the locked and the blank one take only the labels and colours and
   * hide the scores.
   */
  metrics: HomeFortuneMetric[];
  /**
   * Read only in the filled state, where leaving it out disables the button but still draws the
   * card.
   */
  onPress?: () => void;
  onProfileRequiredPress?: () => void;
}

export function FortuneHeroCard(props: FortuneHeroCardProps) {
  // Stays above the early returns, because a hook has to run on every render whichever face is
  // chosen.
  const { t } = useTranslation('home');
  if (props.isProfileRequired)
    return <ProfileRequiredFace metrics={props.metrics} onPress={props.onProfileRequiredPress} />;
  // Not wrapped in the button, so a card without a fortune can't be pressed even when onPress is
  // given.
  if (props.isEmpty) return <Face {...props} testID="fortune-hero-empty" />;
  return (
    <Pressable
      analytics="home.fortune_hero_card.open_fortune_insight"
      accessibilityRole="button"
      accessibilityLabel={t('hero.openInsight')}
      disabled={!props.onPress}
      onPress={props.onPress}
      testID="home-fortune-entry"
    >
      <Face {...props} />
    </Pressable>
  );
}

/**
 * The rest of the props land in `fortune`, including handlers that aren't used here. When empty,
 * the score and its chip are left out, the link and the summary become empty strings, and the rows
 * are told that their values are unknown.
 */
function Face({ isEmpty = false, testID, ...fortune }: FortuneHeroCardProps & { testID?: string }) {
  const { t } = useTranslation('home');
  return (
    <HeroSurface style={styles.card} testID={testID}>
      <View style={styles.columns}>
        <View style={styles.left}>
          <Text variant="subhead" weight="regular" style={styles.muted}>
            {fortune.greeting}
          </Text>
          <Text
            variant="title2"
            weight="semiBold"
            numberOfLines={1}
            style={styles.name}
            testID="fortune-hero-user-name"
          >
            {fortune.userName}
          </Text>
          <View style={styles.scoreLine}>
            {!isEmpty && (
              <>
                <Text style={styles.score} testID="fortune-hero-overall-score">
                  {fortune.overallScore}
                </Text>
                <Gradient colors={[PALETTE.brand, PALETTE.brandSoft]} style={styles.chip}>
                  <Text variant="caption2" weight="medium" style={styles.chipLabel}>
                    {t('hero.overallLabel')}
                  </Text>
                </Gradient>
              </>
            )}
          </View>
          <Image
            source={homeAssets.heroVector26}
            resizeMode="stretch"
            style={[styles.stroke, isEmpty && styles.faint]}
          />
        </View>
        <View style={styles.right}>
          <Text variant="caption1" weight="regular" style={styles.more}>
            {isEmpty ? '' : t('more')}
          </Text>
          <FortuneHeroIllustration
            fortuneScore={fortune.fortuneScore}
            fallbackSource={fortune.illustrationFallbackSource}
            containerStyle={styles.illustration}
            opacity={isEmpty ? 0.72 : 1}
          />
        </View>
      </View>
      <MetricGrid>
        {fortune.metrics.map((metric) => (
          <MetricRow key={metric.key} metric={metric} isUnknown={isEmpty} />
        ))}
      </MetricGrid>
      <Text variant="footnote" weight="regular" numberOfLines={2} style={styles.summary}>
        {isEmpty ? '' : fortune.summary}
      </Text>
    </HeroSurface>
  );
}

/**
 * The least height of scoreLine equals the line height of score, both 72, so the line is as tall
 * without its number; change them together. The fixed 16 of `more` and the least 40 of `summary`
 * hold their places in the same way. The right column is 152 wide until 45% is less: in a row of
 * 300 it gets 135.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  columns: { flexDirection: 'row' },
  left: { flex: 1 },
  right: { width: 152, maxWidth: '45%' },
  muted: { color: PALETTE.inkMuted },
  name: { color: PALETTE.ink },
  scoreLine: {
    minHeight: 72,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
    marginTop: 16,
  },
  score: { ...homeFontStyles.scoreDisplay, fontSize: 60, lineHeight: 72, color: PALETTE.brandDeep },
  chip: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, overflow: 'hidden' },
  chipLabel: { color: PALETTE.white },
  stroke: { width: 100, height: 10, marginTop: 4 },
  faint: { opacity: 0.18 },
  more: { height: 16, color: PALETTE.inkMuted, textAlign: 'right' },
  illustration: { height: 164 },
  summary: { minHeight: 40, color: PALETTE.inkSoft },
});
