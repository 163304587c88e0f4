import { createStore } from 'zustand/vanilla';
import type { ProfileSnapshot } from '@/features/charts/public/temporary-profile';
import type { PairSide } from '../chart-data/parameter-models';
import { type AstrologyMode, isPairMode, type PairMode, type TimedMode } from '../modes';
import { arePairProfilesEqual } from './route-profiles';
import {
  deriveScreen,
  type Page,
  resolveAccessibleMode,
  type ScreenInputs,
  type ScreenState,
} from './screen-state';

interface ScreenDependencies {
  requireProfile: (options: { showDialog: boolean }) => boolean;
  loadProfiles: () => void;
  getUserId: () => string | undefined;
  cancelRequests: (mode: AstrologyMode) => void;
  now: () => Date;
}

// A swipe turns the page when it covers this share of the width, and is so much wider than high.
const SWIPE_SHARE = 0.15;
const SWIPE_FLATNESS = 1.5;

// Which chart the screen shows, and of whom. It is told of every change of its inputs through `update`.
export function createScreenController(
  firstInputs: ScreenInputs,
  { requireProfile, loadProfiles, getUserId, cancelRequests, now }: ScreenDependencies,
) {
  const opened = now();
  const store = createStore<ScreenState>(() => ({
    activeMode: resolveAccessibleMode(firstInputs),
    activeSynastryChartView: 'a',
    targetDates: {
      transit: opened,
      progressed: opened,
      'solar-arc': opened,
      'solar-return': opened,
      'lunar-return': opened,
    },
    heldPair: firstInputs.routeProfiles,
  }));
  const { getState, setState } = store;
  let inputs = firstInputs;
  let pendingHostMode: AstrologyMode | undefined;

  const view = () => deriveScreen(getState(), inputs);

  const lastSeen = new Map<string, unknown[]>();
  function hasChanged(subject: string, ...values: unknown[]): boolean {
    const before = lastSeen.get(subject);
    lastSeen.set(subject, values);
    return !before || values.some((value, index) => value !== before[index]);
  }

  // A consultation's chart is another person's: a master reads it without a profile of their own.
  function recordAccess(showDialog: boolean): boolean {
    const userId = getUserId();
    const isGranted = (inputs.isLocked && userId !== undefined) || requireProfile({ showDialog });
    const { access } = getState();
    if (!access || access.userId !== userId || access.isGranted !== isGranted)
      setState({ access: { userId, isGranted } });
    return isGranted;
  }

  // The user may well have a profile that hasn't come yet: a press then asks the server, not the user.
  function checkAccess(): boolean {
    const isGranted = recordAccess(inputs.areProfilesKnown);
    if (!isGranted && !inputs.areProfilesKnown) loadProfiles();
    return isGranted;
  }

  function switchMode(activeMode: AstrologyMode) {
    const left = getState().activeMode;
    if (activeMode === left) return;
    cancelRequests(left);
    setState({ activeMode });
  }

  // An open picker keeps its picks: it loads the profiles anew, which would ask for it once more.
  function openPicker(mode: PairMode, pair: readonly ProfileSnapshot[] = view().resolvedPair) {
    if (inputs.isLocked) return;
    const selectedIds = getState().picker?.selectedIds ?? pair.slice(0, 2).map(({ id }) => id);
    setState({ picker: { mode, selectedIds } });
  }

  function setActiveModeIfAllowed(mode: AstrologyMode) {
    if (!checkAccess()) return;
    const { availableModes, hasPair } = view();
    if (!availableModes.includes(mode)) return;
    if (isPairMode(mode) && !hasPair) openPicker(mode);
    else switchMode(mode);
  }

  function requestPage(page: Page) {
    if (page !== 'synastry-a' && page !== 'synastry-b') return setActiveModeIfAllowed(page);
    setState({ activeSynastryChartView: page === 'synastry-a' ? 'a' : 'b' });
    setActiveModeIfAllowed('synastry');
  }

  function followRoutePair() {
    const { routeProfiles } = inputs;
    if (!hasChanged('route pair', routeProfiles) || routeProfiles.length !== 2) return;
    if (!arePairProfilesEqual(getState().heldPair, routeProfiles)) setState({ heldPair: routeProfiles });
  }

  function followHost() {
    const resume = inputs.hostResume;
    if (resume && hasChanged('resume', resume.token)) {
      if (resume.selectedProfiles && resume.selectedProfiles.length >= 2)
        setState({ heldPair: resume.selectedProfiles });
      pendingHostMode = resume.mode ?? pendingHostMode;
    }
    if (!pendingHostMode || (isPairMode(pendingHostMode) && !view().hasPair)) return;
    setActiveModeIfAllowed(pendingHostMode);
    pendingHostMode = undefined;
  }

  function followRequestedMode() {
    const { forcedMode, routeMode } = inputs;
    const { hasAccess, hasPair, availableModes } = view();
    const mode = forcedMode ?? routeMode;
    const lacksPair = mode && isPairMode(mode) && !hasPair;
    if (!hasChanged('requested mode', hasAccess, mode, forcedMode, lacksPair) || !hasAccess || !mode) return;
    if (!availableModes.includes(mode)) switchMode('natal');
    else if (!lacksPair) switchMode(mode);
    else if (!forcedMode) openPicker(mode, getState().heldPair);
  }

  // The route of a pair chart asks for its two people whenever it comes into view without them.
  function askForForcedPair() {
    const { forcedMode, isInView, isSurfaceActive, isLocked, profiles } = inputs;
    const { hasAccess, hasPair } = view();
    const isWanting = hasAccess && isInView && isSurfaceActive && !isLocked && !hasPair;
    if (
      !hasChanged('forced pair', isWanting, forcedMode, profiles) ||
      !isWanting ||
      !forcedMode ||
      !isPairMode(forcedMode)
    )
      return;
    if (getState().activeMode === forcedMode) switchMode('natal');
    openPicker(forcedMode);
  }

  // In this order the route's mode wins over the host's.
  function settle() {
    followRoutePair();
    followHost();
    followRequestedMode();
    askForForcedPair();
  }

  return {
    store,
    checkAccess,
    requestPage,
    openPicker,

    update(next: ScreenInputs) {
      const hasUserLeft = inputs.userId !== undefined && inputs.userId !== next.userId;
      if (hasUserLeft) {
        pendingHostMode = undefined;
        setState({ heldPair: [], picker: undefined, spentRouteProfiles: inputs.routeProfiles });
      }
      inputs = next;
      const showDialog = next.isSurfaceActive && next.areProfilesKnown;
      if (hasChanged('access', next.userId, next.hasOwnProfile, showDialog)) recordAccess(showDialog);
      settle();
    },

    swipe(dx: number, dy: number, windowWidth: number) {
      if (Math.abs(dx) < SWIPE_SHARE * windowWidth || Math.abs(dx) <= SWIPE_FLATNESS * Math.abs(dy)) return;
      const { pagerPages, activePagerIndex } = view();
      const page = pagerPages[activePagerIndex - Math.sign(dx)];
      if (page) requestPage(page);
    },

    pick(change: (ids: readonly string[]) => readonly string[]) {
      const { picker } = getState();
      if (picker) setState({ picker: { ...picker, selectedIds: change(picker.selectedIds) } });
    },

    confirmPair(heldPair: readonly ProfileSnapshot[]) {
      const { picker } = getState();
      if (!picker || heldPair.length !== 2) return;
      setState({ heldPair, picker: undefined });
      switchMode(picker.mode);
      settle();
    },

    closePicker: () => setState({ picker: undefined }),
    setActiveSynastryChartView: (side: PairSide) => setState({ activeSynastryChartView: side }),
    setTargetDate: (mode: TimedMode, date: Date) =>
      setState({ targetDates: { ...getState().targetDates, [mode]: date } }),
  };
}

export type ScreenController = ReturnType<typeof createScreenController>;
