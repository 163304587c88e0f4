/*
 * Draws the whole screen of a viewer in a live video room and connects its parts. The phase from
 * useViewerRoom decides what is shown: a waiting page while joining, the room while active, and a
 * progress layer while leaving or ended. Together with the expanded or minimized presentation it
 * gives isInView, which gates the sheets, the gift effects and keeping the screen awake. The
 * audience, the games and the guest's state are created by hooks here and handed to the children,
 * so that they share the same instances. One state value tells which sheet is open.
 */
import { useCallback, useMemo, useState } from 'react';
import { Keyboard, StatusBar, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { type LiveRoomNotice, MOST_GIFT_TOASTS } from '@/features/live-kit/public/chat';
import { type LiveUser, useLiveListState } from '@/features/live-kit/public/current-live';
import { LiveStreamView } from '@/features/live-kit/public/live-stream-view';
import { useLiveRoomKeepAwake } from '@/features/rooms/public/keep-awake';
import { useTranslation } from '@/i18n';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { useBattleContributors } from '../battle/use-battle-contributors';
import { useIsMuted } from '../chat/use-is-muted';
import { createGiftNotices } from '../gifts/create-gift-notices';
import { GiftButton } from '../gifts/GiftButton';
import { GiftShop } from '../gifts/GiftShop';
import { ReceivedGifts } from '../gifts/ReceivedGifts';
import { findListedRoom } from '../lists/find-listed-room';
import { LiveRoomAudienceList } from '../people/audience/LiveRoomAudienceList';
import { useRoomAudience } from '../people/audience/use-room-audience';
import { LiveInformationPanels } from '../people/LiveInformationPanels';
import { useLiveInformationPanels } from '../people/use-live-information-panels';
import { useOwnerName } from '../people/use-owner-name';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import { HostToCome } from '../presentation/HostToCome';
import { LikeButton } from '../room/frame/LikeButton';
import { LiveRoomHeader } from '../room/frame/LiveRoomHeader';
import { LiveRoomProgress } from '../room/frame/LiveRoomProgress';
import { RoomFooterButton } from '../room/frame/RoomFooterButton';
import { VideoLiveBackground } from '../room/frame/VideoLiveBackground';
import { RoomInteractions } from '../room/RoomInteractions';
import { RoomTools } from '../room/RoomTools';
import { useBusinessLiveShare } from '../room/use-live-share';
import { useRoomGames } from '../room/use-room-games';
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
  const { phase, exit, guest, ownID = '' } = useViewerRoom({ context, room, onJoinFailed });
  // Selects the phase alone, so other changes in the guest's store don't render this page again.
  const guestPhase = useStore(guest.store, (state) => state.phase);
  const isExpanded = useBusinessLivePresentation((state) => state.presentation === 'expanded');
  const isWatching = phase === 'active';
  // A minimized room can still be 'active' while this page stays mounted. Whatever needs the user
  // to be looking at the room depends on isInView, and what only needs the viewer to be in it,
  // such as sharing, on isWatching.
  const isInView = isWatching && isExpanded;
  useLiveRoomKeepAwake(isInView);

  const { currentLive } = useLiveListState();
  // The current live may still be another room's, or none. Until its liveID matches, the owner
  // stays undefined: the header gets no follow button and no press on the owner, and the name is
  // resolved from the default text.
  const owner = currentLive?.liveID === liveID ? currentLive.liveOwner : undefined;
  const ownerName = useOwnerName(owner, t('audience.defaultName'));

  // Looked up again only when the room's ID changes, so a later change in the lists doesn't by
  // itself replace or remove the picture behind the stream.
  const listed = useMemo(() => findListedRoom(feed.roomId), [feed.roomId]);

  const audience = useRoomAudience(liveID, feed, isInView);
  const contributors = useBattleContributors(liveID, feed, isInView);
  // A single value, so opening one sheet closes another. 'audience' and 'charm' open the same list
  // and differ only in the mode it starts in. Minimizing hides a sheet without resetting this, so
  // a sheet left open shows again when the room is expanded.
  const [open, setOpen] = useState<'exit' | 'audience' | 'charm' | 'gifts' | 'more' | null>(null);
  const panels = useLiveInformationPanels();
  const ownerID = owner?.userID;
  const { showUser } = panels;
  // Shared by the stream, the chat, the header and the audience list as their way to show
  // somebody. It is rebuilt when the owner becomes known, because isAnchor is worked out from
  // ownerID.
  const showPerson = useCallback(
    ({ userID, ...person }: Partial<LiveUser>, onManage?: () => void) => {
      // Somebody without a userID is ignored. isAnchor comes after the spread, so it replaces one
      // that the caller passed: with ownerID 'a', user 'a' is shown as the anchor and 'b' isn't,
      // and while the owner is unknown nobody is.
      if (userID) showUser({ ...person, userID, isAnchor: userID === ownerID, onManage });
    },
    [showUser, ownerID],
  );

  // Filled by the follow button in the header and shown by the chat as system messages. Each
  // notice is added to a new array, so React sees the change.
  const [notices, setNotices] = useState<readonly LiveRoomNotice[]>([]);
  // Created by the state initializer once for as long as the page is mounted. ReceivedGifts and
  // RoomInteractions must get the same instance, as it is what links them.
  const [giftNotices] = useState(() => createGiftNotices(MOST_GIFT_TOASTS));
  const games = useRoomGames({ kind: 'video', liveID, feed, isInView });
  const share = useBusinessLiveShare(isWatching ? feed : null, context.isCurrent);

  const isMuted = useIsMuted(liveID, ownerID, ownID);

  // Siblings that come later are drawn over earlier ones, so the order matters: the listed host's
  // picture lies at the bottom, the stream covers it, the controls and sheets follow, and the
  // waiting or leaving layer comes last. The viewer's own ID goes to the stream as the departing
  // guest whenever the guest phase isn't on stage.
  return (
    <View style={styles.page} testID="live-audience-page">
      {isExpanded && <StatusBar barStyle="light-content" />}
      {listed && (
        <View aria-hidden style={styles.hostToCome}>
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
        <GiftButton
          analytics="live.audience.gift"
          onPress={() => {
            Keyboard.dismiss();
            // The shop is visible only while isInView holds too, so a press before the room is
            // active shows nothing until it is.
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
 * The host's picture and the stream both fill the page and overlap, which is why the stage has to
 * be transparent.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  // Where the page that waited for the room had them.
  hostToCome: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingBottom: 76 },
  // Until its first picture, what lies behind is seen.
  stage: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
});
