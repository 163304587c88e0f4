/*
 * Translates the party room's header model into the props of the shared RoomHeader. It keeps no
 * state and decides little: texts, counts and the follow action arrive ready in viewModel, and
 * presses go back through the callbacks. The room's title stands where the owner's name goes, with
 * the room id as its note.
 */
import { RoomFollowButton, RoomHeader } from '@/ui/page/RoomHeader';
import type { AnalyticsId } from '@/ui/press/Pressable';
import type { LiveRoomHeaderViewModel } from './header';

interface LiveRoomHeaderProps {
  viewModel: LiveRoomHeaderViewModel;
  onClose: () => void;
  closeAnalytics: AnalyticsId;
  /**
   * May be left out, as it is for a host; the shared header then gets undefined, while the label
   * stays required.
   */
  onHostPress?: () => void;
  hostPressA11y: string;
  onFollow: () => void;
  followAnalytics: AnalyticsId;
  onUnfollow: () => void;
  unfollowAnalytics: AnalyticsId;
  onAudiencePress?: () => void;
  audiencePressA11y: string;
  testIDPrefix: string;
}

/**
 * The follow action picks the button. 'hidden' gives none, 'follow' pairs onFollow with
 * followAnalytics, and 'following' pairs onUnfollow with unfollowAnalytics. Handler and analytics
 * id hang on the same test, so a press is counted as what it does.
 */
export const LiveRoomHeader = ({
  viewModel: { audiencePreview, avatarUrl, closeLabel, followAction, roomId, roomTitle, viewerCount },
  onClose,
  closeAnalytics,
  onHostPress,
  hostPressA11y,
  onFollow,
  followAnalytics,
  onUnfollow,
  unfollowAnalytics,
  onAudiencePress,
  audiencePressA11y,
  testIDPrefix,
}: LiveRoomHeaderProps) => (
  <RoomHeader
    owner={{
      avatarUrl,
      name: roomTitle,
      note: `ID：${roomId}`,
      label: hostPressA11y,
      onPress: onHostPress,
      analytics: 'party.live_room.open_host_profile',
    }}
    ownerAction={
      followAction.kind !== 'hidden' && (
        <RoomFollowButton
          isFollowing={followAction.kind === 'following'}
          disabled={followAction.disabled}
          label={followAction.label}
          analytics={followAction.kind === 'follow' ? followAnalytics : unfollowAnalytics}
          onPress={followAction.kind === 'follow' ? onFollow : onUnfollow}
          testIDPrefix={testIDPrefix}
        />
      )
    }
    viewers={{
      people: audiencePreview,
      count: viewerCount,
      label: audiencePressA11y,
      onPress: onAudiencePress,
      analytics: 'party.live_room.open_audience',
    }}
    close={{ label: closeLabel, onPress: onClose, analytics: closeAnalytics }}
    testIDPrefix={testIDPrefix}
  />
);
