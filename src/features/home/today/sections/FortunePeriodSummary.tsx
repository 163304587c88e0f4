/*
 * Shows the fortune text for one period, with a row of tabs to change it and a glass card that
 * opens more. The chosen period and the text both belong to the caller: a tab press only reports
 * the new period, and the card redraws when new props arrive. The card's body is a spinner, the
 * text or an empty message, and a failure gets its own block with a retry.
 */
import type { RefObject } from 'react';
import { Image, StyleSheet, View, type ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';
import { PeriodUnderline } from '../../drawings';
import { FORTUNE_PERIODS, type FortunePeriod } from '../../fortune/fortune-payload';
import { luckyOverallIcon, newHomeAssets } from '../../pictures';
import { HomeGlassBackground } from '../glass';

interface FortunePeriodSummaryProps {
  period: FortunePeriod;
  onPeriodChange(period: FortunePeriod): void;
  /**
   * May be absent or blank; both count as empty.
   */
  summary?: string;
  isLoading: boolean;
  error?: unknown;
  onRetry(): void;
  onMore(): void;
  /**
   * The wanted width of the whole block, tabs included. The style caps it at 100% of the parent,
   * so a larger number does not overflow.
   */
  width: number;
  /**
   * Passed straight to the glass, which falls back to the page's background without it.
   */
  blurTarget?: RefObject<ViewInstance | null>;
}

/**
 * The card can be pressed only when there is text to open, so loading, failure and an empty
 * summary disable it. The failure block is a sibling of the card, not a child, which keeps its
 * retry outside the disabled area. The glass is drawn first and sizes itself to the box around
 * both, so it grows with either.
 */
export function FortunePeriodSummary({
  period,
  summary,
  isLoading,
  error,
  width,
  blurTarget,
  ...on
}: FortunePeriodSummaryProps) {
  const { t } = useTranslation('home');
  // A summary of spaces trims to an empty string, which is falsy: the card is disabled and shows
  // the empty message, just as for a missing summary.
  const text = summary?.trim();
  return (
    <View style={[styles.block, { width }]}>
      <View role="tablist" style={styles.tabs}>
        {FORTUNE_PERIODS.map((each) => (
          <Pressable
            key={each}
            analytics={`new_home.fortune.period.${each}`}
            accessibilityRole="tab"
            accessibilityState={{ selected: each === period }}
            onPress={() => on.onPeriodChange(each)}
            style={styles.tab}
          >
            <Text
              variant="subhead"
              weight={each === period ? 'semiBold' : 'regular'}
              numberOfLines={1}
              style={each === period ? styles.chosen : styles.muted}
            >
              {t(`newHome.lucky.${each}`)}
            </Text>
            {each === period && <PeriodUnderline style={styles.underline} />}
          </Pressable>
        ))}
      </View>
      <View>
        <HomeGlassBackground borderRadius={24} blurTarget={blurTarget} />
        <Pressable
          analytics="new_home.fortune.more"
          accessibilityRole="button"
          disabled={isLoading || Boolean(error) || !text}
          onPress={() => on.onMore()}
          style={styles.card}
        >
          <View style={styles.header}>
            <Image source={luckyOverallIcon} style={styles.icon} />
            <Text variant="callout" weight="semiBold" style={styles.title}>
              {t('newHome.lucky.overall')}
            </Text>
            <Text variant="caption1" weight="regular" style={styles.muted}>
              {t('newHome.more')}
            </Text>
            <View style={styles.arrow}>
              <newHomeAssets.moreArrow width={12} />
            </View>
          </View>
          {isLoading && (
            <ActivityIndicator
              accessibilityLabel={t('newHome.lucky.loading')}
              color={PALETTE.brand}
              style={styles.loading}
            />
          )}
          {!isLoading && !error && (
            <Text weight="regular" numberOfLines={6} style={styles.summary}>
              {text || t('newHome.lucky.empty')}
            </Text>
          )}
        </Pressable>
        {Boolean(error) && (
          <LoadFailed
            compact
            error={error}
            analytics="new_home.lucky.retry"
            retryLabel={t('newHome.lucky.retry')}
            onRetry={on.onRetry}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The spinner's height of 110 equals five lines of summary at 22 each, so the card changes little
 * in height when text of about that length arrives. The title takes the free width and pushes the
 * "more" label and its arrow to the right edge. The underline is absolute, so choosing a tab does
 * not shift its label.
 */
const styles = StyleSheet.create({
  block: { maxWidth: '100%', gap: 10 },
  tabs: { flexDirection: 'row', gap: 4 },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  chosen: { color: PALETTE.brand },
  muted: { color: PALETTE.inkMuted },
  underline: { position: 'absolute', bottom: 2 },
  card: { padding: 16, gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 30, height: 30 },
  title: { flex: 1, marginLeft: 4, color: PALETTE.ink },
  arrow: { transform: [{ rotate: '-90deg' }] },
  loading: { height: 110 },
  summary: { fontSize: 14, lineHeight: 22, color: PALETTE.inkSoft },
});
