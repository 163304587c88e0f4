/*
 * Lays out a voice room for host and listener alike: seats on top, chat below them, and header,
 * panels and sheets above both. Hooks gather the owner, audience, seats, greetings and games, and
 * their results are handed down to the parts. The measured end of the seats decides where the chat
 * begins. One state says which panel is open, and most parts also heed isInView, so that a
 * minimised room shows no panels of its own.
 */
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { useTranslation } from '@/i18n';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { useCaptionSettings } from '../captions/caption-settings';
import { useVoiceCaptionPlace } from '../captions/use-voice-caption-place';
import { LiveSummonGiftEffects } from '../games/summon/LiveSummonGiftEffects';
import { createGiftNotices } from '../gifts/create-gift-notices';
import { GiftShop } from '../gifts/GiftShop';
import { LiveGiftButton } from '../gifts/LiveGiftButton';
import { ReceivedGifts } from '../gifts/ReceivedGifts';
import { VoiceGiftNotice } from '../gifts/VoiceGiftNotice';
import type { LivePageBusiness } from '../hosting/live-page-business';
import { LiveRoomAudienceList } from '../people/audience/LiveRoomAudienceList';
import type { LiveAudienceFeed } from '../people/audience/use-live-audience-display';
import { useRoomAudience } from '../people/audience/use-room-audience';
import { LiveInformationPanels } from '../people/LiveInformationPanels';
import { type ManageActions, useLiveInformationPanels } from '../people/use-live-information-panels';
import { useOwnerName } from '../people/use-owner-name';
import { LikeButton } from '../screen/frame/LikeButton';
import { LiveRoomHeader } from '../screen/frame/LiveRoomHeader';
import { RoomFooterButton } from '../screen/frame/RoomFooterButton';
import { RoomInteractions } from '../screen/RoomInteractions';
import { useBusinessLiveShare } from '../screen/use-live-share';
import { useRoomGames } from '../screen/use-room-games';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { ExitSheet } from '../viewer/ExitSheet';
import { LiveHostFollowButton } from '../viewer/LiveHostFollowButton';
import { ListenerActions, type ManagedListener } from './ListenerActions';
import { SeatToolbar } from './seats/SeatToolbar';
import { useVoiceSeats } from './seats/use-voice-seats';
import { VoiceSeats } from './seats/VoiceSeats';
import { useGreetings } from './use-greetings';
import { VoiceLiveSettings } from './VoiceLiveSettings';

/**
 * Stands in only when seatCount is undefined.
 */
const SEATS = 10;
/**
 * Space kept free above the seats for the header, in addition to the safe area.
 */
const HEADER_HEIGHT = 84;
/** Below this height the seats and the chat share the screen only when they stand closer. */
const COMPACT_HEIGHT = 700;

interface VoiceLiveProps {
  context: BusinessLiveContext;
  role: 'host' | 'audience';
  liveID: string;
  seatCount?: number;
  feed: LiveAudienceFeed | undefined;
  /** Only for the host. */
  business?: LivePageBusiness;
  /** Neither minimised nor being left. */
  isInView: boolean;
  /**
   * Reached only through the exit sheet. Minimising goes through the context instead and does not
   * leave.
   */
  onLeave: () => void;
}

/** What somebody in the room sees and does there. */
export function VoiceLive(props: VoiceLiveProps) {
  const { context, role, liveID, seatCount = SEATS, feed, business, isInView, onLeave } = props;
  const { t } = useTranslation('liveKit');
  const { top } = useSafeAreaInsets();
  const isCompact = useWindowDimensions().height < COMPACT_HEIGHT;
  const isHost = role === 'host';

  const { currentLive } = useLiveListState();
  // The current live may still be another one, or none. Its owner must not be shown here, so
  // everything built on owner has to cope with undefined.
  const owner = currentLive?.liveID === liveID ? currentLive.liveOwner : undefined;
  const ownerID = owner?.userID;
  const ownerName = useOwnerName(owner, t('voiceRoom.room'));
  const { loginUserInfo: self } = useLoginState();

  const audience = useRoomAudience(liveID, feed, isInView);
  // Needs the audience from the line above, because isLoaded tells the greetings whether it is
  // known yet who is here.
  const greetings = useGreetings({ liveID, self, ownerID, isKnown: audience.isLoaded });

  // One seat state for the whole page: the stage and toolbar draw from it, the chat reads isMuted,
  // the settings ask for ownSlot, and the host's listener panel clears seats through it.
  const seats = useVoiceSeats({ context, liveID, isHost, seatCount, owner, userID: self?.userID });
  // Height of the stage including its padding. As the stage begins at the top of the screen, this
  // is also its lower edge: with a safe area of 40 and seats 200 high, 40 + 84 + 200 = 324. It is
  // 0 until the first layout.
  const [stageEnd, setStageEnd] = useState(0);
  const noticeSeatsEnd = useCaptionSettings()?.noticeSeatsEnd;
  // Lets the captions know where the seats end, whenever the layout changes and somebody wants to
  // hear of it.
  useEffect(() => noticeSeatsEnd?.(stageEnd), [noticeSeatsEnd, stageEnd]);
  // The chat starts below the captions as well: a stage ending at 324 with captions taking 50 puts
  // it at 374.
  const chatTop = stageEnd + useVoiceCaptionPlace().takenHeight;

  const panels = useLiveInformationPanels();
  // Taken out of panels so that showPerson depends on this function alone and not on the whole
  // object.
  const { showUser } = panels;
  // Kept apart from the open panel, since it has to carry the person and the actions, and is set
  // from within the information panel.
  const [managed, setManaged] = useState<ManagedListener | null>(null);
  const showPerson = useCallback(
    (user: LiveUser) => {
      const isAnchor = user.userID === ownerID;
      const onManage = (actions?: ManageActions) => setManaged({ user, actions });
      // Managing is offered only to the host, and not about the owner. For a listener, or when the
      // host taps themselves, onManage is undefined.
      showUser({ ...user, isAnchor, onManage: isHost && !isAnchor ? onManage : undefined });
    },
    [showUser, ownerID, isHost],
  );

  // A single value, so opening one panel closes the other. When the room goes out of view it is
  // reset during the render itself, and React renders again before the screen shows the old panel.
  // The check for null keeps that from repeating endlessly.
  const [open, setOpen] = useState<'exit' | 'audience' | 'charm' | 'seats' | 'gifts' | 'more' | null>(null);
  const close = () => setOpen(null);
  // Puts the keyboard away first, for the buttons that stand beside the chat input.
  const openPanel = (panel: typeof open) => {
    Keyboard.dismiss();
    setOpen(panel);
  };
  // The host finds the seats as they were left.
  if (!isInView && open !== null && open !== 'seats') setOpen(null);
  const share = useBusinessLiveShare(feed, context.isCurrent);
  // Created once and shared by ReceivedGifts and VoiceGiftNotice. It belongs to this component
  // because the notice is unmounted while the room is out of view.
  const [giftNotices] = useState(() => createGiftNotices(1));
  // Without a feed there is no gift button and no shop, and the host has neither in any case.
  const mayGive = !isHost && feed !== undefined;
  // The host passes no feed and gets no game tiles in the settings, yet the layer is rendered for
  // both roles.
  const games = useRoomGames({ kind: 'voice', liveID, feed: isHost ? undefined : feed, isInView });

  return (
    <>
      <View
        onLayout={({ nativeEvent }) => setStageEnd(nativeEvent.layout.height)}
        style={[styles.stage, { paddingTop: top + HEADER_HEIGHT }]}
      >
        <VoiceSeats
          seats={seats}
          liveID={liveID}
          isHost={isHost}
          owner={owner}
          isInView={isInView}
          isCompact={isCompact}
          isManaging={open === 'seats'}
          onClose={close}
          onShowPerson={showPerson}
        />
      </View>
      <ReceivedGifts liveID={liveID} owner={owner} isInView={isInView} notices={giftNotices} />
      <RoomInteractions
        liveID={liveID}
        isHost={isHost}
        isMuted={seats.isMuted}
        top={chatTop}
        systemMessages={greetings}
        onSenderTap={showPerson}
        onSend={Keyboard.dismiss}
      >
        {mayGive && <LiveGiftButton analytics="voice_live.room.gift" onPress={() => openPanel('gifts')} />}
        <SeatToolbar seats={seats} onManage={isHost ? () => openPanel('seats') : undefined} />
        {!isHost && <LikeButton liveID={liveID} report={audience.reportLikes} />}
        <RoomFooterButton
          icon={ellipsisHorizontal}
          label={t('anchor.more')}
          analytics="voice_live.room.more"
          onPress={() => openPanel('more')}
        />
      </RoomInteractions>
      {isInView && <VoiceGiftNotice notices={giftNotices} top={chatTop} />}
      <LiveRoomHeader
        owner={owner}
        ownerName={ownerName}
        ownerAction={
          !isHost &&
          ownerID && (
            <LiveHostFollowButton
              key={ownerID}
              liveID={liveID}
              providerUserId={ownerID}
              analytics="voice_live.host.follow"
            />
          )
        }
        audience={audience}
        closeLabel={t(isHost ? 'voiceRoom.end' : 'voiceRoom.leave')}
        onOwnerPress={owner && (() => showPerson(owner))}
        onAudiencePress={() => setOpen('audience')}
        onCharmPress={() => setOpen('charm')}
        onClosePress={() => setOpen('exit')}
      />
      <LiveRoomAudienceList
        visible={isInView && (open === 'audience' || open === 'charm')}
        initialMode={open === 'charm' ? 'charm' : 'audience'}
        liveID={liveID}
        audience={audience}
        texts={{
          title: t('voiceRoom.listenersTitle'),
          search: t('voiceRoom.searchListeners'),
          clearSearch: t('voiceRoom.clearSearch'),
          empty: t('voiceRoom.noMatchingListeners'),
        }}
        onClose={close}
        onAudiencePress={showPerson}
        onDisplayAudiencePress={showUser}
      />
      <LiveInformationPanels state={panels} roomId={feed?.roomId} hostSession={isHost ? feed : undefined} />
      {mayGive && (
        <GiftShop visible={isInView && open === 'gifts'} liveID={liveID} feed={feed} onClose={close} />
      )}
      <VoiceLiveSettings
        visible={open === 'more'}
        isInView={isInView}
        liveID={liveID}
        isHost={isHost}
        isSeated={seats.ownSlot !== undefined}
        games={isHost ? undefined : games.tiles}
        onShare={share}
        onClose={close}
      />
      {games.layer}
      {isHost && <LiveSummonGiftEffects liveID={liveID} active={isInView} />}
      {isHost && (
        <ListenerActions
          visible={isInView}
          liveID={liveID}
          ownerID={ownerID}
          managed={managed}
          host={seats.host}
          requestRemoval={business?.onAudienceRemovalRequested}
          onClose={() => setManaged(null)}
        />
      )}
      <ExitSheet
        visible={isInView && open === 'exit'}
        isHost={isHost}
        onClose={close}
        onMinimize={context.minimize}
        onLeave={onLeave}
      />
    </>
  );
}

/**
 * The stage reaches up behind the header. With 'box-none' its own empty area takes no touches,
 * while the seats inside it still do.
 */
const styles = StyleSheet.create({
  stage: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
