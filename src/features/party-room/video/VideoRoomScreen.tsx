/*
 * Puts a video room together: the picture lies in the shell as its stage, and over it come the
 * header, the chat with its actions, the sheets and, for the host, the beauty sheet. What
 * useOpenRoom returns decides which of these are mounted. The stage takes its state from the media
 * store and the shown room, not from the controls, so it can be drawn while the user is still
 * joining. The controls work on shared objects for overlays, following and closing, which are
 * handed down to them as props.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VoiceRoomBackground } from '@/features/rooms/public/background';
import { useTranslation } from '@/i18n';
import { usePageHeight } from '@/platform/strip-below';
import { useUserId } from '@/store/auth.store';
import { createVideoRoomInviteLink } from '../entry/invitations/invite-links';
import type { useRoomClosing } from '../leaving/use-room-closing';
import { VideoRoomBeautySheet } from '../media/beauty/VideoRoomBeautySheet';
import { videoRoomRtcService } from '../media/drivers';
import { selectIsRemoteCameraOff, useVideoRoomMediaStore } from '../media/video-room-media.store';
import { useHostFollow } from '../people/use-host-follow';
import { useShownRoom } from '../runtime/shown-room';
import { EntryCloseButton } from '../screen/EntryCloseButton';
import { LiveRoomShell } from '../screen/frame/LiveRoomShell';
import { RoomHeader } from '../screen/frame/RoomHeader';
import { getVoiceRoomBackgroundSource } from '../screen/frame/room-background';
import { useRoomHearts } from '../screen/hearts/use-room-hearts';
import { RoomInteraction } from '../screen/RoomInteraction';
import { RoomSheets } from '../screen/RoomSheets';
import { ROOM_KINDS } from '../screen/room-kinds';
import { useOpenRoom } from '../screen/use-open-room';
import { useRoomLink } from '../screen/use-room-link';
import { useRoomOverlays } from '../screen/use-room-overlays';
import { findHostSeat } from '../seats/seat-items';
import { createVideoRoomStageViewModel } from './stage-view-model';
import { keepBeauty, tryBeauty, useVideoControls } from './use-video-controls';
import { VideoRoomActions } from './VideoRoomActions';
import { VideoRoomStage } from './VideoRoomStage';

const KIND = ROOM_KINDS.video;
/** The chat leaves the upper part of the picture free. */
const CHAT_SHARE = 0.46;

/**
 * The stage goes away only when the snapshot's room is closed. Without a snapshot the status is
 * undefined, so the stage is drawn with the category of the room being joined. VideoRoom is keyed
 * by roomId: going from one room to another mounts it anew, and no hook state of the old room is
 * carried over. While joining there is no header, so the close button is there as the way out.
 */
export function VideoRoomScreen() {
  const { joining, snapshot, openRoom, closing } = useOpenRoom(KIND);
  return (
    <LiveRoomShell
      stage={
        snapshot?.room.status === 'closed' ? null : (
          <Stage snapshot={snapshot} category={snapshot?.room.category ?? joining?.category} />
        )
      }
      testID="video-room-screen"
    >
      {openRoom && <VideoRoom key={openRoom.room.roomId} snapshot={openRoom} closing={closing} />}
      {!openRoom && joining && <EntryCloseButton kind={KIND} />}
    </LiveRoomShell>
  );
}

interface StageProps {
  /**
   * Null as long as there is no snapshot; the portrait address then becomes null too.
   */
  snapshot: VoiceRoomSnapshot | null;
  category: string | null | undefined;
}

function Stage({ snapshot, category }: StageProps) {
  const { t } = useTranslation('party');
  // Undefined without an active envelope. The view model then treats the user as one who watches,
  // since only 'broadcaster' leads to the own camera.
  const role = useShownRoom((state) => state.activeEnvelope?.rtcRole);
  // Read whole, as the view model takes several fields. role and remoteCameraOff come after the
  // spread and so win over fields of the same name.
  const media = useVideoRoomMediaStore();
  return (
    <VideoRoomStage
      viewModel={createVideoRoomStageViewModel({
        ...media,
        role,
        remoteCameraOff: selectIsRemoteCameraOff(media),
      })}
      copy={{
        cameraOff: t('videoRoom.stage.cameraOff'),
        failed: t('videoRoom.stage.failed'),
        loading: t('videoRoom.stage.loading'),
        offline: t('videoRoom.stage.offline'),
      }}
      ground={<VoiceRoomBackground source={getVoiceRoomBackgroundSource(category)} />}
      avatarUrl={snapshot && findHostSeat(snapshot)?.avatarUrl}
      testID="video-room-stage"
    />
  );
}

interface VideoRoomProps {
  snapshot: VoiceRoomSnapshot;
  /**
   * Made in VideoRoomScreen, outside the keyed component, so it outlives a change of room.
   */
  closing: ReturnType<typeof useRoomClosing>;
}

function VideoRoom({ snapshot, closing }: VideoRoomProps) {
  // Sets where the chat begins: on a page 800 high, 800 × (1 − 0.46) = 432, which leaves the lower
  // 368 to it.
  const height = usePageHeight();
  const { top } = useSafeAreaInsets();
  const currentUserId = useUserId();
  const { room } = snapshot;
  const isHost = room.hostUserId === currentUserId;
  // One object for header, actions and sheets: a press in one place can open what another place
  // draws. The beauty sheet, for instance, is visible while open equals 'beauty'.
  const overlays = useRoomOverlays(currentUserId);
  const follow = useHostFollow(room.hostUserId, isHost);
  const hearts = useRoomHearts(room.roomId);
  const copyLink = useRoomLink();
  const videoControls = useVideoControls();
  // keepBeauty writes this state when a slider is let go and the change was accepted, and the
  // sheet gets the kept value back from here.
  const beautyState = useVideoRoomMediaStore((state) => state.beautyState);

  return (
    <>
      <View style={[styles.header, { paddingTop: top + 8 }]}>
        <RoomHeader kind={KIND} snapshot={snapshot} isHost={isHost} overlays={overlays} follow={follow} />
      </View>
      <RoomInteraction
        kind={KIND}
        roomId={room.roomId}
        top={height * (1 - CHAT_SHARE)}
        hearts={hearts.layer}
        onSenderPress={overlays.showPerson}
        actions={
          <VideoRoomActions
            roomId={room.roomId}
            isHost={isHost}
            overlays={overlays}
            onHeart={hearts.sendHeart}
            onShare={() => void copyLink(() => createVideoRoomInviteLink(room.roomId))}
          />
        }
      />
      <RoomSheets
        kind={KIND}
        snapshot={snapshot}
        isHost={isHost}
        overlays={overlays}
        follow={follow}
        closing={closing}
        videoControls={videoControls}
      />
      {isHost && (
        <VideoRoomBeautySheet
          visible={overlays.open === 'beauty'}
          state={beautyState}
          onClose={overlays.close}
          onCompareChange={(isActive) => videoRoomRtcService.setBeautyComparisonActive(isActive)}
          onValueChange={tryBeauty}
          onSlidingComplete={keepBeauty}
        />
      )}
    </>
  );
}

/**
 * box-none lets touches on the empty parts of the header through to what lies beneath, while its
 * children still receive theirs.
 */
const styles = StyleSheet.create({ header: { pointerEvents: 'box-none' } });
