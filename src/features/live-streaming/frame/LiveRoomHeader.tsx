/*
 * Fits a live room's data into the shared `RoomHeader` and lays it over the page, clear of the
 * safe area. The owner's name and ID go through `useLiveUserLabel` first, while the SDK's users
 * are only renamed field by field to what `RoomHeader` expects. Texts for accessibility and all
 * presses come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveUserLabel } from '@/features/live-kit/public/names';
import type { LiveUser } from '@/features/live-kit/public/state';
import { RoomHeader } from '@/ui/RoomHeader';
import { LiveRoomCharmButton } from '../rankings/LiveRoomCharmButton';

interface LiveRoomHeaderProps {
  ownerAvatarURL?: string;
  ownerName: string;
  /** In the SDK. */
  ownerID?: string;
  /** On the host's card, such as a `RoomFollowButton`. */
  ownerAction?: ReactNode;
  /** Whose faces are shown: two or three. */
  audiences: readonly LiveUser[];
  /** Undefined until it is known. */
  audienceCount: number | undefined;
  ownerAccessibilityLabel: string;
  audienceAccessibilityLabel: string;
  closeAccessibilityLabel: string;
  onOwnerPress?: () => void;
  onAudiencePress?: () => void;
  /**
   * Also decides the layout: with it the charm button appears below the header and the top padding
   * is 8, without it the padding is 20.
   */
  onCharmPress?: () => void;
  onClosePress: () => void;
}

/** Lies over a live room's page. */
export function LiveRoomHeader({
  ownerAvatarURL,
  ownerName,
  ownerID,
  ownerAction,
  audiences,
  audienceCount,
  ownerAccessibilityLabel,
  audienceAccessibilityLabel,
  closeAccessibilityLabel,
  onOwnerPress,
  onAudiencePress,
  onCharmPress,
  onClosePress,
}: LiveRoomHeaderProps) {
  const { top, left, right } = useSafeAreaInsets();
  const name = useLiveUserLabel({ userID: ownerID, name: ownerName });
  // The ID on the card is this label, not the raw `ownerID`, which only decides whether the note
  // is shown at all.
  const displayId = useLiveUserLabel({ userID: ownerID, idOnly: true });
  return (
    <View
      style={[
        styles.layer,
        { paddingTop: top + (onCharmPress ? 8 : 20), paddingLeft: left, paddingRight: right },
      ]}
    >
      <RoomHeader
        owner={{
          avatarUrl: ownerAvatarURL,
          name,
          note: ownerID && `ID: ${displayId}`,
          label: ownerAccessibilityLabel,
          onPress: onOwnerPress,
        }}
        ownerAction={ownerAction}
        viewers={{
          people: audiences.map(({ userID, userName, avatarURL }) => ({
            userId: userID,
            displayName: userName,
            avatarUrl: avatarURL,
          })),
          count: audienceCount,
          label: audienceAccessibilityLabel,
          onPress: onAudiencePress,
        }}
        close={{ label: closeAccessibilityLabel, onPress: onClosePress }}
        testIDPrefix="live-room"
      />
      {onCharmPress && (
        <View style={styles.charm}>
          <LiveRoomCharmButton onPress={onCharmPress} />
        </View>
      )}
    </View>
  );
}

/**
 * The layer spans the full width above the page, and `box-none` lets touches beside its buttons
 * through to what lies beneath. The charm row needs the same, being wider than its button.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1000,
    gap: 12,
    pointerEvents: 'box-none',
  },
  charm: { alignItems: 'flex-start', paddingHorizontal: 12, pointerEvents: 'box-none' },
});
