/*
 * Loads the readings for the current profile and pair and lays the tabs out as pages that can be
 * swiped. The selected tab belongs to the parent: a swipe is reported through selectTab, and
 * activeTab decides which page the pager shows. Queries start here rather than in the tabs, apart
 * from the flow tab, which receives only the profile. Answered puts failure and loading states in
 * front of the other three.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { inertProps } from '@/platform/inert';
import { Pager } from '@/platform/pager';
import { usePager } from '@/ui/page/use-pager';
import { BirthCalTabContent } from '../birth/BirthCalTabContent';
import { ChartTabContent } from '../chart/ChartTabContent';
import { FlowTabContent } from '../flow/FlowTabContent';
import { MatchTabContent } from '../match/MatchTabContent';
import { Answered } from '../parts/Answered';
import { shared } from '../parts/page';
import {
  hasAddress,
  useBaziHepan,
  useBaziJingsuan,
  useBaziPaipan,
  useRefetchWhenCorrected,
} from '../server/queries';
import { CHART_LOCALE } from '../terms/chinese';
import type { Screen } from './use-bazi-screen';

export function BaziPages({ tabs, activeTab, profile, pair, selectTab }: Screen) {
  const { i18n } = useTranslation('bazi');
  const { width } = useWindowDimensions();
  // Unknown until the first layout; pages get this measured height explicitly.
  const [height, setHeight] = useState<number>();
  const reading = useBaziJingsuan(profile, CHART_LOCALE);
  // The same reading in the app's language, next to the one in the chart's. Its loading state is
  // passed on separately and doesn't hold the page back.
  const localized = useBaziJingsuan(profile, i18n.language);
  const chart = useBaziPaipan(profile, CHART_LOCALE);
  // A profile that fails hasAddress becomes null instead of being filtered out, so the other one
  // keeps its place in the pair.
  const match = useBaziHepan(
    pair.map((one) => (hasAddress(one) ? one : null)),
    CHART_LOCALE,
  );
  useRefetchWhenCorrected(profile);

  const { pagerProps } = usePager({
    pageCount: tabs.length,
    pageWidth: width,
    selectedIndex: tabs.indexOf(activeTab),
    // The flow's own rows scroll sideways.
    isLocked: activeTab === 'flow',
    onSelect(index) {
      // An index without a tab counts as the current one.
      const tab = tabs[index] ?? activeTab;
      // The match page needs two profiles. With fewer, the pager is given the current tab's index
      // again, and selectTab still hears of the wish for a match.
      if (tab === 'match' && pair.length < 2) pagerProps.onTurn(tabs.indexOf(activeTab));
      selectTab(tab);
    },
  });

  const pages = {
    'birth-cal': (
      <Answered hidesWhileLoading query={reading}>
        <BirthCalTabContent
          profile={profile}
          result={reading.data}
          isLoading={reading.isLoading}
          localizedResult={localized.data}
          localizedIsLoading={localized.isLoading}
        />
      </Answered>
    ),
    chart: (
      <Answered query={chart}>
        <ChartTabContent profile={profile} result={chart.data} isLoading={chart.isLoading} />
      </Answered>
    ),
    flow: <FlowTabContent profile={profile} />,
    match: (
      <Answered hidesWhileLoading query={match}>
        <MatchTabContent selectedProfiles={pair} result={match.data} isLoading={match.isLoading} />
      </Answered>
    ),
  };

  // Pages other than the active one stay mounted but inert.
  return (
    <View style={shared.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Pager {...pagerProps} hasKeys={false} isNested style={StyleSheet.absoluteFill} testID="bazi-pager">
        {tabs.map((tab) => (
          <View key={tab} {...inertProps(tab !== activeTab)} style={{ width, height }}>
            {pages[tab]}
          </View>
        ))}
      </Pager>
    </View>
  );
}
