import { useIsFocused } from 'expo-router';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppActive } from '@/core/foreground';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import type { FortunePayload } from '../fortune/fortune-payload';
import { getLuckyScoreImage, newHomeAssets, luckyQuestionIcon as QuestionIcon } from '../pictures';
import { LuckyItem } from './LuckyItem';
import { Stage, useIsNarrow } from './Stage';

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
  const isNarrow = useIsNarrow();
  return (
    <View style={styles.hero}>
      <View style={styles.row}>
        <View style={styles.column}>
          <LuckyItem kind="food" value={payload?.luckyFoods} motionEnabled={motionEnabled} />
          <LuckyItem kind="number" value={payload?.luckyNumber} motionEnabled={motionEnabled} />
        </View>
        <View style={[styles.centre, isNarrow && styles.narrowCentre]}>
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
          <Stage figure={getLuckyScoreImage(score)} />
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

export function LuckyScoreTooltip({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation('home');
  return (
    <View aria-live="polite" onTouchStart={keepTouch} style={[styles.bubble, style]}>
      <View style={styles.tip} />
      <Text variant="caption1" weight="regular" style={styles.explanation}>
        {t('newHome.lucky.scoreExplanation')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { zIndex: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 176 },
  column: { zIndex: 1, flex: 1, gap: 14 },
  centre: { zIndex: 0, width: 169, alignItems: 'center' },
  narrowCentre: { width: 136 },
  score: { fontSize: 44, lineHeight: 50, color: PALETTE.brandDeep },
  help: { position: 'absolute', top: 2, right: -26, padding: 3 },
  underline: { marginTop: -6 },
  pill: {
    minWidth: 100,
    maxWidth: 150,
    minHeight: 34,
    marginTop: 0,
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
    zIndex: 2,
    top: 58,
    left: '50%',
    marginLeft: -115,
    width: 230,
    maxWidth: '100%',
    padding: 12,
    borderRadius: 16,
    backgroundColor: PALETTE.white,
    boxShadow: '0px 8px 24px rgba(75, 28, 156, 0.22)',
  },
  tip: {
    position: 'absolute',
    top: -5,
    right: 68,
    width: 12,
    height: 12,
    borderRadius: 2,
    backgroundColor: PALETTE.white,
    transform: [{ rotate: '45deg' }],
  },
  explanation: { color: PALETTE.inkSoft, lineHeight: 19 },
});
