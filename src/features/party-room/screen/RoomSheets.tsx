/*
 * Holds the sheets, questions and gift layers that can lie over a room, and connects them to the
 * server and the room runtime. The overlays' single open value is compared with a different name
 * for each sheet, so of those sheets one at most is visible. The role decides what is mounted:
 * settings and user management for the host, the gift sheet and the host's profile for a viewer.
 * Snapshots that the server returns after an action go into the runtime, not into state kept here.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import type { VoiceRoomManagementAudienceItem } from '@orlavo/shared-types/voice-room-management';
import { type ComponentProps, useState } from 'react';
import { queryClient } from '@/core/query-client';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Boundary } from '@/ui/states/Boundary';
import { hiddenMessagesKey } from '../chat/panel/use-room-messages';
import { isOnRoomScreen } from '../entry/leave-room-screen';
import { openLegacyLiveRoom } from '../entry/open-party-room';
import { GiftRealtimeBridge } from '../gifts/GiftRealtimeBridge';
import { LiveGiftPresentationHost } from '../gifts/LiveGiftPresentationHost';
import { GiftSheetHost } from '../gifts/panel/GiftSheetHost';
import {
  LIVE_ROOM_VIEWER_EXIT_RECOMMENDATION_LIMIT,
  LiveRoomViewerExitView,
} from '../leaving/LiveRoomViewerExitView';
import { exitRoom, minimizeRoom } from '../leaving/minimize-room';
import type { useRoomClosing } from '../leaving/use-room-closing';
import { LiveRoomHostProfileSheet } from '../people/LiveRoomHostProfileSheet';
import { LiveRoomUserManagementSheet } from '../people/LiveRoomUserManagementSheet';
import type { useHostFollow } from '../people/use-host-follow';
import { VoiceRoomManagementAudienceSheet } from '../people/VoiceRoomManagementAudienceSheet';
import { logVoiceRoomError } from '../runtime/log';
import { updateActiveVoiceRoomSnapshot, updateVoiceRoomSettings } from '../runtime/room';
import { getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { findHostSeat } from '../seats/seat-items';
import { useVoiceRoomRecommendations } from '../server/lists/use-voice-room-recommendations';
import { getVoiceRoom, setVoiceRoomChatVisibility } from '../server/rooms';
import { sendVoiceRoomClearChat } from '../server/socket/voice-room-realtime';
import { RoomConfirmations } from './RoomConfirmations';
import type { RoomKind } from './room-kinds';
import { PartyRoomSettingsSheet } from './settings/PartyRoomSettingsSheet';
import type { RoomOverlays } from './use-room-overlays';

interface RoomSheetsProps {
  kind: RoomKind;
  snapshot: VoiceRoomSnapshot;
  isHost: boolean;
  overlays: RoomOverlays;
  /**
   * The follow and closing objects come from hooks that run outside this component, so their
   * pending flags are shared with whoever else is given the same objects.
   */
  follow: ReturnType<typeof useHostFollow>;
  closing: ReturnType<typeof useRoomClosing>;
  /**
   * Handed on to the settings sheet alone, so it has no effect for a viewer.
   */
  videoControls?: ComponentProps<typeof PartyRoomSettingsSheet>['videoControls'];
}

/**
 * Cuts an audience item down to the three fields the profile and management sheets work with, and
 * renames displayName to name on the way.
 */
export const toPerson = ({ userId, displayName: name, avatarUrl }: VoiceRoomManagementAudienceItem) => ({
  userId,
  name,
  avatarUrl,
});

/** What can lie over either room. */
export function RoomSheets({
  kind,
  snapshot,
  isHost,
  overlays,
  follow,
  closing,
  videoControls,
}: RoomSheetsProps) {
  // The profile sheet opens user management without naming anybody, so person must still be set
  // once open has changed from 'person' to 'management'.
  const { open, person, close } = overlays;
  const { room } = snapshot;
  const { roomId } = room;
  // There may be no host seat. The host's profile then falls back to the room's title, as it also
  // does when the seat's display name is empty, and gets no avatar.
  const hostSeat = findHostSeat(snapshot);
  // A hook cannot be called conditionally, so the enabled flag does the choosing: other rooms are
  // asked for only while a viewer has the exit view open.
  const { rooms: recommendations } = useVoiceRoomRecommendations({
    currentRoomId: roomId,
    enabled: !isHost && open === 'exit',
    limit: LIVE_ROOM_VIEWER_EXIT_RECOMMENDATION_LIMIT,
  });

  // Brings the room up to date after a management action. The hidden messages are invalidated
  // first and not waited for, so they are marked stale even if the snapshot request fails.
  async function refreshAfterAction() {
    void queryClient.invalidateQueries({ queryKey: hiddenMessagesKey(roomId) });
    try {
      updateActiveVoiceRoomSnapshot(await getVoiceRoom(roomId));
    } catch (error) {
      // The action itself is already done by now, so a failed refresh is logged and the user is
      // not shown an error.
      logVoiceRoomError('management:refresh:failure', error, { roomId });
    }
  }

  // Leaves only when the follow succeeded; otherwise the viewer stays in the room. Both checks
  // must come after the await, because exitRoom is not told which room to leave and would act on
  // whatever is active by then.
  async function followAndExit() {
    // Meanwhile the room may have been left or minimised.
    if ((await follow.followHost()) && getActiveRoomId() === roomId && isOnRoomScreen()) exitRoom();
  }

  // The view hands back just an id, which is looked up in the current recommendations. If the list
  // has changed and no longer holds it, the press does nothing.
  function openRecommendation(nextRoomId: string) {
    const next = recommendations.find((each) => each.room.roomId === nextRoomId)?.room;
    // The entry code wants a joinable flag, which is derived from the status: 'open' gives true,
    // anything else false.
    if (next) openLegacyLiveRoom({ ...next, joinable: next.status === 'open' }, { replace: true });
  }

  // Most sheets stay mounted and are merely told whether they are visible. The gift bridge and the
  // gift presentation do not depend on open at all and are there for host and viewer alike.
  return (
    <>
      {isHost && (
        <RoomSettings
          visible={open === 'settings'}
          visibleRequestId={overlays.settingsRequests}
          onClose={close}
          room={room}
          videoControls={videoControls}
        />
      )}
      <GiftRealtimeBridge roomId={roomId} />
      <Boundary>
        <LiveGiftPresentationHost />
      </Boundary>
      {!isHost && <GiftSheetHost roomId={roomId} />}
      <VoiceRoomManagementAudienceSheet
        visible={open === 'audience'}
        roomId={roomId}
        onClose={close}
        onUserPress={(item) => overlays.showPerson(toPerson(item))}
      />
      {!isHost && (
        <LiveRoomHostProfileSheet
          visible={open === 'host'}
          hostUserId={room.hostUserId}
          fallbackName={hostSeat?.displayName || room.title}
          fallbackAvatarUrl={hostSeat?.avatarUrl}
          onClose={close}
        />
      )}
      <LiveRoomHostProfileSheet
        visible={open === 'person'}
        hostUserId={person?.userId ?? null}
        fallbackName={person?.name ?? ''}
        fallbackAvatarUrl={person?.avatarUrl}
        onClose={close}
        management={isHost && person ? { onOpen: () => overlays.show('management') } : undefined}
      />
      {isHost && (
        <LiveRoomUserManagementSheet
          visible={open === 'management'}
          roomId={roomId}
          target={person}
          mediaMode={kind.isOverVideo ? 'video' : 'voice'}
          onClose={() => overlays.closeOnly('management')}
          onActionCompleted={refreshAfterAction}
        />
      )}
      <ModalLayer visible={!isHost && open === 'exit'} onRequestClose={close}>
        <LiveRoomViewerExitView
          followAndExitDisabled={follow.isFollowPending}
          onExitDirectly={exitRoom}
          onFollowAndExit={() => void followAndExit()}
          onMinimize={minimizeRoom}
          onRecommendationPress={openRecommendation}
          recommendations={recommendations}
        />
      </ModalLayer>
      <RoomConfirmations
        kind={kind}
        roomId={roomId}
        isHost={isHost}
        overlays={overlays}
        follow={follow}
        closing={closing}
      />
    </>
  );
}

/**
 * These four props go to the settings sheet untouched, so their types are taken from it and follow
 * its changes.
 */
interface RoomSettingsProps
  extends Pick<
    ComponentProps<typeof PartyRoomSettingsSheet>,
    'visible' | 'visibleRequestId' | 'onClose' | 'videoControls'
  > {
  room: VoiceRoomSnapshot['room'];
}

/**
 * Carries out what the host changes in the settings sheet: chat visibility goes through the
 * server, music straight into the runtime's settings. The subscription and the pending flag live
 * here, so a change of volume does not render all the sheets again.
 */
function RoomSettings({ room: { roomId, chatHidden }, ...sheet }: RoomSettingsProps) {
  const { t } = useTranslation('party');
  const settings = useVoiceRoomRuntimeStore((state) => state.roomSettings);
  const [isPending, setPending] = useState(false);

  // The switch is not moved ahead of the server. chatHidden comes from the room, so after a
  // failure the old value stands and a toast tells the host. Further changes are dropped while one
  // is pending.
  async function changeVisibility(hidden: boolean) {
    if (isPending) return;
    setPending(true);
    try {
      updateActiveVoiceRoomSnapshot(await setVoiceRoomChatVisibility(roomId, hidden));
    } catch (error) {
      logVoiceRoomError('chat:visibility:failure', error, { roomId });
      showErrorToast(t('voiceRoom.errors.chatVisibility'));
    } finally {
      // Has to run after a failure too, or the check at the top would turn down every later
      // change.
      setPending(false);
    }
  }

  /** One track at most: pressing the chosen one stops it. */
  function toggleTrack(trackId: string) {
    // With 'a' selected, pressing 'a' gives an empty list and stops the music, while pressing 'b'
    // gives just 'b' and starts it.
    const ids = settings.selectedBackgroundMusicTrackIds.includes(trackId) ? [] : [trackId];
    // The applied and the selected list are written together, so a choice takes effect at once
    // without a separate step to confirm it.
    updateVoiceRoomSettings({
      appliedBackgroundMusicTrackIds: ids,
      selectedBackgroundMusicTrackIds: ids,
      backgroundMusicLoopEnabled: true,
      backgroundMusicPlaying: ids.length > 0,
    });
  }

  return (
    <PartyRoomSettingsSheet
      {...sheet}
      chatHidden={chatHidden}
      isChatVisibilityPending={isPending}
      onChatHiddenChange={(hidden) => void changeVisibility(hidden)}
      onClearChat={() => {
        // The return value only says whether the request could be handed over; a false one is the
        // single case reported here.
        if (!sendVoiceRoomClearChat(roomId)) showErrorToast(t('voiceRoom.errors.clearChat'));
      }}
      appliedBackgroundMusicTrackIds={settings.appliedBackgroundMusicTrackIds}
      selectedBackgroundMusicTrackIds={settings.selectedBackgroundMusicTrackIds}
      backgroundMusicPlaying={settings.backgroundMusicPlaying}
      backgroundMusicVolume={settings.backgroundMusicVolume}
      onSelectedBackgroundMusicTrackToggle={toggleTrack}
      onBackgroundMusicPlayingChange={(playing) =>
        updateVoiceRoomSettings({ backgroundMusicPlaying: playing })
      }
      onBackgroundMusicVolumeChange={(volume) => updateVoiceRoomSettings({ backgroundMusicVolume: volume })}
    />
  );
}
