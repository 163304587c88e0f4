/*
 * Puts the voice room's screen together: a background, and on it either the open room or the state
 * of joining one. The open room measures its stage of header and seats first, and the measured
 * height tells the chat layer where to begin. One overlays object is shared by header, seats,
 * actions and sheets, so that what one part opens another can show. The room's data comes down as
 * a snapshot, while the host's tile reads connection and speaker from the shown room store.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VoiceRoomBackground } from '@/features/rooms/public/background';
import { useTranslation } from '@/i18n';
import { usePageHeight } from '@/platform/strip-below';
import { useUserId } from '@/store/auth.store';
import { createVoiceRoomInviteLink } from '../entry/invitations/invite-links';
import type { useRoomClosing } from '../leaving/use-room-closing';
import { LiveRoomManagementConfirmModal } from '../people/LiveRoomManagementConfirmModal';
import { useHostFollow } from '../people/use-host-follow';
import { VoiceRoomManagementInviteSheet } from '../people/VoiceRoomManagementInviteSheet';
import { useShownRoom } from '../runtime/shown-room';
import { createLiveRoomConnectionIndicatorViewModel } from '../seats/connection';
import { findFreeSeatIndex, findHostSeat } from '../seats/seat-items';
import { useRoomSeats } from '../seats/use-room-seats';
import { VoiceRoomStage } from '../seats/VoiceRoomStage';
import { EntryCloseButton } from './EntryCloseButton';
import { LiveRoomShell } from './frame/LiveRoomShell';
import { RoomHeader } from './frame/RoomHeader';
import { getVoiceRoomBackgroundSource } from './frame/room-background';
import { VoiceRoomActions } from './frame/VoiceRoomActions';
import { useRoomHearts } from './hearts/use-room-hearts';
import { RoomInteraction } from './RoomInteraction';
import { RoomJoiningState } from './RoomJoiningState';
import { RoomSheets, toPerson } from './RoomSheets';
import { ROOM_KINDS } from './room-kinds';
import { useOpenRoom } from './use-open-room';
import { useRoomLink } from './use-room-link';
import { useRoomOverlays } from './use-room-overlays';

const KIND = ROOM_KINDS.voice;
/** Below this height the seats and the chat share the screen only when they stand closer. */
const COMPACT_HEIGHT = 700;

export function PartyRoomScreen() {
  const height = usePageHeight();
  const { top } = useSafeAreaInsets();
  // An open room wins over a join in progress. With neither, the shell shows just its background.
  const { joining, snapshot, openRoom, closing } = useOpenRoom(KIND);
  // While joining there may be no snapshot yet, so the category of the wished room already picks
  // the background.
  const category = snapshot?.room.category ?? joining?.category;
  // A page of 699 is compact, one of 700 is not.
  const isCompact = height < COMPACT_HEIGHT;

  // The key is the room's id, so another room mounts VoiceRoom anew and the measured stage and
  // other local state don't carry over. A new snapshot of the same room keeps them.
  return (
    <LiveRoomShell
      stage={<VoiceRoomBackground source={getVoiceRoomBackgroundSource(category)} />}
      testID="party-room-screen"
    >
      {openRoom && (
        <VoiceRoom key={openRoom.room.roomId} snapshot={openRoom} closing={closing} isCompact={isCompact} />
      )}
      {!openRoom && joining && (
        <View style={[styles.joining, { paddingTop: top + 8 }]}>
          <RoomJoiningState isCompact={isCompact} />
          <EntryCloseButton kind={KIND} />
        </View>
      )}
    </LiveRoomShell>
  );
}

interface VoiceRoomProps {
  snapshot: VoiceRoomSnapshot;
  /**
   * Comes from the screen's useOpenRoom, above the keyed component, and is handed on to the
   * sheets.
   */
  closing: ReturnType<typeof useRoomClosing>;
  isCompact: boolean;
}

function VoiceRoom({ snapshot, closing, isCompact }: VoiceRoomProps) {
  const { t } = useTranslation('party');
  const { top } = useSafeAreaInsets();
  const currentUserId = useUserId();
  const { room } = snapshot;
  const isHost = room.hostUserId === currentUserId;
  // Height of the stage view with its top padding, undefined until the first layout. The chat
  // layer isn't mounted before that, since it works out its own height from this number.
  const [stageEnd, setStageEnd] = useState<number>();
  const overlays = useRoomOverlays(currentUserId);
  const follow = useHostFollow(room.hostUserId, isHost);
  const hearts = useRoomHearts(room.roomId);
  const copyLink = useRoomLink();
  // The seats don't open the invitation themselves: they call back, and the overlays decide what
  // is open.
  const seats = useRoomSeats({
    snapshot,
    isHost,
    onInvite: overlays.showInvite,
  });
  // Looked up again from each snapshot, with the chosen seat as a hint. The sheet is given this
  // seat in either case, but the copied link names it only if the host had chosen a seat;
  // otherwise the link is made with null.
  const inviteSeat = findFreeSeatIndex(snapshot, overlays.chosenSeat);

  // The chat layer comes later and so lies over the stage. While the seat controls are open, the
  // stage is raised above it, so that the controls and the area that dismisses them can be
  // reached.
  return (
    <>
      <View
        onLayout={({ nativeEvent }) => setStageEnd(nativeEvent.layout.height)}
        style={[styles.room, { paddingTop: top + 8 }, seats.areControlsOpen && styles.raised]}
      >
        <RoomHeader kind={KIND} snapshot={snapshot} isHost={isHost} overlays={overlays} follow={follow} />
        <VoiceRoomStage
          host={useHostTile(snapshot)}
          seatGrid={{
            items: seats.items,
            activeTooltip: seats.areControlsOpen,
          }}
          seatControlsDismiss={
            seats.areControlsOpen
              ? {
                  accessibilityLabel: t('voiceRoom.a11y.dismissSeatControls'),
                  analytics: 'party.party_room.dismiss_seat_controls',
                  onPress: seats.closeControls,
                }
              : undefined
          }
          isCompact={isCompact}
        />
      </View>
      {stageEnd !== undefined && (
        <RoomInteraction
          kind={KIND}
          roomId={room.roomId}
          top={stageEnd}
          hearts={hearts.layer}
          onSenderPress={overlays.showPerson}
          actions={
            <VoiceRoomActions
              snapshot={snapshot}
              isHost={isHost}
              seats={seats}
              overlays={overlays}
              onHeart={hearts.sendHeart}
              onShare={() => void copyLink(() => createVoiceRoomInviteLink(room.roomId))}
            />
          }
        />
      )}
      {isHost && (
        <VoiceRoomManagementInviteSheet
          visible={overlays.open === 'invite'}
          roomId={room.roomId}
          seatIndex={inviteSeat}
          onClose={overlays.close}
          onCopyLink={() =>
            void copyLink(() =>
              createVoiceRoomInviteLink(room.roomId, overlays.chosenSeat === null ? null : inviteSeat),
            )
          }
          onUserPress={(item) => overlays.showPerson(toPerson(item))}
          onReservationChange={seats.onReservationChange}
        />
      )}
      <RoomSheets
        kind={KIND}
        snapshot={snapshot}
        isHost={isHost}
        overlays={overlays}
        follow={follow}
        closing={closing}
      />
      <LiveRoomManagementConfirmModal
        {...seats.banConfirmation}
        title={t('voiceRoom.userManagement.confirmations.micBanTitle')}
        body={t('voiceRoom.userManagement.confirmations.micBanBody')}
        cancelLabel={t('voiceRoom.userManagement.actions.cancel')}
        confirmLabel={t('voiceRoom.userManagement.actions.confirm')}
        analyticsPrefix="party.party_room.seat_mic_ban"
        testIDPrefix="party-room-seat-mic-ban"
      />
    </>
  );
}

/**
 * Describes the host's tile from the host's seat and the live connection. Each field is selected
 * on its own, so changes elsewhere in the store don't draw the room through this hook, but a new
 * speaker does draw all of VoiceRoom, which calls it.
 */
function useHostTile(snapshot: VoiceRoomSnapshot) {
  const connectedRtcUids = useShownRoom((state) => state.connectedRtcUids);
  const connectionState = useShownRoom((state) => state.rtcConnectionState);
  const speakerRtcUid = useShownRoom((state) => state.activeSpeakerRtcUid);
  const seat = findHostSeat(snapshot);
  // Null when the host has no seat or no number in the channel. The speaker is null too when
  // nobody speaks, so without the null check below, null would equal null and an absent host would
  // seem to speak.
  const participantRtcUid = seat?.rtcUid ?? null;
  // Without a seat the tile counts as muted and carries the room's title. An empty display name
  // falls back to the title as well, which is why the name uses || and not ??.
  return {
    avatarUrl: seat?.avatarUrl,
    displayName: seat?.displayName || snapshot.room.title,
    muted: !seat || seat.muted || seat.hostMuted,
    speaking: participantRtcUid !== null && participantRtcUid === speakerRtcUid,
    connectionTone: createLiveRoomConnectionIndicatorViewModel({
      connectedRtcUids,
      connectionState,
      participantRtcUid,
    }).tone,
  };
}

/**
 * With box-none the stage view takes no touches itself, while its children still do.
 */
const styles = StyleSheet.create({
  joining: { flex: 1 },
  room: { pointerEvents: 'box-none' },
  raised: { zIndex: 1 },
});
