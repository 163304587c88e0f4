/*
 * Lays out the top bar of a room: the owner's card on the left, the audience and the close button
 * on the right. Each pressable part is described by a `Control`, which `controlOf` turns into the
 * props of a `Pressable`, so a part without a handler becomes plain, unpressable content by one
 * shared rule. `Face` draws the round pictures on both sides. The follow button is a separate
 * component that the caller may hand in as `ownerAction`, and it takes its state from its props.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PALETTE } from '../look/colors';
import { ROOM_COLORS, roomTextStyles } from '../look/room-look';
import { partyRoomIcons } from '../pictures/images/party-room-icons';
import { RemotePicture } from '../pictures/RemotePicture';
import { sharedAssets } from '../pictures/shared-assets';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

const { close: Close, follow: Follow, following: Following, userCount: UserCount } = partyRoomIcons;

interface Control {
  /** What a screen reader says, after the words that are seen. */
  label: string;
  /** Without it, nothing happens here. */
  onPress?: () => void;
  /**
   * Passed on only when `onPress` is there too.
   */
  analytics?: AnalyticsId;
}

interface RoomHeaderProps {
  /**
   * An undefined `note` leaves out both the second line and its words in the spoken label.
   */
  owner: Control & { avatarUrl: string | null | undefined; name: string; note?: string };
  /** On the owner's card, such as a `RoomFollowButton`. */
  ownerAction?: ReactNode;
  /**
   * Faces and number are independent: `people` may hold just a few of those counted. With no
   * faces, an icon stands beside the number instead, and an undefined `count` shows as a dash and
   * is left out of the spoken label.
   */
  viewers: Control & {
    /** Whose faces are shown. */
    people: readonly { userId: string; avatarUrl: string | null | undefined; displayName?: string }[];
    /** Undefined until it is known. */
    count: number | undefined;
  };
  close: Control;
  style?: StyleProp<ViewStyle>;
  testIDPrefix: string;
}

/** Who holds a live room or party room, who is there, and the way out. It lies over the room's picture. */
export const RoomHeader = ({ owner, ownerAction, viewers, close, style, testIDPrefix }: RoomHeaderProps) => (
  <View style={[styles.header, style]} testID={`${testIDPrefix}-header`}>
    <View style={styles.owner}>
      <Pressable
        {...controlOf(owner, owner.name, owner.note)}
        hitSlop={{ top: 7, bottom: 7, left: 7 }}
        style={styles.person}
        testID={`${testIDPrefix}-host-avatar`}
      >
        <Face url={owner.avatarUrl} size={30} />
        <View style={styles.names}>
          <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.name}>
            {/* Whoever steers by voice reads two words where there is a space. */}
            {`${owner.name} `}
          </Text>
          {owner.note !== undefined && (
            <Text variant="caption2" numberOfLines={1} style={styles.note} testID={`${testIDPrefix}-room-id`}>
              {owner.note}
            </Text>
          )}
        </View>
      </Pressable>
      {ownerAction}
    </View>
    <View style={styles.actions}>
      <Pressable
        {...controlOf(viewers, viewers.count)}
        hitSlop={8}
        style={styles.viewers}
        testID={`${testIDPrefix}-audience`}
      >
        {viewers.people.map(({ userId, avatarUrl, displayName }, index) => (
          <View key={userId} accessibilityLabel={displayName} style={index > 0 && styles.overlapping}>
            <Face url={avatarUrl} size={26} hasEdge />
          </View>
        ))}
        <View style={styles.count}>
          {viewers.people.length === 0 && <UserCount width={16} height={16} color={PALETTE.white} />}
          <Text
            variant="caption1"
            weight="medium"
            style={roomTextStyles.plain}
            testID={`${testIDPrefix}-viewer-count`}
          >
            {String(viewers.count ?? '–')}
          </Text>
        </View>
      </Pressable>
      <RoomCloseButton {...close} testID={`${testIDPrefix}-close-button`} />
    </View>
  </View>
);

/**
 * Nothing is written on this button, so `controlOf` gets no seen words and the spoken label is
 * `label` alone. The touch area grows from 26 by 26 to 39 wide and 44 high, with less added on the
 * left, where the audience control is next to it.
 */
export const RoomCloseButton = ({ testID, ...control }: Control & { testID: string }) => (
  <Pressable
    {...controlOf(control)}
    hitSlop={{ top: 9, bottom: 9, left: 4, right: 9 }}
    style={styles.close}
    testID={testID}
  >
    <Close width={16} height={16} color={PALETTE.white} />
  </Pressable>
);

/**
 * Builds the spoken label from the words on show, followed by `label`. The set drops repeats and
 * the filter drops only undefined, so a count of 0 is still read: a count of 0 with the label
 * 'Viewers' gives '0, Viewers'. If name and label are both 'Mia', it is said once. Without
 * `onPress` the role and the analytics id are undefined and the control is disabled, so a screen
 * reader is not told of a button that does nothing.
 */
const controlOf = ({ label, onPress, analytics }: Control, ...seen: (string | number | undefined)[]) => ({
  accessibilityRole: onPress && ('button' as const),
  accessibilityLabel: [...new Set([...seen, label])].filter((words) => words !== undefined).join(', '),
  analytics: onPress && analytics,
  disabled: !onPress,
  onPress,
});

/**
 * A null or missing address becomes undefined, and spaces around one are cut off before it is
 * loaded. Half the size as radius makes the circle, 15 for a face of 30.
 */
const Face = ({ url, size, hasEdge }: { url?: string | null; size: number; hasEdge?: boolean }) => (
  <RemotePicture
    url={url?.trim()}
    fallback={sharedAssets.avatar}
    style={[{ width: size, height: size, borderRadius: size / 2 }, hasEdge && styles.edge]}
  />
);

interface RoomFollowButtonProps {
  isFollowing: boolean;
  disabled?: boolean;
  label: string;
  analytics: AnalyticsId;
  onPress: () => void;
  testIDPrefix: string;
}

/**
 * What remains in `press` is `analytics` and `onPress`. It is spread first, so the props written
 * out below it would win. A press changes nothing here: the icon and the colour turn only when the
 * caller passes a new `isFollowing`. The touch area comes to 40 by 44 around a disc of 28.
 */
export const RoomFollowButton = ({
  isFollowing,
  disabled,
  label,
  testIDPrefix,
  ...press
}: RoomFollowButtonProps) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={{ top: 8, bottom: 8, left: 4, right: 8 }}
    tapGroup={`${testIDPrefix}-follow`}
    style={[styles.follow, isFollowing && styles.following, disabled && styles.disabled]}
  >
    {isFollowing ? <Following width={16} height={16} /> : <Follow width={18} height={18} />}
  </Pressable>
);

/**
 * With 'box-none' the header itself takes no touches, so those between its controls reach the
 * picture below. The owner's card may shrink while the actions keep their width, so a long name is
 * cut before the count or the close button suffers. Faces overlap by 3.9, as the margin of -7.9
 * also has to undo the row's gap of 4.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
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
  person: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  names: { flexShrink: 1, minWidth: 44, maxWidth: 92, paddingRight: 4 },
  name: { color: PALETTE.white, lineHeight: 17 },
  note: { color: ROOM_COLORS.soft, fontSize: 10, lineHeight: 14 },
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
  edge: { borderWidth: 1, borderColor: 'rgba(255,255,255,0.7)' },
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
