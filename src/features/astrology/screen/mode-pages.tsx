import type { UseQueryResult } from '@tanstack/react-query';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import type { Translate } from '@/i18n';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { UnknownBirthPlace } from '../chart-data/chart-requests';
import type { ChartData } from '../chart-data/models';
import { AstrologyContentSkeleton } from '../layout/AstrologyContentSkeleton';
import { ZodiacScrollLayout } from '../layout/ZodiacScrollLayout';
import { ASTROLOGY_MODE_TITLE_KEYS, isPairMode } from '../modes';
import { NatalChartStage } from '../results/NatalChartStage';
import { openPairParameters, openSingleProfileParameters } from '../results/open-parameters';
import {
  CompositeResultScreenContent,
  type PairContentProps,
  SynastryResultScreenContent,
} from '../results/pair-contents';
import {
  LunarReturnResultScreenContent,
  ProgressedResultScreenContent,
  SolarArcResultScreenContent,
  SolarReturnResultScreenContent,
  TransitResultScreenContent,
} from '../results/timed-contents';
import type { Screen } from './use-screen-controller';

const TIMED_CONTENTS = {
  transit: TransitResultScreenContent,
  progressed: ProgressedResultScreenContent,
  'solar-arc': SolarArcResultScreenContent,
  'solar-return': SolarReturnResultScreenContent,
  'lunar-return': LunarReturnResultScreenContent,
};

interface PageRecord extends Screen {
  chart: UseQueryResult<ChartData>;
  t: Translate<'home'>;
}

export function renderModePage({
  controller,
  state,
  view,
  requestAstrologyAccess,
  chart,
  t,
}: PageRecord): ReactNode {
  const mode = state.activeMode;
  if (chart.isFetching && !chart.data) return <AstrologyContentSkeleton mode={mode} />;

  const { selectedProfile: profile, pairProfiles } = view;
  const title = t(ASTROLOGY_MODE_TITLE_KEYS[mode]);
  // Another try finds the place no better: it is chosen anew in the profile.
  const correctPlace = chart.error instanceof UnknownBirthPlace && {
    message: t('astrologyHome.unknownPlace'),
    retryLabel: t('header.editProfile'),
    onRetry: () =>
      isPairMode(mode) || !profile
        ? router.push('/user-profiles')
        : router.push({ pathname: '/user-profile-edit', params: { profileId: profile.id } }),
  };
  const placeholder = chart.isError ? (
    <LoadFailed
      analytics="astrology.astrology_screen.retry"
      error={chart.error}
      onRetry={chart.refetch}
      {...correctPlace}
    />
  ) : (
    <Empty title={title} message={t('astrologyHome.noSubject')} />
  );
  const content = { chartData: chart.data, placeholder, showHeader: false };

  if (mode === 'natal')
    return (
      <ZodiacScrollLayout embedded>
        {chart.data ? (
          <NatalChartStage
            chartData={chart.data}
            title={title}
            onInfoPress={() => requestAstrologyAccess() && router.navigate('/zodiac/natal-info')}
            onParametersPress={() =>
              requestAstrologyAccess() && openSingleProfileParameters({ mode, profile, title })
            }
          />
        ) : (
          placeholder
        )}
      </ZodiacScrollLayout>
    );

  if (isPairMode(mode)) {
    const pair: PairContentProps = {
      ...content,
      selectedProfiles: pairProfiles,
      onParametersPress: (activePairSide) =>
        requestAstrologyAccess() && openPairParameters(pairProfiles, { mode, title, activePairSide }),
    };
    if (mode === 'composite') return <CompositeResultScreenContent {...pair} />;
    // In a consultation the page switches the sides itself; otherwise the header's tabs do.
    if (!view.isPairResult) return <SynastryResultScreenContent {...pair} />;
    return (
      <SynastryResultScreenContent
        {...pair}
        activeChartView={state.activeSynastryChartView}
        onActiveChartViewChange={controller.setActiveSynastryChartView}
        showSynastryChartToggle={false}
        synastryMetadataVariant="inter-ring"
      />
    );
  }

  const Content = TIMED_CONTENTS[mode];
  const targetDate = state.targetDates[mode];
  return (
    <Content
      {...content}
      selectedProfile={profile}
      targetDate={targetDate}
      onTargetDateChange={(date) => controller.setTargetDate(mode, date)}
      onParametersPress={() =>
        requestAstrologyAccess() && openSingleProfileParameters({ mode, profile, targetDate, title })
      }
    />
  );
}
