/*
 * Lays out a live video room for a viewer and ties its parts to one set of states. useViewerRoom
 * supplies the phase, the exit and the guest seat; the phase decides between the pending screen,
 * the header and the progress shown while leaving. Being active and expanded together make the
 * room in view, which is passed to the audience, battle and game hooks and lets sheets open. Taps
 * on people meet in one callback that opens their information panel.
 */
import { useCallback, useMemo, useState } from 'react';
import { Keyboard, StatusBar, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { MOST_GIFT_TOASTS } from '@/features/live-kit/chat/GiftToasts';
import type { LiveRoomNotice } from '@/features/live-kit/chat/notices';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { LiveStreamView } from '@/features/live-kit/stream-view/LiveStreamView';
import { useLiveRoomKeepAwake } from '@/features/rooms/public/keep-awake';
import { useTranslation } from '@/i18n';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { useBattleContributors } from '../battle/use-battle-contributors';
import { useIsMuted } from '../chat/use-is-muted';
import { findListedRoom } from '../entry/lists/find-listed-room';
import { createGiftNotices } from '../gifts/create-gift-notices';
import { GiftShop } from '../gifts/GiftShop';
import { LiveGiftButton } from '../gifts/LiveGiftButton';
import { ReceivedGifts } from '../gifts/ReceivedGifts';
import { LiveRoomAudienceList } from '../people/audience/LiveRoomAudienceList';
import { useRoomAudience } from '../people/audience/use-room-audience';
import { LiveInformationPanels } from '../people/LiveInformationPanels';
import { useLiveInformationPanels } from '../people/use-live-information-panels';
import { useOwnerName } from '../people/use-owner-name';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import { HostToCome } from '../presentation/HostToCome';
import { LikeButton } from '../screen/frame/LikeButton';
import { LiveRoomHeader } from '../screen/frame/LiveRoomHeader';
import { LiveRoomProgress } from '../screen/frame/LiveRoomProgress';
import { RoomFooterButton } from '../screen/frame/RoomFooterButton';
import { VideoLiveBackground } from '../screen/frame/VideoLiveBackground';
import { RoomInteractions } from '../screen/RoomInteractions';
import { RoomTools } from '../screen/RoomTools';
import { useBusinessLiveShare } from '../screen/use-live-share';
import { useRoomGames } from '../screen/use-room-games';
import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';
import type { AdmittedRoom } from './create-admission';
import { ExitSheet } from './ExitSheet';
import { GuestButton } from './guest/GuestButton';
import { isOnStage, statusOf } from './guest/guest-phase';
import { LiveHostFollowButton } from './LiveHostFollowButton';
import { useViewerRoom } from './use-viewer-room';

interface LiveAudiencePageProps {
  context: BusinessLiveContext;
  room: AdmittedRoom;
  onJoinFailed: () => void;
}

/** What a viewer sees of a live video room. */
export function LiveAudiencePage({ context, room, onJoinFailed }: LiveAudiencePageProps) {
  const { liveID, feed } = room;
  const { t } = useTranslation('liveKit');
  const { phase, exit, guest, ownID = '', isHostAlone } = useViewerRoom({ context, room, onJoinFailed });
  // Decides two things below: whether the viewer's own id is passed to the stream view as a
  // departing guest, and whether the exit sheet offers to give up the seat, which takes a
  // CONNECTED status.
  const guestPhase = useStore(guest.store, (state) => state.phase);
  const isExpanded = useBusinessLivePresentation((state) => state.presentation === 'expanded');
  const isWatching = phase === 'active';
  // A minimized room may still be active: phase 'active' with isExpanded false gives isWatching
  // true and isInView false. Sharing then keeps its feed, while sheets are hidden and the room's
  // hooks are told it is out of view.
  const isInView = isWatching && isExpanded;
  useLiveRoomKeepAwake(isInView);

  const { currentLive } = useLiveListState();
  // The live list may hold another live, or none. Then there is no owner, and the header gets
  // neither a follow button nor an owner press.
  const owner = currentLive?.liveID === liveID ? currentLive.liveOwner : undefined;
  const ownerName = useOwnerName(owner, t('audience.defaultName'));

  // Looked up by room id and not on each render, so the picture behind the stage doesn't follow
  // later changes of the list.
  const listed = useMemo(() => findListedRoom(feed.roomId), [feed.roomId]);

  const audience = useRoomAudience(liveID, feed, isInView);
  const contributors = useBattleContributors(liveID, feed, isInView);
  // One value for these sheets, so opening one closes another. Audience and charm are two modes of
  // the same list. Since visibility also needs isInView, minimizing hides an open sheet without
  // resetting this, and it shows again on return.
  const [open, setOpen] = useState<'exit' | 'audience' | 'charm' | 'gifts' | 'more' | null>(null);
  const panels = useLiveInformationPanels();
  const ownerID = owner?.userID;
  const { showUser } = panels;
  const showPerson = useCallback(
    ({ userID, ...person }: Partial<LiveUser>, onManage?: () => void) => {
      // A person without an id is ignored. While the owner is unknown ownerID is undefined, so
      // nobody is marked as the anchor.
      if (userID) showUser({ ...person, userID, isAnchor: userID === ownerID, onManage });
    },
    [showUser, ownerID],
  );

  // Filled by the follow button's notices, which are appended with an updater so that two in quick
  // succession both stay.
  const [notices, setNotices] = useState<readonly LiveRoomNotice[]>([]);
  // Kept in state so that one object lasts as long as the page. ReceivedGifts and RoomInteractions
  // both receive it.
  const [giftNotices] = useState(() => createGiftNotices(MOST_GIFT_TOASTS));
  const games = useRoomGames({ kind: 'video', liveID, feed, isInView });
  // The feed is withheld while joining and once the room is being left, but not for being
  // minimized.
  const share = useBusinessLiveShare(isWatching ? feed : null, context.isCurrent);

  const isMuted = useIsMuted(liveID, ownerID, ownID);

  // Later siblings are drawn over earlier ones, so the listed host has to come before the stream
  // view, or it would cover the live picture. The pending screen and the leaving progress come
  // last.
  return (
    <View style={styles.page} testID="live-audience-page">
      {isExpanded && <StatusBar barStyle="light-content" />}
      {/* Beside a guest without a picture, half of it would show. */}
      {listed && isHostAlone && (
        <View aria-hidden style={styles.hostToCome} testID="live-host-to-come">
          <HostToCome room={listed} />
        </View>
      )}
      <LiveStreamView
        liveID={liveID}
        isAnchor={false}
        isLiving
        fitSingleLandscapeVideo
        pcAudienceVideo={room.isFromDesktop}
        currentLoginUserId={ownID}
        departingCoGuestUserID={isOnStage(guestPhase) ? undefined : ownID}
        onUserPress={showPerson}
        renderBackground={(layout) => <VideoLiveBackground layout={layout} />}
        enableClickPanel
        battleContributors={contributors}
        style={styles.stage}
      />
      <ReceivedGifts liveID={liveID} owner={owner} isInView={isInView} notices={giftNotices} />
      <RoomInteractions
        liveID={liveID}
        isMuted={isMuted}
        systemMessages={notices}
        giftNotices={giftNotices}
        giftPresentationActive={isInView}
        onSenderTap={showPerson}
      >
        {room.takesGuests && (
          <GuestButton
            liveID={liveID}
            guest={guest}
            hostName={ownerName}
            isMuted={isMuted}
            active={isInView}
          />
        )}
        <LikeButton liveID={liveID} report={audience.reportLikes} />
        <LiveGiftButton
          analytics="live.audience.gift"
          onPress={() => {
            // Setting the state alone would leave an open keyboard up, so it is put away first.
            Keyboard.dismiss();
            setOpen('gifts');
          }}
        />
        <RoomFooterButton
          icon={ellipsisHorizontal}
          label={t('anchor.more')}
          analytics="live.audience.more"
          onPress={() => {
            Keyboard.dismiss();
            setOpen('more');
          }}
        />
      </RoomInteractions>
      {/* It would lie over the page that waits for the room. */}
      {phase !== 'joining' && (
        <LiveRoomHeader
          owner={owner}
          ownerName={ownerName}
          ownerAction={
            ownerID && (
              <LiveHostFollowButton
                key={`${liveID}:${ownerID}`}
                liveID={liveID}
                providerUserId={ownerID}
                onFollowNotice={(notice) => setNotices((earlier) => [...earlier, notice])}
              />
            )
          }
          audience={audience}
          closeLabel={t('audience.exitLiveRoom')}
          onOwnerPress={owner && (() => showPerson(owner))}
          onAudiencePress={() => setOpen('audience')}
          onCharmPress={() => setOpen('charm')}
          onClosePress={() => setOpen('exit')}
        />
      )}
      <LiveRoomAudienceList
        visible={isInView && (open === 'audience' || open === 'charm')}
        initialMode={open === 'charm' ? 'charm' : 'audience'}
        liveID={liveID}
        audience={audience}
        onClose={() => setOpen(null)}
        onAudiencePress={showPerson}
        onDisplayAudiencePress={showPerson}
      />
      <GiftShop
        visible={isInView && open === 'gifts'}
        liveID={liveID}
        feed={feed}
        onClose={() => setOpen(null)}
      />
      <LiveInformationPanels state={panels} roomId={feed.roomId} />
      <RoomTools
        visible={isInView && open === 'more'}
        liveID={liveID}
        isHost={false}
        surface="video_live.audience.settings"
        games={games.tiles}
        onShare={share}
        onClose={() => setOpen(null)}
      />
      {games.layer}
      <ExitSheet
        visible={isInView && open === 'exit'}
        onClose={() => setOpen(null)}
        onDisconnect={statusOf(guestPhase) === 'CONNECTED' ? () => void guest.leaveSeat() : undefined}
        onMinimize={context.minimize}
        onLeave={() => void exit()}
      />
      {phase === 'joining' && <BusinessPending context={context} />}
      {(phase === 'exiting' || phase === 'ended') && <LiveRoomProgress leaving />}
    </View>
  );
}

/**
 * The bottom padding lifts centred content by half its size: on a page 800 high the middle moves
 * from 400 to 362.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  // Where the page that waited for the room had them.
  hostToCome: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingBottom: 76 },
  // Until its first picture, what lies behind is seen.
  stage: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
});
