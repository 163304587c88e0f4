/*
 * Supplies the home banners for the device's country, joined with targeted ones for a signed-in
 * user. The query starts from the list stored on the device, refreshes it from the server and
 * stores the general part again. What comes out is filtered by the current marketing content and
 * the user's preferences, so those can change the list without a new fetch.
 */
import {
  HOME_BANNER_GLOBAL_AUDIENCE,
  type HomeBanner,
  homeBannerCountryCodeSchema,
  homeBannerListResponseSchema,
} from '@orlavo/shared-types/home-banner';
import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useMemo } from 'react';
import { isRecord } from '@/core/is-record';
import {
  marketingPreference,
  useMarketingContent,
  useMarketingPreferences,
  visibleMarketingHomeBanners,
} from '@/features/marketing/public/banners';
import { getDeviceLocales } from '@/platform/app-info';
import { useUserId } from '@/store/auth.store';
import { storedRecord } from '@/store/stored/stored-record';
import { loadHomeBanners, loadTargetedHomeBanners } from './home-banners';

const STALE_MS = 300_000;
const REFETCH_MS = 60_000;

/**
 * A missing or malformed region code gives null, and the hook then uses the global audience.
 */
export const getHomeBannerDeviceCountry = () =>
  homeBannerCountryCodeSchema.safeParse(getDeviceLocales()[0]?.regionCode).data ?? null;
/**
 * The user id keeps the targeted banners of one account out of another's cached result.
 */
export const getHomeBannersQueryKey = (audience: string, userId: string | null = null) => [
  'home-banners',
  audience,
  userId,
];

/** Earlier versions stored a bare list. */
function read(stored: unknown) {
  // The time 0 makes a bare list stale at once, so it can be shown but is fetched anew.
  const { items, updatedAt } =
    isRecord(stored) && !Array.isArray(stored) ? stored : { items: stored, updatedAt: 0 };
  const list = homeBannerListResponseSchema.safeParse({ items }).data;
  return list ? { items: list.items, updatedAt: Number.isFinite(updatedAt) ? Number(updatedAt) : 0 } : null;
}
const record = (key: string) => storedRecord({ key, lifetime: 'device', read });

/**
 * The older key names no audience, so it serves only the global one. A country without a stored
 * list gets null.
 */
export const getStoredHomeBannerCache = (audience: string) =>
  record(`home.banners.v2.${audience}`).get() ??
  (audience === HOME_BANNER_GLOBAL_AUDIENCE ? record('home.banners.v1').get() : null);
export const setStoredHomeBanners = (audience: string, items: HomeBanner[]) =>
  record(`home.banners.v2.${audience}`).set({ items, updatedAt: Date.now() });

export function useHomeBanners(enabled = true) {
  const userId = useUserId() ?? null;
  const isFocused = useIsFocused();
  const country = getHomeBannerDeviceCountry();
  const audience = country ?? HOME_BANNER_GLOBAL_AUDIENCE;
  const offers = useMarketingContent('banner', enabled);
  const choices = useMarketingPreferences();
  const query = useQuery({
    queryKey: getHomeBannersQueryKey(audience, userId),
    async queryFn(): Promise<HomeBanner[]> {
      const general = await loadHomeBanners(country);
      // Targeted banners are an extra: if they fail to load, the general ones still appear. A
      // failure of the general list above fails the whole query and leaves the stored list as it
      // was.
      const targeted = userId ? await loadTargetedHomeBanners(country).catch(() => []) : [];
      // Only general banners are stored, since the record is kept by audience and not by user.
      setStoredHomeBanners(audience, general);
      return [...targeted.map((banner) => ({ ...banner, isTargeted: true })), ...general];
    },
    enabled,
    initialData: () => getStoredHomeBannerCache(audience)?.items.filter(({ isTargeted }) => !isTargeted),
    // Passing the stored time lets staleTime judge the list by its real age. Otherwise it would
    // count as fetched just now.
    initialDataUpdatedAt: () => getStoredHomeBannerCache(audience)?.updatedAt,
    staleTime: STALE_MS,
    refetchOnMount: userId ? 'always' : true,
    refetchInterval: userId && isFocused ? REFETCH_MS : false,
  });
  // Targeted banners wait for fresh offers and loaded preferences, so an unanswered preference
  // counts as a no.
  const showTargeted =
    offers.fresh && choices.isSuccess && marketingPreference(choices.data.preferences, 'banner').enabled;
  const data = useMemo(
    () => query.data && visibleMarketingHomeBanners(query.data, offers.data, showTargeted),
    [query.data, offers.data, showTargeted],
  );
  return { ...query, data };
}
