import { router, Stack } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRequirePersonalProfile } from '@/features/user-profile/public/requirement';
import { useTranslation } from '@/i18n';
import { NATIVE_DRIVER } from '@/platform/motion';
import { BackButton } from '@/ui/buttons/BackButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { HeaderGradientMask } from '@/ui/look/HeaderGradientMask';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { goBackOr } from '@/ui/page/go-back';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { HomeGlassBackground } from '../today/glass';
import { getMoreServicesContent } from './more-services-content';

const FULL_MASK_AT = 48;
const HIDE_AFTER = 40;
const SHOW_WITHIN = 24;
const FADE_MS = 180;

export function MoreServicesScreen() {
  const { t } = useTranslation('home');
  const { screenTitle, heading, subtitle, cards } = getMoreServicesContent(t);
  const { top } = useSafeAreaInsets();
  const requireProfile = useRequirePersonalProfile();
  const guard = useNavigationSingleFlight();
  const [intensity, setIntensity] = useState(0);
  const [isTitleHidden, setTitleHidden] = useState(false);
  // The highest point since the list last moved up.
  const anchor = useRef(0);
  const opacity = useAnimatedValue(1);
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isTitleHidden ? 0 : 1,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [opacity, isTitleHidden]);

  const last = useRef(0);
  function follow(y: number) {
    setIntensity(Math.min(1, Math.round((y / FULL_MASK_AT) * 100) / 100));
    if (y < last.current) anchor.current = y;
    if (y < last.current && y <= SHOW_WITHIN) setTitleHidden(false);
    else if (y - anchor.current >= HIDE_AFTER) setTitleHidden(true);
    last.current = y;
  }

  return (
    <AppBackground>
      <Stack.Screen options={{ title: screenTitle }} />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(Math.max(0, nativeEvent.contentOffset.y))}
        contentContainerStyle={[styles.page, { paddingTop: top + 88 }]}
      >
        <Text role="heading" variant="title1" weight="bold">
          {heading}
        </Text>
        <Text variant="footnote" weight="regular" style={styles.subtitle}>
          {subtitle}
        </Text>
        <View style={styles.grid}>
          {cards.map(({ id, title, description, route, routeParams, iconSource }) => (
            <Pressable
              key={id}
              analytics="home.more_services.open_service_card"
              accessibilityRole="button"
              onPress={() =>
                requireProfile() && guard(() => router.navigate({ pathname: route, params: routeParams }))
              }
              style={styles.card}
            >
              <HomeGlassBackground borderRadius={36} />
              <Image source={iconSource} resizeMode="contain" style={styles.picture} />
              <Text variant="subhead" weight="semiBold" style={styles.title}>
                {title}
              </Text>
              <Text variant="caption1" weight="regular" style={styles.description}>
                {description}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
      <View style={[styles.header, { paddingTop: top + 8 }]}>
        <HeaderGradientMask intensity={intensity} style={StyleSheet.absoluteFill} />
        <BackButton
          analytics="home.more_services.back"
          accessibilityLabel={t('moreServices.back')}
          onPress={() => goBackOr('/')}
        />
        <Animated.View style={[styles.screenTitle, { opacity }]}>
          <Text weight="semiBold" numberOfLines={1} style={styles.title}>
            {screenTitle}
          </Text>
        </Animated.View>
      </View>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 28 },
  subtitle: { color: PALETTE.inkMuted },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 28 },
  card: {
    flexBasis: '47%',
    flexGrow: 1,
    minHeight: 180,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 12,
  },
  picture: { width: 60, height: 60 },
  title: { color: PALETTE.ink, textAlign: 'center' },
  description: { maxWidth: 130, minHeight: 42, color: PALETTE.inkMuted, textAlign: 'center' },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 16,
    pointerEvents: 'box-none',
  },
  screenTitle: { flex: 1, marginRight: 40 },
});
