/*
 * Draws the room held in the presentation store over the pages, and disconnects it once its
 * account is no longer the signed-in one. PresentedRoom keeps the session mounted both expanded
 * and minimised, so that minimising doesn't end it; DepartedRoom draws nothing and only leaves.
 * Both are keyed by the session's key, so a new session starts with fresh components, and that key
 * goes along with the store calls they make.
 */
import { router, usePathname } from 'expo-router';
import { lazy, Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepLoading } from '@/core/keep-loading';
import { liveStreamingSession } from '@/features/communication/public/live-login';
import { appI18n } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { inertProps } from '@/platform/inert';
import { ModalScope } from '@/platform/modal';
import { useUserId } from '@/store/auth.store';
import { onSignOut } from '@/store/sign-out-steps';
import { showErrorToast } from '@/store/toast.store';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Boundary } from '@/ui/states/Boundary';
import { VoiceBackground } from '../voice-only/VoiceBackground';
import { BusinessLiveMiniWindow } from './BusinessLiveMiniWindow';
import { BusinessLiveSurface } from './BusinessLiveSurface';
import {
  type BusinessLiveTarget,
  clearBusinessLive,
  expandBusinessLive,
  minimizeBusinessLive,
  useBusinessLivePresentation,
} from './business-live.store';
import { goToParty } from './go-to-party';
import { isLivePath, liveRoomRoute } from './live-routes';
import { TencentLiveToastHost } from './TencentLiveToastHost';

/**
 * Loaded when first drawn. `lazy` needs a default export, so the named one is wrapped as such.
 */
const TencentBusinessSession = lazy(() =>
  keepLoading(() => import('../stay/TencentBusinessSession')).then((part) => ({
    default: part.TencentBusinessSession,
  })),
);

/** The presented live room, over all pages. Minimised it lives on unseen, and a small window stands for it. */
export function BusinessLiveLayer() {
  const target = useBusinessLivePresentation((state) => state.session);
  const isOwn = useUserId() === target?.accountId;
  return (
    <>
      <TencentLiveToastHost />
      {target && isOwn && <PresentedRoom key={target.key} target={target} />}
      {target && !isOwn && <DepartedRoom key={target.key} target={target} />}
    </>
  );
}

/** Whoever has opened the room is gone. */
const leaveDeparted = ({ key }: BusinessLiveTarget) =>
  liveStreamingSession.disconnect('AUTH_REQUIRED').then(
    () => clearBusinessLive(key),
    () => {},
  );

// Hands back the promise of the disconnect, or null without a session. The store is cleared only
// after the disconnect has succeeded; if it fails, the session stays presented.
onSignOut(() => {
  const { session } = useBusinessLivePresentation.getState();
  return session && leaveDeparted(session);
});

/** One session may replace another without a sign-out between them. */
function DepartedRoom({ target }: { target: BusinessLiveTarget }) {
  // `void` drops the promise, because an effect may return nothing but a cleanup function.
  useEffect(() => void leaveDeparted(target), [target]);
  return null;
}

/**
 * The presentation has to be read before clearing, which resets it to "expanded". From a minimised
 * room the user is on another page already and stays there.
 */
function leaveFor(key: number) {
  if (useBusinessLivePresentation.getState().presentation === 'expanded') goToParty();
  clearBusinessLive(key);
}

/** A page that can't be drawn any more gives the room up, with its camera and its microphone. */
function giveUp(key: number) {
  // Not awaited, and a rejection is swallowed, so the room's page goes away whether or not the
  // disconnect succeeds.
  liveStreamingSession.disconnect().catch(() => {});
  showErrorToast(appI18n.t('tencentLive:unavailable'));
  leaveFor(key);
}

function expand(target: BusinessLiveTarget) {
  // The store would refuse to expand a room that is exiting, but the navigation below would still
  // open its route.
  if (useBusinessLivePresentation.getState().phase === 'exiting') return;
  expandBusinessLive(target.key);
  router.navigate(liveRoomRoute(target));
}

function PresentedRoom({ target }: { target: BusinessLiveTarget }) {
  const { key } = target;
  const isExpanded = useBusinessLivePresentation((state) => state.presentation === 'expanded');
  const isActive = useBusinessLivePresentation((state) => state.phase === 'active');
  const isOnLivePage = isLivePath(usePathname());

  // Any navigation away from the live paths minimises the room. During "preparing" the store would
  // refuse, so the effect waits for `isActive` and catches up then if the user is already
  // elsewhere.
  useEffect(() => {
    if (isActive && !isOnLivePage) minimizeBusinessLive(key);
  }, [key, isActive, isOnLivePage]);

  useEffect(() => {
    if (!isExpanded) return;
    // Back never reaches the pages under the room.
    return subscribeBackKey(() => {
      // False unless the phase is "active": while the room is being entered or left, Back is taken
      // but leads nowhere.
      if (minimizeBusinessLive(key)) goToParty();
      return true;
    });
  }, [key, isExpanded]);

  return (
    <>
      <View
        accessibilityViewIsModal={isExpanded}
        style={[styles.layer, !isExpanded && styles.unseen]}
        testID="tencent-business-host"
        {...inertProps(!isExpanded)}
      >
        <VoiceBackground />
        <Boundary onFail={() => giveUp(key)}>
          <Suspense fallback={<BusinessLiveSurface roomId={target.roomId} onExit={() => leaveFor(key)} />}>
            <ModalScope value={isExpanded}>
              <TencentBusinessSession target={target} />
            </ModalScope>
          </Suspense>
        </Boundary>
      </View>
      {!isExpanded && <BusinessLiveMiniWindow target={target} onExpand={() => expand(target)} />}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: ROOM_COLORS.night },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
