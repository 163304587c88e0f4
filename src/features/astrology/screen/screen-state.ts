import type { UserProfile } from '@orlavo/shared-types/profile';
import { isolateText } from '@/core/text/isolate-text';
import { type ProfileSnapshot, toTemporaryUserProfile } from '@/features/charts/public/temporary-profile';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import type { Translate } from '@/i18n';
import type { PairSide } from '../chart-data/parameter-models';
import { PAIR_RESULT_TABS, type PairResultTab } from '../layout/pair-result-tabs';
import {
  ASTROLOGY_MODE_TITLE_KEYS,
  ASTROLOGY_MODES,
  type AstrologyMode,
  isAstrologyMode,
  isPairMode,
  type PairMode,
  type TimedMode,
} from '../modes';
import type { AstrologyHostResume } from './host-link';

// What the screen is told: by its route, its host and the stores.
export interface ScreenInputs {
  userId: string | undefined;
  profiles: readonly UserProfile[];
  selectedProfileId: string | null;
  hasOwnProfile: boolean;
  // Until the server has told the profiles, nobody is asked to make one.
  areProfilesKnown: boolean;
  forcedMode?: AstrologyMode;
  routeMode?: AstrologyMode;
  routeProfiles: readonly ProfileSnapshot[];
  consultationScope?: 'single' | 'pair';
  isLocked: boolean;
  hostResume?: AstrologyHostResume;
  // False only in a host that has put the screen to rest.
  isSurfaceActive: boolean;
  // The page has the focus, and no other panel of a host is shown.
  isInView: boolean;
}

export interface ScreenState {
  access?: { userId: string | undefined; isGranted: boolean };
  activeMode: AstrologyMode;
  activeSynastryChartView: PairSide;
  targetDates: Record<TimedMode, Date>;
  heldPair: readonly ProfileSnapshot[];
  picker?: { mode: PairMode; selectedIds: readonly string[] };
  // The route's profiles as they were when another user signed in. They don't count for that user.
  spentRouteProfiles?: readonly ProfileSnapshot[];
}

export type Page = AstrologyMode | PairResultTab;

const SINGLE_PROFILE_MODES = ASTROLOGY_MODES.filter((mode) => !isPairMode(mode));
const NOBODY: UserProfile[] = [];

export const normalizeMode = (text: string): AstrologyMode => (isAstrologyMode(text) ? text : 'natal');

export const normalizeConsultationScope = (text: string | undefined) =>
  text === 'single' || text === 'pair' ? text : undefined;

export const modeFromTab = (tab: string): AstrologyMode =>
  ASTROLOGY_MODES.find((mode) => ASTROLOGY_MODE_TITLE_KEYS[mode] === tab) ?? 'natal';

const getAvailableModes = ({ consultationScope }: ScreenInputs): readonly AstrologyMode[] =>
  consultationScope === 'single' ? SINGLE_PROFILE_MODES : ASTROLOGY_MODES;

export function resolveAccessibleMode(inputs: ScreenInputs): AstrologyMode {
  const mode = inputs.forcedMode ?? inputs.routeMode ?? 'natal';
  const lacksPair = isPairMode(mode) && inputs.routeProfiles.length < 2;
  return lacksPair || !getAvailableModes(inputs).includes(mode) ? 'natal' : mode;
}

// Everything that follows from the state and the inputs.
export function deriveScreen(state: ScreenState, inputs: ScreenInputs) {
  const { access, activeMode, heldPair } = state;
  const { isLocked, userId } = inputs;
  const findOwn = (id: string | null | undefined) =>
    inputs.profiles.find((profile) => profile.id === id && profile.userId === userId);

  const hasAccess = access !== undefined && access.userId === userId && access.isGranted;
  const isRouteValid = state.spentRouteProfiles !== inputs.routeProfiles;
  const firstOfRoute = isRouteValid ? inputs.routeProfiles[0] : undefined;
  const resolvedPair = isLocked
    ? heldPair.flatMap((snapshot) => (isRouteValid && toTemporaryUserProfile(snapshot)) || [])
    : heldPair.flatMap(({ id }) => findOwn(id) ?? []);
  const profile = isLocked
    ? toTemporaryUserProfile(firstOfRoute)
    : (findOwn(firstOfRoute?.id) ?? findOwn(inputs.selectedProfileId));

  const availableModes = getAvailableModes(inputs);
  const hasPair = resolvedPair.length >= 2;
  const isHome = !inputs.consultationScope && !isLocked;
  const isPairResult = isHome && hasPair && isPairMode(activeMode);
  const activePairResultTab: PairResultTab =
    activeMode === 'composite' ? 'composite' : `synastry-${state.activeSynastryChartView}`;
  const tabModes = isHome && !isPairResult ? SINGLE_PROFILE_MODES : availableModes;
  const pagerPages: readonly Page[] = isPairResult ? PAIR_RESULT_TABS : tabModes;

  return {
    hasAccess,
    availableModes,
    resolvedPair,
    hasPair,
    isHome,
    isPairResult,
    pairProfiles: hasAccess ? resolvedPair : NOBODY,
    selectedProfile: hasAccess ? profile : undefined,
    activePairResultTab,
    tabs: tabModes.map((mode) => ASTROLOGY_MODE_TITLE_KEYS[mode]),
    pagerPages,
    activePagerIndex: Math.max(0, pagerPages.indexOf(isPairResult ? activePairResultTab : activeMode)),
  };
}

type ScreenView = ReturnType<typeof deriveScreen>;

export function buildTitle({
  activeMode,
  t,
  selectedProfile,
  pairProfiles,
}: Pick<ScreenView, 'selectedProfile' | 'pairProfiles'> & {
  activeMode: AstrologyMode;
  t: Translate<'home'>;
}): string {
  const names = isPairMode(activeMode)
    ? pairProfiles.map((profile) => isolateText(getUserProfileDisplayName(profile))).join(' & ')
    : getUserProfileDisplayName(selectedProfile);
  return names || t(ASTROLOGY_MODE_TITLE_KEYS[activeMode]);
}
