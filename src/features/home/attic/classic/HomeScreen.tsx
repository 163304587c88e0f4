/*
 * Composes a home whose body depends on the fortune mode: the Islamic calendar has a body of its
 * own, while other modes show the hero card, chart entries, banners and articles. The mode comes
 * from useDisplayedMode, and the header changes it through setFortuneMode. Articles and banners
 * are fetched again through refetchLists, both on focus and on pull to refresh. The routes opened
 * from the header, hero, entries and articles pass through one shared guard.
 */
import { type Href, router, Stack, useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useArticles } from '@/features/articles/public/list';
import { PostLoginNotificationOpenPrompt } from '@/features/notifications/public/open-prompt';
import { requireCurrentPersonalProfile } from '@/features/user-profile/public/requirement';
import { useTranslation } from '@/i18n';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAppRemoteConfigSnapshot } from '@/services/remote-config';
import { getHomeChartVariantForFortuneMode, setFortuneMode } from '@/store/fortune-mode.store';
import { useLocaleStore } from '@/store/locale.store';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { AppBackground } from '@/ui/look/AppBackground';
import { HeaderGradientMask } from '@/ui/look/HeaderGradientMask';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { HomeBanners } from '../../banners/HomeBanners';
import { useHomeBanners } from '../../banners/use-home-banners';
import { ProfilesKnown } from '../../fortune/ProfilesKnown';
import { preloadFortuneInsightScreen } from '../../insight/preload';
import { preloadMoreServicesScreen } from '../../more-services/preload';
import { useHomeReady } from '../../use-home-ready';
import { IslamicCalendarHome } from '../islamic-calendar/IslamicCalendarHome';
import { HomeChartEntrySwitcher } from './HomeChartEntrySwitcher';
import { HomeHeader } from './header/HomeHeader';
import { FortuneHeroCard } from './hero/FortuneHeroCard';
import { getHomeFortuneData } from './home-fortune-data';
import { RecommendedArticles } from './RecommendedArticles';
import { useDisplayedMode } from './use-displayed-mode';
import { useHero } from './use-hero';

/**
 * Scroll distance in points over which the header's gradient goes from invisible to full.
 */
const HOME_HEADER_SCROLL_FADE_DISTANCE = 80;

/** The home in its classic form. No route shows it at present. */
export function HomeScreen() {
  const { t } = useTranslation('home');
  const locale = useLocaleStore((state) => state.locale);
  const insets = useSafeAreaInsets();
  const template = getHomeFortuneData(t);
  const { mode, options } = useDisplayedMode(locale);
  const isCalendar = mode === 'islamic-calendar';
  const { heroProps, ensureFortune } = useHero(template.hero, mode, locale);
  const { data: articles, refetch: refetchArticles } = useArticles(locale, !isCalendar);
  const { refetch: refetchBanners } = useHomeBanners(!isCalendar);
  // Written by the scroll view's onScroll event and read by maskOpacity, so the fade follows the
  // scroll without a React state update.
  const scrollY = useAnimatedValue(0);
  useAppRemoteConfigSnapshot();

  // Runs once after mounting. Nothing waits for the two preloads, so they don't hold up the first
  // render.
  useEffect(() => {
    void preloadFortuneInsightScreen();
    void preloadMoreServicesScreen();
  }, []);

  // Resolves to the article and banner results in that order, which refresh relies on, or to an
  // empty array in calendar mode, where neither list is shown. Its identity has to stay stable
  // between renders, because the focus effect below runs again whenever it changes; a change of
  // mode is such a case.
  const refetchLists = useCallback(
    async () => (isCalendar ? [] : Promise.all([refetchArticles(), refetchBanners()])),
    [isCalendar, refetchArticles, refetchBanners],
  );
  // The void matters: a focus effect takes a returned value for its cleanup function, and a
  // promise is not one.
  useFocusEffect(useCallback(() => void refetchLists(), [refetchLists]));

  // Lists and fortune are refreshed side by side. An article result that carries an error is
  // thrown, so the promise given to RefreshControl rejects; a banner result isn't looked at. In
  // calendar mode the list result is empty, refetchedArticles is undefined and the check passes.
  async function refresh() {
    const [[refetchedArticles]] = await Promise.all([refetchLists(), ensureFortune()]);
    if (refetchedArticles?.error) throw refetchedArticles.error;
  }

  const { homeReady, onLayout } = useHomeReady();
  // One guard serves every open call on this screen, so presses on different buttons are held to
  // the same single flight.
  const guard = useNavigationSingleFlight();
  const open = (href: Href) => guard(() => router.push(href));
  // The profile check runs at the time of the press, not at render. Without a current profile the
  // edit page opens in place of the requested one, and showDialog: false leaves that redirect as
  // the only response asked for here.
  const openWithProfile = (href: Href) =>
    open(requireCurrentPersonalProfile({ showDialog: false }) ? href : '/user-profile-edit');
  // Scrolled 40 points, the mask is at 0.5; from 80 on it stays at 1. The clamp also holds it at 0
  // when the list is pulled down and the offset turns negative.
  const maskOpacity = scrollY.interpolate({
    inputRange: [0, HOME_HEADER_SCROLL_FADE_DISTANCE],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // Built once because it is placed in two ways below: inside ProfilesKnown when a profile is
  // required, and bare otherwise.
  const hero = (
    <FortuneHeroCard
      {...heroProps}
      onPress={() => openWithProfile('/fortune-insight')}
      onProfileRequiredPress={() => open('/user-profile-edit')}
    />
  );

  // The safe area leaves out the top edge, so the header adds insets.top itself and its gradient
  // can reach behind the status bar. The header sits outside the scroll view and stays put while
  // the column moves. A mode without a chart variant falls back to the astrology entries.
  return (
    <AppBackground>
      <Stack.Screen options={{ title: t('screenTitle') }} />
      <SafeAreaView edges={['left', 'right']} style={styles.screen} onLayout={onLayout}>
        <View style={[styles.header, { paddingTop: insets.top }]} testID="home-top-header">
          <Animated.View
            style={[StyleSheet.absoluteFill, { opacity: maskOpacity }]}
            testID="home-header-gradient-mask-wrapper"
          >
            <HeaderGradientMask
              intensity={1}
              style={StyleSheet.absoluteFill}
              testID="home-header-gradient-mask"
            />
          </Animated.View>
          <HomeHeader
            fortuneModeOptions={options.map((option) => ({
              ...option,
              label: t(`fortuneModes.${option.id}`),
            }))}
            selectedFortuneMode={mode}
            showRightActions={!isCalendar}
            onFortuneModeSelect={setFortuneMode}
            onPointsCenterPress={() => open('/points-center')}
            onSearchPress={() => open('/home-search')}
            onProfilePress={() => open('/user-profiles')}
          />
        </View>
        <Animated.ScrollView
          alwaysBounceVertical
          overScrollMode="always"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
            useNativeDriver: NATIVE_DRIVER,
          })}
          refreshControl={<RefreshControl onRefresh={refresh} />}
          contentContainerStyle={styles.column}
        >
          {isCalendar ? (
            <IslamicCalendarHome />
          ) : (
            <>
              {heroProps.isProfileRequired ? <ProfilesKnown compact>{hero}</ProfilesKnown> : hero}
              <HomeChartEntrySwitcher
                activeVariant={getHomeChartVariantForFortuneMode(mode) ?? 'astrology'}
                entrySets={template.chartEntrySets}
                onEntryPress={({ route, routeParams }) =>
                  openWithProfile({ pathname: route, params: routeParams })
                }
              />
              <HomeBanners />
              <RecommendedArticles
                articles={articles}
                locale={locale}
                onOpen={(params) => open({ pathname: '/article', params })}
              />
            </>
          )}
        </Animated.ScrollView>
      </SafeAreaView>
      <PostLoginNotificationOpenPrompt homeReady={homeReady} />
    </AppBackground>
  );
}

/**
 * The header's zIndex keeps it, and the mode menu that hangs out of it, above the scroll view that
 * follows.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  header: { zIndex: 1, paddingHorizontal: 16, paddingBottom: 10 },
  column: { gap: 24, paddingHorizontal: 16, paddingBottom: 128 },
});
