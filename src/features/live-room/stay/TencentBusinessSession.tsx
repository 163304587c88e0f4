/*
 * Keeps one live stay for as long as the component is mounted, and shows the contents for host or
 * viewer inside it. Effects tell the stay about open call pages and the login status, and its
 * store gives back whether the room is ready, being left or in error. That state and the stay's
 * operations are joined into one context, which the contents, the room records and the loading
 * fallback share.
 */
import { useRootNavigationState } from 'expo-router';
import { lazy, Suspense, useEffect, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { keepLoading } from '@/core/keep-loading';
import { systemClock } from '@/core/time/clock';
import {
  liveStreamingSession,
  loadedKit,
  subscribeTencentLiveLoginEvents,
} from '@/features/communication/public/live-login';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { createLiveRoomCoordinator } from '../hosting/server/create-live-room-coordinator';
import { TencentLiveDisplayNames, TencentSelfProfileSync } from '../people/TencentLiveDisplayNames';
import { type BusinessLiveTarget, minimizeBusinessLive } from '../presentation/business-live.store';
import { goToParty } from '../presentation/go-to-party';
import { BusinessPending } from './BusinessPending';
import type { BusinessLiveContext } from './business-live-context';
import { findCallRoutes } from './call-routes';
import { createLiveStay } from './create-live-stay';
import { requestTencentMediaPermissions } from './media-permissions';
import { waitForNativeViewTeardown } from './native-views';
import { useRoomRecords } from './use-room-records';

const HostContent = lazy(async () => {
  const [{ BusinessAnchorContent }, { TencentBeautyProvider }] = await keepLoading(() =>
    Promise.all([
      import('../hosting/page/BusinessAnchorContent'),
      import('../hosting/beauty/TencentBeautyProvider'),
    ]),
  );
  // React's lazy needs a default export, so the two named parts are joined in a component here.
  return {
    default: (props: { context: BusinessLiveContext }) => (
      <TencentBeautyProvider>
        <BusinessAnchorContent {...props} />
      </TencentBeautyProvider>
    ),
  };
});
const BusinessAudienceContent = lazy(() =>
  keepLoading(() => import('../viewer/BusinessAudienceContent')).then((part) => ({
    default: part.BusinessAudienceContent,
  })),
);

function openStay(target: BusinessLiveTarget) {
  const coordinator = createLiveRoomCoordinator(target.accountId);
  const stay = createLiveStay(target, {
    clock: systemClock,
    coordinator,
    session: liveStreamingSession,
    subscribeLoginEvents: subscribeTencentLiveLoginEvents,
    // An SDK that isn't loaded counts as being in no room, which the departure reads as already
    // left.
    getKitRoom: () => loadedKit()?.getLiveSessionSnapshot().liveID ?? null,
    viewsGone: waitForNativeViewTeardown,
    goToParty,
  });
  // The contents get the same coordinator through which the stay ends a host's room.
  return { coordinator, stay };
}

/** One stay in a live room. The contents for host and viewer get what it offers as their context. */
export function TencentBusinessSession({ target }: { target: BusinessLiveTarget }) {
  const { accountId, key } = target;
  const isHost = target.kind === 'anchor';
  // The initialiser runs on mount only. A viewer who becomes the host keeps this stay; a target
  // with another key needs a new mount.
  const [{ coordinator, stay }] = useState(() => openStay(target));
  // What start returns becomes the effect's cleanup, so unmounting gives the microphone back.
  useEffect(() => stay.start(), [stay]);
  const { ready, leaving, error } = useStore(stay.store);

  const { isCallRoomOpen, isCallOpen } = findCallRoutes(useRootNavigationState());
  // Depends on the two booleans, because findCallRoutes returns a new object with each render.
  useEffect(() => stay.noticeCalls({ isCallRoomOpen, isCallOpen }), [stay, isCallRoomOpen, isCallOpen]);
  const { loginStatus } = useLoginState();
  useEffect(() => stay.noticeLogin(loginStatus), [stay, loginStatus]);

  // Kept apart from the changing state, so the operations stay the same functions when ready,
  // leaving or error changes.
  const operations = useMemo(() => {
    const { isCurrent, exit, terminateRoom, syncEnd, setRole, reconnect } = stay;
    return {
      isCurrent,
      exit,
      terminateRoom,
      syncEnd,
      setRole,
      reconnect,
      requestPermissions: (mode = 'video') => requestTencentMediaPermissions(mode === 'video', isCurrent),
      minimize() {
        // Goes to the party page only when the store has accepted the minimising for this key.
        if (isCurrent() && minimizeBusinessLive(key)) goToParty();
      },
    } satisfies Partial<BusinessLiveContext>;
  }, [stay, key]);
  const context = useMemo<BusinessLiveContext>(
    () => ({ accountId, target, ready, leaving, error, coordinator, ...operations }),
    [accountId, target, ready, leaving, error, coordinator, operations],
  );
  useRoomRecords(context);

  return (
    <TencentLiveDisplayNames accountId={accountId} active={ready}>
      {ready && <TencentSelfProfileSync accountId={accountId} />}
      <Suspense fallback={<BusinessPending context={context} anchor={isHost} />}>
        {isHost ? <HostContent context={context} /> : <BusinessAudienceContent context={context} />}
      </Suspense>
    </TencentLiveDisplayNames>
  );
}
