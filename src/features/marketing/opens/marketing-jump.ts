import { type MarketingJump, marketingJumpSchema } from '@orlavo/shared-types/marketing';
import { type Href, router } from 'expo-router';
import { validateEmbeddedWebsite } from '@/features/web-browser/public/embedded-website';
import { currentMarketingOwner } from '../content/owner';

const PAGES = {
  home: '/(tabs)',
  recharge: '/my-wallet',
  live_list: { pathname: '/(tabs)/party', params: { surface: 'party' } },
  ai: '/ai-talk',
  invite: '/invite-friends',
} as const satisfies Record<string, Href>;

const roomOf = ({ page, params }: MarketingJump) => (page === 'live_room' ? params?.roomId : undefined);

export function resolveMarketingJump(jump: MarketingJump): Href {
  const roomId = roomOf(jump);
  if (roomId) return { pathname: '/live-room-entry', params: { roomId } };
  const wanted = jump.destinationPage ?? jump.page;
  return PAGES[wanted === 'live_room' || wanted === 'activity' ? jump.fallbackPage : wanted];
}

export async function navigateMarketingJump(
  jump: MarketingJump,
  owner = currentMarketingOwner(),
): Promise<void> {
  const isCurrent = () => owner === currentMarketingOwner();
  if (!isCurrent()) return;

  if (jump.h5Url !== undefined) {
    const url = marketingJumpSchema.safeParse(jump).data?.h5Url;
    if (url && validateEmbeddedWebsite(url).ok)
      router.navigate({ pathname: '/web-browser', params: { url } });
    return;
  }

  const roomId = roomOf(jump);
  if (!roomId) return router.navigate(resolveMarketingJump(jump));

  const isOpen = await import('@/features/live-room/public/open-room')
    .then(({ openLiveRoom }) => isCurrent() && openLiveRoom({ roomId }))
    .catch(() => false);
  if (!isOpen && isCurrent()) router.navigate(PAGES[jump.fallbackPage]);
}
