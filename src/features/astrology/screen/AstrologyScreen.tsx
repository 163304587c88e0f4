/*
 * Lays out the astrology screen: a header, a swipe area with the page of the active mode, a bottom
 * switcher and, while it is open, the pair picker. useScreenController supplies the state and what
 * is derived from it; presses and swipes go back through its controller, so no mode or picker
 * state is kept here. The same screen object feeds useActiveChart, which yields the chart for the
 * page. useWaysOut gathers the presses that may leave the screen, and useHostReports keeps an
 * embedding host informed.
 */
import { type Href, router, Stack } from 'expo-router';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import ringPicture from '@/assets/astrology/yuan.webp';
import { AstrologyBottomModeSwitcher, getSwitcherLabels } from '@/features/charts/public/mode-switcher';
import { buildBaziScreenRouteParams } from '@/features/user-profile/public/route-pair';
import { useTranslation } from '@/i18n';
import { loadLettersAhead } from '@/platform/fonts';
import { inertProps } from '@/platform/inert';
import { decodePicture } from '@/platform/picture';
import { SwipeArea } from '@/platform/swipe';
import { useAdjustFeatureViewed } from '@/services/adjust/use-adjust-feature-viewed';
import { AppBackground } from '@/ui/look/AppBackground';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { ZodiacPageHeader } from '../layout/ZodiacPageHeader';
import { PAGE_PADDING } from '../layout/ZodiacScrollLayout';
import { ASTROLOGY_MODE_TITLE_KEYS, isPairMode } from '../modes';
import type { AstrologyPanelHandle } from './host-link';
import { renderModePage } from './mode-pages';
import { PairPickerOverlay } from './PairPickerOverlay';
import { buildTitle, modeFromTab } from './screen-state';
import { useActiveChart } from './use-active-chart';
import { type Screen, type ScreenOptions, useScreenController } from './use-screen-controller';
import { WithoutAccess } from './WithoutAccess';

interface AstrologyScreenProps extends ScreenOptions {
  hostPanelRef?: Ref<AstrologyPanelHandle>;
}

export function AstrologyScreen({ hostPanelRef, ...options }: AstrologyScreenProps) {
  // These defaults hold for this component alone; the controller receives the options as they were
  // passed.
  const { embeddedInHost = false, hostSurfaceActive = true, visible = true } = options;
  const { t } = useTranslation('home');
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const screen = useScreenController(options);
  const { controller, state, view, inputs } = screen;
  const { activeMode, picker } = state;
  const chart = useActiveChart(screen);
  const ways = useWaysOut(screen);

  // An embedded screen draws no bottom switcher, so its host needs this handle to pass on a
  // synastry press. Without a dependency list it is renewed on each render, and so acts on the
  // current pair and lock.
  useImperativeHandle(hostPanelRef, () => ({ pressSynastrySwitcher: ways.pressSynastrySwitcher }));
  // Outside a host, the empty object withholds both callbacks, even if they were passed.
  useHostReports(screen, embeddedInHost ? options : {});
  // Ready takes both access and a loaded chart, so a page that still waits for its data doesn't
  // count yet.
  useAdjustFeatureViewed({
    eventName: 'astrologyViewed',
    screenKey: 'astrology',
    ready: view.hasAccess && chart.data !== undefined,
    visible,
  });
  useEffect(loadWheelPartsAhead, []);

  const homeTabsVariant = view.isPairResult ? 'pair' : 'single';
  // The picker is a sibling of the view that gets the inert props, not a child. The page beneath
  // can thus be made inert while the picker still takes presses. Swipes and the bottom switcher
  // are off during that time too.
  return (
    <AppBackground>
      <Stack.Screen options={NO_HEADER} />
      <View {...inertProps(picker !== undefined)} style={styles.screen}>
        <View style={[styles.header, { marginTop: top }]}>
          <ZodiacPageHeader
            title={buildTitle({ ...view, activeMode, t })}
            tabs={view.tabs}
            activeTab={ASTROLOGY_MODE_TITLE_KEYS[activeMode]}
            activePairResultTab={view.activePairResultTab}
            homeTabsVariant={view.isHome ? homeTabsVariant : undefined}
            showProfilesButton={!inputs.isLocked}
            onPrimaryTabPress={(tab) => controller.requestPage(modeFromTab(tab))}
            onPairResultTabPress={controller.requestPage}
            onCompositeEntryPress={ways.openPickerRoute}
            onProfilesPress={ways.pressProfiles}
          />
        </View>
        <SwipeArea
          enabled={visible && hostSurfaceActive && !picker}
          onSwipe={(dx, dy) => controller.swipe(dx, dy, width)}
          style={styles.page}
        >
          {view.hasAccess ? renderModePage({ ...screen, chart, t }) : <WithoutAccess screen={screen} />}
        </SwipeArea>
      </View>
      {view.isHome && !embeddedInHost && !picker && (
        <AstrologyBottomModeSwitcher
          {...getSwitcherLabels(t, view.isPairResult)}
          activeMode="astrology"
          bottomInset={bottom}
          onSynastryPress={ways.pressSynastrySwitcher}
          onBaziPress={ways.pressBaziSwitcher}
        />
      )}
      {picker && <PairPickerOverlay picker={picker} controller={controller} isInView={inputs.isInView} />}
    </AppBackground>
  );
}

// A wheel is drawn as soon as its chart is there. Its letters and its ring come meanwhile.
function loadWheelPartsAhead() {
  loadLettersAhead(FONT_FAMILY.astrologySymbols, '☉');
  // This is only a head start, so a failure is dropped here. Without the catch it would surface as
  // an unhandled rejection.
  decodePicture(ringPicture).catch(() => {});
}

// The controls that may lead to another page. Each asks for the user's own profile first.
function useWaysOut({ controller, state, view, inputs }: Screen) {
  // One guard for all the routes below, so presses on different controls pass through the same
  // one.
  const navigateOnce = useNavigationSingleFlight(400);

  // The access check runs before the guard, so a refused press doesn't start a navigation.
  function go(href: Href) {
    if (controller.checkAccess()) navigateOnce(() => router.navigate(href));
  }

  function openPickerRoute() {
    // While locked, a press does nothing, and access isn't even checked.
    if (!inputs.isLocked) go({ pathname: '/user-profile-picker', params: { mode: 'synastry' } });
  }

  return {
    openPickerRoute,
    // With a pair at hand, the synastry page opens within this screen. Otherwise the picker route
    // comes first, so that a pair can be chosen.
    pressSynastrySwitcher: () => (view.hasPair ? controller.requestPage('synastry') : openPickerRoute()),
    // From a pair result, the pair travels along as route parameters; from a single chart, the
    // plain route is enough.
    pressBaziSwitcher: () =>
      go(
        view.isPairResult
          ? { pathname: '/bazi', params: buildBaziScreenRouteParams('match', view.resolvedPair) }
          : '/bazi',
      ),
    // A single mode leaves for the profile list, and go checks access on the way. A pair mode
    // opens the picker in place without go, so it has to make that check itself.
    pressProfiles() {
      if (!isPairMode(state.activeMode)) go('/user-profiles');
      else if (controller.checkAccess()) controller.openPicker(state.activeMode);
    },
  };
}

function useHostReports(
  { state, view: { isPairResult, pairProfiles } }: Screen,
  { onHostPickerVisibilityChange, onHostSwitcherContextChange }: ScreenOptions,
) {
  const isPickerOpen = state.picker !== undefined;

  // The profiles are compared by reference, so a new array is reported again even if it holds the
  // same people.
  useEffect(() => {
    onHostSwitcherContextChange?.({ isPairResult, pairProfiles });
  }, [onHostSwitcherContextChange, isPairResult, pairProfiles]);

  // The cleanup also runs on unmount, so a host isn't left thinking that a picker is open once
  // this screen is gone. It runs before each change as well: on opening, the host hears false and
  // then true.
  useEffect(() => {
    onHostPickerVisibilityChange?.(isPickerOpen);
    return () => onHostPickerVisibilityChange?.(false);
  }, [onHostPickerVisibilityChange, isPickerOpen]);
}

/**
 * Kept outside the component, so each render hands over the same object.
 */
const NO_HEADER = { headerShown: false };

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingVertical: 12, paddingHorizontal: PAGE_PADDING },
  page: { flex: 1, paddingHorizontal: PAGE_PADDING },
});
