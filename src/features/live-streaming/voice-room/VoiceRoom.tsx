/*
 * Puts a voice room on the screen for its host or a listener: the seats on top, the chat below
 * them, then the header and the sheets. Seat data and the owner are laid out into slots, and the
 * measured end of the seats is handed to the chat as its upper limit. Taps on a seat, the owner, a
 * chat sender or a listener all go through one function that opens the person's panel. A single
 * state says which sheet is open, so the exit sheet and the audience list exclude each other.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveSeatState } from '@/features/live-kit/public/seats';
import { type LiveUser, useLiveListState, useLoginState } from '@/features/live-kit/public/state';
import { useKitTranslation } from '@/i18n/live-kit';
import { LiveRoomAudienceList } from '../audience/LiveRoomAudienceList';
import type { LiveAudienceFeed } from '../audience/use-live-audience-display';
import { useRoomAudience } from '../audience/use-room-audience';
import { useIsMuted } from '../chat/use-is-muted';
import { LiveRoomHeader } from '../frame/LiveRoomHeader';
import { LiveInformationPanels } from '../people/LiveInformationPanels';
import { useLiveInformationPanels } from '../people/use-live-information-panels';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { ExitSheet } from '../viewer/ExitSheet';
import { LiveHostFollowButton } from '../viewer/LiveHostFollowButton';
import { useGreetings } from './chat/use-greetings';
import { VoiceRoomInteractions } from './chat/VoiceRoomInteractions';
import { layOutSeats } from './seats/seat-slots';
import { VoiceSeatGrid } from './seats/VoiceSeatGrid';

/**
 * Used where the caller gives no seat count.
 */
const SEATS = 10;
const FACES_IN_HEADER = 2;
/**
 * Added to the safe area, so with an inset of 47 the seats begin 131 below the screen's top edge.
 */
const HEADER_HEIGHT = 84;
/** Below this height the seats and the chat share the screen only when they stand closer. */
const COMPACT_HEIGHT = 700;

interface VoiceRoomProps {
  context: BusinessLiveContext;
  role: 'host' | 'audience';
  liveID: string;
  seatCount?: number;
  feed: LiveAudienceFeed | undefined;
  /** Neither minimised nor being left. */
  isInView: boolean;
  /**
   * Reached through the exit sheet. The header's close button only opens that sheet.
   */
  onLeave: () => void;
}

/** What somebody in the room sees and does there. */
export function VoiceRoom(props: VoiceRoomProps) {
  const { context, role, liveID, seatCount = SEATS, feed, isInView, onLeave } = props;
  const { t } = useKitTranslation();
  const { top } = useSafeAreaInsets();
  // Follows the window as it changes. A height of 699 is compact, 700 is not.
  const isCompact = useWindowDimensions().height < COMPACT_HEIGHT;
  const isHost = role === 'host';

  const { currentLive } = useLiveListState();
  // The SDK's current live may be another one than this room. Its owner is then left out, so that
  // no stranger appears as the host.
  const owner = currentLive?.liveID === liveID ? currentLive.liveOwner : undefined;
  const ownerID = owner?.userID;
  // An empty name falls back to the general label too, not just a missing one.
  const ownerName = owner?.userName || t('voiceRoom.room');
  const { loginUserInfo: self } = useLoginState();

  const audience = useRoomAudience(liveID, feed, isInView);
  const greetings = useGreetings({ liveID, self, ownerID, isKnown: audience.isLoaded });

  const { seatList, speakingUsers } = useLiveSeatState(liveID);
  // Who is speaking goes to the grid separately, so a change of speaker alone doesn't lay the
  // seats out again.
  const slots = useMemo(() => layOutSeats(seatList, seatCount, owner), [seatList, seatCount, owner]);
  const isMuted = useIsMuted(liveID, ownerID, self?.userID);
  // The stage starts at the screen's top edge, so its height, padding included, is also the
  // position where the seats end.
  const [stageEnd, setStageEnd] = useState<number>();

  const panels = useLiveInformationPanels();
  // Taken out by itself so that the callback below depends on this function and not on the whole
  // panels object.
  const { showUser } = panels;
  // Somebody without a user id is passed over, as the panel needs one. The owner is recognised by
  // id: with ownerID 'a', a tap on user 'a' gives isAnchor true, on 'b' false.
  const showPerson = useCallback(
    ({ userID, ...person }: Partial<LiveUser>) => {
      if (userID) showUser({ ...person, userID, isAnchor: userID === ownerID });
    },
    [showUser, ownerID],
  );

  // 'audience' and 'charm' both show the same list and differ in the mode it starts with. Out of
  // view the sheets are hidden without this being reset.
  const [open, setOpen] = useState<'exit' | 'audience' | 'charm' | null>(null);
  // Kept apart from the open sheet because that turns null on closing, while the list still needs
  // a mode.
  const [board, setBoard] = useState<'audience' | 'charm'>('audience');
  // Sets both states together, so that the list opens in the mode that was asked for.
  function openAudience(mode: typeof board) {
    setBoard(mode);
    setOpen(mode);
  }
  const close = () => setOpen(null);

  return (
    <>
      <View
        onLayout={({ nativeEvent }) => setStageEnd(nativeEvent.layout.height)}
        style={[styles.stage, { paddingTop: top + HEADER_HEIGHT }]}
      >
        <VoiceSeatGrid
          slots={slots}
          speakingUsers={speakingUsers}
          canPress={({ user }) => user !== null}
          onPress={({ user }) => user && showPerson(user)}
          isCompact={isCompact}
        />
      </View>
      <VoiceRoomInteractions
        liveID={liveID}
        role={role}
        top={stageEnd}
        isMuted={isMuted}
        greetings={greetings}
        onSenderTap={showPerson}
        onLikesSent={(count) => void audience.reportLikes(count).catch(() => {})}
        sharedRoom={isInView ? feed : undefined}
        isCurrent={context.isCurrent}
      />
      <LiveRoomHeader
        ownerAvatarURL={owner?.avatarURL}
        ownerName={ownerName}
        ownerID={ownerID}
        ownerAction={
          !isHost &&
          ownerID && <LiveHostFollowButton key={ownerID} liveID={liveID} providerUserId={ownerID} />
        }
        audiences={audience.audiences.slice(0, FACES_IN_HEADER)}
        audienceCount={audience.isLoaded || audience.count > 0 ? audience.count : undefined}
        ownerAccessibilityLabel={ownerName}
        audienceAccessibilityLabel={t('audienceListPanel.title')}
        closeAccessibilityLabel={t(isHost ? 'voiceRoom.end' : 'voiceRoom.leave')}
        onOwnerPress={owner && (() => showPerson(owner))}
        onAudiencePress={() => openAudience('audience')}
        onCharmPress={() => openAudience('charm')}
        onClosePress={() => setOpen('exit')}
      />
      <LiveRoomAudienceList
        visible={isInView && (open === 'audience' || open === 'charm')}
        initialMode={board}
        liveID={liveID}
        audiences={audience.audiences}
        virtualIds={audience.virtualIds}
        contributions={audience.contributions}
        texts={{
          title: t('voiceRoom.listenersTitle'),
          search: t('voiceRoom.searchListeners'),
          clearSearch: t('voiceRoom.clearSearch'),
          empty: t('voiceRoom.noMatchingListeners'),
        }}
        onClose={close}
        onAudiencePress={showPerson}
        onDisplayAudiencePress={showPerson}
      />
      <LiveInformationPanels state={panels} roomId={feed?.roomId} hostSession={isHost ? feed : undefined} />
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
 * The stage has no bottom edge, so its height follows the seats, which the measuring relies on.
 * With 'box-none' the stage itself takes no touches, while the seats in it still do.
 */
const styles = StyleSheet.create({
  stage: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
