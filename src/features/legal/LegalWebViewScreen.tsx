/*
 * Turns the route's parameters into a title and an address for LegalPageView. A known legalType
 * wins, and the banner parameters are then ignored, apart from which a banner's title is fetched
 * by its id.
 */
import { useQuery } from '@tanstack/react-query';
import { Stack, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { goBackOr } from '@/ui/page/go-back';
import { LegalPageView } from './LegalPageView';
import { getCurrentLegalDeviceContext, getLegalPage, isLegalType } from './legal-page';

const TITLE_STAYS_FRESH_MS = 5 * 60_000;

const trimmed = (param: unknown): string => (typeof param === 'string' ? param.trim() : '');

// Shows one of the legal documents, or the page behind a banner of the home tab.
export function LegalWebViewScreen() {
  const params = useLocalSearchParams();
  const { t } = useTranslation(['profile', 'home', 'master', 'party']);
  const locale = useLocaleStore((state) => state.locale);
  // The initializer runs once, so the address doesn't change with a later render.
  const [device] = useState(getCurrentLegalDeviceContext);

  const page = isLegalType(params.legalType) ? getLegalPage(params.legalType, locale, device) : null;
  const bannerId = page ? '' : trimmed(params.bannerId);
  const { data: banner } = useQuery({
    queryKey: ['home-banner', 'localized-title', bannerId, locale],
    // The import runs with the query, so a legal document doesn't load that module.
    queryFn: async () => {
      const { loadLocalizedHomeBannerTitle } = await import('./banner-title');
      return loadLocalizedHomeBannerTitle(bannerId, locale);
    },
    enabled: bannerId !== '',
    staleTime: TITLE_STAYS_FRESH_MS,
  });
  // An empty title falls through to the next choice. The one from the route isn't passed on as
  // bannerTitle, so LegalPageView doesn't head another site's page with it.
  const title = page
    ? t(page.titleKey, { defaultValue: page.title })
    : banner?.title || trimmed(params.title) || t('legalPage.title');

  return (
    <>
      <Stack.Screen options={{ title }} />
      <LegalPageView
        title={title}
        url={page?.url ?? trimmed(params.url)}
        bannerTitle={banner?.title}
        onBack={() => goBackOr('/')}
      />
    </>
  );
}
