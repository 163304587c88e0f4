/*
 * Draws the bar at the top of a live room: the host's picture, title and follow button on the
 * left, the audience and the close button on the right. It keeps no state. What to show comes in
 * the view model, and each press goes straight to a callback from the caller. The host and
 * audience presses are optional, and their areas turn into plain display when the callback is left
 * out.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/colors';
import { partyRoomIcons } from '@/ui/images/party-room-icons';
import { type AnalyticsId, Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { ROOM_COLORS, roomTextStyles } from '../look';
import { VoiceRoomAvatar } from '../stage/VoiceRoomAvatar';
import type { LiveRoomHeaderViewModel } from './header';

/**
 * Renamed with capitals because JSX takes a lowercase tag for a built-in element, not a component.
 */
const { close: Close, follow: Follow, following: Following, userCount: UserCount } = partyRoomIcons;

interface LiveRoomHeaderProps {
  viewModel: LiveRoomHeaderViewModel;
  onClose: () => void;
  closeAnalytics: AnalyticsId;
  /**
   * Left out, the avatar is disabled and loses its button role and analytics id.
   */
  onHostPress?: () => void;
  /**
   * Read out for the avatar even when it can't be pressed, so it is required while `onHostPress`
   * is not.
   */
  hostPressA11y: string;
  onFollow: () => void;
  followAnalytics: AnalyticsId;
  onUnfollow: () => void;
  unfollowAnalytics: AnalyticsId;
  /**
   * Left out, the audience area still shows the pictures and the count but can't be pressed.
   */
  onAudiencePress?: () => void;
  /**
   * Spoken after the number, and only when the area can be pressed: 12 viewers and `Open audience`
   * give `12, Open audience`.
   */
  audiencePressA11y: string;
  /**
   * Starts the test ids and the follow button's tap group: `live` gives `live-header` and
   * `live-follow`.
   */
  testIDPrefix: string;
}

export function LiveRoomHeader({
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
}: LiveRoomHeaderProps) {
  // The follow button is absent for kind `hidden`, calls `onFollow` for `follow` and `onUnfollow`
  // for any other kind; icon and analytics id switch by the same test, so a new kind would act as
  // an unfollow until handled here. The tap group stays the same across the switch. The people
  // icon stands in only while there are no preview pictures, but the number is shown in both
  // cases. The first preview picture gets no negative margin, having none before it to overlap.
  return (
    <View style={styles.header} testID={`${testIDPrefix}-header`}>
      <View style={styles.owner}>
        <Pressable
          accessibilityRole={onHostPress && 'button'}
          accessibilityLabel={hostPressA11y}
          analytics={onHostPress && 'party.live_room.open_host_profile'}
          disabled={!onHostPress}
          hitSlop={7}
          onPress={onHostPress}
          testID={`${testIDPrefix}-host-avatar`}
        >
          <VoiceRoomAvatar avatarUrl={avatarUrl} size={30} />
        </Pressable>
        <View style={styles.names}>
          <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.title}>
            {roomTitle}
          </Text>
          <Text variant="caption2" numberOfLines={1} style={styles.roomId} testID={`${testIDPrefix}-room-id`}>
            {`ID：${roomId}`}
          </Text>
        </View>
        {followAction.kind !== 'hidden' && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={followAction.label}
            analytics={followAction.kind === 'follow' ? followAnalytics : unfollowAnalytics}
            disabled={followAction.disabled}
            hitSlop={{ top: 8, bottom: 8, left: 4, right: 8 }}
            onPress={followAction.kind === 'follow' ? onFollow : onUnfollow}
            tapGroup={`${testIDPrefix}-follow`}
            style={[
              styles.follow,
              followAction.kind === 'following' && styles.following,
              followAction.disabled && styles.disabled,
            ]}
          >
            {followAction.kind === 'follow' ? (
              <Follow width={18} height={18} />
            ) : (
              <Following width={16} height={16} />
            )}
          </Pressable>
        )}
      </View>
      <View style={styles.actions}>
        <Pressable
          accessibilityRole={onAudiencePress && 'button'}
          accessibilityLabel={onAudiencePress && `${viewerCount}, ${audiencePressA11y}`}
          analytics={onAudiencePress && 'party.live_room.open_audience'}
          disabled={!onAudiencePress}
          hitSlop={8}
          onPress={onAudiencePress}
          style={styles.viewers}
          testID={`${testIDPrefix}-audience`}
        >
          {audiencePreview.map((viewer, index) => (
            <View
              key={viewer.userId}
              accessibilityLabel={viewer.displayName}
              style={index > 0 && styles.overlapping}
            >
              <VoiceRoomAvatar avatarUrl={viewer.avatarUrl} size={26} style={styles.viewer} />
            </View>
          ))}
          <View style={styles.count}>
            {audiencePreview.length === 0 && <UserCount width={16} height={16} color={PALETTE.white} />}
            <Text
              variant="caption1"
              weight="medium"
              style={roomTextStyles.plain}
              testID={`${testIDPrefix}-viewer-count`}
            >
              {String(viewerCount)}
            </Text>
          </View>
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={closeLabel}
          analytics={closeAnalytics}
          hitSlop={{ top: 9, bottom: 9, left: 4, right: 9 }}
          onPress={onClose}
          style={styles.close}
          testID={`${testIDPrefix}-close-button`}
        >
          <Close width={16} height={16} color={PALETTE.white} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The small controls reach a comfortable touch size through `hitSlop`: the avatar is 30 + 7 + 7 =
 * 44 each way, the follow button 28 + 8 + 8 = 44 high and the close button 26 + 9 + 9 = 44 high.
 * Change a size here and its slop has to follow. Round shapes use half their height as radius,
 * such as 19 for 38. `overlapping` works against the row's gap of 4, so neighbouring pictures
 * overlap by 7.9 - 4 = 3.9. `following` comes after `follow` in the style list and so replaces its
 * background.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
  },
  owner: {
    minHeight: 38,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 4,
    paddingRight: 6,
    borderRadius: 19,
    backgroundColor: ROOM_COLORS.glass,
  },
  names: { flexShrink: 1, minWidth: 44, maxWidth: 92, paddingRight: 4 },
  title: { color: PALETTE.white, lineHeight: 17 },
  roomId: { color: ROOM_COLORS.soft, fontSize: 10, lineHeight: 14 },
  follow: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.brandVivid,
  },
  following: { backgroundColor: ROOM_COLORS.disc },
  disabled: { opacity: 0.55 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  viewers: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  overlapping: { marginLeft: -7.9 },
  viewer: { borderWidth: 1, borderColor: 'rgba(255,255,255,0.7)' },
  count: {
    height: 26,
    minWidth: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: ROOM_COLORS.glass,
  },
  close: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ROOM_COLORS.glass,
  },
});
