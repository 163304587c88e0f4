/*
 * Puts the whole screen together: header, pages or the notice shown without a profile, the mode
 * switcher and the profile picker laid over everything. State and decisions come from
 * useBaziScreen, and this component turns them into layout and navigation. When it sits inside a
 * host, two callbacks keep the host informed of the pair and of the picker, and the host's
 * presence removes the switcher here. The match tab changes the title, what the profiles button
 * does and where the switcher leads.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AstrologyBottomModeSwitcher, getSwitcherLabels } from '@/features/charts/public/mode-switcher';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { UserProfilePickerPanel } from '@/features/user-profile/public/pair-picker';
import { requireCurrentPersonalProfile } from '@/features/user-profile/public/requirement';
import { serializeBaziRoutePairProfiles } from '@/features/user-profile/public/route-pair';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { inertProps } from '@/platform/inert';
import { AppBackground } from '@/ui/look/AppBackground';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { shared } from '../parts/page';
import { BaziPageHeader } from './BaziPageHeader';
import { BaziPages } from './BaziPages';
import { WithoutProfile } from './profile-gate';
import { joinNames } from './route-profiles';
import { type BaziScreenProps, type Screen, useBaziScreen } from './use-bazi-screen';

export function BaziScreen(props: BaziScreenProps) {
  const { embeddedInHost, onHostPickerVisibilityChange, onHostSwitcherContextChange } = props;
  const { t } = useTranslation('bazi');
  const { t: homeT } = useTranslation('home');
  const navigateOnce = useNavigationSingleFlight();
  const screen = useBaziScreen(props);
  const { gate, activeTab, pair, picker, isLocked } = screen;
  const isPairResult = activeTab === 'match';
  const isPickerOpen = Boolean(picker);

  // Runs again whenever pair is a new array, even one with the same profiles, so its identity
  // should be stable.
  useEffect(() => {
    onHostSwitcherContextChange?.({ isPairResult, pairProfiles: pair });
  }, [onHostSwitcherContextChange, isPairResult, pair]);

  useEffect(() => {
    onHostPickerVisibilityChange?.(isPickerOpen);
    // Without this the host would go on believing the picker is open after the screen is gone. It
    // also runs before each change, so closing reports false twice.
    return () => onHostPickerVisibilityChange?.(false);
  }, [onHostPickerVisibilityChange, isPickerOpen]);

  function pressProfiles() {
    // Comes first, so neither the picker nor the profiles page opens when the requirement isn't
    // met.
    if (!requireCurrentPersonalProfile()) return;
    if (isPairResult) screen.openPicker();
    else navigateOnce(() => router.navigate('/user-profiles'));
  }

  // From a match the pair goes along to the synastry page; from the other tabs the plain zodiac
  // page opens.
  const openAstrology = () =>
    navigateOnce(() =>
      router.navigate(
        isPairResult
          ? {
              pathname: '/zodiac/synastry',
              params: { selectedProfiles: serializeBaziRoutePairProfiles(pair) },
            }
          : '/zodiac',
      ),
    );

  // While the picker is open the page beneath stays mounted but inert, so its state is still there
  // afterwards.
  return (
    <AppBackground>
      <View {...inertProps(isPickerOpen)} style={shared.fill}>
        <BaziPageHeader
          title={
            isPairResult ? joinNames(pair) : getUserProfileDisplayName(screen.profile) || t('titleFallback')
          }
          activeTab={activeTab}
          tabs={screen.tabs}
          onPrimaryTabPress={screen.selectTab}
          onProfilesPress={pressProfiles}
          showProfilesButton={!isLocked}
        />
        {gate.hasPassed ? <BaziPages {...screen} /> : <WithoutProfile gate={gate} />}
      </View>
      {gate.hasPassed && !(embeddedInHost || isPickerOpen || isLocked || screen.isConsultation) && (
        <AstrologyBottomModeSwitcher
          {...getSwitcherLabels(homeT, isPairResult)}
          activeMode="bazi"
          bottomInset={0}
          onBaziPress={() => {}}
          onSynastryPress={openAstrology}
        />
      )}
      {picker && <PickerOverlay {...picker} />}
    </AppBackground>
  );
}

/**
 * Being a component of its own ties the gesture lock and the back key to the time the picker is
 * mounted.
 */
function PickerOverlay(picker: Exclude<Screen['picker'], false | undefined>) {
  const isFocused = useIsFocused();
  // Reads the latest onClose at the moment of the press, so a new callback on each render doesn't
  // cause a new subscription.
  const close = useEffectEvent(picker.onClose);
  useEdgeBackGestureLock(true);

  useEffect(() => {
    // The back key is claimed only while this screen has focus; losing it runs the cleanup, which
    // leaves the key to the screen on top.
    if (!isFocused) return;
    return subscribeBackKey(() => {
      close();
      return true;
    });
  }, [isFocused]);

  // mode comes after the spread, so nothing in picker can replace it.
  return (
    <View style={StyleSheet.absoluteFill}>
      <AppBackground>
        <UserProfilePickerPanel {...picker} mode="bazi-match" />
      </AppBackground>
    </View>
  );
}
