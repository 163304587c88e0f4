/*
 * Draws a live room as layers: the core view with the pictures, an optional background, the seat
 * overlays, and whatever battle and action panel the page supplies. Each render fills in the
 * seats' names, tells the size store what is observed and then asks the layout where everything
 * lies. Observing has to come first, as it may drop the size that the layout is about to read. A
 * size reported by the core view goes into the store, which asks for a redraw. A tap goes through
 * `routeTap`, whose answer opens the panel or calls the page.
 */
import { type ReactNode, type Ref, useImperativeHandle, useMemo, useReducer, useRef, useState } from 'react';
import {
  Dimensions,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LiveCoreView, type LiveCoreViewHandle } from '@/platform/live-core-view';
import { DeviceStatusCode } from '../devices/device-types';
import { useCoGuestState } from '../guests/co-guest-state';
import { useCoHostState } from '../hosts/co-host-state';
import { useLiveListState } from '../live-list/use-live-list-state';
import { type LiveSeat, useLiveSeatState } from '../seats/seat-state';
import { useLoginState } from '../session/use-login-state';
import { enrichSeats } from './enrich-seats';
import { routeTap, type TappedUser, tappedUserOf } from './route-tap';
import { SeatOverlays } from './SeatOverlays';
import type { Rect, Size } from './shapes';
import { createStageLayout } from './stage-layout';
import { createVideoSize, roomKeyOf } from './video-size';

export interface LiveStreamViewHandle extends LiveCoreViewHandle {
  /** Whether the signed-in user has a seat to act on. */
  openSelfActionPanel(): boolean;
}

/** For what is drawn around the pictures. */
export interface StageBackground extends Size {
  videoRegions: Rect[];
}

/** What the score of a battle hangs from. */
interface BattlePlace {
  liveID: string;
  ownerUserID: string;
  seatList: LiveSeat[];
  videoFrame: { width: number; bottom: number };
}

export interface ActionPanel {
  visible: boolean;
  liveID: string;
  userInfo: TappedUser | undefined;
  isAnchorMode: boolean;
  isSelf: boolean;
  onClose(): void;
}

export interface StreamStageProps {
  liveID: string;
  isAnchor?: boolean;
  /** Before it, the host sees their own camera, and no tap does anything. */
  isLiving?: boolean;
  /** A viewer sees a wide picture whole. */
  fitSingleLandscapeVideo?: boolean;
  /** The host streams from a computer. */
  pcAudienceVideo?: boolean;
  currentLoginUserId?: string;
  /** The viewer whose own seat is being given back. */
  departingCoGuestUserID?: string;
  /** Takes the taps on people, with the way to their action panel where there is one. */
  onUserPress?: (user: TappedUser, openPanel?: () => void) => void;
  /** Without `onUserPress`: whom a tap has met. */
  onStreamViewClick?: (user: TappedUser) => void;
  /**
   * Its result comes after the core view and before the seat overlays, so it is painted over the
   * pictures and under the overlays.
   */
  renderBackground?: (background: StageBackground) => ReactNode;
  renderBattle?: (place: BattlePlace) => ReactNode;
  renderActionPanel?: (panel: ActionPanel) => ReactNode;
  onLocalVideoStarted?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LiveStreamViewHandle>;
}

/** The room's pictures with the people on them, on the whole screen. */
export function StreamStage(props: StreamStageProps) {
  const { liveID, isAnchor = true, isLiving = false, currentLoginUserId, ref } = props;
  const { onUserPress, onStreamViewClick, renderActionPanel } = props;
  const { loginUserInfo } = useLoginState();
  const { currentLive } = useLiveListState();
  const { seatList, canvas } = useLiveSeatState(liveID);
  const hosts = useCoHostState(liveID).connected;
  const guests = useCoGuestState(liveID).connected;

  // The screen is read anew at every change of the window.
  useWindowDimensions();
  const screen = Dimensions.get('screen');
  const insets = useSafeAreaInsets();
  const coreView = useRef<LiveCoreViewHandle>(null);
  // The size store is not React state, so a new size has to ask for its own render; the growing
  // count makes each request a change.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [videoSize] = useState(() => createVideoSize(redraw));
  // React calls `createStageLayout` on mounting and keeps the function it returns, with its
  // memory. Passing the returned function itself would make React call that as the initialiser,
  // without any facts.
  const [layOut] = useState(createStageLayout);
  const [panel, setPanel] = useState<{ user?: TappedUser; isShown: boolean }>({ isShown: false });

  const owner = currentLive?.liveOwner;
  const ownerID = owner?.userID ?? '';
  const selfID = currentLoginUserId || loginUserInfo?.userID;
  // For each seat the first source with a usable name or portrait wins, so the signed-in user's
  // own record goes before the host and guest lists.
  const seats = useMemo(
    () => enrichSeats(seatList, [loginUserInfo, owner, ...hosts, ...guests]),
    [seatList, loginUserInfo, owner, hosts, guests],
  );
  const [first] = seats;
  const isFitted = props.fitSingleLandscapeVideo === true && !isAnchor && isLiving;
  // True for an empty list as well: nobody linked counts as the owner being alone.
  const isOwnerOnly = (users: { userID: string }[]) => users.every(({ userID }) => userID === ownerID);

  // An unknown camera status counts as on. The same object comes back until the room or a flag
  // changes, and the size callback hands it to `take`, which can so tell a report for an outdated
  // observation.
  const observation = videoSize.observe({
    liveID,
    ownerID,
    isEnabled:
      isFitted &&
      seats.length === 1 &&
      first?.userInfo?.cameraStatus !== DeviceStatusCode.OFF &&
      isOwnerOnly(hosts) &&
      isOwnerOnly(guests),
    isDesktop: props.pcAudienceVideo === true && !isAnchor && isLiving && isOwnerOnly(hosts),
  });
  const layout = layOut({
    roomKey: roomKeyOf({ liveID, ownerID }),
    screen,
    safeWidth: screen.width - insets.left - insets.right,
    canvas,
    seats,
    isFitted,
    observed: observation.isEnabled ? videoSize.getSize() : null,
    hasOtherHosts: !isOwnerOnly(hosts.filter(({ userID }) => userID)),
  });
  const { band, picture, videoRegions } = layout;

  const openPanel = (user: TappedUser) => setPanel({ user, isShown: true });

  function tap(seat: LiveSeat) {
    // The guest list may hold the owner too, so guests count from the second entry on, and only
    // with no linked host.
    const outcome = routeTap(
      {
        isLiving,
        isAnchor,
        seats,
        loginUser: loginUserInfo,
        selfID,
        ownerID,
        hasGuests: guests.length > 1 && hosts.length === 0,
        hasOtherHosts: hosts.length > 0,
        isTakenByPage: onUserPress !== undefined,
        hasPanel: renderActionPanel !== undefined,
      },
      seat,
    );
    if (!outcome) return;
    const { user, opensPanel, isTold } = outcome;
    // A person's tap goes to the page alone. A seat without a user id falls through to the panel
    // and `onStreamViewClick`, even when `onUserPress` is set.
    if (onUserPress && seat.userInfo?.userID)
      return onUserPress(user, opensPanel ? () => openPanel(user) : undefined);
    if (opensPanel) openPanel(user);
    if (isTold) onStreamViewClick?.(user);
  }

  // No dependency list: the handle is rebuilt at every render, so `openSelfActionPanel` sees the
  // present seats and ids.
  useImperativeHandle(ref, () => ({
    setLocalVideoMuteImage: (...images) => coreView.current?.setLocalVideoMuteImage(...images),
    openSelfActionPanel() {
      // The id must be there, or a user without one would match a missing `selfID`.
      const own = seats.find(({ userInfo }) => userInfo?.userID && userInfo.userID === selfID);
      if (!isLiving || !renderActionPanel || !own) return false;
      openPanel(tappedUserOf(own));
      return true;
    },
  }));

  const isDeparting =
    !isAnchor &&
    isLiving &&
    props.departingCoGuestUserID === selfID &&
    selfID !== ownerID &&
    !hosts.some(({ userID }) => userID === selfID);
  // The zero stands for no regions at all, where `Math.max` alone would give -Infinity. A picture
  // 219.375 high at 312.3125 gives 531.6875.
  const bottom = Math.max(0, ...videoRegions.map(({ y, height }) => y + height));
  const panelOwnerID = isAnchor ? loginUserInfo?.userID : currentLoginUserId;

  // A new room or role changes the core view's key, which mounts it afresh. With a band, the outer
  // box is the frame and cuts off the larger canvas inside it.
  return (
    <View style={[styles.stage, props.style]}>
      <View
        collapsable={false}
        pointerEvents="none"
        style={band ? [styles.band, band.frame] : StyleSheet.absoluteFill}
      >
        <LiveCoreView
          key={`${isAnchor}:${liveID}`}
          ref={coreView}
          liveId={liveID}
          coreViewType={isAnchor ? 'pushView' : 'playView'}
          observeVideoSize={observation.isEnabled}
          videoUserId={isFitted ? ownerID : undefined}
          videoObservationKey={observation.key}
          onVideoSizeChanged={({ nativeEvent }) =>
            videoSize.take(nativeEvent, observation, layout.isWideRemembered)
          }
          onLocalVideoStarted={props.onLocalVideoStarted}
          style={
            band
              ? [styles.picture, { left: band.content.x, top: band.content.y }, sizeOf(band.content)]
              : [styles.picture, { left: 0, top: picture.top }, sizeOf(picture)]
          }
        />
      </View>
      {props.renderBackground?.({ ...sizeOf(screen), videoRegions })}
      <SeatOverlays
        seats={seats}
        layout={layout}
        screen={screen}
        isAnchor={isAnchor}
        isLiving={isLiving}
        loginUser={loginUserInfo}
        departingID={isDeparting ? selfID : undefined}
        tapsOnPeopleOnly={onUserPress !== undefined}
        onTap={tap}
      />
      {isLiving &&
        props.renderBattle?.({
          liveID,
          ownerUserID: ownerID,
          seatList: seats,
          videoFrame: { width: screen.width, bottom },
        })}
      {renderActionPanel?.({
        visible: panel.isShown,
        liveID,
        userInfo: panel.user,
        isAnchorMode: isAnchor,
        isSelf: panel.user !== undefined && panel.user.userID === panelOwnerID,
        // Hides without forgetting whom it was about, so a panel that is still closing keeps its
        // user.
        onClose: () => setPanel(({ user }) => ({ user, isShown: false })),
      })}
    </View>
  );
}

/**
 * Takes two fields only, so that a rectangle's `x` and `y` or a frame's `top` don't slip into a
 * style or the background's props.
 */
const sizeOf = ({ width, height }: Size): Size => ({ width, height });

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  band: { position: 'absolute', left: 0, overflow: 'hidden', backgroundColor: '#000000' },
  picture: { position: 'absolute' },
});
