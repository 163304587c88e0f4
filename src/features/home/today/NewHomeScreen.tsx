import type { UserProfile } from '@orlavo/shared-types/profile';
import { useFocusEffect } from 'expo-router';
import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isMainlandChinaRegion } from '@/core/device-region';
import { firstPageFilled } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';
import { NewcomerOffer } from '@/features/newcomer-consultation/public/offer';
import { PostLoginNotificationOpenPrompt } from '@/features/notifications/public/open-prompt';
import { getListState, useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { useAdjustFeatureViewed } from '@/services/adjust/use-adjust-feature-viewed';
import { useUserId } from '@/store/auth.store';
import { syncDefaultModeForLocale } from '@/store/fortune-mode.store';
import { useLocaleStore } from '@/store/locale.store';
import { isScrolledPastViewport, setTabRocketVisible } from '@/store/tab-scroll-top';
import { showInfoToast } from '@/store/toast.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { PartsInReach } from '@/ui/page/PartsInReach';
import { getFloatingTabBarTopOffset } from '@/ui/page/tab-bar-metrics';
import { useTabScrollToTopRequest } from '@/ui/page/use-tab-scroll-to-top-request';
import { Pressable } from '@/ui/press/Pressable';
import { LatePart } from '@/ui/states/LatePart';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Bone } from '@/ui/states/Skeleton';
import { HomeBanners } from '../banners/HomeBanners';
import { findOwnedPersonalProfile, isConfirmedProfileOf } from '../fortune/fortune-profile';
import { preloadFortuneInsightScreen } from '../insight/preload';
import { preloadMoreServicesScreen } from '../more-services/preload';
import { CardBones } from '../recommendations/CardBones';
import { useHomeReady } from '../use-home-ready';
import { HeaderMenu, HomeHeader } from './HomeHeader';
import { ProfileRequiredHero } from './hero/ProfileRequiredHero';
import { useMissingPart } from './missing-parts';
import { PAGE_MARGIN } from './Strip';
import { HomeAiCharacters } from './sections/HomeAiCharacters';
import { TodaysFortune } from './sections/TodaysFortune';
import { TopicsSection } from './sections/TopicsSection';

// Out of view when the page opens.
const loadLowerParts = () => keepLoading(() => import('./sections/lower-parts'));
const loadReports = async () => (await loadLowerParts()).ReportsSection;
const loadRecommendations = async () => (await loadLowerParts()).RecommendationsSection;

/** On its own, so that a change of tab doesn't render the whole page again. */
function ViewReport() {
  useAdjustFeatureViewed({ eventName: 'homeViewed', screenKey: '/', ready: true });
  return null;
}

export function NewHomeScreen() {
  const { t } = useTranslation('home');
  const { top, bottom } = useSafeAreaInsets();
  const tabBarTop = getFloatingTabBarTopOffset('android', bottom);
  const [layer, setLayer] = useState<'menu' | 'help' | null>(null);
  const openMenu = useCallback(() => setLayer('menu'), []);
  const openHelp = useCallback(() => setLayer('help'), []);
  const close = () => setLayer(null);
  const { homeReady, onLayout } = useHomeReady();
  useFocusEffect(useCallback(() => () => setLayer(null), []));
  const isCovered = layer !== null;
  useEffect(() => {
    if (!isCovered) return;
    return subscribeBackKey(() => {
      setLayer(null);
      return true;
    });
  }, [isCovered]);
  const page = useRef<ScrollViewInstance>(null);
  const [isScrolled, setScrolled] = useState(false);
  useTabScrollToTopRequest('index', () => page.current?.scrollTo({ y: 0 }));

  const locale = useLocaleStore((state) => state.locale);
  useEffect(() => syncDefaultModeForLocale(locale), [locale]);

  const [{ Invitation, invitationCount }, setInvitation] = useState<{
    Invitation?: ComponentType;
    invitationCount: number;
  }>({ invitationCount: 0 });
  const invite = () =>
    import('./HomeInvitation').then(
      ({ HomeInvitation }) =>
        setInvitation({ Invitation: HomeInvitation, invitationCount: invitationCount + 1 }),
      () => showInfoToast(t('newHome.profileInvitation.toasts.createFailed')),
    );

  useEffect(() => {
    void firstPageFilled.then(() => {
      preloadFortuneInsightScreen();
      preloadMoreServicesScreen();
    });
  }, []);

  const userId = useUserId();
  const profile = useUserProfileStore(({ profiles, selectedProfileId }) => {
    const own = findOwnedPersonalProfile(profiles, userId);
    const isSelected = (each: UserProfile) =>
      each.id === selectedProfileId && isConfirmedProfileOf(each, userId);
    return own && (profiles.find(isSelected) ?? own);
  });
  const syncError = useUserProfileStore((store) => store.syncError);
  const list = useUserProfileStore((store) => !profile && getListState(store));
  const syncFromRemote = useUserProfileStore((store) => store.syncFromRemote);
  const { askForAll } = useMissingPart('profiles', list === 'failed', syncFromRemote);

  return (
    <AppBackground>
      <ViewReport />
      <View style={[styles.screen, { marginTop: top }]} onLayout={onLayout}>
        <HomeHeader profile={profile} isMenuOpen={layer === 'menu'} onMenu={openMenu} />
        <ScrollView
          ref={page}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={100}
          onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
            setScrolled(true);
            setTabRocketVisible('index', isScrolledPastViewport(contentOffset.y, layoutMeasurement.height));
          }}
          contentContainerStyle={[styles.page, { paddingBottom: tabBarTop + 24 }]}
        >
          {list === 'failed' ? (
            <LoadFailed
              error={syncError}
              analytics="new_home.profiles.retry"
              onRetry={askForAll}
              style={styles.notice}
            />
          ) : list === 'known' ? (
            <ProfileRequiredHero />
          ) : (
            <TodaysFortune profile={profile} helpOpen={layer === 'help'} onHelpToggle={openHelp} />
          )}
          <NewcomerOffer />
          <HomeAiCharacters />
          <PartsInReach isScrolled={isScrolled} covered={tabBarTop} style={styles.parts}>
            <HomeBanners />
            <TopicsSection profileId={profile?.id} />
            <LatePart load={loadReports}>
              <Bone height={136} radius={20} />
            </LatePart>
            <LatePart load={loadRecommendations}>
              <CardBones />
            </LatePart>
          </PartsInReach>
        </ScrollView>
        {layer && (
          <Pressable
            analytics="new_home.layer.close"
            accessibilityRole="button"
            accessibilityLabel={t('moreServices.back')}
            onPress={close}
            style={StyleSheet.absoluteFill}
          />
        )}
        {layer === 'menu' && (
          <HeaderMenu onClose={close} showInvite={!isMainlandChinaRegion()} onInvitePress={invite} />
        )}
      </View>
      <PostLoginNotificationOpenPrompt homeReady={homeReady} />
      {Invitation && <Invitation key={invitationCount} />}
    </AppBackground>
  );
}

const PART_GAP = 14;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: PART_GAP, paddingHorizontal: PAGE_MARGIN },
  parts: { gap: PART_GAP },
  notice: { flexGrow: 0, paddingBottom: 32 },
});
