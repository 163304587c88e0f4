/*
 * Runs marketing while somebody is signed in: it decides whether a popup or notice may appear,
 * draws what is due and follows live updates. Being online and in the foreground is enough for the
 * updates. Popups and notices also need a page and a moment that no call, payment or consultation
 * occupies.
 */
import { usePathname } from 'expo-router';
import { lazy, Suspense, useEffect } from 'react';
import { useAppActive } from '@/core/foreground';
import { usePaymentPresentationBusy } from '@/features/billing/public/presentation';
import { usePendingConsultationPresentationBusy } from '@/features/master-chat/public/pending-alerts';
import { useRealtimeCallPresentationBusy } from '@/features/realtime-call/public/busy';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { Boundary } from '@/ui/states/Boundary';
import { useMarketingContent } from '../content/marketing-queries';
import { useMarketingOwner } from '../content/owner';
import { useMarketingOnline } from '../content/reachability';
import { canShowMarketingPopup } from '../popups/popup-gate';
import { useMarketingSurface } from '../popups/use-marketing-surface';
import { followMarketingUpdates } from '../updates/follow-updates';

/**
 * lazy wants a default export and the views have named ones, so each import is wrapped. The code
 * loads when something is first shown.
 */
const Popup = lazy(async () => ({ default: (await import('../views/MarketingPopup')).MarketingPopup }));
const Notice = lazy(async () => ({
  default: (await import('../views/MarketingTopNotice')).MarketingTopNotice,
}));

export function AuthenticatedMarketingCoordinator() {
  const userId = useUserId();
  const owner = useMarketingOwner();
  const token = useAuthStore(({ authSession }) => authSession?.accessToken);
  const active = useAppActive();
  const isListening = useMarketingOnline() && active;
  // The hooks are called right in the arguments, so this must run on every render; putting
  // isListening && before it would skip them and break React's order of hooks.
  const isUndisturbing = canShowMarketingPopup(usePathname(), {
    callBusy: useRealtimeCallPresentationBusy(),
    paymentBusy: usePaymentPresentationBusy(),
    consultationBusy: usePendingConsultationPresentationBusy(),
  });
  const { popup, dropPopup, notice } = useMarketingSurface({
    safe: isListening && isUndisturbing,
    active,
    owner,
  });

  // Keeps the banners' items in the cache, where a tap on one looks for it.
  useMarketingContent('banner');

  // What followMarketingUpdates returns becomes the cleanup. A new token therefore ends the
  // following and begins it again, even for the same user.
  useEffect(() => {
    if (isListening && userId && token) return followMarketingUpdates(userId);
  }, [isListening, userId, token]);

  // Keyed by its delivery, the next notice mounts anew and inherits no state from the one before.
  return (
    <Boundary>
      <Suspense>
        {popup && <Popup item={popup} onDone={dropPopup} />}
        {notice.item && (
          <Notice
            key={notice.item.deliveryId}
            item={notice.item}
            onShown={notice.onShown}
            onOpen={notice.onOpen}
          />
        )}
      </Suspense>
    </Boundary>
  );
}
