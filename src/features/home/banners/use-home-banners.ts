import {
  HOME_BANNER_GLOBAL_AUDIENCE,
  HOME_BANNER_VISIBLE_LIMIT,
  type HomeBanner,
  homeBannerCountryCodeSchema,
  homeBannerListResponseSchema,
} from '@orlavo/shared-types/home-banner';
import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { isRecord } from '@/core/is-record';
import { getDeviceLocales } from '@/platform/app-info';
import { useUserId } from '@/store/auth.store';
import { storedRecord } from '@/store/stored-record';
import { loadHomeBanners, loadTargetedHomeBanners } from './home-banners';

const STALE_MS = 300_000;
const REFETCH_MS = 60_000;

export const getHomeBannerDeviceCountry = () =>
  homeBannerCountryCodeSchema.safeParse(getDeviceLocales()[0]?.regionCode).data ?? null;
export const getHomeBannersQueryKey = (audience: string, userId: string | null = null) => [
  'home-banners',
  audience,
  userId,
];

/** Earlier versions stored a bare list. */
function read(stored: unknown) {
  const { items, updatedAt } =
    isRecord(stored) && !Array.isArray(stored) ? stored : { items: stored, updatedAt: 0 };
  const list = homeBannerListResponseSchema.safeParse({ items }).data;
  return list ? { items: list.items, updatedAt: Number.isFinite(updatedAt) ? Number(updatedAt) : 0 } : null;
}
const record = (key: string) => storedRecord({ key, lifetime: 'device', read });

export const getStoredHomeBannerCache = (audience: string) =>
  record(`home.banners.v2.${audience}`).get() ??
  (audience === HOME_BANNER_GLOBAL_AUDIENCE ? record('home.banners.v1').get() : null);
export const setStoredHomeBanners = (audience: string, items: HomeBanner[]) =>
  record(`home.banners.v2.${audience}`).set({ items, updatedAt: Date.now() });

/** Targeted banners need the user's marketing preference. Until the app can read it, only general ones show. */
const visibleBanners = (banners: HomeBanner[]) =>
  banners.filter(({ isTargeted }) => !isTargeted).slice(0, HOME_BANNER_VISIBLE_LIMIT);

export function useHomeBanners(enabled = true) {
  const userId = useUserId() ?? null;
  const isFocused = useIsFocused();
  const country = getHomeBannerDeviceCountry();
  const audience = country ?? HOME_BANNER_GLOBAL_AUDIENCE;
  return useQuery({
    queryKey: getHomeBannersQueryKey(audience, userId),
    async queryFn(): Promise<HomeBanner[]> {
      const general = await loadHomeBanners(country);
      const targeted = userId ? await loadTargetedHomeBanners(country).catch(() => []) : [];
      setStoredHomeBanners(audience, general);
      return [...targeted.map((banner) => ({ ...banner, isTargeted: true })), ...general];
    },
    enabled,
    initialData: () => getStoredHomeBannerCache(audience)?.items.filter(({ isTargeted }) => !isTargeted),
    initialDataUpdatedAt: () => getStoredHomeBannerCache(audience)?.updatedAt,
    staleTime: STALE_MS,
    refetchOnMount: userId ? 'always' : true,
    refetchInterval: userId && isFocused ? REFETCH_MS : false,
    select: visibleBanners,
  });
}
