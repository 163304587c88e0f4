import { useCallback, useState } from 'react';
import { Keyboard, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GiftEffectHost } from '@/features/live-gifts/public/effects';
import { BarrageInput, BarrageList, type LiveRoomNotice } from '@/features/live-kit/public/chat';
import { Like } from '@/features/live-kit/public/likes';
import { LiveStreamView } from '@/features/live-kit/public/live-stream-view';
import { type LiveUser, useLiveListState } from '@/features/live-kit/public/state';
import { useKitTranslation } from '@/i18n/live-kit';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { Glyph } from '@/ui/Glyph';
import { banOutline } from '@/ui/glyphs/ban-outline';
import { ellipsisHorizontal } from '@/ui/glyphs/ellipsis-horizontal';
import { heart } from '@/ui/glyphs/heart';
import { Pressable } from '@/ui/Pressable';
import { ROOM_COLORS } from '@/ui/room-look';
import { LiveRoomAudienceList } from '../audience/LiveRoomAudienceList';
import { useRoomAudience } from '../audience/use-room-audience';
import { useBattleContributors } from '../battle/use-battle-contributors';
import { useGiftNoticeBottom } from '../captions/use-gift-notice-bottom';
import {
  ROOM_QUICK_COMMENT_ROW_HEIGHT,
  RoomQuickComments,
  useRoomQuickCommentsVisibility,
} from '../chat/RoomQuickComments';
import { useIsMuted } from '../chat/use-is-muted';
import { LiveRoomHeader } from '../frame/LiveRoomHeader';
import { LiveRoomProgress } from '../frame/LiveRoomProgress';
import { VideoLiveBackground } from '../frame/VideoLiveBackground';
import { useRoomGames } from '../games/use-room-games';
import { GiftButton } from '../gifts/GiftButton';
import { GiftShop } from '../gifts/GiftShop';
import { useReceivedGifts } from '../gifts/use-received-gifts';
import { LiveInformationPanels } from '../people/LiveInformationPanels';
import { useLiveInformationPanels } from '../people/use-live-information-panels';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import { getLiveRoomFooterBottomPadding } from '../room/footer-padding';
import { KeyboardCloser } from '../room/KeyboardCloser';
import { LiveRoomFooterIcon } from '../room/LiveRoomFooterIcon';
import { useLiveRoomNoticeText } from '../room/use-notice-text';
import { useBusinessLiveShare } from '../share/use-live-share';
import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { RoomTools } from '../tools/RoomTools';
import type { AdmittedRoom } from './create-admission';
import { ExitSheet } from './ExitSheet';
import { GuestButton } from './GuestButton';
import { LiveHostFollowButton } from './LiveHostFollowButton';
import { useViewerRoom } from './use-viewer-room';

const FACES_IN_HEADER = 2;
const LIKE_COLOR = '#FF6B8B';

interface LiveAudiencePageProps {
  context: BusinessLiveContext;
  room: AdmittedRoom;
  onJoinFailed: () => void;
}

/** What a viewer sees of a live video room. */
export function LiveAudiencePage({ context, room, onJoinFailed }: LiveAudiencePageProps) {
  const { liveID, feed } = room;
  const { t } = useKitTranslation();
  const { phase, leave, guest, guestState, ownID = '' } = useViewerRoom({ context, room, onJoinFailed });
  const isExpanded = useBusinessLivePresentation((state) => state.presentation === 'expanded');
  const isWatching = phase === 'watching';
  const isInView = isWatching && isExpanded;

  const { currentLive } = useLiveListState();
  const owner = currentLive?.liveID === liveID ? currentLive.liveOwner : undefined;
  const ownerName = owner?.userName || t('audience.defaultName');

  const audience = useRoomAudience(liveID, feed, isInView);
  const contributors = useBattleContributors(liveID, feed, isInView);
  const [open, setOpen] = useState<'exit' | 'audience' | 'charm' | 'gifts' | 'more' | null>(null);
  const [board, setBoard] = useState<'audience' | 'charm'>('audience');
  const panels = useLiveInformationPanels();
  const ownerID = owner?.userID;
  const { showUser } = panels;
  const showPerson = useCallback(
    ({ userID, ...person }: Partial<LiveUser>, onManage?: () => void) => {
      if (userID) showUser({ ...person, userID, isAnchor: userID === ownerID, onManage });
    },
    [showUser, ownerID],
  );
  function openAudience(mode: typeof board) {
    setBoard(mode);
    setOpen(mode);
  }

  const [notices, setNotices] = useState<readonly LiveRoomNotice[]>([]);
  const noticeText = useLiveRoomNoticeText();
  const gifts = useReceivedGifts(liveID, owner, isInView);
  const games = useRoomGames({ kind: 'video', liveID, feed, isInView });
  const share = useBusinessLiveShare(isWatching ? feed : null, context.isCurrent);

  const { bottom, left, right } = useSafeAreaInsets();
  const footerPadding = getLiveRoomFooterBottomPadding(bottom);
  const hasQuickComments = useRoomQuickCommentsVisibility(liveID);
  const chatBottom = footerPadding + (hasQuickComments ? ROOM_QUICK_COMMENT_ROW_HEIGHT : 0);
  const isMuted = useIsMuted(liveID, ownerID, ownID);

  return (
    <View style={styles.page} testID="live-audience-page">
      {isExpanded && <StatusBar barStyle="light-content" />}
      <LiveStreamView
        liveID={liveID}
        isAnchor={false}
        isLiving
        fitSingleLandscapeVideo
        pcAudienceVideo={room.isFromDesktop}
        currentLoginUserId={ownID}
        departingCoGuestUserID={guestState.isDeparting ? ownID : undefined}
        onUserPress={showPerson}
        renderBackground={(layout) => <VideoLiveBackground layout={layout} />}
        enableClickPanel
        battleContributors={contributors}
        style={StyleSheet.absoluteFill}
      />
      <KeyboardLiftedView coveredHeight={bottom} style={styles.layer}>
        <View style={styles.rising}>
          <BarrageList
            mode="audience"
            liveID={liveID}
            bottomPx={chatBottom}
            giftBottomPx={useGiftNoticeBottom(chatBottom)}
            systemMessages={notices}
            formatSystemMessage={noticeText}
            toasts={gifts.toasts}
            onToastClosed={gifts.onToastClosed}
            giftPresentationActive={isInView}
            onSenderTap={showPerson}
          />
          <KeyboardCloser />
          <View
            style={[styles.footer, { paddingBottom: footerPadding, paddingLeft: left, paddingRight: right }]}
          >
            {hasQuickComments && <RoomQuickComments liveID={liveID} allowSendMessage={!isMuted} />}
            <View style={styles.controls}>
              <BarrageInput
                liveID={liveID}
                allowSendMessage={!isMuted}
                disabledIcon={<Glyph of={banOutline} size={16} color={ROOM_COLORS.soft} />}
              />
              {room.takesGuests && (
                <GuestButton
                  liveID={liveID}
                  guest={guest}
                  state={guestState}
                  hostName={ownerName}
                  isMuted={isMuted}
                  active={isInView}
                />
              )}
              <Like
                liveID={liveID}
                buttonIcon={<LiveRoomFooterIcon of={heart} color={LIKE_COLOR} />}
                onLikesSent={(count) => void audience.reportLikes(count).catch(() => {})}
              />
              <GiftButton
                analytics="live.audience.gift"
                onPress={() => {
                  Keyboard.dismiss();
                  setOpen('gifts');
                }}
              />
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('anchor.more')}
                analytics="live.audience.more"
                hitSlop={4}
                onPress={() => {
                  Keyboard.dismiss();
                  setOpen('more');
                }}
              >
                <LiveRoomFooterIcon of={ellipsisHorizontal} />
              </Pressable>
            </View>
          </View>
        </View>
      </KeyboardLiftedView>
      <GiftEffectHost effect={gifts.effect} onComplete={gifts.onEffectEnd} />
      <LiveRoomHeader
        ownerAvatarURL={owner?.avatarURL}
        ownerName={ownerName}
        ownerID={ownerID}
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
        audiences={audience.audiences.slice(0, FACES_IN_HEADER)}
        audienceCount={audience.isLoaded || audience.count > 0 ? audience.count : undefined}
        ownerAccessibilityLabel={ownerName}
        audienceAccessibilityLabel={t('audienceListPanel.title')}
        closeAccessibilityLabel={t('audience.exitLiveRoom')}
        onOwnerPress={owner && (() => showPerson(owner))}
        onAudiencePress={() => openAudience('audience')}
        onCharmPress={() => openAudience('charm')}
        onClosePress={() => setOpen('exit')}
      />
      <LiveRoomAudienceList
        visible={isInView && (open === 'audience' || open === 'charm')}
        initialMode={board}
        liveID={liveID}
        isLoaded={audience.isLoaded}
        audiences={audience.audiences}
        virtualIds={audience.virtualIds}
        contributions={audience.contributions}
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
        onDisconnect={guestState.status === 'CONNECTED' ? () => void guest.leaveSeat() : undefined}
        onMinimize={context.minimize}
        onLeave={() => void leave()}
      />
      {phase === 'joining' && <BusinessPending context={context} />}
      {(phase === 'leaving' || phase === 'gone') && <LiveRoomProgress leaving />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  rising: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  footer: { gap: 8, pointerEvents: 'box-none' },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
});
