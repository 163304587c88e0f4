/*
 * Fetches the home banners, measures the room for them and passes both to the carousel. A press
 * goes first to the marketing feature and, if that does not take it, is recorded and resolved to a
 * web view or an in-app route. Visible banners are reported as marketing impressions.
 */
import { type HomeBanner, homeBannerJumpPathSchema } from '@orlavo/shared-types/home-banner';
import { type Href, router, useIsFocused } from 'expo-router';
import { memo, useCallback, useState } from 'react';
import { View } from 'react-native';
import { openMarketingBanner, recordMarketingBannerImpression } from '@/features/marketing/public/banners';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { useMissingPart } from '../today/missing-parts';
import { HomeBannerCarousel } from './HomeBannerCarousel';
import { recordHomeBannerClick } from './home-banners';
import { useHomeBanners } from './use-home-banners';

/**
 * Gives null for other jump types and for a path that the schema rejects, and the press then
 * navigates nowhere.
 */
export const resolveHomeBannerNavigationPath = ({ jumpType, jumpPath }: HomeBanner) =>
  jumpType === 'internal' ? (homeBannerJumpPathSchema.safeParse(jumpPath).data ?? null) : null;
export const isExternalHomeBannerNavigationPath = (path: string) => /^https?:\/\//i.test(path);

/** Fills the width that it is given; without banners it is not there. */
export const HomeBanners = memo(function HomeBanners() {
  const { data: banners, error, refetch } = useHomeBanners();
  // Counts as missing only when there is nothing to show: a failed refetch with earlier banners
  // still at hand does not.
  useMissingPart('banners', !banners && error !== null, refetch);
  // Stays 0 until the first layout. Autoplay is off until then, which also holds back the
  // impression reports.
  const [width, setWidth] = useState(0);
  const isFocused = useIsFocused();
  const guard = useNavigationSingleFlight();

  const open = useCallback(
    (banner: HomeBanner) => {
      const { bannerId, title } = banner;
      if (openMarketingBanner(bannerId)) return;
      // Navigation does not wait for the recording, and a failed recording is dropped so that it
      // cannot spoil the press.
      if (banner.isTargeted) recordHomeBannerClick(bannerId).catch(() => {});
      const url = resolveHomeBannerNavigationPath(banner);
      if (!url) return;
      if (isExternalHomeBannerNavigationPath(url))
        guard(() => router.navigate({ pathname: '/legal-webview', params: { bannerId, title, url } }));
      // The router would hand "//host" and "tel:" to the system.
      else if (/^\/(?!\/)/.test(url)) guard(() => router.navigate(url as Href));
    },
    [guard],
  );

  // Has to come after the hooks above, which must run on every render, with or without banners.
  if (!banners?.length) return null;
  return (
    <View onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}>
      <HomeBannerCarousel
        banners={banners}
        bannerWidth={width}
        autoPlayEnabled={isFocused && width > 0}
        onBannerPress={open}
        onBannerVisible={recordMarketingBannerImpression}
      />
    </View>
  );
});
