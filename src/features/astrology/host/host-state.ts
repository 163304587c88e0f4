/*
 * Holds the state of the two-panel host as pure functions. openHost makes the first state from the
 * route, and reduceHost answers the panels' events. Panels keep the host informed of the pair they
 * show; when the surface changes, that stored pair becomes a resume request for the panel coming
 * forward. Events that change nothing return the same state object, which lets React skip the
 * update.
 */
import { BAZI_TABS, type BaziHostResume } from '@/features/bazi/public/tabs';
import type { HostSwitcherContext } from '@/features/charts/public/host-panel';
import type { ChartSurface } from '@/features/charts/public/mode-switcher';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import type { AstrologyMode } from '../modes';
import type { AstrologyHostResume } from '../screen/host-link';

interface HostState {
  surface: ChartSurface;
  contexts: Record<ChartSurface, HostSwitcherContext>;
  isPickerOpen: Record<ChartSurface, boolean>;
  /**
   * A request stays here after it was handed over; a repeated hand-over is recognised by its new
   * token, not by its content.
   */
  resumes: { astrology?: AstrologyHostResume; bazi?: BaziHostResume };
  // One count serves both panels.
  lastToken: number;
}

export type HostEvent =
  | { type: 'context'; panel: ChartSurface; context: HostSwitcherContext }
  | { type: 'picker'; panel: ChartSurface; isOpen: boolean }
  | { type: 'show'; panel: ChartSurface };

interface Opening {
  surface: ChartSurface;
  forcedMode?: AstrologyMode;
  tab?: string;
  routePair: readonly RouteProfile[];
}

const NO_PAIR: HostSwitcherContext = { isPairResult: false, pairProfiles: [] };

/**
 * Route text is free, so it only counts when it equals a known tab; anything else gives undefined.
 */
const normalizeBaziTab = (text: string | undefined) => BAZI_TABS.find((tab) => tab === text);

function getFirstResumes({
  surface,
  forcedMode = 'synastry',
  tab: routeTab,
  routePair,
}: Opening): HostState['resumes'] {
  // Fewer than two profiles give false, and spreading false adds nothing to the request.
  const pair = routePair.length >= 2 && { selectedProfiles: routePair };
  // Astrology has no use for the tab. Without a pair it gets no request, so a forced mode alone
  // doesn't create one.
  if (surface === 'astrology') return pair ? { astrology: { token: 0, mode: forcedMode, ...pair } } : {};
  const tab = normalizeBaziTab(routeTab);
  // Either a tab or a pair is enough for bazi, and the one that is missing is left out of the
  // request.
  return tab || pair ? { bazi: { token: 0, ...(tab && { tab }), ...pair } } : {};
}

export const openHost = (opening: Opening): HostState => ({
  surface: opening.surface,
  contexts: { astrology: NO_PAIR, bazi: NO_PAIR },
  isPickerOpen: { astrology: false, bazi: false },
  resumes: getFirstResumes(opening),
  lastToken: 0,
});

/**
 * Profiles are compared by id and in order, so a pair with its two sides swapped is a new context,
 * while other changed fields go unnoticed.
 */
const isSameContext = (one: HostSwitcherContext, other: HostSwitcherContext) =>
  one.isPairResult === other.isPairResult &&
  one.pairProfiles.length === other.pairProfiles.length &&
  one.pairProfiles.every(({ id }, index) => id === other.pairProfiles[index]?.id);

// The pair that the leaving panel shows goes along.
function show(state: HostState, surface: ChartSurface): HostState {
  if (surface === state.surface) return state;
  const { isPairResult, pairProfiles } = state.contexts[state.surface];
  // With nothing to carry, the old requests keep their tokens and the panel coming forward isn't
  // asked to do anything.
  if (!isPairResult || pairProfiles.length < 2) return { ...state, surface };
  // The count goes up by one per hand-over, whichever way: over to bazi takes 1, back to astrology
  // takes 2.
  const request = { token: state.lastToken + 1, selectedProfiles: pairProfiles };
  const resume: HostState['resumes'] =
    surface === 'bazi'
      ? { bazi: { ...request, tab: 'match' } }
      : { astrology: { ...request, mode: 'synastry' } };
  // Only the target panel's request is replaced; the other one stays as it was, token included.
  return { ...state, surface, lastToken: request.token, resumes: { ...state.resumes, ...resume } };
}

export function reduceHost(state: HostState, event: HostEvent): HostState {
  const { panel } = event;
  switch (event.type) {
    case 'show':
      return show(state, panel);
    case 'picker':
      if (state.isPickerOpen[panel] === event.isOpen) return state;
      return { ...state, isPickerOpen: { ...state.isPickerOpen, [panel]: event.isOpen } };
    case 'context': {
      if (isSameContext(state.contexts[panel], event.context)) return state;
      // The list is copied, so a later change to the panel's own array doesn't reach the state.
      const context = { ...event.context, pairProfiles: [...event.context.pairProfiles] };
      return { ...state, contexts: { ...state.contexts, [panel]: context } };
    }
  }
}
