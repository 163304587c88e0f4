/*
 * Shows the written match reading for exactly two routed profiles. The route parameter is resolved
 * into a pair, the pair goes to the match query once the profile gate has passed, and the answer
 * is cut into one expandable card per entry of MATCH_SECTIONS. renderPage then chooses between the
 * gate's own view, the loading view and the reading.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { firstParam } from '@/core/route-params';
import { buildBaziScreenRouteParams } from '@/features/user-profile/public/route-pair';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { InsetPageHeader } from '@/ui/page/headers';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { Answered } from '../parts/Answered';
import { ExpandableText } from '../parts/ExpandableText';
import { GlassCard, renderChevron, SectionHeading, shared, TabPage, Term } from '../parts/page';
import { useProfileGate, WithoutProfile } from '../screen/profile-gate';
import { joinNames, useRouteProfiles } from '../screen/route-profiles';
import { hasAddress, useBaziHepan } from '../server/queries';
import { MATCH_SECTIONS } from './match-view-model';

export function BaziMatchInterpretationScreen() {
  const { t, i18n } = useTranslation('bazi');
  const params = useLocalSearchParams();
  const parameter = firstParam(params.selectedProfiles);
  const gate = useProfileGate(true, firstParam(params.lockProfiles) === 'true');
  const routed = useRouteProfiles(parameter);
  // Any number other than two counts as no pair, which leads to the emptyPair text.
  const pair = routed.length === 2 ? routed : [];
  // Until the gate passes, the query gets an empty list. The reading follows the app's language,
  // unlike the chart and flow tabs with their fixed Chinese terms.
  const match = useBaziHepan(gate.hasPassed ? pair.filter(hasAddress) : [], i18n.language);

  // The page before is the match tab, which still holds the pair and its place.
  function goBack() {
    // With no page to return to, as when this route is opened directly, replace puts the match tab
    // in this page's place, so going back does not lead here again.
    if (router.canGoBack()) router.back();
    else router.replace({ pathname: '/bazi', params: buildBaziScreenRouteParams('match', pair) });
  }

  const cards = MATCH_SECTIONS.map(({ key, section, accentColor }) => {
    // A missing section is allowed. Because || also passes over a text that is blank after trim,
    // the card falls from the detail to the short description and then to the empty note.
    const reading = match.data?.data[section];
    return (
      <GlassCard key={key}>
        <SectionHeading title={t(`matchInterpretation.cards.${key}`)} color={accentColor} />
        <ExpandableText
          text={
            reading?.detail_description?.trim() ||
            reading?.description?.trim() ||
            t('matchInterpretation.emptySection')
          }
          fullyVisibleLines={4}
          expandLabel={t('matchInterpretation.expand')}
          collapseLabel={t('matchInterpretation.collapse')}
          renderToggleIcon={renderChevron}
          analytics="bazi.bazi_match_interpretation.toggle_section"
        />
      </GlassCard>
    );
  });

  function renderPage() {
    if (!gate.hasPassed) return <WithoutProfile gate={gate} />;
    if (match.isLoading) return <Loading message={t('matchInterpretation.loading')} />;
    // The key remounts the page when the route names another pair, so state held inside the cards
    // does not carry over.
    return (
      <Answered query={match}>
        <TabPage key={parameter} testID="bazi-match-interpretation">
          <Term size={16} weight="semiBold" numberOfLines={1}>
            {joinNames(pair)}
          </Term>
          {match.data ? (
            cards
          ) : (
            <GlassCard>
              <Text style={shared.prose}>
                {t(pair.length ? 'matchInterpretation.emptyData' : 'matchInterpretation.emptyPair')}
              </Text>
            </GlassCard>
          )}
        </TabPage>
      </Answered>
    );
  }

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('matchInterpretation.screenTitle')}
        accessibilityLabel={t('matchInterpretation.back')}
        backButtonAnalytics="bazi.bazi_match_interpretation.back"
        onBackPress={goBack}
      />
      {renderPage()}
    </AppBackground>
  );
}
