/*
 * Gathers what the header shows and decides what its presses lead to. The snapshot, the audience
 * preview and the follow state go through createLiveRoomHeaderViewModel, and LiveRoomHeader draws
 * the result. Following happens at once, whereas unfollowing and closing only open an overlay, so
 * the header itself never leaves the room.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useTranslation } from '@/i18n';
import type { useHostFollow } from '../../people/use-host-follow';
import { useShownRoom } from '../../runtime/shown-room';
import { findHostSeat } from '../../seats/seat-items';
import type { RoomKind } from '../room-kinds';
import type { RoomOverlays } from '../use-room-overlays';
import { createLiveRoomHeaderViewModel, getVoiceRoomDisplayAudienceCount } from './header';
import { LiveRoomHeader } from './LiveRoomHeader';

interface RoomHeaderProps {
  kind: RoomKind;
  snapshot: VoiceRoomSnapshot;
  isHost: boolean;
  overlays: RoomOverlays;
  follow: ReturnType<typeof useHostFollow>;
}

/**
 * The picture is the room's cover, or the host seat's avatar if there is no cover. The larger of
 * the two viewer numbers wins: a count of 3 with 5 people in the preview shows 5, a count of 40
 * shows 40. A host gets no press on the owner, since that would open his own profile, and closing
 * asks him 'close' where a viewer gets 'exit'.
 */
export function RoomHeader({ kind, snapshot, isHost, overlays, follow }: RoomHeaderProps) {
  const { t } = useTranslation('party');
  const audiencePreview = useShownRoom((state) => state.audiencePreview);
  const { room } = snapshot;
  return (
    <LiveRoomHeader
      viewModel={createLiveRoomHeaderViewModel({
        audiencePreview,
        avatarUrl: room.coverUrl ?? findHostSeat(snapshot)?.avatarUrl,
        closeLabel: t('voiceRoom.a11y.closeRoom'),
        followLabel: t('voiceRoom.a11y.followHost'),
        followStatus: follow.status,
        isCurrentUserHost: isHost,
        isFollowPending: follow.isFollowPending,
        isUnfollowPending: follow.isUnfollowPending,
        roomId: room.roomId,
        roomTitle: room.title || t('videoRoom.header.fallbackTitle'),
        unfollowLabel: t('voiceRoom.a11y.unfollowHost'),
        // The server counts at intervals, and tells at once who comes.
        viewerCount: Math.max(getVoiceRoomDisplayAudienceCount(snapshot), audiencePreview.length),
      })}
      onClose={() => overlays.show(isHost ? 'close' : 'exit')}
      closeAnalytics={kind.closeAnalytics}
      onHostPress={isHost ? undefined : () => overlays.show('host')}
      hostPressA11y={t('hostProfile.openA11y')}
      onFollow={() => void follow.followHost()}
      followAnalytics={`${kind.analytics}.follow_host`}
      onUnfollow={() => overlays.show('unfollow')}
      unfollowAnalytics={kind.unfollowAnalytics}
      onAudiencePress={() => overlays.show('audience')}
      audiencePressA11y={t('voiceRoom.a11y.openAudience')}
      testIDPrefix={kind.testID}
    />
  );
}
