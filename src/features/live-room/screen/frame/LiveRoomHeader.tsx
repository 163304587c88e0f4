/*
 * Lays the owner's card, the first viewers with their count, the close button and, if wanted, the
 * charm button over the top of a room's page. It holds no state of its own: the room's data and
 * the handlers come from the page, and are reshaped here for the general `RoomHeader`. Owner and
 * count may come later than the room, and each has its own look until then.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveUserLabel } from '@/features/live-kit/display-names';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useTranslation } from '@/i18n';
import { RoomHeader } from '@/ui/page/RoomHeader';
import type { RoomAudience } from '../../people/audience/use-room-audience';
import { LiveRoomCharmButton } from '../../people/rankings/LiveRoomCharmButton';

/**
 * The viewers' pictures shown beside the count; the rest of the audience is behind
 * `onAudiencePress`.
 */
const FACES = 2;

interface LiveRoomHeaderProps {
  owner: LiveUser | undefined;
  /** Also while the owner isn't known. */
  ownerName: string;
  /** On the host's card, such as a `RoomFollowButton`. */
  ownerAction?: ReactNode;
  /**
   * A count of 0 before `isLoaded` is passed on as undefined, since it may only mean that nothing
   * has come yet. A count above 0 is shown even before that.
   */
  audience: Pick<RoomAudience, 'audiences' | 'count' | 'isLoaded'>;
  closeLabel: string;
  onOwnerPress?: () => void;
  onAudiencePress: () => void;
  /**
   * Without it there is no charm button, and the header starts 20 points below the top inset, not
   * 8: with an inset of 47 that is 67 against 55.
   */
  onCharmPress?: () => void;
  onClosePress: () => void;
}

/** Lies over a live room's page. */
export function LiveRoomHeader(props: LiveRoomHeaderProps) {
  const { owner, ownerName, ownerAction, audience, closeLabel } = props;
  const { onOwnerPress, onAudiencePress, onCharmPress, onClosePress } = props;
  const { t } = useTranslation('liveKit');
  const { top, left, right } = useSafeAreaInsets();
  const name = useLiveUserLabel({ userID: owner?.userID, name: ownerName });
  const displayId = useLiveUserLabel({ userID: owner?.userID, idOnly: true });
  return (
    <View
      style={[
        styles.layer,
        { paddingTop: top + (onCharmPress ? 8 : 20), paddingLeft: left, paddingRight: right },
      ]}
    >
      <RoomHeader
        owner={{
          avatarUrl: owner?.avatarURL,
          // Who it is comes a moment after the room.
          name: owner ? name : '—',
          note: owner?.userID && `ID: ${displayId}`,
          label: ownerName,
          onPress: onOwnerPress,
        }}
        ownerAction={ownerAction}
        viewers={{
          people: audience.audiences.slice(0, FACES).map(({ userID, userName, avatarURL }) => ({
            userId: userID,
            displayName: userName,
            avatarUrl: avatarURL,
          })),
          count: audience.isLoaded || audience.count > 0 ? audience.count : undefined,
          label: t('audienceListPanel.title'),
          onPress: onAudiencePress,
        }}
        close={{ label: closeLabel, onPress: onClosePress }}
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
 * With 'box-none' the layer takes no touches itself, so the page can still be pressed between the
 * header's controls.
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
