/*
 * Holds the state of the chart screen: the wanted tab, the chosen pair, the open picker and the
 * profile on show. Route parameters and host resume data feed that state through effects, while
 * presses feed it through the returned callbacks. What is shown is derived on each render from the
 * gate, the current user and the profile store. Pair and picker are stored with their owner, so a
 * change of user hides them without a reset.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { firstParam } from '@/core/route-params';
import type { HostPanelProps } from '@/features/charts/public/host-panel';
import { toTemporaryUserProfile } from '@/features/charts/public/temporary-profile';
import { buildBaziScreenRouteParams, type RouteProfile } from '@/features/user-profile/public/route-pair';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useUserId } from '@/store/auth.store';
import { useProfileGate } from './profile-gate';
import { readProfiles, useRouteProfiles } from './route-profiles';
import { BAZI_TABS, type BaziHostResume, type BaziTab } from './tabs';

export type BaziScreenProps = HostPanelProps<BaziHostResume>;

const SINGLE_TABS = BAZI_TABS.filter((tab) => tab !== 'match');
/**
 * One shared array keeps the pair's identity steady while nobody may be shown.
 */
const NOBODY: readonly RouteProfile[] = [];

/** Which tab is shown, and of whom. The people come from the route, the host, the picker or the store. */
export function useBaziScreen({
  embeddedInHost = false,
  hostSurfaceActive = true,
  hostResume,
}: BaziScreenProps) {
  const params = useLocalSearchParams();
  const scope = firstParam(params.consultationScope);
  const isLocked = firstParam(params.lockProfiles) === 'true';
  const tabParam = firstParam(params.tab);
  // An unknown tab such as "xyz" becomes 'birth-cal', while a missing one stays undefined and so
  // expresses no wish.
  const routeTab =
    tabParam === undefined ? undefined : (BAZI_TABS.find((tab) => tab === tabParam) ?? 'birth-cal');
  const routeProfiles = useRouteProfiles(firstParam(params.selectedProfiles));
  const tabs: readonly BaziTab[] = scope === 'single' ? SINGLE_TABS : BAZI_TABS;

  const owner = useUserId();
  const profiles = useUserProfileStore((store) => store.profiles);
  const selectedProfileId = useUserProfileStore((store) => store.selectedProfileId);
  const gate = useProfileGate(!embeddedInHost || hostSurfaceActive, isLocked);

  const [wantedTab, setWantedTab] = useState<BaziTab>(routeTab ?? 'birth-cal');
  const [chosen, setChosen] = useState({ owner, pair: routeProfiles as readonly RouteProfile[] });
  const [picker, setPicker] = useState<{ owner: typeof owner; selectedIds: readonly string[] }>();

  const ownProfile = (id?: string | null) => profiles.find((one) => one.id === id && one.userId === owner);
  const pair = useMemo(() => {
    if (!gate.hasPassed || chosen.owner !== owner) return NOBODY;
    // The stored profile replaces the chosen copy of the same id, so later edits show up here.
    // People who are not in the user's store keep the data they came with.
    return chosen.pair.map(
      (entry) => profiles.find(({ id, userId }) => id === entry.id && userId === owner) ?? entry,
    );
  }, [gate.hasPassed, chosen, owner, profiles]);
  const hasPair = pair.length >= 2;
  // A wish for the match waits until there is a pair.
  const [singleTab, setSingleTab] = useState<BaziTab>('birth-cal');
  // Remembers the last tab other than the match. With 'flow' shown and 'match' wanted but no pair,
  // 'flow' stays active, and the match appears as soon as two people are there.
  if (wantedTab !== 'match' && wantedTab !== singleTab) setSingleTab(wantedTab);
  const activeTab = wantedTab === 'match' && !(hasPair && tabs.includes('match')) ? singleTab : wantedTab;

  const [first] = routeProfiles;
  // A locked screen shows the person of the route and never falls back to the user's own data.
  // Otherwise the stored profile with the link's id comes first, then the link's own data, then
  // the profile selected in the store.
  const profile = isLocked
    ? toTemporaryUserProfile(first)
    : (ownProfile(first?.id) ?? toTemporaryUserProfile(first) ?? ownProfile(selectedProfileId));

  // An effect event reads the current owner without making the effects below rerun when the owner
  // changes.
  const takePair = useEffectEvent((pair: readonly RouteProfile[]) => setChosen({ owner, pair }));
  useEffect(() => {
    if (routeProfiles.length === 2) takePair(routeProfiles);
  }, [routeProfiles]);
  // Starts at the tab that already seeded wantedTab, so the first render's tab is not followed a
  // second time and opens no picker.
  const followedTab = useRef(routeTab);
  const followRoute = useEffectEvent((tab: BaziTab) => {
    // The pair of the same navigation has only just been queued by the effect above, so hasPair
    // may still be false. Counting routeProfiles keeps the picker closed when the link brings both
    // people.
    if (tab === 'match' && tabs.includes(tab) && !hasPair && routeProfiles.length < 2) openPicker();
    else setWantedTab(tab);
  });
  useEffect(() => {
    if (routeTab && routeTab !== followedTab.current) followRoute(routeTab);
    followedTab.current = routeTab;
  }, [routeTab]);
  // Runs after the route effects, so on mount the host's pair and tab win over those of the route.
  useEffect(() => {
    const resumed = readProfiles(hostResume?.selectedProfiles ?? []);
    if (resumed.length >= 2) takePair(resumed);
    if (hostResume?.tab) setWantedTab(hostResume.tab);
  }, [hostResume]);

  // The pair is passed in because a pair set in the same press is not yet visible in this closure.
  // Embedded and locked screens leave the route untouched.
  function show(tab: BaziTab, shownPair: readonly RouteProfile[]) {
    setWantedTab(tab);
    if (!embeddedInHost && !isLocked) router.setParams(buildBaziScreenRouteParams(tab, shownPair));
  }

  // At most the first two of the pair are preselected, as the pair itself may hold more.
  function openPicker() {
    if (gate.hasPassed && !isLocked) setPicker({ owner, selectedIds: pair.slice(0, 2).map(({ id }) => id) });
  }

  return {
    gate,
    tabs,
    activeTab,
    pair,
    hasPair,
    isLocked,
    openPicker,
    isConsultation: scope === 'single' || scope === 'pair',
    profile: (gate.hasPassed && profile) || null,
    selectTab(tab: BaziTab) {
      if (!gate.check()) return;
      // The tab stays as it is until the picker confirms, so closing the picker changes nothing.
      if (tab === 'match' && !hasPair) openPicker();
      else show(tab, pair);
    },
    picker: picker &&
      picker.owner === owner && {
        selectedIds: picker.selectedIds,
        // A change that arrives after closing finds no open picker and does not reopen it.
        setSelectedIds: (change: (ids: readonly string[]) => readonly string[]) =>
          setPicker((open) => open && { ...open, selectedIds: change(open.selectedIds) }),
        onClose: () => setPicker(undefined),
        onConfirm(confirmed: readonly RouteProfile[]) {
          setChosen({ owner, pair: confirmed });
          setPicker(undefined);
          show('match', confirmed);
        },
      },
  };
}

export type Screen = ReturnType<typeof useBaziScreen>;
