/*
 * Shows a strip that scrolls sideways: first the entry for creating a room, then one round picture
 * for each room, in the order given. Both kinds are built on Story, which adds the press and a
 * one-line label to whatever picture it wraps. A room's status decides between a plain picture and
 * one with a coloured ring and a badge. Presses go to the caller, who does the creating or
 * joining.
 */
import type { VoiceRoom, VoiceRoomMediaMode, VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { partyTabIcons } from '@/ui/pictures/images/party-tab-icons';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface PartyStoriesProps {
  rooms: readonly VoiceRoomSnapshot[];
  onCreatePress: () => void;
  /**
   * Receives the whole room and not just its id.
   */
  onJoinRoom: (room: VoiceRoom) => void;
}

/** The way to a room of one's own, and the rooms of the hosts whom the user follows. */
export function PartyStories({ rooms, onCreatePress, onJoinRoom }: PartyStoriesProps) {
  const { t } = useTranslation('party');
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      <Story analytics="party.party_feed.open_create_room" label={t('createLabel')} onPress={onCreatePress}>
        <View style={[styles.ring, styles.dashed]}>
          <partyTabIcons.createRoomIcon width={32} />
        </View>
      </Story>
      {rooms.map(({ room }) => {
        // title becomes the label under the picture. coverUrl may be missing, and RemotePicture is
        // given an avatar as its fallback.
        const { roomId, title, coverUrl, status, mediaMode } = room;
        // Ring colour and badge both hang on 'open'. Otherwise the ring stays transparent at the
        // same width and the badge is left out; as the badge is positioned absolutely, nothing
        // moves when the status changes.
        return (
          <Story
            key={roomId}
            analytics={{ name: 'party.party_feed.open_followed_room', params: { room_id: roomId } }}
            label={title}
            onPress={() => onJoinRoom(room)}
            testID={`party-story-${roomId}`}
          >
            <View style={[styles.ring, status === 'open' && styles.open]}>
              <RemotePicture url={coverUrl?.trim()} fallback={sharedAssets.avatar} style={styles.picture} />
            </View>
            {status === 'open' && (
              <PartyStoryBadge
                mediaMode={mediaMode}
                label={t(mediaMode === 'video' ? 'roomTypes.live' : 'roomTypes.chat')}
              />
            )}
          </Story>
        );
      })}
    </ScrollView>
  );
}

/**
 * Role, scale and style follow the spread, so a caller cannot override them. The inner View is as
 * large as the picture and anchors the badge, whose offsets would otherwise count from the whole
 * story, label included.
 */
const Story = ({ label, children, ...props }: PressableProps & { label: string; children: ReactNode }) => (
  <Pressable {...props} accessibilityRole="button" pressedScale={0.95} style={styles.story}>
    <View>{children}</View>
    <Text variant="caption1" weight="regular" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Pressable>
);

const LIVE = ['#FC65B0', '#F13994'];
const CHAT = ['#A855F7', '#8B5CF6'];

/**
 * Anything but 'video', a missing mode included, gets the CHAT colours. PartyStories chooses the
 * label by the same test, so the two must change together.
 */
const PartyStoryBadge = ({ mediaMode, label }: { mediaMode?: VoiceRoomMediaMode; label: string }) => (
  <Gradient
    colors={mediaMode === 'video' ? LIVE : CHAT}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.badge}
  >
    <Text numberOfLines={1} adjustsFontSizeToFit weight="bold" style={styles.badgeText}>
      {label}
    </Text>
  </Gradient>
);

/**
 * The ring's outer size. Borders of 2 leave 68 inside, and a picture of 64 keeps a gap of 2 all
 * round. The badge is centred at its least width, 17 + 38 + 17 = 72; a wider one grows to the
 * right.
 */
const SIDE = 72;

/**
 * flexGrow 0 on the row keeps the ScrollView from taking spare height from its neighbours.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { gap: 14, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  story: { width: SIDE, alignItems: 'center', gap: 8 },
  ring: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: SIDE / 2,
  },
  open: { borderColor: PALETTE.brandBright },
  dashed: {
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: PALETTE.brandLight,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  picture: { width: 64, height: 64, borderRadius: 32 },
  label: { maxWidth: SIDE, color: PALETTE.ink, textAlign: 'center' },
  badge: {
    position: 'absolute',
    bottom: -5,
    left: 17,
    minWidth: 38,
    height: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: PALETTE.white,
    borderRadius: 9,
  },
  badgeText: { color: PALETTE.white, fontSize: 9, lineHeight: 12 },
});
