/*
 * Paints a room's cover with its tags above and its title below. The layers are stacked by their
 * order: picture, grey veil of a closed room, shade, then the two rows, so moving one changes what
 * covers what. Type and access are handed on to the tag, and access also blurs the cover. It is
 * memoised and its props are plain values, so a list that renders again with the same ones doesn't
 * redraw it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { flame } from '@/ui/pictures/glyphs/flame';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import { AnimatedLiveBars } from './AnimatedLiveBars';
import { LiveRoomTypeTag } from './LiveRoomTypeTag';

// Dark behind the tags and the title, whatever the cover.
const SHADE = ['rgba(20, 6, 48, 0.45)', 'rgba(20, 6, 48, 0)', 'rgba(20, 6, 48, 0.1)', 'rgba(20, 6, 48, 0.9)'];
/**
 * One place for each colour in SHADE, so both lists must stay equally long. The shade fades out by
 * 0.3 of the height, stays faint up to 0.6 and is darkest at the bottom, under the title.
 */
const SHADE_STEPS = [0, 0.3, 0.6, 1];

interface RoomCardFaceProps {
  title: string;
  /**
   * Trimmed before use. With null or undefined the picture gets no address.
   */
  coverUrl?: string | null;
  mediaMode?: string;
  accessType?: string;
  /** Beside the flame. Null leaves both out. */
  heat: number | null;
  /**
   * Lays the grey veil over the cover and takes the moving bars away. The tags, heat and title
   * stay.
   */
  isClosed?: boolean;
  coverTestID?: string;
}

/** What every square card shows of a room. It fills its card. */
export const RoomCardFace = memo(function RoomCardFace({
  title,
  coverUrl,
  mediaMode,
  accessType,
  heat,
  isClosed = false,
  coverTestID,
}: RoomCardFaceProps) {
  // Heat is compared with null and not just tested for truth, so a room with a heat of 0 still
  // shows the flame and the number.
  return (
    <View style={styles.face}>
      <RemotePicture
        url={coverUrl?.trim()}
        fallback={sharedAssets.avatar}
        blurRadius={accessType === 'private' ? 3 : undefined}
        style={StyleSheet.absoluteFill}
        testID={coverTestID}
      />
      {isClosed && <View style={styles.closed} testID="room-card-closed" />}
      <Gradient colors={SHADE} locations={SHADE_STEPS} {...DOWNWARDS} style={StyleSheet.absoluteFill} />
      <View style={[styles.row, styles.tags]}>
        <View style={styles.type}>
          <LiveRoomTypeTag mediaMode={mediaMode} accessType={accessType} />
        </View>
        {heat !== null && (
          <View style={styles.heat}>
            <Glyph of={flame} size={12} color={PALETTE.pink} />
            <Text variant="caption1" weight="medium" style={styles.light}>
              {heat}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.row}>
        <Text variant="subhead" weight="medium" numberOfLines={1} style={[styles.light, styles.title]}>
          {title}
        </Text>
        {!isClosed && <AnimatedLiveBars barColor={PALETTE.white} barHeight={12} barWidth={2} />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', padding: 10 },
  closed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(110, 110, 118, 0.7)' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  tags: { flexWrap: 'wrap', gap: 4 },
  type: { maxWidth: '100%' },
  heat: {
    minHeight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: 'rgba(20, 6, 48, 0.5)',
  },
  title: { flex: 1, minWidth: 0 },
  light: { color: PALETTE.white },
});
