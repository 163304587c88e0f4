/*
 * Opens the parameters route for one profile or for a pair. Profiles are first converted to the
 * form that the route takes; where that gives nothing, an error toast appears instead and no route
 * is pushed.
 */
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import type { ChartProfile } from '../chart-data/models';
import type { PairSide } from '../chart-data/parameter-models';
import type { PairMode, TimedMode } from '../modes';
import { toZodiacParametersRouteProfile } from '../parameters/parameters-request';
import { pushZodiacParametersRoute } from '../parameters/parameters-route';

/**
 * A timed mode has to bring its date. Testing the mode narrows the type, so that targetDate can be
 * read.
 */
type OnePerson = { profile: ChartProfile | undefined; title: string } & (
  | { mode: 'natal' }
  | { mode: TimedMode; targetDate: Date }
);

const sayDetailsAreMissing = () =>
  void showErrorToast(appI18n.getFixedT(null, 'home')('astrologyHome.noSubject'));

export function openSingleProfileParameters(chart: OnePerson): void {
  // Replaces the original profile in the request below, where the date also becomes an ISO string.
  const profile = toZodiacParametersRouteProfile(chart.profile);
  if (!profile) sayDetailsAreMissing();
  else
    pushZodiacParametersRoute(
      chart.mode === 'natal'
        ? { ...chart, profile }
        : { ...chart, profile, targetDate: chart.targetDate.toISOString() },
    );
}

export function openPairParameters(
  profiles: readonly ChartProfile[],
  request: { mode: PairMode; title: string; activePairSide?: PairSide },
): void {
  // Profiles after the second are dropped. With fewer than two, b is undefined and the toast
  // appears.
  const [a, b] = profiles.map(toZodiacParametersRouteProfile);
  if (a && b) pushZodiacParametersRoute({ ...request, selectedProfiles: [a, b] });
  else sayDetailsAreMissing();
}
