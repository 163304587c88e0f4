/*
 * Draws one room as a square card: the cover at the bottom, a shade over it, then the tags and the
 * title on top. The layers rely on the order of the children, since later ones are painted over
 * earlier ones. The card keeps no state and hands the room's id to its parent when pressed.
 */
import { StyleSheet, View } from 'react-native';
import { AnimatedLiveBars } from '@/features/voice-live/public/indicators';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { flame } from '@/ui/glyphs/flame';
import { Pressable } from '@/ui/Pressable';
import { RemotePicture } from '@/ui/RemotePicture';
import { sharedAssets } from '@/ui/shared-assets';
import { Text } from '@/ui/Text';
import type { OpenRoom } from '../lists/use-open-rooms';
import { LiveRoomTypeTag } from '../rooms/LiveRoomTypeTag';

// Dark behind the tags and the title, whatever the cover.
const SHADE = ['rgba(20, 6, 48, 0.45)', 'rgba(20, 6, 48, 0)', 'rgba(20, 6, 48, 0.1)', 'rgba(20, 6, 48, 0.9)'];
/**
 * Pairs with SHADE entry by entry, so both must have the same length. The shade fades from 0.45 at
 * the top to nothing at 30% of the height, reaches 0.1 at 60% and 0.9 at the bottom.
 */
const SHADE_STEPS = [0, 0.3, 0.6, 1];

interface PartyRoomCardProps {
  /**
   * Only these two fields are needed, so any object that has them will do.
   */
  snapshot: Pick<OpenRoom, 'room' | 'hotScore'>;
  onPress: (roomId: string) => void;
}

export function PartyRoomCard({ snapshot: { room, hotScore }, onPress }: PartyRoomCardProps) {
  const { t } = useTranslation('party');
  // A private room's cover is blurred, while its title and tags stay readable.
  const isPrivate = room.accessType === 'private';
  // The heat tag is left out only for null, so a score of 0 is still shown. A missing cover leaves
  // the url undefined, and the fallback picture is given alongside.
  return (
    <Pressable
      analytics={{ name: 'party.party_feed.open_room', params: { room_id: room.roomId } }}
      accessibilityLabel={t('a11y.card', { name: room.title })}
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={() => onPress(room.roomId)}
      pressedScale={0.97}
      style={styles.card}
      testID={`party-room-card-${room.roomId}`}
    >
      <RemotePicture
        url={room.coverUrl?.trim()}
        fallback={sharedAssets.avatar}
        blurRadius={isPrivate ? 3 : undefined}
        style={styles.cover}
      />
      <Gradient
        colors={SHADE}
        locations={SHADE_STEPS}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.tags}>
        <View style={styles.type}>
          <LiveRoomTypeTag mediaMode={room.mediaMode} accessType={room.accessType} />
        </View>
        {hotScore !== null && (
          <View style={styles.heat}>
            <Glyph of={flame} size={12} color={PALETTE.pink} />
            <Text variant="caption1" weight="medium" style={styles.light}>
              {hotScore}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.foot}>
        <Text variant="subhead" weight="medium" numberOfLines={1} style={[styles.light, styles.title]}>
          {room.title}
        </Text>
        <AnimatedLiveBars barColor={PALETTE.white} barHeight={12} barWidth={2} />
      </View>
    </Pressable>
  );
}

/**
 * Two cards take 97.5% of a row, and the rest is left as the gap if the parent spreads them: at a
 * width of 360 each is 175.5 wide, with 9 between. The cover and the shade are positioned
 * absolutely, so space-between acts on the tags and the foot alone and pushes them to opposite
 * edges. The title may shrink to nothing, which keeps a long one from pushing the bars out of the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    width: '48.75%',
    aspectRatio: 1,
    justifyContent: 'space-between',
    padding: 10,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: PALETTE.brandTint,
  },
  cover: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  tags: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 4 },
  type: { flexShrink: 1, maxWidth: 92 },
  heat: {
    minHeight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(20, 6, 48, 0.5)',
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, minWidth: 0 },
  light: { color: PALETTE.white },
});
