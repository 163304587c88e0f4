/*
 * Shows the western and the bazi charts as two panels of one screen, with a switcher at the
 * bottom. Both panels stay mounted; the reducer in host-state decides which is in front and what
 * is handed over when they change places. Panels report their picker and their shown pair through
 * callbacks, and receive a pair, mode or tab as a resume request. A consultation bypasses all of
 * this and renders a single screen.
 */
import { useLocalSearchParams } from 'expo-router';
import { type Dispatch, memo, type ReactNode, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstParam } from '@/core/route-params';
import type { HostSwitcherContext } from '@/features/charts/public/host-panel';
import {
  AstrologyBottomModeSwitcher,
  type ChartSurface,
  getSwitcherLabels,
} from '@/features/charts/public/mode-switcher';
import { parseBaziRoutePairProfiles } from '@/features/user-profile/public/route-pair';
import { useTranslation } from '@/i18n';
import { inertProps } from '@/platform/inert';
import type { AstrologyMode } from '../modes';
import { AstrologyScreen } from '../screen/AstrologyScreen';
import type { AstrologyPanelHandle } from '../screen/host-link';
import { BaziScreenOnDemand } from './BaziScreenOnDemand';
import { type HostEvent, openHost, reduceHost } from './host-state';

interface HostProps {
  initialSurface?: ChartSurface;
  astrologyForcedMode?: AstrologyMode;
}

// A consultation shows one kind of chart, with no way over to the other.
export function AstrologyBaziHostScreen(props: HostProps) {
  const params = useLocalSearchParams();
  // Either sign is enough: any consultationScope at all, or lockProfiles being exactly 'true'.
  const isConsultation = params.consultationScope !== undefined || firstParam(params.lockProfiles) === 'true';
  const alone =
    props.initialSurface === 'bazi' ? (
      <BaziScreenOnDemand />
    ) : (
      <AstrologyScreen forcedMode={props.astrologyForcedMode} />
    );
  // The shell is a component of its own, so its reducer and hooks exist only outside a
  // consultation.
  return isConsultation ? alone : <AstrologyBaziHostShell {...props} params={params} />;
}

/**
 * A change of host state re-renders the shell, but a memoized panel is skipped as long as its
 * props keep their identity.
 */
const HostAstrologyPanel = memo(AstrologyScreen);
const HostBaziPanel = memo(BaziScreenOnDemand);

/**
 * Binds a panel's callbacks to its own name, so the reducer can tell which of the two is
 * reporting. The surface is marked active for both, including the one moved aside.
 */
const connect = (panel: ChartSurface, dispatch: Dispatch<HostEvent>) => ({
  embeddedInHost: true,
  hostSurfaceActive: true,
  onHostPickerVisibilityChange: (isOpen: boolean) => dispatch({ type: 'picker', panel, isOpen }),
  onHostSwitcherContextChange: (context: HostSwitcherContext) =>
    dispatch({ type: 'context', panel, context }),
});

function AstrologyBaziHostShell({
  initialSurface = 'astrology',
  astrologyForcedMode,
  params,
}: HostProps & { params: Partial<Record<string, string | string[]>> }) {
  const { t } = useTranslation('home');
  const { bottom } = useSafeAreaInsets();
  // The opening runs once, on mount; route params that change later don't reset the surface or the
  // resumes.
  const [{ surface, contexts, isPickerOpen, resumes }, dispatch] = useReducer(reduceHost, undefined, () =>
    openHost({
      surface: initialSurface,
      forcedMode: astrologyForcedMode,
      tab: firstParam(params.tab),
      routePair: parseBaziRoutePairProfiles(params.selectedProfiles),
    }),
  );
  // Held in state so the callbacks are created once. New ones on each render would defeat the memo
  // of both panels.
  const [links] = useState(() => ({
    astrology: connect('astrology', dispatch),
    bazi: connect('bazi', dispatch),
  }));
  // With astrology already in front, a press on synastry goes straight to the panel through this
  // handle, since showing the same surface again changes nothing. From bazi the press only brings
  // the astrology panel forward.
  const astrologyPanel = useRef<AstrologyPanelHandle>(null);
  // The switcher below looks at the picker and the pair of the front panel alone, so a picker left
  // open in the hidden one doesn't hide it.
  const showsAstrology = surface === 'astrology';

  return (
    <View style={styles.host}>
      <HostPanelSlot active={showsAstrology} testID="host-astrology-panel">
        <HostAstrologyPanel
          {...links.astrology}
          forcedMode={astrologyForcedMode}
          hostPanelRef={astrologyPanel}
          hostResume={resumes.astrology}
          visible={showsAstrology}
        />
      </HostPanelSlot>
      <HostPanelSlot active={!showsAstrology} testID="host-bazi-panel">
        <HostBaziPanel {...links.bazi} hostResume={resumes.bazi} />
      </HostPanelSlot>
      {!isPickerOpen[surface] && (
        <AstrologyBottomModeSwitcher
          {...getSwitcherLabels(t, contexts[surface].isPairResult)}
          activeMode={surface}
          bottomInset={bottom}
          onSynastryPress={() =>
            showsAstrology
              ? astrologyPanel.current?.pressSynastrySwitcher()
              : dispatch({ type: 'show', panel: 'astrology' })
          }
          onBaziPress={() => dispatch({ type: 'show', panel: 'bazi' })}
        />
      )}
    </View>
  );
}

// The hidden panel is only moved aside, and so keeps its charts and how far it was scrolled.
const HostPanelSlot = ({ active, ...slot }: { active: boolean; testID: string; children: ReactNode }) => (
  <View
    {...slot}
    {...inertProps(!active)}
    style={[StyleSheet.absoluteFill, active ? styles.shown : styles.aside]}
  />
);

/**
 * Both panels fill the host. The one aside is shifted out of view and clipped by the host's hidden
 * overflow, and it takes no touches.
 */
const styles = StyleSheet.create({
  host: { flex: 1, overflow: 'hidden' },
  shown: { zIndex: 1 },
  aside: { zIndex: 0, pointerEvents: 'none', transform: [{ translateX: 4096 }] },
});
