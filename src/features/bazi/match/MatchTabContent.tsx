/*
 * Shows how two profiles compare: their charts side by side, six scores and two cards of
 * percentages. The response and the chosen profiles go through buildMatchViewModel, and the cards
 * draw from the view it returns. A gate comes before that layout: without a usable pair, or with
 * no data present or on its way, a single card with a sentence is shown. The scores card leads on
 * to the detailed reading, which gets the same pair through its route parameters.
 */
import type { BaziHepanResponse } from '@orlavo/shared-types/bazi';
import { router, useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type RouteProfile, serializeBaziRoutePairProfiles } from '@/features/user-profile/public/route-pair';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { GlassCard, SectionHeading, shared, TabPage } from '../parts/page';
import { CHART_LOCALE, chineseT } from '../terms/chinese';
import { CompareCard, ProfilePanel, ScoreItem } from './match-parts';
import { buildMatchViewModel } from './match-view-model';

interface MatchTabContentProps {
  isLoading?: boolean;
  result?: BaziHepanResponse;
  /**
   * Order matters: the first profile is drawn with the response's male side, the second with its
   * female side.
   */
  selectedProfiles: readonly RouteProfile[];
}

export function MatchTabContent({ isLoading, result, selectedProfiles }: MatchTabContentProps) {
  const { t } = useTranslation('bazi');
  const navigateOnce = useNavigationSingleFlight();
  const { lockProfiles } = useLocalSearchParams();
  // CHART_LOCALE is imported, not a prop, so only a new response or a new array makes this run
  // again. A caller that builds the array on each render undoes the memo.
  const view = useMemo(
    () => buildMatchViewModel(result, selectedProfiles, CHART_LOCALE),
    [result, selectedProfiles],
  );
  // Serves twice: a falsy value means there is no pair to show, a truthy one becomes the route
  // parameter of the reading.
  const pair = serializeBaziRoutePairProfiles(selectedProfiles);

  // Loading without a result passes this gate, and the full layout is then drawn with scores of 0
  // and shares of 0%.
  if (!pair || !(result || isLoading))
    return (
      <TabPage testID="match-tab-content">
        <GlassCard>
          <SectionHeading title={chineseT('tabs.match')} />
          <Text style={shared.prose}>{view.copy(pair ? 'emptyData' : 'emptyPair')}</Text>
        </GlassCard>
      </TabPage>
    );

  const openReading = () =>
    navigateOnce(() =>
      router.navigate({
        pathname: '/bazi/hepan-interpretation',
        params: { selectedProfiles: pair, ...(lockProfiles && { lockProfiles }) },
      }),
    );

  return (
    <TabPage testID="match-tab-content">
      <GlassCard style={styles.charts}>
        <ProfilePanel view={view} side={0} />
        <ProfilePanel view={view} side={1} />
      </GlassCard>
      <GlassCard>
        <SectionHeading title={t('match.interpretationTitle')}>
          <Pressable
            accessibilityRole="button"
            analytics="bazi.match_tab_content.open_match_interpretation"
            hitSlop={12}
            onPress={openReading}
            style={shared.line}
            testID="match-interpretation-trigger"
          >
            <Text variant="footnote" style={styles.link}>
              {t('match.detailCta')}
            </Text>
            <Glyph of={chevronForward} size={14} color={PALETTE.brand} />
          </Pressable>
        </SectionHeading>
        <View style={styles.scores}>
          {view.scores.map((item) => (
            <ScoreItem key={item.title} {...item} />
          ))}
        </View>
      </GlassCard>
      <CompareCard title={view.copy('wuxingCompare')} items={view.wuxingItems} profiles={view.profiles} />
      <CompareCard title={view.copy('tenGodCompare')} items={view.tenGodItems} profiles={view.profiles} />
    </TabPage>
  );
}

const styles = StyleSheet.create({
  charts: { flexDirection: 'row', gap: 0, paddingHorizontal: 2 },
  link: { color: PALETTE.brand },
  scores: { flexDirection: 'row', flexWrap: 'wrap' },
});
