import { useIsFocused } from 'expo-router';
import { type GestureResponderEvent, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppActive } from '@/core/foreground';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import type { FortunePayload } from '../fortune/fortune-payload';
import { getLuckyScoreImage, newHomeAssets, luckyQuestionIcon as QuestionIcon } from '../pictures';
import { LuckyItem } from './LuckyItem';

interface LuckyTodayHeroProps {
  score: number | null;
  payload?: FortunePayload;
  helpOpen: boolean;
  inlineScoreHelp?: boolean;
  onHelpToggle(): void;
  onBirthChart(): void;
  isLoading: boolean;
  error?: unknown;
  onRetry(): void;
}

const keepTouch = (event: GestureResponderEvent) => event.stopPropagation();

export function LuckyTodayHero({
  score,
  payload,
  helpOpen,
  inlineScoreHelp = true,
  isLoading,
  error,
  ...on
}: LuckyTodayHeroProps) {
  const { t } = useTranslation('home');
  const [isFocused, isActive] = [useIsFocused(), useAppActive()];
  const motionEnabled = isFocused && isActive && (Boolean(payload) || !isLoading);
  const isNarrow = useWindowDimensions().width < 360;
  const picture = getLuckyScoreImage(score);
  return (
    <View style={styles.hero}>
      <View style={styles.row}>
        <View style={styles.column}>
          <LuckyItem kind="food" value={payload?.luckyFoods} motionEnabled={motionEnabled} />
          <LuckyItem kind="number" value={payload?.luckyNumber} motionEnabled={motionEnabled} />
        </View>
        <View style={[styles.centre, isNarrow && styles.narrowCentre]}>
          <View style={[styles.halo, isNarrow && styles.narrowHalo]} />
          <View>
            <Text weight="bold" style={styles.score} testID="lucky-score">
              {Number.isFinite(score) ? score : '—'}
            </Text>
            <Pressable
              analytics="new_home.lucky.score_help"
              accessibilityRole="button"
              accessibilityLabel={t('newHome.lucky.scoreHelp')}
              aria-expanded={helpOpen}
              hitSlop={10}
              onTouchStart={keepTouch}
              onPress={() => on.onHelpToggle()}
              style={styles.help}
            >
              <QuestionIcon width={18} />
            </Pressable>
          </View>
          <newHomeAssets.scoreUnderline style={styles.underline} />
          {picture ? (
            <Image source={picture} resizeMode="contain" style={styles.picture} />
          ) : (
            <View style={styles.picture} />
          )}
          <Pressable
            analytics="new_home.lucky.birth_chart"
            accessibilityRole="button"
            hitSlop={6}
            onPress={() => on.onBirthChart()}
            style={styles.pill}
          >
            <Text variant="footnote" weight="semiBold" style={styles.action}>
              {t('newHome.lucky.birthChart')}
            </Text>
          </Pressable>
        </View>
        <View style={styles.column}>
          <LuckyItem kind="jewelry" value={payload?.luckyAccessory} motionEnabled={motionEnabled} />
          <LuckyItem kind="color" value={payload?.luckyColor} motionEnabled={motionEnabled} />
        </View>
      </View>
      {Boolean(error) && (
        <Pressable
          analytics="new_home.lucky.retry"
          accessibilityRole="button"
          onPress={() => on.onRetry()}
          style={styles.retry}
        >
          <Text variant="footnote" weight="semiBold" style={styles.action}>
            {t('newHome.lucky.retry')}
          </Text>
        </Pressable>
      )}
      {helpOpen && inlineScoreHelp && <LuckyScoreTooltip />}
    </View>
  );
}

export function LuckyScoreTooltip() {
  const { t } = useTranslation('home');
  return (
    <View aria-live="polite" onTouchStart={keepTouch} style={styles.bubble}>
      <Text variant="caption1" weight="regular" style={styles.explanation}>
        {t('newHome.lucky.scoreExplanation')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { zIndex: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 176 },
  column: { flex: 1, gap: 14 },
  centre: { width: 169, alignItems: 'center' },
  narrowCentre: { width: 136 },
  halo: {
    position: 'absolute',
    top: 62,
    width: 150,
    height: 150,
    borderRadius: 75,
    backgroundColor: '#FFF6EC',
    boxShadow:
      '0px 0px 0px 10px rgba(255, 214, 228, 0.55), 0px 0px 0px 22px rgba(217, 184, 255, 0.28), 0px 0px 48px 20px rgba(255, 201, 176, 0.4)',
  },
  narrowHalo: { top: 78, width: 120, height: 120 },
  score: { fontSize: 44, lineHeight: 50, color: PALETTE.brandDeep },
  help: { position: 'absolute', top: 2, right: -26, padding: 3 },
  underline: { marginTop: -6 },
  picture: { width: 140, height: 150, marginTop: 2 },
  pill: {
    minWidth: 100,
    maxWidth: 150,
    minHeight: 34,
    marginTop: -4,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: PALETTE.brand,
    backgroundColor: PALETTE.white,
  },
  action: { color: PALETTE.brand, textAlign: 'center' },
  retry: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  bubble: {
    position: 'absolute',
    top: 34,
    right: 20,
    width: 230,
    maxWidth: '100%',
    padding: 12,
    borderRadius: 16,
    backgroundColor: PALETTE.white,
    boxShadow: '0px 8px 24px rgba(75, 28, 156, 0.22)',
  },
  explanation: { color: PALETTE.inkSoft, lineHeight: 19 },
});
